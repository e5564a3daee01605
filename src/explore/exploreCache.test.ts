/*
 * Checks how long a stored list stays readable and that damaged entries read as an empty list.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { readExploreCache, writeExploreCache } from './exploreCache';

const WEEK_MS = 604_800_000;
const KEY = 'sorbix.explore.v2.hot.en';

afterEach(() => jest.useRealTimers());

test('a list is kept for a week', async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  await writeExploreCache('hot.en', [{ id: 'a' }]);
  // Exactly one week old still counts, and one millisecond more does not.
  jest.setSystemTime(1_000_000 + WEEK_MS);
  expect(await readExploreCache('hot.en')).toEqual([{ id: 'a' }]);
  jest.setSystemTime(1_000_000 + WEEK_MS + 1);
  expect(await readExploreCache('hot.en')).toEqual([]);
});

// The fourth value has no savedAt, which counts as time 0 and so as expired. The last is fresh,
// but its items are no list.
test.each([
  '',
  'no json',
  'null',
  '{"items":[{"id":"a"}]}',
  `{"savedAt":${Date.now()},"items":{}}`,
])('a stored value of %j is no list', async (stored) => {
  await keyValueStore.setItem(KEY, stored);
  expect(await readExploreCache('hot.en')).toEqual([]);
});
