import { normalizeAccountUser, type AccountUser } from '../model/accountUser';
import { answeredId } from './answers';
import { apiFetch } from './apiFetch';
import { resolveAuthSession, type RefreshedSession } from './authRefresh';
import type { StoredAuthSession } from './authSession';
import { clearSupabaseSession, getSupabaseAccessToken } from './hostedAuth';
import { withTimeout } from './withTimeout';

/** With the three seconds of the hosted sign-out, a player who logs out waits seven at most. */
const LOGOUT_MS = 4000;

/** Asks the server who the stored session belongs to. */
export const authSession = (session: StoredAuthSession): Promise<RefreshedSession> =>
  resolveAuthSession(session, getSupabaseAccessToken, async (token) => {
    const headers = { Authorization: `Bearer ${token}` };
    return accountFromAnswer(
      await apiFetch('/auth/me', { headers, timeoutMs: 8000, retryCount: 1 }),
    );
  });

/**
 * Tells the server and the hosted service that the player leaves. Never fails and never waits long:
 * the caller removes the token from the device right after, whatever they answered.
 */
export async function authLogout(): Promise<void> {
  const logout = apiFetch('/auth/logout', { method: 'POST', timeoutMs: LOGOUT_MS });
  await withTimeout(logout, LOGOUT_MS).catch(() => undefined);
  await clearSupabaseSession().catch(() => undefined);
}

/** Who a sign-in has let in. Without a token for the device nobody would stay signed in. */
export function signedInAccount(answer: unknown): AccountUser {
  answeredId(answer, 'token');
  return accountFromAnswer(answer);
}

/** A network's own sign-in page also answers 200, but it is nobody's account. */
function accountFromAnswer(answer: unknown): AccountUser {
  answeredId(answer, 'user_id');
  return normalizeAccountUser(answer);
}
