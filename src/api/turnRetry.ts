import { t } from '../locale/text';

/** How one request for a page ended. */
export type StreamEnding =
  /** With the final event: the reader has it. */
  | { kind: 'finished' }
  /** The server closed its answer in good order, but before the final event. */
  | { kind: 'closed' }
  /** No answer, or a broken one. */
  | { kind: 'dropped' }
  | { kind: 'refused'; status: number; message: string };

/** What to do after an ending. All fields empty: the call is over, without another word. */
export interface NextStep {
  /** Go on with the task after this pause. */
  retryAfterMs?: number;
  /** Tell the player, and end. */
  failure?: string;
  /** The host is in trouble: later requests go to another one. */
  leaveHost?: boolean;
  /** The server has given the task up: name it no more. */
  forgetTask?: boolean;
}

const HOST_TROUBLE = new Set([408, 421, 502, 503, 504, 520, 521, 522, 523, 524]);
const MOST_RETRIES = 5;

/**
 * Decides after every ending. `retries` counts the requests of this call after its first.
 *
 * A page is written, and charged, by a task on the server that outlives the connection. Once the
 * task is known, asking again only joins it. Without one, asking again could start a second page
 * for a second price, so the player hears of the failure instead.
 */
export function afterEnding(ending: StreamEnding, hasTask: boolean, retries: number): NextStep {
  const goOn: NextStep = { retryAfterMs: Math.min(1000 * (retries + 1), 5000) };
  if (ending.kind === 'finished') return {};
  // A server that closes in good order is alive: it is asked for as long as it takes.
  if (ending.kind === 'closed') return hasTask ? goOn : {};

  const failure = ending.kind === 'dropped' ? t('连接中断', 'Connection error') : ending.message;
  if (ending.kind === 'dropped' || HOST_TROUBLE.has(ending.status)) {
    const mayGoOn = hasTask && retries < MOST_RETRIES;
    return { ...(mayGoOn ? goOn : { failure }), leaveHost: true };
  }

  const { status, message } = ending;
  const says = (text: string) => hasTask && message.toLowerCase().includes(text);
  const isLost = status === 404 && says('generation task not found');
  const isStale = status === 409 && says('stale generation task');
  // Lost at the first request: the task was left over from an earlier page, this one begins now.
  const next: NextStep = isLost && retries === 0 ? { retryAfterMs: 0 } : { failure };
  return isLost || isStale ? { ...next, forgetTask: true } : next;
}
