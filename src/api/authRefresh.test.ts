import { normalizeAccountUser } from '../model/accountUser';
import { ApiError } from './apiError';
import { resolveAuthSession, runAuthRefreshTransaction } from './authRefresh';
import type { StoredAuthSession } from './authSession';

const account = (token?: string) => normalizeAccountUser({ user_id: 'u1', token });
const local: StoredAuthSession = { token: 'mine', source: 'local' };
const hosted: StoredAuthSession = { token: 'old', source: 'supabase' };

/**
 * Runs the transaction over a store in memory. `meanwhile` happens while the server is asked.
 */
async function refresh(
  stored: StoredAuthSession | null,
  { answerToken, meanwhile }: { answerToken?: string; meanwhile?: (device: Device) => void } = {},
) {
  const device: Device = { stored, generation: 1 };
  const outcome = await runAuthRefreshTransaction({
    generation: 1,
    getGeneration: () => device.generation,
    readSession: async () => device.stored,
    exchange: (started) =>
      resolveAuthSession(
        started,
        async () => 'renewed',
        async () => {
          meanwhile?.(device);
          return account(answerToken);
        },
      ),
    writeSessionIfCurrent: async (expected, token, source, isCurrent) => {
      // Sessions are compared as objects, which works because `readSession` hands out the stored
      // object itself.
      if (device.stored !== expected || !isCurrent()) return false;
      device.stored = { token, source };
      return true;
    },
  });
  return { kind: outcome.kind, stored: device.stored?.token, outcome };
}

interface Device {
  stored: StoredAuthSession | null;
  generation: number;
}

test('the answer names the token to keep', async () => {
  expect(await refresh(local)).toMatchObject({ kind: 'success', stored: 'mine' });
  const { outcome, stored } = await refresh(local, { answerToken: ' next ' });
  expect(outcome).toMatchObject({ result: { user: { user_id: 'u1', token: 'next' } } });
  expect(stored).toBe('next');
});

test('a hosted token is renewed first, also when the hosted client stores it meanwhile', async () => {
  expect(await refresh(hosted)).toMatchObject({ kind: 'success', stored: 'renewed' });
  // The store now holds "renewed" where the run began with "old". That is the token the server was
  // shown, so it does not count as somebody newer's and may be replaced, by "own" below.
  const meanwhile = (device: Device) => (device.stored = { ...hosted, token: 'renewed' });
  expect(await refresh(hosted, { meanwhile })).toMatchObject({ kind: 'success' });
  expect(await refresh(hosted, { meanwhile, answerToken: 'own' })).toMatchObject({
    kind: 'success',
    stored: 'own',
  });
});

test.each([
  {
    what: 'a sign-in',
    stored: 'other',
    // The source stays the same, so the token alone gives the sign-in away: "other" is neither the
    // "mine" that was stored and shown nor the "late" that came back.
    meanwhile: (d: Device) => (d.stored = { ...local, token: 'other' }),
  },
  { what: 'a sign-out', stored: undefined, meanwhile: (d: Device) => (d.stored = null) },
  { what: 'a newer check', stored: 'mine', meanwhile: (d: Device) => (d.generation = 2) },
])('$what meanwhile makes the answer void', async ({ stored, meanwhile }) => {
  expect(await refresh(local, { meanwhile, answerToken: 'late' })).toMatchObject({
    kind: 'stale',
    stored,
  });
});

test('without a session nobody is asked', async () => {
  const exchange = jest.fn();
  // The mock goes in as `meanwhile`, which runs only when the server is asked; a missing session
  // ends the run before that.
  expect(await refresh(null, { meanwhile: exchange })).toMatchObject({ kind: 'signed_out' });
  expect(exchange).not.toHaveBeenCalled();
});

test.each([
  { hostedToken: async () => null, error: { status: 401, message: 'supabase_session_missing' } },
  {
    hostedToken: async () => Promise.reject(new Error('offline')),
    error: { message: 'supabase_refresh_unavailable', originalError: { message: 'offline' } },
  },
  { hostedToken: async () => 'renewed', error: { status: 503 } },
])('a hosted check fails with $error', async ({ hostedToken, error }) => {
  // The server refuses in every row, so the first two errors also show that a failed hosted token
  // stops the check before the server is asked. The 503 comes through unwrapped.
  const fetchMe = () => Promise.reject(new ApiError('', 503));
  await expect(resolveAuthSession(hosted, hostedToken, fetchMe)).rejects.toMatchObject(error);
});
