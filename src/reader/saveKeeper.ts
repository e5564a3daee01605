import { adventureGetSession } from '../api/saveCalls';
import { clearStreamResume } from '../api/turnResumePoint';
import { t } from '../locale/text';
import type { AdventureSession } from '../model/adventureSession';
import { normalizeOpenSave, refreshedSave, type OpenSave } from '../model/openSave';
import { getResumableAdventurePendingTask } from '../model/pendingTurnTask';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';

export interface SaveState {
  /** Missing until the server has answered for the first time. */
  save?: OpenSave;
  /** The first reading failed: there is nothing to show yet. */
  hasFailed: boolean;
  /** A turn or a rollback is under way: no other one begins, and no page is turned. */
  busy: boolean;
  /** How often the save was read from the server. */
  readings: number;
}

export const UNREAD: SaveState = { hasFailed: false, busy: false, readings: 0 };

export type SaveKeeper = ReturnType<typeof createSaveKeeper>;

/** The one owner of the open save. Everything that changes it goes through `update`. */
export function createSaveKeeper(saveId: string, show: (state: SaveState) => void) {
  let state = UNREAD;
  /** The reading whose answer is awaited. Every other answer comes too late. */
  let reading: symbol | undefined;
  let readAgain = false;
  let change: AbortController | undefined;

  function put(news: Partial<SaveState>): void {
    state = { ...state, ...news };
    show(state);
  }

  /** An edit that gives the same save back changes nothing. */
  function update(edit: (save: OpenSave) => OpenSave): void {
    const save = state.save && edit(state.save);
    if (save !== state.save) put({ save });
  }

  /**
   * Takes over what the server holds. A turn or rollback is never disturbed: the save is then read
   * after it. Only the first reading tells of its failure, later ones happen behind the player's back.
   */
  async function reload(): Promise<void> {
    readAgain = state.busy;
    if (state.busy) return;
    const own = Symbol();
    reading = own;
    if (state.hasFailed) put({ hasFailed: false });
    try {
      const answer = await adventureGetSession(saveId);
      if (own !== reading) return;
      forgetFinishedTask(saveId, answer);
      const save = state.save ? refreshedSave(state.save, answer) : normalizeOpenSave(answer);
      put({ save, readings: state.readings + 1 });
    } catch (error) {
      if (own !== reading || state.save) return;
      put({ hasFailed: true });
      void showAlert(
        t('加载失败', 'Load failed'),
        messageFromError(error, t('无法加载阅读器。', 'Could not load reader.')),
      );
    } finally {
      if (own === reading) reading = undefined;
    }
  }

  /**
   * Runs a turn or a rollback, and gives it the save as it is before. What is started while one runs
   * is dropped: a double tap plays once. The signal is aborted when the player leaves.
   */
  async function changeStory(
    run: (before: OpenSave, signal: AbortSignal) => Promise<void>,
  ): Promise<void> {
    const { save, busy } = state;
    if (!save || busy) return;
    change = new AbortController();
    // An answer that was sent before the change would undo it on screen.
    readAgain = reading !== undefined;
    reading = undefined;
    put({ busy: true });
    try {
      await run(save, change.signal);
    } finally {
      put({ busy: false });
      if (readAgain) void reload();
    }
  }

  /** The player leaves: late answers say nothing any more. */
  function close(): void {
    change?.abort();
    reading = undefined;
    readAgain = false;
  }

  return { read: () => state.save, update, reload, changeStory, close };
}

/** A task that the save no longer names is over; left stored, the next turn would ask for it. */
export function forgetFinishedTask(saveId: string, save: AdventureSession): void {
  if (getResumableAdventurePendingTask(save)) return;
  clearStreamResume(saveId).catch(() => undefined);
}
