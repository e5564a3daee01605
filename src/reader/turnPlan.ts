import type { TurnInputType } from '../api/turnStream';
import type { OpenSave } from '../model/openSave';
import { getResumableAdventurePendingTask } from '../model/pendingTurnTask';

/** One turn, as it is asked of the server. */
export interface TurnPlan {
  input: string;
  inputType: TurnInputType;
  /** Where its page will stand, from 0. */
  page: number;
  /** The newest page is written anew; otherwise a new page comes after it. */
  isRewrite: boolean;
  /** The task of a page that the server writes already: its Echo is held since it began. */
  taskId?: string;
}

/**
 * What an input means at this point of the story; nothing when there is nothing to play. An empty
 * input goes on with the story, and joins the server where it is writing already.
 */
export function planTurn(
  save: OpenSave,
  input: string,
  inputType?: TurnInputType,
): TurnPlan | undefined {
  const nextPage = save.turns.length;
  const newestPage = nextPage - 1;
  if (inputType === 'rewrite') {
    return nextPage === 0 ? undefined : { input: '', inputType, page: newestPage, isRewrite: true };
  }
  const task = input === '' ? getResumableAdventurePendingTask(save) : undefined;
  if (task) {
    const isRewrite = task.rewrite_latest === true;
    const page = isRewrite ? newestPage : nextPage;
    return { input, inputType: 'custom', page, isRewrite, taskId: task.task_id };
  }
  // A page is answered once.
  if (save.turns[save.current_page]?.user_input) return undefined;
  const goingOn = nextPage === 0 ? 'custom' : 'start';
  const meant = input === '' ? goingOn : (inputType ?? 'choice');
  return { input, inputType: meant, page: nextPage, isRewrite: false };
}
