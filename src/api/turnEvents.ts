import { t } from '../locale/text';
import { finiteNumber, firstText, textOf } from '../model/unknown';
import type { StreamEvent } from './turnFrames';
import { NO_TASK, type StreamResumePoint } from './turnResumePoint';

/**
 * What the reader does with a page while it is written. A call ends with at most one of `onDone`
 * and `onError`; with neither when the signal is aborted, or when the server closed without a word.
 */
export interface StreamHandlers {
  signal?: AbortSignal;
  onChunk: (text: string) => void;
  onDone: (event: StreamEvent) => void;
  onError: (message: string) => void;
  onStateUpdating?: () => void;
  onStateDone?: (event: StreamEvent) => void;
  /** The page is being rewritten: chunks go on, but only "done" brings its final text. */
  onStreamReset?: () => void;
}

/**
 * Hands one event to the reader and gives the point after it; the same object when the event moved
 * nothing. A resumed stream repeats chunks that were here before: the reader never sees those.
 */
export function applyStreamEvent(
  event: StreamEvent,
  resume: StreamResumePoint,
  handlers: StreamHandlers,
): { resume: StreamResumePoint; ended: boolean } {
  const taskId = textOf(event.task_id || resume.task_id);
  const named = taskId === resume.task_id ? resume : { ...resume, task_id: taskId };
  const seq = finiteNumber(event.seq);
  const counted = seq === undefined ? named : { ...named, after_seq: seq };

  switch (event.type) {
    case 'state_updating':
      handlers.onStateUpdating?.();
      break;
    case 'state_done':
      handlers.onStateDone?.(event);
      break;
    case 'stream_reset':
      handlers.onStreamReset?.();
      // Counting may go on from further back.
      return { resume: counted, ended: false };
    case 'chunk':
      if (seq !== undefined && seq <= resume.after_seq) break;
      handlers.onChunk(textOf(event.text));
      return { resume: counted, ended: false };
    case 'done':
      handlers.onDone(event);
      return { resume: NO_TASK, ended: true };
    case 'error':
      // The point stays: the task may still be joined.
      handlers.onError(firstText(event.message) || t('生成失败', 'Generation failed'));
      return { resume, ended: true };
  }
  return { resume: named, ended: false };
}
