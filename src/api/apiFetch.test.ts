/*
 * Runs `apiFetch` against a scripted network and a fake clock, to pin down which host gets a
 * request and how it ends. Each test hands `fakeNetwork` a function that picks the reaction,
 * undefined being a healthy answer, then checks the result, the time or the requests sent. The
 * expected lists hold no `/health` checks, although a test's first request sets them off.
 */
import { fakeNetwork, type FakeReaction, type SentRequest } from './fakeNetwork';

// What a build without settings asks on the phone.
const A = 'http://10.0.2.2:8080';
const B = 'http://10.0.2.2:8081';

let apiFetch: typeof import('./apiFetch').apiFetch;
let setToken: typeof import('./authSession').setToken;

// The active host and the hold-off live in module variables, so without the reset a test would
// begin where another ended. `setToken` is loaded after it too, to reach the same session module
// that `apiFetch` reads.
beforeEach(() => {
  jest.useFakeTimers();
  jest.resetModules();
  ({ apiFetch } = jest.requireActual<typeof import('./apiFetch')>('./apiFetch'));
  ({ setToken } = jest.requireActual<typeof import('./authSession')>('./authSession'));
});

/** How a request ends, with the time it took, while the clock runs on. */
async function outcome(request: Promise<unknown>) {
  const start = Date.now();
  // Both handlers are attached before the clock moves, so a failure on the way is handled, and
  // `ms` counts to the end of the request, not of the 120 seconds.
  const ended = request.then(
    (value) => ({ value, ms: Date.now() - start }),
    (error) => ({ error, ms: Date.now() - start }),
  );
  await jest.advanceTimersByTimeAsync(120000);
  return ended;
}

const onHostA = (reaction: FakeReaction) => (request: SentRequest) =>
  request.base === A && request.path !== '/health' ? reaction : undefined;

const bases = (sent: SentRequest[]) => sent.map((request) => request.base);

test('a request carries the token and the language, unless its caller sets them', async () => {
  jest.requireActual<typeof import('../locale/text')>('../locale/text').setRuntimeAppLocale('zh');
  const sent = fakeNetwork(() => undefined);
  await setToken('mine', 'local');
  await apiFetch('/x', { method: 'post', body: '{}' });
  // The lower-case name must still count as the caller's own header; a content type set here would
  // lack the form's boundary.
  await apiFetch('/x', { headers: { authorization: 'Bearer other' }, body: new FormData() });

  expect(Object.fromEntries(sent[0]!.headers)).toEqual({
    'content-type': 'application/json',
    authorization: 'Bearer mine',
    'x-qx-locale': 'zh',
    'accept-language': 'zh-CN,zh;q=0.9',
  });
  expect(sent[0]!.method).toBe('POST');
  expect(sent[1]!.headers.get('Authorization')).toBe('Bearer other');
  expect(sent[1]!.headers.has('Content-Type')).toBe(false);
});

test.each([
  { body: undefined, value: undefined },
  { body: ' \n', value: undefined },
  { body: { a: 1 }, value: { a: 1 } },
  { body: 'plain words', value: 'plain words' },
])('an answer of $body reads as $value', async ({ body, value }) => {
  fakeNetwork(() => ({ body }));
  expect(await apiFetch('/x')).toEqual(value);
});

test.each<{ reaction: FakeReaction; what: string }>([
  { reaction: { status: 503 }, what: 'a host in trouble' },
  { reaction: 'drop', what: 'a dropped line' },
  {
    reaction: { body: '{"pages": [{"te', headers: { 'Content-Type': 'application/json' } },
    what: 'half an answer',
  },
])('after $what a read goes on with the other host', async ({ reaction }) => {
  // This body answers the health checks as well, and they accept a host only when `status` is
  // "ok".
  const sent = fakeNetwork((request) => onHostA(reaction)(request) ?? { body: { status: 'ok' } });
  expect(await apiFetch('/x')).toEqual({ status: 'ok' });
  expect(bases(sent)).toEqual([A, B]);
});

test('a write is sent once, whatever happened to it', async () => {
  const sent = fakeNetwork(onHostA({ status: 502, body: { detail: 'Host is resting' } }));
  const write = apiFetch('/v2/sessions', { method: 'POST', retryCount: 3 });
  await expect(write).rejects.toMatchObject({ status: 502, message: 'Host is resting' });
  // The failed write was not repeated, but it moved the app to B before it was rejected, so this
  // one starts there.
  await apiFetch('/v2/sessions', { method: 'POST', background: true });
  expect(bases(sent)).toEqual([A, B]);
});

test('a silent host does not cost even the short account check its answer', async () => {
  let silent = false;
  // A's silence covers its health check, so the second look that a timed-out host gets does not
  // keep the app on A.
  fakeNetwork(({ base }) =>
    silent && base === A ? 'silence' : { body: { status: 'ok', from: base } },
  );
  await apiFetch('/x');
  silent = true;
  const check = outcome(apiFetch('/x', { timeoutMs: 8000 }));
  expect(await check).toMatchObject({ value: { from: B }, ms: 5500 });
});

test.each([
  { what: 'healthy but slow', healthy: true, lastHost: A },
  { what: 'gone', healthy: false, lastHost: B },
])('with all hosts $what a read fails when its time is up', async ({ healthy, lastHost }) => {
  let started = false;
  // `/x` is answered until `started`, so that A becomes active. After that a healthy A passes its
  // check and stays despite the timeouts; when the checks fall silent too, B is taken unproven.
  fakeNetwork(({ path }) =>
    path === '/health' && (healthy || !started) ? undefined : started ? 'silence' : {},
  );
  await apiFetch('/x');
  started = true;
  expect(await outcome(apiFetch('/x'))).toMatchObject({
    error: { status: 0, message: `Request timed out: ${lastHost}/x` },
    ms: expect.closeTo(30000, -1),
  });
});

// A's 503 is remembered when B gives no answer, so the error keeps a status. Its 9 seconds are
// dropped: only a refusal that ends the request at once passes `Retry-After` on.
test('a refusal seen on the way counts more than a later silence', async () => {
  fakeNetwork(({ base, path }) => {
    if (path === '/health') return undefined;
    return base === A ? { status: 503, headers: { 'Retry-After': '9' } } : 'drop';
  });
  await expect(apiFetch('/x')).rejects.toMatchObject({
    status: 503,
    message: 'Request failed (503)',
    retryAfterSeconds: undefined,
  });
});

test.each([
  { body: { detail: 'No', message: 'Other' }, message: 'No' },
  { body: { detail: '', message: 'Other' }, message: 'Other' },
  {
    body: { detail: [{ loc: ['a'], msg: 'Too short' }, { msg: 'Too old' }] },
    message: 'Too short\nToo old',
  },
  { body: { detail: { code: 7, message: 'Taken' } }, message: 'Taken' },
  { body: { detail: [{ loc: ['a'] }] }, message: 'Request failed (429)' },
  { body: '<html>', message: 'Request failed (429)' },
])('a refusal with $body says "$message"', async ({ body, message }) => {
  const headers = { 'Retry-After': '120', 'X-User-Id': 'u1' };
  const sent = fakeNetwork(() => ({ status: 429, body, headers }));
  const error = await apiFetch('/x').catch((failure: unknown) => failure);
  expect(error).toMatchObject({ name: 'ApiError', status: 429, retryAfterSeconds: 120, message });
  expect((error as { responseHeaders: Headers }).responseHeaders.get('x-user-id')).toBe('u1');
  // A 429 is no host failure, so the other host is not tried.
  expect(sent).toHaveLength(1);
});

test.each(['0', '-3', 'Wed, 21 Oct 2026 07:28:00 GMT'])(
  'Retry-After %s says nothing',
  async (value) => {
    fakeNetwork(() => ({ status: 429, headers: { 'Retry-After': value } }));
    await expect(apiFetch('/x')).rejects.toMatchObject({ retryAfterSeconds: undefined });
  },
);

test('a caller who leaves hears its own reason, and nothing is sent again', async () => {
  const sent = fakeNetwork(({ path }) => (path === '/health' ? undefined : 'silence'));
  const caller = new AbortController();
  // Awaiting `outcome` here would run the clock out before the abort was even scheduled.
  const request = outcome(apiFetch('/x', { signal: caller.signal }));
  setTimeout(() => caller.abort('explore_unmounted'), 1000);
  expect(await request).toEqual({ error: 'explore_unmounted', ms: 1000 });
  expect(sent).toHaveLength(1);
});

test('a background read gives way and is asked again', async () => {
  // Health checks get this reaction too: they take 500 ms, and their text body proves no host
  // healthy, so the app falls back on its first host. `/list` thus leaves at about 500 and is
  // still under way when `/urgent` comes at 600.
  const sent = fakeNetwork(({ path }) => ({ body: path, afterMs: 500 }));
  const list = outcome(apiFetch('/list', { background: true }));
  setTimeout(() => void apiFetch('/urgent'), 600);
  expect(await list).toMatchObject({ value: '/list' });
  expect(sent.map((request) => request.path)).toEqual(['/list', '/urgent', '/list']);
});
