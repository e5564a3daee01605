/*
 * Plays a Google sign-in from the opened page to the session at the app's own server. The browser
 * is a mock whose result each test chooses, and `servers` answers for both the hosted service and
 * the app. The tests follow the two ways back, a code that has to be exchanged and a ready access
 * token, and then the endings that must fail with a message.
 */
import { fakeNetwork } from './fakeNetwork';

jest.mock('expo-web-browser', () => ({
  maybeCompleteAuthSession: jest.fn(),
  openAuthSessionAsync: jest.fn(),
}));

// Node's own stands in for the phone's random source, and is taken away as on the phone.
jest.mock('expo-crypto', () => {
  const { webcrypto } = jest.requireActual<typeof import('node:crypto')>('node:crypto');
  return {
    getRandomValues: (values: Uint32Array) => webcrypto.getRandomValues(values),
    digest: (name: string, data: Uint8Array) => webcrypto.subtle.digest(name, data),
  };
});

let google: typeof import('./googleSignIn');
let openPage: jest.Mock;

beforeEach(() => {
  // The settings and the missing `crypto` are in place before the module is loaded, so code that
  // runs on import already meets them.
  process.env.EXPO_PUBLIC_SUPABASE_URL = 'https://demo.supabase.test';
  process.env.EXPO_PUBLIC_SUPABASE_ANON_KEY = 'anon';
  Object.defineProperty(globalThis, 'crypto', { value: undefined, configurable: true });
  jest.resetModules();
  google = jest.requireActual('./googleSignIn');
  // The reset gives the module a new browser mock. It has to be fetched afterwards, or a test
  // would set up a function that the module does not call.
  openPage = jest.requireMock('expo-web-browser').openAuthSessionAsync;
});

const BACK = 'sorbix://auth/callback';

/** Both servers: the hosted service exchanges codes, the app's server makes the session. */
const servers = () =>
  fakeNetwork(({ path }) => {
    // The path includes the query, so the exchange is matched by its beginning. Its token 'hosted'
    // differs from the final 'own', which lets a test tell which of the two was used.
    if (path.startsWith('/auth/v1/token')) {
      const user = { id: 'g1' };
      return { body: { access_token: 'hosted', refresh_token: 'r', expires_in: 3600, user } };
    }
    return path === '/auth/session' ? { body: { user_id: 'u1', token: 'own' } } : undefined;
  });

test('the code that comes back becomes a session at the own server', async () => {
  const sent = servers();
  openPage.mockResolvedValue({ type: 'success', url: `${BACK}?code=c1` });
  expect(await google.signInWithGoogle(' ')).toMatchObject({ user_id: 'u1', token: 'own' });

  const page = new URL(openPage.mock.calls[0][0]);
  expect(page.searchParams.get('redirect_to')).toBe(BACK);
  expect(page.searchParams.get('code_challenge_method')).toBe('s256');
  // The last request is the one to the app's server: it carries the hosted token as its bearer
  // and, as the invite was blank, no `invite_code`.
  const call = sent.at(-1)!;
  expect(call.headers.get('Authorization')).toBe('Bearer hosted');
  expect(JSON.parse(String(call.body))).toEqual({ accept_terms: true });
});

test('a bare access token is sent on as it is', async () => {
  const sent = servers();
  openPage.mockResolvedValue({ type: 'success', url: `${BACK}#access_token=bare` });
  await google.signInWithGoogle('FRIEND ');
  // A single request shows that no code exchange took place. The bearer is the very token from the
  // fragment, and the invite code arrives without its trailing blank.
  expect(sent.map(({ path }) => path)).toEqual(['/auth/session']);
  expect(sent[0]!.headers.get('Authorization')).toBe('Bearer bare');
  expect(JSON.parse(String(sent[0]!.body))).toMatchObject({ invite_code: 'FRIEND' });
});

// Closing the page has its own message, apart from other unfinished results. A description in the
// fragment wins over the bare error in the query, with its plus read as a space; without one, the
// error code itself is shown.
test.each([
  [{ type: 'cancel' }, '已取消 Google 登录。'],
  [{ type: 'dismiss' }, '已取消 Google 登录。'],
  [{ type: 'locked' }, 'Google 登录未完成。'],
  [{ type: 'success', url: BACK }, 'Google 登录没有返回有效会话。'],
  [{ type: 'success', url: `${BACK}?error=denied#error_description=Not+today` }, 'Not today'],
  [{ type: 'success', url: `${BACK}?error=denied` }, 'denied'],
])('%j ends in "%s"', async (result, message) => {
  servers();
  openPage.mockResolvedValue(result);
  await expect(google.signInWithGoogle()).rejects.toThrow(message);
});
