/*
 * Checks the prefetching of covers against a replaced Image.prefetch that records what is fetched
 * and fails for one address. Two overlapping runs must share their work, and a later run must
 * repeat just what failed.
 */
import { Image } from 'expo-image';

import { fakeNetwork } from '../api/fakeNetwork';
import { prefetchCachedImage, prefetchExploreCovers } from './coverPrefetch';

test('the first covers are fetched one at a time, each once, and again after a failure', async () => {
  fakeNetwork(() => undefined);
  const fetched: string[] = [];
  // Counts the fetches under way. The await below leaves a gap in which a second one would be
  // caught.
  let running = 0;
  jest.spyOn(Image, 'prefetch').mockImplementation(async (url) => {
    expect(running).toBe(0);
    running += 1;
    await Promise.resolve();
    running -= 1;
    fetched.push(String(url).replace(/^.*\//, ''));
    return !String(url).includes('missing');
  });
  const worlds = [
    { cover_thumbnail_url: 'thumbs/a.png', cover_image_url: 'covers/a.gif' },
    { title: 'without a cover' },
    { cover_image_url: 'covers/missing.png' },
    { cover_image_url: 'covers/late.png' },
  ];
  // With a count of 3, the world without a cover uses up a place, so late.png, the fourth, is not
  // reached.
  await Promise.all([prefetchExploreCovers(worlds, 3), prefetchExploreCovers(worlds, 3)]);
  expect(fetched).toEqual(['a.png', 'missing.png']);
  await prefetchExploreCovers(worlds, 3);
  expect(fetched).toEqual(['a.png', 'missing.png', 'missing.png']);
  expect(await prefetchCachedImage(' ')).toBe(false);
});
