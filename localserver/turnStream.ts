import { ReadableStream } from 'node:stream/web';

import { numberFrom, textOf } from '../src/model/unknown';
import { Refusal } from './refusal';
import { bodyOf, localeOf, type LocalApp, type LocalContext } from './request';
import { openSave } from './saves';
import type { StoredSave, TurnTask } from './state';
import type { Store } from './store';
import { turnFrames } from './turnFrames';
import { beginTurn, tasksOf, type Turn } from './turnTasks';

/** The next page of a save, or the newest one anew, sent while it is written. */
export function addTurnStream(app: LocalApp, store: Store): void {
  const answer = async (c: LocalContext, rewrites: boolean) => {
    const save = openSave(store.state, c);
    const { user_input, input_type, byok, task_id, after_seq } = await bodyOf(c);
    const turn: Turn = {
      user_input: textOf(user_input),
      input_type: textOf(input_type),
      rewrites,
      locale: localeOf(c),
      ownModel: Boolean(byok),
    };
    const task =
      findTask(store, save, textOf(task_id), turn) ??
      beginTurn(store, save, checked(save, turn), c.get('fault'));
    return sendEvents(c, store, task, numberFrom(after_seq) ?? 0);
  };
  app.post('/v2/adventure/sessions/:save/next/stream', (c) => answer(c, false));
  app.post('/v2/adventure/sessions/:save/rewrite-latest/stream', (c) => answer(c, true));
}

/** The task that this request is to go on with, if any. */
function findTask(
  { state }: Store,
  save: StoredSave,
  taskId: string,
  { user_input, rewrites }: Turn,
): TurnTask | undefined {
  const tasks = tasksOf(state, save);
  if (taskId === '') {
    const running = tasks.find(({ status }) => status === 'running');
    if (running && (user_input !== '' || rewrites !== running.rewrites)) {
      throw new Refusal(409, '上一页还在写，请稍等。', 'The last page is still being written.');
    }
    return running;
  }
  const task = tasks.find(({ id }) => id === taskId);
  // The app knows both cases by these words, so they are the same in every language.
  if (task?.status === 'stale') {
    throw new Refusal(409, 'stale generation task', 'stale generation task');
  }
  const isHeard = task?.events.length === 0;
  const isMeant =
    task?.status === 'running' || user_input === '' || user_input === task?.user_input;
  if (!task || task.status === 'failed' || isHeard || !isMeant) {
    throw new Refusal(404, 'generation task not found', 'generation task not found');
  }
  return task;
}

/** What begins a new page. An empty input is no move: only a first page needs none. */
function checked({ record }: StoredSave, turn: Turn): Turn {
  const hasPages = (record.turns?.length ?? 0) > 0;
  if (turn.rewrites && !hasPages) {
    throw new Refusal(400, '还没有可以重写的页面。', 'There is no page to write anew yet.');
  }
  if (hasPages && turn.user_input === '' && turn.input_type === 'custom') {
    throw new Refusal(409, '这一页已经写好了。', 'That page is already written.');
  }
  return turn;
}

/** Sends what comes after `afterSeq`. Any charset in the type, and a phone holds the page back. */
function sendEvents(c: LocalContext, store: Store, task: TurnTask, afterSeq: number): Response {
  c.header('Content-Type', 'text/event-stream');
  c.header('Cache-Control', 'no-store');
  const frames = turnFrames(store, task, afterSeq, c.env, c.get('fault'));
  return c.body(ReadableStream.from(frames) as NonNullable<Response['body']>);
}
