/*
 * Shows one character in a bottom sheet whose content depends on the lock: role and bio when
 * unlocked, otherwise a locked notice and the conditions for unlocking. Name and portrait come
 * from helpers that test the lock themselves.
 */
import { ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { characterUnlockCopy, isUnlockedCharacter } from '../model/rosterRules';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { BottomSheet } from '../ui/BottomSheet';
import { styles } from '../ui/styles';
import { castName, CastPortrait, castRole } from './CastPortrait';

interface CastSheetProps {
  entity: RosterEntity;
  onClose: () => void;
}

/** One character, as far as a player may know it before the story. */
export function CastSheet({ entity, onClose }: CastSheetProps) {
  // castRole and bioOf do not test the lock, so both are called only behind this flag. Without it
  // a locked character's personality or notes would be on show.
  const unlocked = isUnlockedCharacter(entity);
  const name = castName(entity);
  return (
    <BottomSheet
      title={name}
      onClose={onClose}
      style={styles.startWorldCastBackdrop}
      head={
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
        </View>
      }
    >
      <ScrollView contentContainerStyle={ownStyles.body}>
        <Text style={styles.startWorldCastSheetBody}>
          {unlocked ? bioOf(entity) : conditionsOf(entity)}
        </Text>
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * Shows a single field, the first in this order that has text: with both a personality and a
 * description, only the personality appears.
 */
const bioOf = ({ personality, description, appearance, notes }: RosterEntity): string =>
  firstText(personality, description, appearance, notes) ||
  t('作者暂未填写更多介绍。', 'No extra bio yet.');

function conditionsOf(entity: RosterEntity): string {
  // The creator's own hint comes before the conditions worked out from the entity. Empty lines are
  // dropped before joining, so a missing hint leaves no blank first line, and if nothing remains
  // the joined text is empty and the fallback sentence takes over.
  const lines = [firstText(entity.unlock_hint), ...characterUnlockCopy(entity).conditions];
  return (
    lines.filter((line) => line !== '').join('\n') ||
    t('作者尚未公开具体解锁条件。', 'The creator has not published specific unlock conditions.')
  );
}

const ownStyles = makeLiveStyles(() => ({
  body: { paddingTop: spacing.md, paddingHorizontal: spacing.lg, paddingBottom: spacing.xl },
}));
