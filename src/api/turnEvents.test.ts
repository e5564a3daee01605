/*
 * Feeds hand-made events through `applyStreamEvent` and raw frames through `eventFromSseFrame`,
 * with no network or store. `applied` threads the resume point from one event to the next, as the
 * stream loop does, and gathers all handler calls in one list, so a test can check what was heard
 * and in which order.
 */
import { applyStreamEvent } from './turnEvents';
import { eventFromSseFrame, type StreamEvent } from './turnFrames';

/** Applies events in order; gives the last point and what the reader heard. */
function applied(events: StreamEvent[], start = { task_id: 't7', after_seq: 0 }) {
  const heard: unknown[] = [];
  const handlers = {
    onChunk: (text: string) => heard.push(text),
    onDone: () => heard.push('done'),
    onError: (message: string) => heard.push({ message }),
    onStreamReset: () => heard.push('reset'),
  };
  let resume = start;
  let ended = false;
  // Goes on after an ending, so `ended` tells of the last event only.
  for (const event of events) ({ resume, ended } = applyStreamEvent(event, resume, handlers));
  return { resume, ended, heard };
}

test('after a reset counting goes on from further back', () => {
  const { heard, resume } = applied([
    { type: 'chunk', seq: 9, text: 'a' },
    { type: 'stream_reset', seq: 3 },
    { type: 'chunk', seq: 3, text: 'old' },
    { type: 'chunk', seq: 4, text: 'b' },
  ]);
  // The reset moves the point from 9 back to 3. Chunk 3 is then a repeat (3 <= 3), while chunk 4
  // is new, though it would have been dropped against 9.
  expect(heard).toEqual(['a', 'reset', 'b']);
  expect(resume).toEqual({ task_id: 't7', after_seq: 4 });
});

test('repeats and pings write nothing: the point stays the same object', () => {
  const start = { task_id: 't7', after_seq: 7 };
  const repeat = { type: 'chunk', task_id: 't7', seq: 7, text: 'x' };
  const { resume, heard } = applied([repeat, { type: 'news' }, { type: 'state_done' }], start);
  // Identity matters: the stream loop compares points with `===` and skips the store when nothing
  // moved.
  expect(resume).toBe(start);
  expect(heard).toEqual([]);
});

test('a failed page keeps its task, a finished one does not', () => {
  const chunk = { type: 'chunk', text: 'no number' };
  // The error names t8, yet the point stays on t7. A chunk without a number is heard but leaves
  // `after_seq` alone.
  const failed = applied([chunk, { type: 'error', task_id: 't8', message: '' }]);
  expect(failed).toEqual({
    resume: { task_id: 't7', after_seq: 0 },
    ended: true,
    heard: ['no number', { message: 'Generation failed' }],
  });
  expect(applied([{ type: 'done' }]).resume.task_id).toBe('');
});

test.each([
  ['event: x\ndata: {"seq":1}\ndata: {"seq":2}', { seq: 1 }],
  ['data:{"seq":1}', undefined],
  ['data: {"seq":', undefined],
  ['data: null', undefined],
  [': ping', undefined],
])('the frame %j holds %j', (frame, event) => {
  expect(eventFromSseFrame(frame)).toEqual(event);
});
