/*
 * Runs registration and sign-in on a fake network, checking both what is sent and what becomes of
 * failures. A 429 turns into a message with the wait, a 403 at sign-in into
 * `EmailNotVerifiedError`, and an answer without a token into a rejection. The last test counts
 * attempts by the paths that were asked for.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { setToken } from './authSession';
import { fakeNetwork } from './fakeNetwork';
import {
  authLogin,
  authPhoneLogin,
  authPhoneRegister,
  authRegister,
  EmailNotVerifiedError,
} from './signInCalls';

// The locale outlives a test, so without this the Chinese case would change the wording in later
// ones.
afterEach(() => setRuntimeAppLocale('en'));

// Seconds are rounded up to minutes: 30 gives 1 and 61 gives 2. Without the header the minutes are
// 0, which picks the sentence without a number.
test.each([
  { wait: '30', locale: 'en', says: 'Try again in about 1 minutes.' },
  { wait: '61', locale: 'zh', says: '请在约 2 分钟后重试。' },
  { wait: undefined, locale: 'en', says: 'Please try again later.' },
] as const)('too many registrations, wait $wait: "$says"', async ({ wait, locale, says }) => {
  setRuntimeAppLocale(locale);
  const headers: Record<string, string> = wait ? { 'Retry-After': wait } : {};
  fakeNetwork(() => ({ status: 429, headers, body: { detail: 'slow down' } }));
  await expect(authRegister('li@example.com', 'secret')).rejects.toMatchObject({
    message: expect.stringContaining(says),
    status: 429,
    retryAfterSeconds: wait && Number(wait),
  });
});

test('a blank invite code is not sent, the address goes without its blanks', async () => {
  const sent = fakeNetwork(() => ({ body: { user_id: 'u1' } }));
  expect(await authRegister(' li@example.com ', ' secret ', '  ')).toEqual({ user_id: 'u1' });
  // The password keeps its blanks, since they may belong to it. The blank invite code becomes
  // undefined, and JSON leaves it out.
  expect(JSON.parse(String(sent[0]?.body))).toEqual({
    email: 'li@example.com',
    password: ' secret ',
    accept_terms: true,
  });
});

test.each([
  { headers: { 'X-User-Id': 'u7' }, userId: 'u7' },
  { headers: {}, userId: '' },
])('an unverified address leads to the code step of user "$userId"', async (answer) => {
  fakeNetwork(() => ({ status: 403, headers: answer.headers as Record<string, string> }));
  // Catching turns the rejection into a value, so class and user id are checked on the same error.
  // A sign-in that succeeded would fail the class check.
  const failure = await authLogin('li@example.com', 'secret').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(EmailNotVerifiedError);
  expect(failure).toHaveProperty('userId', answer.userId);
});

test('a sign-in at the own server forgets the hosted token first', async () => {
  await setToken('hosted', 'supabase');
  const sent = fakeNetwork(() => ({ body: { user_id: 'u1', token: 'own' } }));
  expect(await authLogin('li@example.com', 'secret')).toMatchObject({ token: 'own' });
  // The stored token would show up in this header if it were still there when the request goes
  // out.
  expect(sent[0]?.headers.get('Authorization')).toBeNull();
});

test('an answer without a token has signed nobody in', async () => {
  fakeNetwork(() => ({ body: { user_id: 'u1' } }));
  await expect(authLogin('li@example.com', 'secret')).rejects.toMatchObject({ message: '' });
});

test('a sign-in is tried again on another host, a registration is not', async () => {
  // Every answer is a 503, so only the replay rules decide: `/auth/phone/login` is on the list of
  // repeatable posts and gets two attempts, registration gets one.
  const sent = fakeNetwork(() => ({ status: 503 }));
  await expect(authPhoneLogin('138', 'secret')).rejects.toMatchObject({ status: 503 });
  await expect(authPhoneRegister('138', 'secret')).rejects.toMatchObject({ status: 503 });
  expect(sent.map(({ path }) => path)).toEqual([
    '/auth/phone/login',
    '/auth/phone/login',
    '/auth/phone/register',
  ]);
});
