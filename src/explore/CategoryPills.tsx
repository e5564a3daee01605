/*
 * Offers the quick categories as pills, led by one with the empty value, which stands for no
 * category, and followed by a pill that opens the full sheet. It keeps no state: the selection
 * comes in as category and goes out through onSelect.
 */
import { getAppLocale, t } from '../locale/text';
import { adventureCategoryLabel } from '../model/worldCategories';
import { Pill } from '../ui/Pill';
import { EXPLORE_QUICK_CATEGORY_IDS } from './exploreFeeds';
import { PillChoices } from '../ui/PillChoices';

interface CategoryPillsProps {
  /**
   * May be an id picked in the sheet that is not among the choices here.
   */
  category: string;
  onSelect: (category: string) => void;
  onOpenSheet: () => void;
}

/** The best-loved categories, and the way to all the others. */
export function CategoryPills({ category, onSelect, onOpenSheet }: CategoryPillsProps) {
  const inEnglish = getAppLocale() === 'en';
  return (
    <PillChoices
      label={t('类目', 'Categories')}
      value={category}
      choices={[
        { value: '', label: t('精选榜', 'Featured') },
        ...EXPLORE_QUICK_CATEGORY_IDS.map((id) => ({
          value: id,
          label: adventureCategoryLabel(id, inEnglish),
        })),
      ]}
      onChange={onSelect}
    >
      <Pill onPress={onOpenSheet}>{t('全部类目 ›', 'All ›')}</Pill>
    </PillChoices>
  );
}
