import type { AdventureSession, PendingTurnTask } from './adventureSession';

/**
 * The task that writes a page of this save on the server right now, if the reader can join it: it
 * must be under way, and write the page that comes next (or, for a rewrite, the newest one).
 */
export function getResumableAdventurePendingTask(
  save: AdventureSession,
): PendingTurnTask | undefined {
  const task = save.pending_task;
  if (!task?.task_id) return undefined;
  if (task.status && task.status !== 'pending' && task.status !== 'running') return undefined;
  const pageCount = Number.isInteger(save.turn_count)
    ? save.turn_count!
    : (save.turns?.length ?? 0);
  const page = task.rewrite_latest ? pageCount - 1 : pageCount;
  return page >= 0 && task.chapter_num === page ? task : undefined;
}
