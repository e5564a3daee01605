/*
 * Stacks the carousel, the search field, the hub tabs and, in the discover hub alone, the quick
 * categories. It holds no state: values come from choices, and edits go back as partial changes
 * for the owner to merge. A change of hub clears the category and the search text in the same
 * step, so that neither carries over into the new hub.
 */
import { View } from 'react-native';

import type { AdventureWorld } from '../model/world';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles as appStyles } from '../ui/styles';
import { CategoryPills } from './CategoryPills';
import { ExplorePromoCarousel } from './ExplorePromoCarousel';
import type { ExploreChoices } from './exploreView';
import { HubNavigation } from './HubNavigation';
import { SearchField } from './SearchField';

interface ExploreHeaderProps {
  choices: ExploreChoices;
  onChoose: (change: Partial<ExploreChoices>) => void;
  /**
   * Separate from onChoose because the owner does more here: it toggles the category and closes
   * the sheet.
   */
  onSelectCategory: (category: string) => void;
  onOpenCategories: () => void;
  /** The worlds of the carousel; missing while it is not known whether there are any. */
  promoted?: AdventureWorld[];
  onOpenWorld: (world: AdventureWorld) => void;
}

/** What stands above the worlds in every view: the carousel, the search and the ways round. */
export function ExploreHeader({
  choices,
  onChoose,
  onSelectCategory,
  onOpenCategories,
  promoted,
  onOpenWorld,
}: ExploreHeaderProps) {
  // Missing and empty differ: undefined gets a blank card that holds the carousel's place, while
  // an empty array goes to the carousel, which then renders nothing.
  return (
    <View style={styles.header}>
      {promoted ? (
        <ExplorePromoCarousel forYouWorlds={promoted} onOpenWorld={onOpenWorld} />
      ) : (
        <View style={[appStyles.promoCard, styles.carouselToCome]} />
      )}
      <View style={appStyles.searchRow}>
        <SearchField
          value={choices.searchText}
          onChangeText={(searchText) => onChoose({ searchText })}
        />
      </View>
      <HubNavigation
        current={choices.hub}
        onChange={(hub) => onChoose({ hub, category: '', searchText: '' })}
      />
      {choices.hub === 'discover' && (
        <CategoryPills
          category={choices.category}
          onSelect={onSelectCategory}
          onOpenSheet={onOpenCategories}
        />
      )}
    </View>
  );
}

const styles = makeLiveStyles(() => ({
  header: { gap: spacing.md },
  carouselToCome: { borderColor: colors.border },
}));
