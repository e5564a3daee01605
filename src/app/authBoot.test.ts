/*
 * Drives the account check against a faked network and a faked clock, and reads the outcome from
 * two places: `state`, into which the boot's news is merged, and the stored session. Before each
 * test the modules are loaded anew and bound to the shared variables; the test then sets up the
 * store and the server's answers and starts a check or an event. Time moves only when a test
 * advances it. A check that waits for a timer is therefore started without `await`, and its
 * promise is awaited after the clock has moved.
 */
import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import { normalizeAccountUser } from '../model/accountUser';
import type { AuthState } from './authBoot';

/**
 * Supabase's client names its stored session after the first label of the project's host, here
 * "demo" from the address set in `beforeEach`. Change both together.
 */
const HOSTED_KEY = 'sb-demo-auth-token';
const anna = { user_id: 'anna' };

let sessionSecrets: typeof import('../platform/secureStore').sessionSecrets;
let store: typeof import('../api/authSession');
let state: AuthState;
let boot: ReturnType<typeof import('./authBoot').createAuthBoot>;
let warn: jest.SpyInstance;

beforeEach(async () => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_SUPABASE_URL = 'https://demo.supabase.test';
  process.env.EXPO_PUBLIC_SUPABASE_ANON_KEY = 'anon';
  // The address and key are set before this, so code that reads them while loading finds them.
  // Store and boot then come from the same fresh registry: a spy on `sessionSecrets` reaches the
  // object that the boot reads.
  jest.resetModules();
  ({ sessionSecrets } = jest.requireActual('../platform/secureStore'));
  store = jest.requireActual('../api/authSession');
  const { createAuthBoot } = jest.requireActual<typeof import('./authBoot')>('./authBoot');

  warn = jest.spyOn(console, 'warn').mockImplementation();
  state = { user: null, authLoading: true, authRecoveryError: false };
  // "active" matters: in another app state a failed check plans no retry.
  boot = createAuthBoot('active', (news) => Object.assign(state, news));
});

afterEach(async () => {
  // Comes first, or the minute that lets open requests and timeouts run out would start another
  // check. The console stays muted until that minute is over.
  boot.cancelRetry();
  await jest.advanceTimersByTimeAsync(60000);
  jest.restoreAllMocks();
});

/** The account check answers so, again and again or one after the other. */
const accountCheck = (...reactions: FakeReaction[]) =>
  fakeNetwork(({ path }) => {
    if (path !== '/auth/me') return undefined;
    // The last reaction is not used up, so it answers later checks as well.
    return reactions.length > 1 ? reactions.shift() : reactions[0];
  });

test('the stored token brings its account back; without one nobody is asked', async () => {
  const sent = accountCheck({ body: anna });
  await boot.runAuthBoot();
  expect(state).toEqual({ user: null, authLoading: false, authRecoveryError: false });
  expect(sent).toHaveLength(0);

  await store.setToken('mine');
  await boot.runAuthBoot();
  expect(state.user).toMatchObject({ user_id: 'anna', token: 'mine' });
});

test('a slow server: the app stops waiting after four seconds, and the late answer counts', async () => {
  await store.setToken('mine');
  accountCheck('silence', { body: anna, afterMs: 2000 });
  const done = boot.runAuthBoot();
  await jest.advanceTimersByTimeAsync(4000);
  await done;
  expect(state).toEqual({ user: null, authLoading: false, authRecoveryError: true });
  // No retry is planned after a timeout, so the account can come only from the same check, whose
  // outcome is still settled when it arrives.
  await jest.advanceTimersByTimeAsync(2100);
  expect(state).toMatchObject({ user: { user_id: 'anna' }, authRecoveryError: false });
});

test('a server in trouble signs nobody out and is asked six more times, ever more rarely', async () => {
  await store.setToken('mine');
  accountCheck({ body: anna });
  await boot.runAuthBoot();

  const sent = accountCheck({ status: 503 });
  // One failed check leaves two requests in `sent`.
  const checks = () => sent.length / 2;
  await boot.runAuthBoot();
  // The pause doubles from 5 s, and the sixth is cut from 160 to 120. Until 100 ms before its end
  // nothing new is sent; at its end one more check is.
  for (const [index, seconds] of [5, 10, 20, 40, 80, 120].entries()) {
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 100);
    expect(checks()).toBe(index + 1);
    await jest.advanceTimersByTimeAsync(100);
    expect(checks()).toBe(index + 2);
  }
  await jest.advanceTimersByTimeAsync(600000);
  expect(checks()).toBe(7);
  expect(state).toMatchObject({ user: { user_id: 'anna' }, authRecoveryError: true });
  expect(await store.getStoredAuthSession()).toMatchObject({ token: 'mine' });
  expect(warn).toHaveBeenLastCalledWith(
    '[auth] reason=auth_refresh_transient_failure source=local recoverable=true status=503',
  );

  // Coming back to the front resets the used-up retry count and checks at once, without a pause.
  boot.onAppStateChange('background');
  accountCheck({ body: anna });
  boot.onAppStateChange('active');
  await jest.advanceTimersByTimeAsync(100);
  expect(state.authRecoveryError).toBe(false);
});

test('in the background no retry waits', async () => {
  await store.setToken('mine');
  const sent = accountCheck({ status: 503 });
  await boot.runAuthBoot();
  boot.onAppStateChange('background');
  await jest.advanceTimersByTimeAsync(600000);
  expect(sent).toHaveLength(2);
});

test('an unreadable store is tried again', async () => {
  await store.setToken('mine');
  accountCheck({ body: anna });
  // Only the first read fails, so the retry after 5 s finds the token.
  jest.spyOn(sessionSecrets, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await boot.runAuthBoot();
  expect(state).toMatchObject({ user: null, authRecoveryError: true });
  await jest.advanceTimersByTimeAsync(5100);
  expect(state).toMatchObject({ user: { user_id: 'anna' }, authRecoveryError: false });
});

test('a refused token is forgotten', async () => {
  await store.setToken('mine');
  accountCheck({ status: 401 });
  await boot.runAuthBoot();
  expect(state).toEqual({ user: null, authLoading: false, authRecoveryError: false });
  expect(await store.getStoredAuthSession()).toBeNull();
});

test('a sign-in goes before a check that still runs, whatever that brings', async () => {
  await store.setToken('old');
  accountCheck({ status: 401, afterMs: 1000 });
  const check = boot.runAuthBoot();
  await jest.advanceTimersByTimeAsync(500);
  // Raises the generation, so the 401 due 500 ms later is stale: it may remove neither the token
  // "new" nor the user shown.
  boot.onAuthenticationStarted();
  await store.setToken('new');
  boot.onAuthenticated(normalizeAccountUser({ user_id: 'ben' }));
  await jest.advanceTimersByTimeAsync(1000);
  await check;
  expect(state).toMatchObject({ user: { user_id: 'ben' }, authLoading: false });
  expect(await store.getStoredAuthSession()).toMatchObject({ token: 'new' });
});

/** Signed in with Google: the hosted session, and its token unless that was lost. */
async function signedInWithGoogle({ tokenLost = false } = {}) {
  // In seconds, not milliseconds, and an hour ahead, so that the session has not expired.
  const expires_at = Date.now() / 1000 + 3600;
  const session = { access_token: 'hosted', refresh_token: 'r', expires_at, user: { id: 'g1' } };
  await sessionSecrets.setItem(HOSTED_KEY, JSON.stringify(session));
  if (!tokenLost) await store.setToken('hosted', 'supabase');
}

test('a hosted session brings a lost token back', async () => {
  await signedInWithGoogle({ tokenLost: true });
  accountCheck({ body: anna });
  await boot.runAuthBoot();
  expect(state.user).toMatchObject({ user_id: 'anna' });
  expect(await store.getStoredAuthSession()).toEqual({ token: 'hosted', source: 'supabase' });
});

test('a check during a sign-in with Google leaves the new hosted session alone', async () => {
  // From here on a check that finds no token does not ask the hosted client. Otherwise it would
  // adopt "hosted", meet the 401 and clear the session with it.
  boot.onAuthenticationStarted();
  await signedInWithGoogle({ tokenLost: true });
  accountCheck({ status: 401 });
  boot.onAppStateChange('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await sessionSecrets.getItem(HOSTED_KEY)).toContain('hosted');
});

test('a log-out leaves nothing behind after eight seconds though no server answers', async () => {
  await signedInWithGoogle();
  accountCheck({ body: anna });
  await boot.runAuthBoot();
  fakeNetwork(() => 'silence');
  const loggedOut = boot.onLogout();
  await jest.advanceTimersByTimeAsync(1000);
  // The app comes back to the front while the player waits.
  boot.onAppStateChange('active');
  // 1 s and 7 s make the eight. The check begun in between still had the token, so the log-out
  // takes another generation after removing it, and a late outcome changes nothing.
  await jest.advanceTimersByTimeAsync(7000);
  await loggedOut;
  expect(await store.getStoredAuthSession()).toBeNull();
  expect(await sessionSecrets.getItem(HOSTED_KEY)).toBeNull();
  await jest.advanceTimersByTimeAsync(60000);
  expect(state).toEqual({ user: null, authLoading: false, authRecoveryError: false });
});
