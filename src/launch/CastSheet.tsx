import Ionicons from '@expo/vector-icons/Ionicons';
import { Modal, Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { characterUnlockCopy, isUnlockedCharacter } from '../model/rosterRules';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { castName, CastPortrait, castRole } from './CastPortrait';

interface CastSheetProps {
  entity: RosterEntity;
  onClose: () => void;
}

/** One character, as far as a player may know it before the story. */
export function CastSheet({ entity, onClose }: CastSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const unlocked = isUnlockedCharacter(entity);
  const name = castName(entity);
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.startWorldCastBackdrop}>
        <Pressable aria-hidden onPress={onClose} style={ownStyles.outside} />
        <View aria-label={name} style={styles.startWorldCastSheet}>
          <View style={styles.startWorldCastSheetHead}>
            <View style={styles.startWorldCastSheetAvatar}>
              <CastPortrait entity={entity} />
            </View>
            <View style={styles.flex}>
              <Text role="heading" style={styles.startWorldCastSheetName}>
                {name}
              </Text>
              <Text style={styles.startWorldCastSheetRole}>
                {unlocked ? castRole(entity) : t('未解锁', 'Locked')}
              </Text>
            </View>
            <Pressable
              role="button"
              aria-label={t('关闭', 'Close')}
              hitSlop={8}
              onPress={onClose}
              style={ownStyles.close}
            >
              <Ionicons name="close" size={22} color={colors.muted} />
            </Pressable>
          </View>
          <ScrollView
            contentContainerStyle={[ownStyles.body, { paddingBottom: spacing.xl + bottom }]}
          >
            <Text style={styles.startWorldCastSheetBody}>
              {unlocked ? bioOf(entity) : conditionsOf(entity)}
            </Text>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const bioOf = ({ personality, description, appearance, notes }: RosterEntity): string =>
  firstText(personality, description, appearance, notes) ||
  t('作者暂未填写更多介绍。', 'No extra bio yet.');

function conditionsOf(entity: RosterEntity): string {
  const lines = [firstText(entity.unlock_hint), ...characterUnlockCopy(entity).conditions];
  return (
    lines.filter((line) => line !== '').join('\n') ||
    t('作者尚未公开具体解锁条件。', 'The creator has not published specific unlock conditions.')
  );
}

const ownStyles = makeLiveStyles(() => ({
  outside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  close: { alignSelf: 'flex-start', padding: 7 },
  body: { paddingHorizontal: spacing.lg },
}));
