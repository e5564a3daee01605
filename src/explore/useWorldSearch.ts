import { useEffect, useMemo, useState } from 'react';

import { adventureListWorlds } from '../api/worldCalls';
import type { AdventureWorld } from '../model/world';
import { dedupeExploreWorldsById, exploreWorldSearchHaystack } from './exploreFeeds';
import type { WorldList } from './useWorldList';

const TYPING_PAUSE_MS = 320;
const SEARCH_LIMIT = 30;

interface SearchAnswer {
  text: string;
  category: string;
  /** Missing when the server could not be asked. */
  worlds?: AdventureWorld[];
}

/** A search is one page long, and a failed one still has the worlds at hand. */
const onePage = {
  outdated: false,
  failed: false,
  hasMore: false,
  loadingMore: false,
  loadMore: async () => {},
};

/**
 * Worlds for a search text: those already loaded at once, the server's answer as soon as the player
 * has paused typing. `loading`: that answer is still to come.
 */
export function useWorldSearch(
  searchText: string,
  category: string,
  loaded: AdventureWorld[],
  ready: boolean,
): WorldList {
  const text = searchText.trim();
  const [answer, setAnswer] = useState<SearchAnswer | null>(null);

  useEffect(() => {
    if (text === '' || !ready) return;
    const controller = new AbortController();
    const { signal } = controller;
    const timer = setTimeout(async () => {
      const question = { limit: SEARCH_LIMIT, sort: 'hot', category, search: text } as const;
      const worlds = await adventureListWorlds(question, { signal }).then(
        (page) => dedupeExploreWorldsById(page.worlds),
        () => undefined,
      );
      if (!signal.aborted) setAnswer({ text, category, worlds });
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      controller.abort();
    };
    // `searchText`: a blank begins the pause anew as well, since another word may follow.
  }, [searchText, text, category, ready]);

  const found = useMemo(() => {
    const query = text.toLowerCase();
    if (query === '') return [];
    return dedupeExploreWorldsById(loaded).filter((world) =>
      exploreWorldSearchHaystack(world).includes(query),
    );
  }, [text, loaded]);

  const answered = answer?.text === text && answer.category === category;
  return { ...onePage, worlds: (answered && answer.worlds) || found, loading: !answered };
}
