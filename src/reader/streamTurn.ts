import type { StreamHandlers } from '../api/turnEvents';
import { clearStreamResume, loadStreamResume, saveStreamResume } from '../api/turnResumePoint';
import { adventureNextStream, adventureRewriteLatestStream } from '../api/turnStream';
import type { TurnPlan } from './turnPlan';

/** Has the server write the page of a turn, or joins it where it writes already. */
export async function streamTurn(
  saveId: string,
  turn: TurnPlan,
  handlers: StreamHandlers,
): Promise<void> {
  // Without the stored point the server still knows its task: a full store stops no turn.
  await setResumePoint(saveId, turn).catch(() => undefined);
  return turn.isRewrite
    ? adventureRewriteLatestStream(saveId, handlers)
    : adventureNextStream(saveId, turn.input, turn.inputType, handlers);
}

/** The page on screen begins empty, so a task that is joined tells it from its first word. */
async function setResumePoint(saveId: string, { isRewrite, taskId }: TurnPlan): Promise<void> {
  // A fresh rewrite must not join the task that wrote the old page.
  if (isRewrite && taskId === undefined) return clearStreamResume(saveId);
  const task_id = taskId ?? (await loadStreamResume(saveId)).task_id;
  await saveStreamResume(saveId, { task_id, after_seq: 0 });
}
