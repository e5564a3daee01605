/*
 * Shows a list of worlds in two columns inside a single FlatList, which also scrolls the header,
 * the replacement for an empty list and the footer. The list object supplies the worlds and the
 * paging state, and pressing the button in the footer calls its loadMore. Cells are memoised, so
 * renderWorld and its callback have to keep their identity for that to help. Theme changes reach
 * the list through revision and the cells through their own hook.
 */
import { memo, useCallback, type ReactElement } from 'react';
import { FlatList, View, type ListRenderItemInfo } from 'react-native';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { useAppTheme } from '../theme/AppThemeProvider';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { SecondaryButton } from '../ui/buttons';
import { styles as appStyles } from '../ui/styles';
import { ExploreWorldCard } from '../worlds/ExploreWorldCard';
import type { WorldList } from './useWorldList';

interface WorldFeedProps {
  list: WorldList;
  /** Shows the worlds with their places. */
  isChart: boolean;
  /**
   * Passed down to each cell as it is. A function made anew in each render would defeat the memo
   * of WorldCell and draw all mounted cells again.
   */
  onOpenWorld: (world: AdventureWorld) => void;
  header: ReactElement;
  /** Stands in the place of the worlds while there are none. */
  instead: ReactElement | null;
  footer: ReactElement | null;
}

/** The screen's one scroller. Only the worlds near the visible ones are drawn, however many come. */
export function WorldFeed({ list, isChart, onOpenWorld, header, instead, footer }: WorldFeedProps) {
  // Goes into extraData: FlatList skips rendering while its props are equal, and a new theme alone
  // does not change the worlds.
  const { revision } = useAppTheme();
  // In a chart the server's chart_rank wins. A missing rank or 0 falls back to the place in the
  // list, counted from 1 across both columns, so index 2 becomes rank 3. Outside a chart the rank
  // is undefined, which also selects the portrait cover in WorldCell.
  const renderWorld = useCallback(
    ({ item, index }: ListRenderItemInfo<AdventureWorld>) => (
      <WorldCell
        world={item}
        rank={isChart ? item.chart_rank || index + 1 : undefined}
        onOpen={onOpenWorld}
      />
    ),
    [isChart, onOpenWorld],
  );
  return (
    <FlatList
      data={list.worlds}
      numColumns={2}
      keyExtractor={worldId}
      renderItem={renderWorld}
      extraData={revision}
      initialNumToRender={4}
      windowSize={9}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[appStyles.scrollContent, appStyles.screenScroll]}
      columnWrapperStyle={[styles.row, list.outdated && styles.outdated]}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={instead}
      ListFooterComponent={
        <View style={styles.footer}>
          {list.hasMore && (
            <SecondaryButton
              label={list.loadingMore ? t('加载中…', 'Loading…') : t('加载更多', 'Load more')}
              disabled={list.loadingMore}
              onPress={list.loadMore}
            />
          )}
          {footer}
        </View>
      }
    />
  );
}

interface WorldCellProps {
  world: AdventureWorld;
  /** Its place, in a chart. */
  rank?: number;
  onOpen: (world: AdventureWorld) => void;
}

/**
 * Draws again when world, rank or onOpen is a different value. When a further page is appended,
 * cells whose world objects are the same stay untouched.
 */
const WorldCell = memo(function WorldCell({ world, rank, onOpen }: WorldCellProps) {
  // A new theme changes none of the props.
  useAppTheme();
  return (
    <ExploreWorldCard
      world={world}
      rank={rank}
      coverAspect={rank === undefined ? 'portrait' : 'rank'}
      showMeta={false}
      onPress={() => onOpen(world)}
    />
  );
});

/**
 * The row style is applied to each pair of worlds, so outdated dims the worlds and leaves header
 * and footer at full strength.
 */
const styles = makeLiveStyles(() => ({
  header: { gap: spacing.md, marginBottom: spacing.md },
  row: { justifyContent: 'space-between', paddingBottom: spacing.lg },
  outdated: { opacity: 0.45 },
  footer: { gap: spacing.md },
}));
