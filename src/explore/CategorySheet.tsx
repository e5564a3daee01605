/*
 * Shows the category catalogue in a bottom sheet, one labelled set of pills per group. A group
 * gathers the entries whose group equals its id, so an entry that names an unlisted group would
 * appear nowhere. The sets share one selected category and one onSelect, which makes them act as a
 * single choice spread over several rows.
 */
import { ScrollView, Text, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import { ADVENTURE_CATEGORY_CATALOG, ADVENTURE_CATEGORY_GROUPS } from '../model/worldCategoryTable';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { BottomSheet } from '../ui/BottomSheet';
import { PillChoices } from '../ui/PillChoices';

interface CategorySheetProps {
  category: string;
  onSelect: (category: string) => void;
  /**
   * Not called when a category is chosen: the owner closes the sheet from its onSelect.
   */
  onClose: () => void;
}

/** Every category, by group. */
export function CategorySheet({ category, onSelect, onClose }: CategorySheetProps) {
  const inEnglish = getAppLocale() === 'en';
  // Serves groups and entries alike, as both carry zh and en. Any locale but 'en' gets the
  // Chinese.
  const labelOf = ({ zh, en }: { zh: string; en: string }) => (inEnglish ? en : zh);
  return (
    <BottomSheet title={t('全部类目', 'All categories')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.groups}>
        {ADVENTURE_CATEGORY_GROUPS.map((group) => (
          <View key={group.id} style={styles.group}>
            <Text style={styles.groupLabel}>{labelOf(group)}</Text>
            <PillChoices
              label={labelOf(group)}
              value={category}
              choices={ADVENTURE_CATEGORY_CATALOG.filter((entry) => entry.group === group.id).map(
                (entry) => ({ value: entry.id, label: labelOf(entry) }),
              )}
              onChange={onSelect}
            />
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = makeLiveStyles(() => ({
  groups: {
    gap: spacing.lg,
    paddingTop: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl,
  },
  group: { gap: 10 },
  groupLabel: { color: colors.muted, fontSize: 13, lineHeight: 18, fontWeight: '700' },
}));
