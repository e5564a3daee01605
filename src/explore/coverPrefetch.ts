import { Image } from 'expo-image';

import { untilAborted } from '../api/abortSignals';
import { resolveMediaUrlAsync } from '../api/mediaUrls';
import { withBackgroundNetworkPriority } from '../api/networkPriority';
import { pickExploreCoverRaw } from '../model/coverSource';
import { serialQueue } from '../model/serialQueue';
import type { AdventureWorld } from '../model/world';

const inLine = serialQueue();
/** Pictures that are in the cache or on their way there, by address. */
const prefetched = new Map<string, Promise<boolean>>();

/** Brings a picture into the device's image cache, one at a time. Tells whether it is there. */
export function prefetchCachedImage(url: string, signal?: AbortSignal): Promise<boolean> {
  const address = url.trim();
  if (address === '') return Promise.resolve(false);
  const known = prefetched.get(address);
  if (known) return known;

  const step = inLine(() =>
    withBackgroundNetworkPriority(
      // A picture that never comes must not hold up the lists that wait behind it.
      (giveWay) => untilAborted(fetchIntoCache(address), giveWay),
      signal,
    ),
  ).catch(() => false);
  prefetched.set(address, step);
  void step.then((cached) => !cached && prefetched.delete(address));
  return step;
}

async function fetchIntoCache(url: string): Promise<boolean> {
  const path = await Image.getCachePathAsync(url).catch(() => null);
  return path ? true : Image.prefetch(url);
}

/** Fetches the covers of a list's first worlds before they are drawn. */
export async function prefetchExploreCovers(
  worlds: AdventureWorld[],
  count = 8,
  signal?: AbortSignal,
): Promise<void> {
  for (const world of worlds.slice(0, Math.max(0, count))) {
    if (signal?.aborted) return;
    const cover = pickExploreCoverRaw(world, { preferAnimated: false });
    if (cover === '') continue;
    await prefetchCachedImage(await resolveMediaUrlAsync(cover).catch(() => ''), signal);
  }
}
