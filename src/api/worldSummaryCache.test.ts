/*
 * Drives the summary cache through expiry, eviction, prefetching and cancelling, with requests
 * that the tests settle by hand. `cacheWithRequests` records each request together with the
 * functions that end its promise, so a test can choose which of two answers comes first. Time is
 * faked and moves only when a test advances it. `settle` lets the waiting promise steps run before
 * a test looks at the result.
 */
import type { AdventureWorld } from '../model/world';
import type { ApiFetchOptions } from './apiFetch';
import { createWorldSummaryCache } from './worldSummaryCache';

/**
 * One request as the cache sent it: its options, plus the means to answer it or let it fail.
 */
interface Asked extends ApiFetchOptions {
  key: string;
  answer: (world: AdventureWorld) => void;
  fail: (failure: Error) => void;
}

/** A cache whose requests the test answers itself, when it likes. */
function cacheWithRequests() {
  const asked: Asked[] = [];
  const cache = createWorldSummaryCache(
    (worldId, locale, options) =>
      new Promise((answer, fail) => {
        asked.push({ ...options, key: `${worldId} ${locale}`, answer, fail });
      }),
  );
  const keys = () => asked.map(({ key }) => key);
  // Stores a world by answering the latest request. It suits only ids that are not cached yet,
  // since a cached one sends no request to answer.
  const load = async (worldId: string) => {
    const world = cache.get(worldId, 'en');
    asked.at(-1)?.answer({ id: worldId });
    await world;
  };
  return { cache, asked, keys, load };
}

/**
 * Advancing by zero milliseconds runs pending promise steps but leaves the clock where it is, so
 * no entry ages.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

// Must come before a cache is made: the cache takes `Date.now` as its clock when it is created,
// and that has to be the faked one.
beforeEach(() => {
  jest.useFakeTimers();
});

test('a summary serves for a minute, in its own language', async () => {
  const { cache, keys, load } = cacheWithRequests();
  await load('a');
  // Stored at 0, the entry expires at 60,000. At 59,999 it still serves; one millisecond later
  // 60,000 > 60,000 is false and the cache asks again.
  jest.advanceTimersByTime(59_999);
  expect(await cache.get('a', 'en')).toEqual({ id: 'a' });
  void cache.get('a', 'zh');
  expect(keys()).toEqual(['a en', 'a zh']);
  jest.advanceTimersByTime(1);
  void cache.get('a', 'en');
  expect(keys()).toEqual(['a en', 'a zh', 'a en']);
});

test('the seventeenth summary pushes out the one that was stored first, read or not', async () => {
  const { cache, asked, load } = cacheWithRequests();
  for (let number = 1; number <= 16; number += 1) await load(`w${number}`);
  // Reading does not move an entry back in the order. So `w17` pushes out `w1` although it was
  // just read, and `w2` is still served without a request.
  await cache.get('w1', 'en');
  await load('w17');
  await cache.get('w2', 'en');
  expect(asked).toHaveLength(17);
  void cache.get('w1', 'en');
  expect(asked).toHaveLength(18);
});

test('a touched card is fetched in the background, two at a time and none twice', async () => {
  const { cache, asked, keys } = cacheWithRequests();
  // The empty id is ignored, the second `a` is already under way, and `c` finds both places taken.
  // It is not queued but dropped.
  for (const worldId of ['', 'a', 'a', 'b', 'c']) cache.prefetch(worldId, 'en');
  await settle();
  expect(keys()).toEqual(['a en', 'b en']);
  expect(asked[0]?.background).toBe(true);

  asked[0]?.answer({ id: 'a' });
  asked[1]?.fail(new Error('offline'));
  await settle();
  expect(await cache.get('a', 'en')).toEqual({ id: 'a' });
  cache.prefetch('a', 'en');
  // The failure of `b` stored nothing and freed its place, so `b` is asked again, while `a` is
  // still fresh.
  cache.prefetch('b', 'en');
  await settle();
  expect(keys()).toEqual(['a en', 'b en', 'b en']);
});

test('a page that opens takes over from the prefetch, whose late answer is dropped', async () => {
  const { cache, asked } = cacheWithRequests();
  cache.prefetch('a', 'en');
  await settle();
  const page = cache.get('a', 'en');
  expect(asked[0]?.signal?.aborted).toBe(true);
  expect(asked[1]?.background).toBe(false);

  asked[1]?.answer({ title: 'of the page' });
  await page;
  // The fake request ignores its abort signal and answers anyway. The cache itself must see the
  // abort and keep the page's value.
  asked[0]?.answer({ title: 'late' });
  await settle();
  expect(await cache.get('a', 'en')).toEqual({ title: 'of the page' });
});

test('a page that opens in the moment of the touch sends one request', async () => {
  const { cache, keys } = cacheWithRequests();
  cache.prefetch('a', 'en');
  // The prefetch waits one promise step before it sends. `get` runs in the same step and cancels
  // it, so the single request is the page's.
  void cache.get('a', 'en');
  await settle();
  expect(keys()).toEqual(['a en']);
});

test('a prefetch ends after twelve seconds and makes room', async () => {
  const { cache, asked, keys } = cacheWithRequests();
  cache.prefetch('a', 'en');
  await jest.advanceTimersByTimeAsync(12_000);
  // The place is freed when the cancelled request ends, which this late answer brings about. Its
  // value is not stored, or the next prefetch would send nothing.
  asked[0]?.answer({ id: 'a' });
  await settle();
  cache.prefetch('a', 'en');
  await settle();
  expect(keys()).toEqual(['a en', 'a en']);
});

test('a page that was left stores nothing, and one that never opened asks for nothing', async () => {
  const { cache, asked } = cacheWithRequests();
  const closing = new AbortController();
  const page = cache.get('a', 'en', { signal: closing.signal });
  closing.abort(new Error('closed'));
  asked[0]?.answer({ id: 'a' });
  // The page still receives its value; it is merely not stored, which the last request of this
  // test proves.
  await page;
  await expect(cache.get('a', 'en', { signal: closing.signal })).rejects.toThrow('closed');
  expect(asked).toHaveLength(1);
  void cache.get('a', 'en');
  expect(asked).toHaveLength(2);
});
