import { adventureGetSession } from '../api/saveCalls';
import { t } from '../locale/text';
import type { SaveMilestone } from '../model/adventureSession';
import { normalizeOpenSave, refreshedSave, type OpenSave } from '../model/openSave';
import { messageFromError } from '../ui/messageFromError';
import type { PageText } from './pageText';
import { forgetFinishedTask, type SaveKeeper } from './saveKeeper';
import { streamTurn } from './streamTurn';
import {
  hasTurnPage,
  milestonesReached,
  wasAnsweredOtherwise,
  withStateDone,
  withTurnBegun,
  withTurnDone,
  withTurnUndone,
} from './turnEdits';
import type { TurnPlan } from './turnPlan';

/** How far the page is: its text grows, or the server revises it and the text stands still. */
export type WritingStage = 'writing' | 'refining';

interface TurnStage {
  saveId: string;
  story: Pick<SaveKeeper, 'update' | 'reload'>;
  pageText: PageText;
  /** Without a stage no page is being written. */
  showStage: (stage: WritingStage | undefined) => void;
  celebrate: (milestones: SaveMilestone[]) => void;
  signal: AbortSignal;
}

/**
 * Plays a turn and leaves the save with its page, or as it was before. Gives the reason of a failure;
 * nothing when the page has come, or when the player has left.
 */
export async function playTurn(
  turn: TurnPlan,
  before: OpenSave,
  { saveId, story, pageText, showStage, celebrate, signal }: TurnStage,
): Promise<string | undefined> {
  let hasCome = false;
  let isRefining = false;
  let failure = '';

  pageText.clear();
  showStage('writing');
  story.update((save) => withTurnBegun(save, turn));
  try {
    await streamTurn(saveId, turn, {
      signal,
      onStateDone: (event) => story.update((save) => withStateDone(save, event)),
      onChunk(piece) {
        if (!isRefining) pageText.append(piece);
      },
      onStreamReset() {
        isRefining = true;
        showStage('refining');
      },
      onDone(event) {
        if (!event.turn) {
          failure = t(
            '服务器正在完成本回合，请稍后重试。',
            'The server is still finalizing this turn.',
          );
          return;
        }
        story.update((save) => withTurnDone(save, turn, event));
        showStage(undefined);
        hasCome = true;
        celebrate(milestonesReached(before, event));
        // Somebody has played on elsewhere: the pages in between are missing here.
        if ((event.turn.turn_index ?? turn.page) !== turn.page) void story.reload();
      },
      onError(message) {
        failure = message;
      },
    });
  } catch (error) {
    failure = messageFromError(error, '');
  }
  if (hasCome || signal.aborted) return undefined;

  // Only the final event may be lost: then the server's copy has the page.
  const copy = await adventureGetSession(saveId).then(normalizeOpenSave, () => undefined);
  if (signal.aborted) return undefined;
  if (copy) forgetFinishedTask(saveId, copy);
  const found = copy && hasTurnPage(copy, before, turn) ? copy : undefined;
  story.update((save) => (found ? refreshedSave(save, found) : withTurnUndone(save, before, copy)));
  showStage(undefined);
  if (found && !wasAnsweredOtherwise(found, turn)) return undefined;
  return failure || t('无法继续故事。', 'Could not continue story.');
}
