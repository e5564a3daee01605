/*
 * Checks how raw save and novel records become shelf entries, and how covers from a second list
 * are merged into the shown one. English is set before each test because the expected titles and
 * badges are in that language.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { savedAdventure, savedNovel, saveId, withCovers } from './savedStories';

beforeEach(() => setRuntimeAppLocale('en'));

// A count of 0 still wins over the other page fields, since `??` passes over only null and
// undefined; it is then raised to 1, giving '1 p'.
test.each([
  [{ session_id: 's1', id: 'other', title: 'Ferry', turn_count: 0 }, 's1', 'Ferry', '1 p'],
  [{ id: 's2', title: '', world_title: 'Gate', current_page: 7 }, 's2', 'Gate', '7 p'],
  [{ id: 's3' }, 's3', 'Adventure save', '1 p'],
])('a save %j opens as %s and shows %j, %j', (save, id, title, badge) => {
  expect(savedAdventure(save)).toMatchObject({
    target: { kind: 'adventure', sessionId: id },
    title,
    badge,
  });
});

test('a novel goes by its `id` first, and by the day it was begun until it is changed', () => {
  const novel = { id: 'n1', session_id: 'other', created_at: '2026-03-05T12:00:00Z' };
  expect(savedNovel(novel)).toMatchObject({
    target: { kind: 'novel', sessionId: 'n1' },
    title: 'Untitled novel',
    badge: '1 ch',
    date: 'Mar 5',
  });
});

test('late covers change covers only: no entry comes, goes or moves', () => {
  const shown = [
    { id: 'a', title: 'A' },
    { id: 'b', title: 'B', cover_image_url: 'b.png' },
  ];
  // The undefined cover of `b` falls back to 'b.png'; `c` has no shown entry to attach to.
  const late = [
    { id: 'c', cover_image_url: 'c.png' },
    { id: 'b', title: 'Renamed', cover_image_url: undefined },
    { id: 'a', cover_image_url: 'a.png' },
  ];
  expect(withCovers(shown, late, saveId)).toEqual([
    { id: 'a', title: 'A', cover_image_url: 'a.png' },
    { id: 'b', title: 'B', cover_image_url: 'b.png' },
  ]);
});
