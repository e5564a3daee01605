import { useEffect, useState } from 'react';

import type { AccountUser } from '../model/accountUser';
import { COST_NOVEL_CHAPTER } from '../model/echoCosts';
import type { ReaderTarget } from '../model/readerTarget';
import { normalizeNovelReader, type NovelView } from '../model/readerView';
import { createNovelKeeper, type NovelState } from './novelKeeper';
import { useEchoBalance, type EchoBalance } from './useEchoBalance';

export interface NovelReading {
  /** Missing until the novel has been read. */
  view?: NovelView;
  task: NovelState['task'];
  echo: EchoBalance;
  /** Reads the novel anew, for the player who asks for it. */
  reload: () => Promise<void>;
  writeNextChapter: () => Promise<void>;
}

/** One novel, open for reading. Its component takes the novel's id as `key`. */
export function useNovel(target: ReaderTarget, user: AccountUser): NovelReading {
  const [{ open, task }, setState] = useState<NovelState>({});
  const [keeper] = useState(() => createNovelKeeper(target.sessionId, target.chapterNum, setState));
  const echo = useEchoBalance(user);

  useEffect(() => {
    void keeper.load();
  }, [keeper, user]);
  useEffect(() => keeper.close, [keeper]);

  return {
    view: open && normalizeNovelReader(open.novel, open.chapter, target),
    task,
    echo,
    reload: keeper.reload,
    async writeNextChapter() {
      // Before the novel is there, nobody could tell a new chapter from an old one.
      if (!open || !echo.canPay(COST_NOVEL_CHAPTER)) return;
      await keeper.writeNextChapter(() => echo.spend(COST_NOVEL_CHAPTER));
    },
  };
}
