/*
 * Keeps both story lists in one state object and fills it in two rounds per user record. Each
 * round asks for saves and novels side by side and lets either fail alone. The cover round starts
 * only after the bare lists are in state, because it adds to entries and never creates them. Every
 * effect run owns an abort controller, and each round checks its signal after waiting, so an
 * outdated run cannot write over a newer one.
 */
import { useEffect, useState } from 'react';

import { listSessions } from '../api/novelCalls';
import { adventureListMySessions, type SaveListOptions } from '../api/saveCalls';
import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import type { SessionListItem } from '../model/adventureSession';
import type { NovelSession } from '../model/novelSession';
import { onceEach } from '../model/onceEach';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';
import { novelId, saveId, withCovers } from './savedStories';

export interface SavedStories {
  saves: SessionListItem[];
  novels: NovelSession[];
  /**
   * True from the start of a load until the bare lists are in or both have failed; covers do not
   * prolong it, and earlier entries stay meanwhile.
   */
  loading: boolean;
  /** What the player is told about the last load; empty when all went well. */
  error: string;
  /** The lists are there, their covers are still on their way. */
  awaitsCovers: boolean;
}

/**
 * The player's saves and novels, read anew with every user record: first without pictures, so that
 * the lists stand there at once, then their covers.
 */
export function useSavedStories(user: AccountUser): SavedStories {
  const [stories, setStories] = useState<SavedStories>({
    saves: [],
    novels: [],
    loading: true,
    error: '',
    awaitsCovers: true,
  });

  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;

    const loadLists = async () => {
      setStories((old) => ({ ...old, loading: true, error: '' }));
      const [saves, novels] = await readLists({ includeMedia: false, signal });
      // Even an answer that arrived in full is dropped once a newer user record or an unmount has
      // aborted this run.
      if (signal.aborted) return;
      // Only a double failure raises an alert and skips the covers. Of the two reasons, the one
      // for the novels is shown.
      if (saves.status === 'rejected' && novels.status === 'rejected') {
        const failure = t('无法加载存档。', 'Could not load saves.');
        const error = messageFromError(novels.reason, failure);
        setStories((old) => ({ ...old, loading: false, error }));
        void showAlert(t('加载失败', 'Load failed'), error);
        return;
      }
      // Both being rejected was dealt with above, so equal statuses now mean that both lists were
      // read.
      const isWhole = saves.status === novels.status;
      setStories((old) => ({
        // Until the new covers come, the old ones stay.
        saves: withCovers(onceEach(answerOf(saves) ?? old.saves, saveId), old.saves, saveId),
        novels: withCovers(onceEach(answerOf(novels) ?? old.novels, novelId), old.novels, novelId),
        loading: false,
        error: isWhole
          ? ''
          : t(
              '部分存档暂时加载失败，请稍后重试。',
              'Some saves could not be loaded. Please retry.',
            ),
        awaitsCovers: true,
      }));
      await loadCovers();
    };

    const loadCovers = async () => {
      // A list that fails in this round counts as empty, which leaves its covers as they are. The
      // failure is not reported, and the waiting ends all the same.
      const lists = await readLists({ includeMedia: true, background: true, signal });
      if (signal.aborted) return;
      const [saves, novels] = lists;
      setStories((old) => ({
        ...old,
        saves: withCovers(old.saves, answerOf(saves) ?? [], saveId),
        novels: withCovers(old.novels, answerOf(novels) ?? [], novelId),
        awaitsCovers: false,
      }));
    };

    void loadLists();
    // React compares `user` by identity, so a new record of the same player also aborts the old
    // run and begins another.
    return () => controller.abort();
  }, [user]);

  return stories;
}

const readLists = (options: SaveListOptions) =>
  Promise.allSettled([adventureListMySessions(options), listSessions(options)]);

/**
 * A failure becomes undefined while an empty list stays a list. That lets `??` keep the old
 * entries after a failure, yet clear them when the player has none left.
 */
const answerOf = <Answer>(result: PromiseSettledResult<Answer>): Answer | undefined =>
  result.status === 'fulfilled' ? result.value : undefined;
