import { useEffect, useState } from 'react';

import { adventureGetSessionLog } from '../api/saveCalls';
import type { TurnLogEntry } from '../model/adventureSession';

const PAGE_SIZE = 20;

interface LogState {
  /** Newest turn first. */
  entries: TurnLogEntry[];
  offset: number;
  hasMore: boolean;
  loading: boolean;
}

const UNREAD: LogState = { entries: [], offset: 0, hasMore: false, loading: true };

/**
 * The turns of a save, read one page after the other. A page that cannot be read is silent: the log
 * keeps what it has.
 */
export function useAdventureLog(saveId: string) {
  const [{ entries, offset, hasMore, loading }, setLog] = useState(UNREAD);

  useEffect(() => {
    if (!loading) return;
    let isWanted = true;
    const settle = (read: (log: LogState) => LogState) => {
      if (isWanted) setLog((log) => ({ ...read(log), loading: false }));
    };
    adventureGetSessionLog(saveId, offset, PAGE_SIZE).then(
      (page) =>
        settle((log) => ({
          ...log,
          entries: withEntries(log.entries, page.entries),
          offset: offset + page.entries.length,
          hasMore: page.has_more,
        })),
      () => settle((log) => log),
    );
    return () => {
      isWanted = false;
    };
  }, [saveId, offset, loading]);

  const loadMore = () => {
    if (hasMore) setLog((log) => ({ ...log, loading: true }));
  };
  return { entries, loading, loadMore };
}

/** The pages shift when the story goes on meanwhile: a turn that comes again takes its old place. */
function withEntries(known: TurnLogEntry[], received: TurnLogEntry[]): TurnLogEntry[] {
  const byTurn = new Map([...known, ...received].map((entry) => [entry.index, entry]));
  return [...byTurn.values()].sort((a, b) => (b.index ?? 0) - (a.index ?? 0));
}
