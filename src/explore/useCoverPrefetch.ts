import { useEffect } from 'react';

import type { AdventureWorld } from '../model/world';
import { prefetchExploreCovers } from './coverPrefetch';

/** Fetches the first covers of a list whenever it changes, until the screen is left. */
export function useCoverPrefetch(worlds: AdventureWorld[], ready: boolean): void {
  useEffect(() => {
    if (!ready) return;
    const controller = new AbortController();
    void prefetchExploreCovers(worlds, 8, controller.signal);
    return () => controller.abort();
  }, [worlds, ready]);
}
