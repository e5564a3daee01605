/*
 * Checks the text that a local search looks through, and the removal of repeated worlds, both with
 * fields that are missing or of the wrong type.
 */
import type { AdventureWorld } from '../model/world';
import { dedupeExploreWorldsById, exploreWorldSearchHaystack } from './exploreFeeds';

test('a world is found by everything that its card and page say about it', () => {
  // The cast lets in what the type forbids. The second category has no label, so its id, wuxia,
  // has to stand in.
  const world = {
    title: 'The Night FERRY',
    author: 'Tidewriter',
    blurb: undefined,
    genres: 'not a list',
    categories: [{ id: 'mystery', label: 'Mystery' }, { id: 'wuxia' }],
    category_ids: ['mystery', 'slow_burn'],
  } as unknown as AdventureWorld;
  const text = exploreWorldSearchHaystack(world);
  for (const word of ['night ferry', 'tidewriter', 'mystery', 'wuxia', 'slow_burn']) {
    expect(text).toContain(word);
  }
  expect(text).not.toContain('not a list');
});

test('each world stands once, at its first place; what has no id is left out', () => {
  // The id " 7 " in world_id equals "7" once it is trimmed, so the third world counts as a repeat
  // of the first.
  const worlds = [{ id: '7', title: 'first' }, { title: 'lost' }, { world_id: ' 7 ' }, { id: '8' }];
  expect(dedupeExploreWorldsById(worlds)).toEqual([{ id: '7', title: 'first' }, { id: '8' }]);
});
