import Ionicons from '@expo/vector-icons/Ionicons';
import { Modal, Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getAppLocale, t } from '../locale/text';
import { ADVENTURE_CATEGORY_CATALOG, ADVENTURE_CATEGORY_GROUPS } from '../model/worldCategoryTable';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { PillChoices } from '../ui/PillChoices';

interface CategorySheetProps {
  category: string;
  onSelect: (category: string) => void;
  onClose: () => void;
}

/** Every category, by group. */
export function CategorySheet({ category, onSelect, onClose }: CategorySheetProps) {
  const { bottom } = useSafeAreaInsets();
  const inEnglish = getAppLocale() === 'en';
  const labelOf = ({ zh, en }: { zh: string; en: string }) => (inEnglish ? en : zh);
  const title = t('全部类目', 'All categories');
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <View style={styles.layer}>
        <Pressable aria-hidden onPress={onClose} style={styles.backdrop} />
        <View aria-label={title} style={styles.sheet}>
          <View style={styles.titleRow}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Pressable
              role="button"
              aria-label={t('关闭', 'Close')}
              hitSlop={8}
              onPress={onClose}
              style={styles.close}
            >
              <Ionicons name="close" size={22} color={colors.muted} />
            </Pressable>
          </View>
          <ScrollView
            contentContainerStyle={[styles.groups, { paddingBottom: spacing.xl + bottom }]}
          >
            {ADVENTURE_CATEGORY_GROUPS.map((group) => (
              <View key={group.id} style={styles.group}>
                <Text style={styles.groupLabel}>{labelOf(group)}</Text>
                <PillChoices
                  label={labelOf(group)}
                  value={category}
                  choices={ADVENTURE_CATEGORY_CATALOG.filter(
                    (entry) => entry.group === group.id,
                  ).map((entry) => ({ value: entry.id, label: labelOf(entry) }))}
                  onChange={onSelect}
                />
              </View>
            ))}
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

const styles = makeLiveStyles(() => ({
  layer: { flex: 1, justifyContent: 'flex-end' },
  backdrop: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  sheet: {
    maxHeight: '70%',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: colors.surfaceSolid,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingLeft: spacing.lg,
    paddingRight: 12,
    paddingBottom: 4,
  },
  title: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '900' },
  close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  groups: { gap: spacing.lg, paddingTop: spacing.sm, paddingHorizontal: spacing.lg },
  group: { gap: 10 },
  groupLabel: { color: colors.muted, fontSize: 13, lineHeight: 18, fontWeight: '700' },
}));
