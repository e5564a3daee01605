/*
 * Plays a map batch through a fake server and clock to check when polling stops, and feeds
 * incomplete answers to the planning calls.
 */
import { fakeNetwork } from './fakeNetwork';
import { generateMapsBatch, planMaps, pollMapBatch } from './mapPlanning';

beforeEach(() => jest.useFakeTimers());

const items = (...states: string[]) => states.map((status) => ({ status }));

test('maps are awaited while one is being drawn', async () => {
  const answers = [
    { status: 'running', items: items('pending', 'pending') },
    { status: 'running', items: items('done', 'pending') },
    { status: 'running', items: items('done', 'failed') },
  ];
  // `sent` is read only once a request arrives, when it is already assigned; its length picks the
  // next answer.
  const sent = fakeNetwork(() => ({ body: answers[sent.length] }));
  const seen = jest.fn();
  const batch = pollMapBatch('b1', seen);
  // The first question goes out at once, so three fit into 4000 ms: at 0, 2000 and 4000. The last
  // answer still says "running", but no item is pending.
  await jest.advanceTimersByTimeAsync(4000);
  expect((await batch).items.map(({ status }) => status)).toEqual(['done', 'failed']);
  expect(seen).toHaveBeenCalledTimes(3);
});

test('maps that never come are given up after three minutes', async () => {
  const sent = fakeNetwork(() => ({ body: { status: 'running', items: items('pending') } }));
  const batch = expect(pollMapBatch('b1')).rejects.toThrow('Map generation timed out');
  await jest.advanceTimersByTimeAsync(180_000);
  await batch;
  expect(sent).toHaveLength(90);
});

test('a batch without an id is a failure, a suggestion without a name is none', async () => {
  // This answer has no `batch_id`, so ordering a batch must throw.
  fakeNetwork(() => ({ body: { suggestions: [{ label: 'Old town' }, { label: '' }] } }));
  await expect(generateMapsBatch({ maps: [] })).rejects.toThrow();
  expect(await planMaps({})).toEqual([
    { id: '', label: 'Old town', kind: 'medium', prompt: '', selected: false },
  ]);
});
