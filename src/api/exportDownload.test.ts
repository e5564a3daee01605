/*
 * Runs whole exports against staged answers on a fake clock, from the first request to the share
 * sheet. `run` feeds the answers in order and gathers the outcome, the time it took, the progress
 * shown and the hosts asked. The tables then check which failures lead to a second host and which
 * end the export at once.
 */
import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { downloadAndShareExport } from './exportDownload';
import { fakeNetwork, type FakeReaction } from './fakeNetwork';

jest.mock('expo-sharing', () => ({
  isAvailableAsync: async () => true,
  shareAsync: jest.fn(async () => undefined),
}));

beforeEach(() => {
  // Streams run on these.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
});

/** Exports against answers in their order; tells how that ended, when, and what was shown. */
async function run(answers: FakeReaction[], { title = 'Story', cancelAfterMs = Infinity } = {}) {
  const left = [...answers];
  // A health check gets the default answer and uses up none of the staged ones, so `left` holds
  // only answers to the download itself.
  const sent = fakeNetwork(({ path }) => (path === '/health' ? undefined : left.shift()));
  const caller = new AbortController();
  const start = Date.now();
  const shown: string[] = [];
  // Success and failure both become a text right away, so a rejection is already handled while the
  // clock is still being moved.
  const ended = downloadAndShareExport('/export.txt', title, {
    signal: caller.signal,
    onProgress: ({ phase, bytes }) => shown.push(`${phase} ${bytes}`),
  }).then(
    () => 'shared',
    (failure: Error) => failure.message,
  );
  const timed = ended.then((outcome) => ({ outcome, ms: Date.now() - start }));
  // A timer cannot hold an infinite delay and would fire almost at once, so none is set when the
  // test does not cancel.
  if (cancelAfterMs < Infinity) setTimeout(() => caller.abort(), cancelAfterMs);
  // Longer than the slowest ending, two silent tries of 60000 ms each, so every staged export has
  // ended by then.
  await jest.advanceTimersByTimeAsync(125000);
  return { ...(await timed), shown, hosts: sent.map(({ base }) => base) };
}

/** An answer that begins, and then stays silent. */
const stalling = (): FakeReaction => ({
  body: new ReadableStream({ start: (controller) => controller.enqueue(Uint8Array.of(65)) }),
});

test('a file is shared whole, under a safe name, and stays a minute for the app that reads it', async () => {
  fakeNetwork(({ path }) => (path === '/health' ? undefined : { body: '船来了' }));
  const options = { signal: new AbortController().signal, onProgress: () => undefined };
  await downloadAndShareExport('/export.txt', 'Ferry: a/b?', options);

  const [uri, sheet] = jest.mocked(shareAsync).mock.lastCall!;
  expect(sheet).toMatchObject({ dialogTitle: 'Ferry: a/b?', mimeType: 'text/plain' });
  expect(uri.startsWith(Paths.cache.uri)).toBe(true);
  const file = new File(uri);
  // The colon, the slash and the question mark each become an underscore in the file's name, while
  // the sheet's title keeps them.
  expect([file.name, await file.text()]).toEqual(['Ferry_ a_b_', '船来了']);
  // The two steps close in on the minute: the file is still there after 59 seconds and gone after
  // 61.
  await jest.advanceTimersByTimeAsync(59000);
  expect(file.exists).toBe(true);
  await jest.advanceTimersByTimeAsync(2000);
  expect(file.exists).toBe(false);
});

test('a host from which nothing came is left once', async () => {
  // A 503 counts as 'network' and brought no bytes, so the other host gets a try. The 4 bytes of
  // 'text' then show up in the last two steps.
  const { outcome, shown, hosts } = await run([{ status: 503 }, { body: 'text' }]);
  expect(outcome).toBe('shared');
  expect(shown).toEqual(['preparing 0', 'reconnecting 0', 'downloading 4', 'sharing 4']);
  expect(hosts[0]).not.toBe(hosts[1]);
});

const noText = { detail: 'no_exportable_text' };

// Silence costs 60000 ms per host, 120000 in all. One byte followed by silence ends after the idle
// limit of 45000 ms without a second host, since data had already come.
test.each<[string, FakeReaction[], object]>([
  ['silence on both hosts', ['silence', 'silence'], { outcome: 'timeout', ms: 120000 }],
  ['silence after some text', [stalling()], { outcome: 'timeout', ms: 45000 }],
  ['a dropped line twice', ['drop', 'drop'], { outcome: 'fetch failed: connection reset' }],
  ['two hosts in trouble', [{ status: 502 }, { status: 504 }], { outcome: 'network' }],
  ['no sign-in', [{ status: 401 }], { outcome: 'auth' }],
  ['no such save', [{ status: 404 }], { outcome: 'missing' }],
  ['a save without text', [{ status: 409, body: noText }], { outcome: 'empty' }],
  ['another conflict', [{ status: 409, body: { detail: 'busy' } }], { outcome: 'server' }],
  ['an empty file', [{}], { outcome: 'empty' }],
])('an export fails by name: %s', async (_, answers, ending) => {
  // The number of hosts must equal the number of staged answers, which proves that a refusal such
  // as 401 or an empty file is not tried again elsewhere.
  expect(await run(answers)).toMatchObject({ ...ending, hosts: { length: answers.length } });
});

test.each([
  ['silence', 'silence' as const],
  ['a download', stalling()],
])('cancelling ends %s at once', async (_, answer) => {
  // Silence would otherwise qualify for a second host; the aborted signal is checked first, so
  // there is one try and the clock stops at 2000.
  const { outcome, ms, hosts } = await run([answer], { cancelAfterMs: 2000 });
  expect({ outcome, ms, tries: hosts.length }).toEqual({
    outcome: 'cancelled',
    ms: 2000,
    tries: 1,
  });
});
