import { setTimeout as wait } from 'node:timers/promises';

import type { HttpBindings } from '@hono/node-server';

import { patched, type FaultRule } from './faultRules';
import type { TurnEvent, TurnTask } from './state';
import type { Store } from './store';
import { dueAt, finishDueTurns } from './turnTasks';

/** The events of a task as they go out, each when its time has come, with staged faults acted out. */
export async function* turnFrames(
  store: Store,
  task: TurnTask,
  afterSeq: number,
  { incoming, outgoing }: HttpBindings,
  fault: Partial<FaultRule> = {},
): AsyncGenerator<Uint8Array> {
  // Another connection may hear the end first, which empties the task's own list.
  const { events } = task;
  let isWhole = false;
  outgoing.once('finish', () => {
    if (!isWhole) return;
    task.events = [];
    store.changed();
  });

  const start = placeAfter(events, afterSeq) - (fault.repeat ?? 0);
  for (let index = Math.max(0, start); index < events.length; index += 1) {
    await waitUntil(dueAt(task, index));
    finishDueTurns(store);
    if (task.status === 'stale') return;
    const { bytes, ends } = framed(events[index]!, fault);
    yield bytes;
    if (ends === 'close') return;
    if (ends === 'cut') {
      // What was written must reach the reader first.
      await wait(50);
      incoming.socket.destroy();
      return;
    }
  }
  isWhole = true;
}

/**
 * Where to go on for a reader who has heard so far. After a reset the same numbers may come again;
 * then it is the first of them, since repeats do no harm.
 */
function placeAfter(events: TurnEvent[], afterSeq: number): number {
  if (afterSeq === 0) return 0;
  const heard = events.findIndex(({ seq = 0 }) => seq >= afterSeq);
  return heard === -1 ? events.length - 1 : heard + 1;
}

/** A stopped server does not stay for a slow page. */
async function waitUntil(time: number): Promise<void> {
  // Timers can fire a little early, and an end that goes out too soon would not be stored yet.
  while (Date.now() < time) await wait(time - Date.now(), undefined, { ref: false });
}

type Framed = { bytes: Uint8Array; ends?: 'cut' | 'close' };

/** One event as it goes out, or what a staged fault makes of it. */
function framed(event: TurnEvent, { at, then, patch = {} }: Partial<FaultRule>): Framed {
  const isLast = event.type === 'done' || event.type === 'error';
  const shown = event.type === 'done' ? patched(event, patch) : event;
  const frame = Buffer.from(`data: ${JSON.stringify(shown)}\n\n`);
  if (at === undefined || !(isLast || (event.seq ?? 0) >= at)) return { bytes: frame };
  switch (then) {
    case 'cut':
    case 'close':
      return { bytes: isLast ? Buffer.alloc(0) : frame, ends: then };
    case 'cut-between-line-feeds':
      return { bytes: frame.subarray(0, -1), ends: 'cut' };
    case 'cut-inside-character': {
      const wide = frame.findIndex((byte) => byte > 0x7f);
      return wide === -1 ? { bytes: frame } : { bytes: frame.subarray(0, wide + 1), ends: 'cut' };
    }
    case 'noise':
      return { bytes: Buffer.concat([NOISE, frame]) };
    default:
      return { bytes: frame };
  }
}

const NOISE = Buffer.from(
  ': ping\n\ndata: {"type":"chunk","text":\n\ndata: {"type":"weather","text":"rain"}\n\n',
);
