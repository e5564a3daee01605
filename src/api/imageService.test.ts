/*
 * Follows pictures through generation and upload against a fake server. Generation is timed on a
 * fake clock, which shows when each poll happens and when the waiting ends; uploads are checked
 * for the size limit and for what is sent.
 */
import { fakeNetwork, type FakeReply } from './fakeNetwork';
import { generateImage, uploadImageFromUri } from './imageService';

const MB = 1024 * 1024;

// A file of 100 bytes is far below both limits, for the row that gives no `fileSize`.
jest.mock('expo-file-system', () => ({
  File: class {
    size = 100;
    bytes = async () => new Uint8Array(1);
  },
}));

beforeEach(() => jest.useFakeTimers());

/** The server draws; `task` gives its answer to each question about the picture. */
const drawing = (task: (asked: number) => object, started: object = { task_id: 't1' }) => {
  // Counts only the questions about the task, not the order that starts it.
  let asked = 0;
  return fakeNetwork(({ method, path }): FakeReply | undefined => {
    if (method === 'POST') return { body: started };
    return path === '/v2/image-tasks/t1' ? { body: task((asked += 1)) } : undefined;
  });
};

async function outcome(request: Promise<unknown>) {
  const start = Date.now();
  // Success and failure both become plain values, so a rejection is already caught while the clock
  // runs.
  const ended = request.then(
    (value) => ({ value, ms: Date.now() - start }),
    (error: Error) => ({ message: error.message, ms: Date.now() - start }),
  );
  // Beyond the longest wait of 60 polls at 2000 ms, which is 120 000 ms.
  await jest.advanceTimersByTimeAsync(150_000);
  return ended;
}

test('a picture is asked for until it is drawn', async () => {
  const sent = drawing((asked) =>
    asked < 3 ? { status: 'running' } : { status: 'done', url: '/v2/media/a.png' },
  );
  // Each poll waits two seconds first, so the third answer comes at 6000 ms. The task names only a
  // `url`, which also fills `storage_key`.
  expect(await outcome(generateImage('a fox', 'prompt'))).toEqual({
    ms: 6000,
    value: {
      storage_key: '/v2/media/a.png',
      url: '/v2/media/a.png',
      thumbnail_storage_key: '',
      thumbnail_url: '',
    },
  });
  expect(JSON.parse(String(sent[0]?.body))).toEqual({ prompt: 'a fox', model_id: 'sana' });
});

test.each([
  { task: { status: 'error', error: 'Too dark' }, message: 'Too dark', ms: 2000 },
  { task: { status: 'error' }, message: 'Image generation failed', ms: 2000 },
  { task: { status: 'running' }, message: 'Image generation timed out', ms: 120_000 },
])('a picture that is not drawn fails: $message', async ({ task, message, ms }) => {
  drawing(() => task);
  expect(await outcome(generateImage('a fox'))).toEqual({ message, ms });
});

test('an answer without a task fails at once', async () => {
  const sent = drawing(() => ({}), {});
  // An empty task id fails before the first pause, hence 0 ms and no request after the order.
  expect(await outcome(generateImage('a fox'))).toEqual({
    message: 'Image generation failed',
    ms: 0,
  });
  expect(sent).toHaveLength(1);
});

// A picture of exactly the limit passes, one byte more does not. The 15 MB limit applies by file
// name, in capitals too, or by MIME type.
test.each([
  { fileName: 'a.jpg', fileSize: 4 * MB, refusal: undefined },
  { fileName: 'a.jpg', fileSize: 4 * MB + 1, refusal: 'Image must be 4MB or smaller' },
  { fileName: 'a.WEBP', fileSize: 5 * MB, refusal: undefined },
  { fileName: 'a', mimeType: 'image/gif', fileSize: 15 * MB, refusal: undefined },
  { fileName: 'a.gif', fileSize: 15 * MB + 1, refusal: 'Image must be 15MB or smaller' },
  { fileName: 'a.jpg', refusal: undefined },
])('uploading %j', async ({ refusal, ...image }) => {
  const sent = fakeNetwork(() => ({ body: { storage_key: 'covers/a' } }));
  const upload = uploadImageFromUri('file:///a', { ...image, thumbnailShape: 'cover' });
  if (refusal) await expect(upload).rejects.toThrow(refusal);
  else expect(await upload).toMatchObject({ storage_key: 'covers/a', url: 'covers/a' });
  // A refused picture must not reach the network at all.
  expect(sent).toHaveLength(refusal ? 0 : 1);
});
