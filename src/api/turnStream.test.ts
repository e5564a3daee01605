/*
 * Plays whole turns through `adventureNextStream` against a fake network and fake timers. `frame`
 * and `arriving` build the server's answers, `play` starts the call and records requests, their
 * times and what the reader hears, and `finish` runs the clock until the call is over. The tests
 * thus see parsing, resuming, retrying and storing work together.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { fakeNetwork, type FakeReaction, type SentRequest } from './fakeNetwork';
import type { StreamHandlers } from './turnEvents';

// What a build without settings asks on the phone.
const A = 'http://10.0.2.2:8080';
const B = 'http://10.0.2.2:8081';
const STORED = 'sorbix.adv_stream:s1';

let turns: typeof import('./turnStream');

beforeEach(() => {
  // Streams run on these.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  // Loads the stream code afresh for each test, so that state held in its modules, such as the
  // queue of unwritten points, does not carry over.
  jest.resetModules();
  turns = jest.requireActual('./turnStream');
});

/**
 * Every frame names task t7, so a single one is enough for a later retry to join the task.
 */
const frame = (event: object) => `data: ${JSON.stringify({ task_id: 't7', ...event })}\n\n`;
const chunk = (seq: number, text: string) => frame({ type: 'chunk', seq, text });
const done = frame({ type: 'done', turn: { turn_index: 1 } });

/** An answer that arrives in these pieces, then closes in good order or breaks. */
function arriving(pieces: (string | Uint8Array)[], end: 'close' | 'cut' = 'close'): FakeReaction {
  const encoder = new TextEncoder();
  const left = pieces.map((piece) => (typeof piece === 'string' ? encoder.encode(piece) : piece));
  const body = new ReadableStream({
    // One piece per pull. `error` throws away whatever is still queued, so the break has to wait
    // until the last piece has been taken.
    pull(controller) {
      const piece = left.shift();
      if (piece) controller.enqueue(piece);
      else if (end === 'close') controller.close();
      else controller.error(new Error('connection reset'));
    },
  });
  return { body, headers: { 'Content-Type': 'text/event-stream' } };
}

/** Plays a turn against answers in their order; the last one repeats. */
function play(answers: (() => FakeReaction)[], signal?: AbortSignal) {
  const heard: unknown[] = [];
  const start = Date.now();
  const times: number[] = [];
  const sent = fakeNetwork(({ path }) => {
    // Health checks use up no answer and leave no time.
    if (path === '/health') return undefined;
    times.push(Date.now() - start);
    // The time is pushed first, so the first request reads index 0. With two answers, the fifth
    // request gives min(5, 2) - 1 = 1, the last one again.
    return answers[Math.min(times.length, answers.length) - 1]!();
  });
  const handlers: StreamHandlers = {
    signal,
    onChunk: (text) => heard.push(text),
    onDone: ({ turn }) => heard.push(turn),
    onError: (message) => heard.push({ message }),
  };
  const ended = turns.adventureNextStream('s1', 'Row on', 'choice', handlers);
  const finish = async () => {
    // Longer than all pauses of any test here: the longest row, eight clean closes, waits 1 + 2 +
    // 3 + 4 + 5 + 5 + 5 + 5 = 30 seconds.
    await jest.advanceTimersByTimeAsync(60000);
    await ended;
    return heard;
  };
  return { sent, times, heard, ended, finish };
}

const bodies = (sent: SentRequest[]) => sent.map(({ body }) => JSON.parse(String(body)));

test('a page that arrives byte by byte reads as it was written', async () => {
  // Single bytes split the characters as well as the frames. The ping and the damaged frame are
  // skipped, and the final event comes without its empty line, so it is read only at the close.
  const text = `: ping\n\n${chunk(1, '渡船 🛶 ')}data: {"broken\n\n${chunk(2, 'ferry')}${done.trimEnd()}`;
  const bytes = [...new TextEncoder().encode(text)].map((byte) => Uint8Array.of(byte));
  const { finish } = play([() => arriving(bytes)]);
  expect(await finish()).toEqual(['渡船 🛶 ', 'ferry', { turn_index: 1 }]);
});

test('a page cut in the middle goes on with the other host, word for word', async () => {
  const { sent, times, finish } = play([
    () => arriving([chunk(1, 'The '), chunk(2, 'ferry '), 'data: {"type":"ch'], 'cut'),
    () => arriving([chunk(1, 'The '), chunk(2, 'ferry '), chunk(3, 'leaves.'), done]),
  ]);
  // The second answer repeats chunks 1 and 2, which are dropped because the point stands at 2. The
  // half frame before the cut is lost with its request's buffer.
  expect(await finish()).toEqual(['The ', 'ferry ', 'leaves.', { turn_index: 1 }]);
  expect(sent.map(({ base }) => base)).toEqual([A, B]);
  expect(times).toEqual([0, 1000]);
  // `JSON.stringify` leaves out undefined fields, so the first body has no `task_id`.
  expect(bodies(sent)).toEqual([
    { user_input: 'Row on', input_type: 'choice', locale: 'en', after_seq: 0 },
    { user_input: 'Row on', input_type: 'choice', locale: 'en', task_id: 't7', after_seq: 2 },
  ]);
  expect(await keyValueStore.getItem(STORED)).toBeNull();
});

test('after six cuts in a row the player hears of it, and the task can still be joined', async () => {
  const { times, finish } = play([() => arriving([chunk(1, 'The ')], 'cut')]);
  expect(await finish()).toEqual(['The ', { message: 'Connection error' }]);
  // Pauses of 1, 2, 3, 4 and 5 seconds add up to these times. The sixth cut comes with 5 retries
  // used and ends the call.
  expect(times).toEqual([0, 1000, 3000, 6000, 10000, 15000]);
  expect(await keyValueStore.getItem(STORED)).toBe('{"task_id":"t7","after_seq":1}');
});

test('a server that keeps closing in good order is asked until the page is there', async () => {
  const closing = () => arriving([chunk(1, 'The ')]);
  const { sent, finish } = play([...Array(8).fill(closing), () => arriving([done])]);
  expect(await finish()).toEqual(['The ', { turn_index: 1 }]);
  // A clean close does not count as trouble, so the host is kept.
  expect(new Set(sent.map(({ base }) => base))).toEqual(new Set([A]));
});

test.each<{ what: string; answer: () => FakeReaction; heard: unknown[] }>([
  { what: 'drop', answer: () => 'drop', heard: [{ message: 'Connection error' }] },
  {
    what: '502',
    answer: () => ({ status: 502, body: '<html>' }),
    heard: [{ message: 'Generation failed (502)' }],
  },
  { what: 'clean close', answer: () => arriving([]), heard: [] },
])('a $what before the task is known is never asked again', async ({ answer, heard }) => {
  // None of these answers brings a task id. Asking again could start, and charge, a second page.
  const { sent, finish } = play([answer]);
  expect(await finish()).toEqual(heard);
  expect(sent).toHaveLength(1);
});

test('a task left over from an earlier page gives way to a new one', async () => {
  await keyValueStore.setItem(STORED, '{"task_id":"t3","after_seq":40}');
  const { sent, finish } = play([
    () => ({ status: 404, body: { detail: 'Generation task not found' } }),
    () => arriving([chunk(1, 'New'), done]),
  ]);
  expect(await finish()).toEqual(['New', { turn_index: 1 }]);
  // The count must go back to 0 along with the task: against 40, chunk 1 of the new page would
  // pass for a repeat and never be heard.
  expect(bodies(sent).map(({ task_id, after_seq }) => [task_id, after_seq])).toEqual([
    ['t3', 40],
    [undefined, 0],
  ]);
});

test('a player who leaves hears nothing more', async () => {
  const reader = new AbortController();
  const { sent, heard, ended } = play([() => arriving([chunk(1, 'The ')], 'cut')], reader.signal);
  // 500 ms falls within the first pause of 1000 ms, so the abort comes between two requests. The
  // minute after it shows that the pause leads to no second one.
  await jest.advanceTimersByTimeAsync(500);
  reader.abort();
  await ended;
  await jest.advanceTimersByTimeAsync(60000);
  expect(heard).toEqual(['The ']);
  expect(sent).toHaveLength(1);
});
