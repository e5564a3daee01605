/*
 * Exercises the token store against its two backing stores: tokens and their sources are written,
 * compared, cleared and moved through the public functions, then read back. Many expectations rest
 * on order, because writes queue up one behind another while reads do not wait for that queue. The
 * store keeps that queue and the pending move of an old token in module variables, so each test
 * loads its own copy of the module.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { sessionSecrets } from '../platform/secureStore';
import type { StoredAuthSession } from './authSession';

let store: typeof import('./authSession');

// The move of an old token is remembered in a module variable once it has succeeded. Without a
// fresh module, a token put in the plain store by a later test would never be looked for.
beforeEach(() => {
  jest.resetModules();
  store = jest.requireActual('./authSession');
});

const mine: StoredAuthSession = { token: 'mine', source: 'local' };
const yes = () => true;
const no = () => false;

test('a blank token never replaces one', async () => {
  await store.setToken(' mine ', 'local');
  await store.setToken('  ');
  // A blank token is refused before the queue is entered, so the matching session and a willing
  // `isCurrent` do not help it.
  expect(await store.setTokenIfCurrent(mine, '', 'local', yes)).toBe(false);
  expect(await store.getStoredAuthSession()).toEqual(mine);
});

/**
 * Only the middle part is read, so the header and the signature can be dummies. The payload is
 * base64url, which the reader has to turn back into plain base64 before decoding.
 */
const signed = (payload: string) => `e30.${Buffer.from(payload).toString('base64url')}.x`;

test.each([
  [signed('{"iss":"https://P.SUPABASE.co/x","name":"阿"}'), 'supabase'],
  [signed('{"iss":"http://localhost:9999/auth/v1"}'), 'supabase'],
  [signed('{"iss":"https://own.test"}'), 'local'],
  [signed('supabase'), 'local'],
  ['a.b*d.c', 'local'],
  ['opaque', 'local'],
])('the issuer of %s is %s', async (token, source) => {
  await store.setToken(token);
  // Neither of the two known sources, so the read has to infer one from the token itself, and the
  // one saved by `setToken` cannot answer for it.
  await sessionSecrets.setItem('sorbix.authTokenSource', 'unknown');
  expect(await store.getStoredAuthSession()).toEqual({ token, source });
});

test.each([
  { what: 'replaces the expected session', expected: mine, isCurrent: yes, done: true },
  {
    what: 'spares another token',
    expected: { ...mine, token: 'old' },
    isCurrent: yes,
    done: false,
  },
  {
    what: 'spares another source',
    expected: { ...mine, source: 'supabase' as const },
    isCurrent: yes,
    done: false,
  },
  { what: 'spares all when overtaken', expected: mine, isCurrent: no, done: false },
])('a compare-and-set $what', async ({ expected, isCurrent, done }) => {
  await store.setToken('mine', 'local');
  expect(await store.setTokenIfCurrent(expected, 'new', 'local', isCurrent)).toBe(done);
  expect(await store.getToken()).toBe(done ? 'new' : 'mine');

  // The first half may have left 'new' behind; the clear must start from the same session as the
  // replacement did.
  await store.setToken('mine', 'local');
  expect(await store.clearTokenIfCurrent(expected, isCurrent)).toBe(done);
  expect(await store.getToken()).toBe(done ? null : 'mine');
});

test('writers take their turn: each sees what was written before it', async () => {
  // All five are queued before the first finishes. 'mine' finds the store empty, 'other' finds
  // 'mine', the clear matches it, 'late' is refused by its own `isCurrent`, and 'next' finds the
  // store empty again.
  const results = await Promise.all([
    store.setTokenIfAbsent('mine', 'local', yes),
    store.setTokenIfAbsent('other', 'local', yes),
    store.clearTokenIfCurrent(mine, yes),
    store.setTokenIfAbsent('late', 'supabase', no),
    store.setTokenIfAbsent('next', 'supabase', yes),
  ]);
  expect(results).toEqual([true, false, true, false, true]);
  expect(await store.getStoredAuthSession()).toEqual({ token: 'next', source: 'supabase' });
});

describe('an older install kept its token in the plain store', () => {
  beforeEach(async () => {
    await keyValueStore.setItem('sorbix.authToken', 'old');
  });
  const plain = () => keyValueStore.getItem('sorbix.authToken');

  test('the first read moves it', async () => {
    // Both reads wait for the same move, so neither can see the moment between the two stores.
    expect(await Promise.all([store.getToken(), store.getToken()])).toEqual(['old', 'old']);
    expect([await plain(), await sessionSecrets.getItem('sorbix.authToken')]).toEqual([
      null,
      'old',
    ]);
  });

  test('it comes back neither after a sign-in nor after a sign-out', async () => {
    await Promise.all([store.setToken('new'), store.getToken()]);
    expect(await store.getToken()).toBe('new');
    await store.clearToken();
    expect([await plain(), await store.getToken()]).toEqual([null, null]);
  });

  test('it stays where it is until it is safe in the secure store', async () => {
    jest.resetModules();
    const device = jest.requireMock('expo-secure-store');
    // Only the first secure write fails. The move then stops before it removes the plain copy and
    // forgets its failed promise, so the second `getToken` tries again and succeeds.
    jest.spyOn(device, 'setItemAsync').mockRejectedValueOnce(new Error('locked'));
    store = jest.requireActual('./authSession');
    await expect(store.getToken()).rejects.toThrow('locked');
    expect(await plain()).toBe('old');
    expect(await store.getToken()).toBe('old');
  });
});
