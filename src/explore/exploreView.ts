/** Where a player looks for worlds: the hub's views, and what each of them can be set to. */
export type HubView = 'discover' | 'original' | 'fanfic' | 'following';
export type DiscoverFeed = 'featured' | 'recent' | 'hot' | 'recommend';
export type ChartPeriod = 'day' | 'week' | 'all';
export type CategorySort = 'hot' | 'recent';

export interface ExploreChoices {
  hub: HubView;
  feed: DiscoverFeed;
  /** A category id, or "" for all worlds. */
  category: string;
  categorySort: CategorySort;
  period: ChartPeriod;
  searchText: string;
}

export const firstExploreChoices: ExploreChoices = {
  hub: 'discover',
  feed: 'featured',
  category: '',
  categorySort: 'hot',
  period: 'day',
  searchText: '',
};

/** What fills the screen below the navigation. A search goes before everything else. */
export type ExploreContent = 'search' | 'following' | 'chart' | 'category' | 'discover';

export function exploreContent({ hub, category, searchText }: ExploreChoices): ExploreContent {
  if (searchText.trim() !== '') return 'search';
  if (hub === 'following') return 'following';
  if (hub !== 'discover') return 'chart';
  return category === '' ? 'discover' : 'category';
}
