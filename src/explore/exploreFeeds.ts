import { onceEach } from '../model/onceEach';
import { firstText, listOf, recordsOf, textOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';

/** The first page is small, so that it is there soon. */
export const EXPLORE_FEED_INITIAL_BATCH_SIZE = 12;
export const EXPLORE_FEED_BATCH_SIZE = 24;
export const EXPLORE_FOR_YOU_LIMIT = 20;

/** The categories that have a pill of their own. */
export const EXPLORE_QUICK_CATEGORY_IDS = ['xianxia', 'urban', 'romance', 'mystery'];

/** What a search on the device looks through, in lower case. */
export function exploreWorldSearchHaystack(world: AdventureWorld): string {
  const { title, author, blurb, description, genres, categories, category_ids } = world;
  const labels = recordsOf(categories).map(({ label, id }) => firstText(label, id));
  return [title, author, blurb, description, ...listOf(genres), ...labels, ...listOf(category_ids)]
    .map(textOf)
    .join(' ')
    .toLowerCase();
}

/** Each world once. What has no id cannot be opened. */
export const dedupeExploreWorldsById = (worlds: AdventureWorld[]): AdventureWorld[] =>
  onceEach(worlds, worldId);
