import { finiteNumber, isRecord, recordsOf } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { keyValueStore } from '../platform/keyValueStore';

/** The last answer of each list, so that Explore has something to show before the server speaks. */
const LIFETIME_MS = 7 * 24 * 60 * 60 * 1000;

const storageKey = (listKey: string) => `sorbix.explore.v2.${listKey}`;

/** Never fails: what cannot be read was not kept. */
export async function readExploreCache(listKey: string): Promise<AdventureWorld[]> {
  try {
    const stored: unknown = JSON.parse((await keyValueStore.getItem(storageKey(listKey))) ?? '');
    if (!isRecord(stored)) return [];
    const age = Date.now() - (finiteNumber(stored.savedAt) ?? 0);
    return age <= LIFETIME_MS ? recordsOf(stored.items) : [];
  } catch {
    return [];
  }
}

/** Never fails: without a copy the next visit waits for the server. */
export async function writeExploreCache(listKey: string, items: AdventureWorld[]): Promise<void> {
  const entry = JSON.stringify({ savedAt: Date.now(), items });
  await keyValueStore.setItem(storageKey(listKey), entry).catch(() => undefined);
}
