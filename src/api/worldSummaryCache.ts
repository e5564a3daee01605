import type { AppLocale } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { abortReason } from './abortSignals';
import type { ApiFetchOptions } from './apiFetch';

const LIFETIME_MS = 60_000;
const MOST_ENTRIES = 16;
/** A finger that scrolls touches many cards. */
const MOST_PREFETCHES = 2;
const PREFETCH_MS = 12_000;

export interface WorldSummaryCache {
  /** What a world's page shows until the whole world is there. */
  get(worldId: string, locale: AppLocale, options?: ApiFetchOptions): Promise<AdventureWorld>;
  /** Asks ahead, when a finger touches a world's card. Reports nothing. */
  prefetch(worldId: string, locale: AppLocale): void;
}

/** Keeps the public summaries of worlds in memory for a minute. */
export function createWorldSummaryCache(
  fetchSummary: (
    worldId: string,
    locale: AppLocale,
    options: ApiFetchOptions,
  ) => Promise<AdventureWorld>,
  clock: () => number = Date.now,
): WorldSummaryCache {
  /** In the order of storing: the first entry is the oldest. */
  const entries = new Map<string, { value: AdventureWorld; expires: number }>();
  const prefetches = new Map<string, AbortController>();

  const keyOf = (worldId: string, locale: AppLocale) => JSON.stringify([locale, worldId]);

  function fresh(key: string): AdventureWorld | undefined {
    const entry = entries.get(key);
    if (entry && entry.expires > clock()) return entry.value;
    entries.delete(key);
    return undefined;
  }

  function store(key: string, value: AdventureWorld): void {
    entries.delete(key);
    entries.set(key, { value, expires: clock() + LIFETIME_MS });
    for (const oldest of entries.keys()) {
      if (entries.size <= MOST_ENTRIES) return;
      entries.delete(oldest);
    }
  }

  async function get(
    worldId: string,
    locale: AppLocale,
    options: ApiFetchOptions = {},
  ): Promise<AdventureWorld> {
    const { signal } = options;
    if (signal?.aborted) throw abortReason(signal);
    const key = keyOf(worldId, locale);
    const known = fresh(key);
    if (known) return known;

    // The player waits now: the request in the background would only come later.
    prefetches.get(key)?.abort();
    prefetches.delete(key);
    const value = await fetchSummary(worldId, locale, { ...options, background: false });
    if (!signal?.aborted) store(key, value);
    return value;
  }

  function prefetch(worldId: string, locale: AppLocale): void {
    const key = keyOf(worldId, locale);
    if (worldId === '' || fresh(key) || prefetches.has(key)) return;
    if (prefetches.size >= MOST_PREFETCHES) return;
    const controller = new AbortController();
    prefetches.set(key, controller);
    void fetchAhead(worldId, locale, controller);
  }

  async function fetchAhead(
    worldId: string,
    locale: AppLocale,
    controller: AbortController,
  ): Promise<void> {
    const key = keyOf(worldId, locale);
    const { signal } = controller;
    const timer = setTimeout(() => controller.abort(), PREFETCH_MS);
    try {
      // A page that opens in this very moment cancels the request before it is sent.
      await Promise.resolve();
      if (signal.aborted) return;
      const value = await fetchSummary(worldId, locale, { signal, background: true });
      if (!signal.aborted) store(key, value);
    } catch {
      // The page asks by itself when it opens.
    } finally {
      clearTimeout(timer);
      if (prefetches.get(key) === controller) prefetches.delete(key);
    }
  }

  return { get, prefetch };
}
