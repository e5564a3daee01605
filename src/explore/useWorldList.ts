import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ApiFetchOptions } from '../api/apiFetch';
import type { AdventureWorld } from '../model/world';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';
import type { FailureTexts } from '../ui/useUserAction';
import { readExploreCache, writeExploreCache } from './exploreCache';
import {
  dedupeExploreWorldsById,
  EXPLORE_FEED_BATCH_SIZE,
  EXPLORE_FEED_INITIAL_BATCH_SIZE,
} from './exploreFeeds';

export interface WorldsPage {
  worlds: AdventureWorld[];
  has_more: boolean;
}

export interface WorldListSource {
  /** Which list this is, in the cache too; null while none is wanted. */
  key: string | null;
  load: (page: { limit: number; offset: number }, options: ApiFetchOptions) => Promise<WorldsPage>;
  /** Has further pages; other lists come whole. */
  paged?: boolean;
  /** Shows the last visit's answer until the new one is there. */
  cached?: boolean;
  /** The first page gives way to what a player waits for. */
  background?: boolean;
  /** The worlds of the key before stay until this one has something to show. */
  keepsOldWorlds?: boolean;
  /** How a first page that fails is told; without it nobody hears of it. */
  failure?: () => FailureTexts;
}

export interface WorldList {
  worlds: AdventureWorld[];
  /** The worlds are still those of the key before. */
  outdated: boolean;
  /** The first page has not been answered yet. */
  loading: boolean;
  /** The first page could not be loaded. */
  failed: boolean;
  hasMore: boolean;
  /** A further page is on its way, or cannot be asked for yet. */
  loadingMore: boolean;
  loadMore: () => Promise<void>;
}

/** The worlds on screen and the key that they belong to. */
interface HeldWorlds {
  key: string | null;
  worlds: AdventureWorld[];
  hasMore: boolean;
}

const noWorlds = (key: string | null): HeldWorlds => ({ key, worlds: [], hasMore: true });
const NOTHING_HELD = noWorlds(null);

/**
 * A list of worlds: first from the cache, then from the server, then page by page. It loads when
 * `ready` turns true and when its key changes; answers that come after that are dropped.
 */
export function useWorldList(source: WorldListSource, ready: boolean): WorldList {
  const { key, paged = false, keepsOldWorlds = false } = source;
  const [held, setHeld] = useState(NOTHING_HELD);
  const [firstPage, setFirstPage] = useState<{ key: string; failed: boolean } | null>(null);
  const [loadingMore, setLoadingMore] = useState(false);
  const wanted = useRef<AbortSignal>(null);
  const toldFailure = useRef<string>(null);

  const sourceNow = useEffectEvent(() => source);

  useEffect(() => {
    if (key === null || !ready) return;
    const { load, cached = false, background, failure } = sourceNow();
    const controller = new AbortController();
    const { signal } = controller;
    wanted.current = signal;

    const loadFirstPage = async () => {
      const stored = cached ? await readExploreCache(key) : [];
      if (signal.aborted) return;
      if (stored.length > 0) setHeld((old) => withStoredWorlds(old, key, stored));
      const limit = EXPLORE_FEED_INITIAL_BATCH_SIZE;
      const page = await load({ limit, offset: 0 }, { signal, background });
      if (signal.aborted) return;
      setHeld((old) => withFirstPage(old, key, page));
      setFirstPage({ key, failed: false });
      toldFailure.current = null;
      if (cached) void writeExploreCache(key, page.worlds);
    };

    loadFirstPage().catch((error: unknown) => {
      if (signal.aborted) return;
      setHeld((old) => (old.key === key ? old : noWorlds(key)));
      setFirstPage({ key, failed: true });
      // Without a network the list is tried again and again. Once is enough to hear of it.
      if (!failure || toldFailure.current === key) return;
      toldFailure.current = key;
      const [title, message] = failure();
      void showAlert(title, messageFromError(error, message));
    });

    return () => {
      controller.abort();
      wanted.current = null;
      setFirstPage(null);
      setLoadingMore(false);
    };
  }, [key, ready]);

  const own = held.key === key ? held : NOTHING_HELD;

  const loadMore = async () => {
    const signal = wanted.current;
    if (!signal) return;
    setLoadingMore(true);
    try {
      const limit = EXPLORE_FEED_BATCH_SIZE;
      const page = await source.load({ limit, offset: own.worlds.length }, { signal });
      if (signal.aborted) return;
      setHeld((old) => withNextPage(old, key, page));
      // After a failed first page this was the second try.
      setFirstPage((now) => now && { ...now, failed: false });
    } catch {
      // The button stays, and with it the way to try again.
    }
    if (!signal.aborted) setLoadingMore(false);
  };

  const answered = firstPage?.key === key ? firstPage : null;
  return {
    worlds: keepsOldWorlds ? held.worlds : own.worlds,
    outdated: keepsOldWorlds && held.key !== key,
    loading: answered === null,
    failed: answered?.failed === true,
    hasMore: paged && own.hasMore,
    loadingMore: loadingMore || !ready,
    loadMore,
  };
}

/** What is on screen is newer than the cache. */
const withStoredWorlds = (old: HeldWorlds, key: string, stored: AdventureWorld[]): HeldWorlds =>
  old.key === key && old.worlds.length > 0
    ? old
    : { key, worlds: dedupeExploreWorldsById(stored), hasMore: true };

/** A list that is loaded anew keeps its further pages: the player may be reading there. */
function withFirstPage(old: HeldWorlds, key: string, { worlds, has_more }: WorldsPage): HeldWorlds {
  const hasFurther = has_more && old.key === key && old.worlds.length > worlds.length;
  return {
    key,
    worlds: dedupeExploreWorldsById(hasFurther ? [...worlds, ...old.worlds] : worlds),
    hasMore: hasFurther ? old.hasMore : has_more,
  };
}

const withNextPage = (
  old: HeldWorlds,
  key: string | null,
  { worlds, has_more }: WorldsPage,
): HeldWorlds => ({
  key,
  // The player may ask before the first page has come.
  worlds: dedupeExploreWorldsById(old.key === key ? [...old.worlds, ...worlds] : worlds),
  hasMore: has_more,
});
