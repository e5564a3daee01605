/*
 * Checks how the hosted session in the secure store and the app's own token follow each other
 * through renewal, sign-out and a sign-in at the own server. Each test first puts a session where
 * the hosted client looks for it, then answers the client's requests through a fake network while
 * a fake clock runs. The modules are loaded afresh for each test, because settings and client live
 * in module variables.
 */
import { sessionSecrets } from '../platform/secureStore';
import { fakeNetwork, type FakeReaction } from './fakeNetwork';

/**
 * Has to match the key that `hostedAuth` derives from the address: the first label of
 * `demo.supabase.test` is `demo`.
 */
const KEY = 'sb-demo-auth-token';

let hosted: typeof import('./hostedAuth');
let store: typeof import('./authSession');
let warn: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_SUPABASE_URL = 'https://demo.supabase.test/';
  process.env.EXPO_PUBLIC_SUPABASE_ANON_KEY = 'anon';
  load();
  warn = jest.spyOn(console, 'warn').mockImplementation();
  // The hosted client reports every broken line by itself.
  jest.spyOn(console, 'error').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

/**
 * Both modules come from the same fresh registry, so `store` is the very module that `hosted`
 * writes its tokens through. The environment must be set before this runs.
 */
function load() {
  jest.resetModules();
  hosted = jest.requireActual('./hostedAuth');
  store = jest.requireActual('./authSession');
}

const session = (token: string, expiresIn = 3600) => ({
  access_token: token,
  refresh_token: `refresh-${token}`,
  token_type: 'bearer',
  expires_in: expiresIn,
  expires_at: Math.floor(Date.now() / 1000) + expiresIn,
  user: { id: 'g1' },
});

const keepHosted = (token: string, expiresIn?: number) =>
  sessionSecrets.setItem(KEY, JSON.stringify(session(token, expiresIn)));

/**
 * `work` has already begun when it is handed in; only then does the clock move.
 */
async function passing<Result>(ms: number, work: Promise<Result>): Promise<Result> {
  await jest.advanceTimersByTimeAsync(ms);
  return work;
}

test.each([
  { source: 'supabase' as const, token: 'new' },
  { source: 'local' as const, token: 'old' },
])('a renewed hosted token leaves a $source session with "$token"', async ({ source, token }) => {
  // The session ran out ten seconds ago, so asking for the token renews it. Only a stored token
  // with the source "supabase" is replaced.
  fakeNetwork(() => ({ body: session('new') }));
  await keepHosted('old', -10);
  await store.setToken('old', source);
  expect(await passing(100, hosted.getSupabaseAccessToken())).toBe('new');
  expect(await store.getToken()).toBe(token);
});

test('while the hosted service is in trouble its session stays', async () => {
  fakeNetwork(() => ({ status: 503 }));
  await keepHosted('old', -10);
  // The expectation is attached before the clock moves, so the rejection never goes unhandled.
  const asked = expect(hosted.getSupabaseAccessToken()).rejects.toMatchObject({ status: 503 });
  await passing(60000, asked);
  expect(await sessionSecrets.getItem(KEY)).toContain('old');
});

test.each<{ what: string; reaction: FakeReaction }>([
  { what: 'refuses', reaction: { status: 500 } },
  { what: 'drops the line', reaction: 'drop' },
  { what: 'stays silent', reaction: 'silence' },
  { what: 'answers too late', reaction: { status: 204, afterMs: 9000 } },
])('a sign-out leaves no session behind when the service $what', async ({ reaction }) => {
  fakeNetwork(() => reaction);
  await keepHosted('old');
  await passing(3000, hosted.clearSupabaseSession());
  expect(await sessionSecrets.getItem(KEY)).toBeNull();
  expect(warn).toHaveBeenCalledWith('[auth] reason=supabase_local_signout_failed recoverable=true');

  // The next sign-in uses the same key. A minute covers the answer that comes after 9000 ms, and
  // the retired client must not remove the new session by then.
  await keepHosted('next');
  await jest.advanceTimersByTimeAsync(60000);
  expect(await hosted.getSupabaseAccessToken()).toBe('next');
});

test('a sign-in at the own server ends the hosted session and its token, no other', async () => {
  fakeNetwork(() => ({ status: 204 }));
  await keepHosted('old');
  await store.setToken('old', 'supabase');
  await passing(100, hosted.prepareLocalAuthentication());
  expect([await sessionSecrets.getItem(KEY), await store.getToken()]).toEqual([null, null]);

  await store.setToken('mine', 'local');
  await passing(100, hosted.prepareLocalAuthentication());
  expect(await store.getToken()).toBe('mine');
  expect(warn).not.toHaveBeenCalled();
});

test('a build without a hosted project goes without, and nothing fails', async () => {
  // The settings are read once on loading, so the change counts only after another `load()`.
  process.env.EXPO_PUBLIC_SUPABASE_URL = '';
  process.env.EXPO_PUBLIC_PRODUCTION_API_BASE = 'https://api.example';
  load();
  expect(hosted.isSupabaseAuthConfigured()).toBe(false);
  expect(await hosted.getSupabaseAccessToken()).toBeNull();
  await hosted.clearSupabaseSession();
});
