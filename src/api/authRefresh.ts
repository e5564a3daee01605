import type { AccountUser } from '../model/accountUser';
import { recordOf } from '../model/unknown';
import type { setTokenIfCurrent, StoredAuthSession } from './authSession';
import type { AuthTokenSource } from './authTokenSource';

/** The hosted sign-in service could not be asked. The player stays signed in. */
export class SupabaseRefreshUnavailableError extends Error {
  readonly recoverable = true;

  constructor(readonly originalError: unknown) {
    super('supabase_refresh_unavailable');
    this.name = 'SupabaseRefreshUnavailableError';
  }
}

/** The hosted session is gone for good: as final as a token that the server refuses. */
export class SupabaseSessionMissingError extends Error {
  readonly status = 401;

  constructor() {
    super('supabase_session_missing');
    this.name = 'SupabaseSessionMissingError';
  }
}

export const isSupabaseRefreshUnavailable = (error: unknown): boolean =>
  recordOf(error).message === 'supabase_refresh_unavailable';

/** An account that the server has confirmed, with the token and source to keep for it. */
export interface RefreshedSession {
  user: AccountUser;
  token: string;
  source: AuthTokenSource;
  /** The token that the server was shown. */
  shownToken: string;
}

/**
 * Turns the stored session into an account. A hosted token expires, so the hosted client's present
 * one is asked for first. The server may answer with a new token: it replaces the one shown.
 */
export async function resolveAuthSession(
  { token: storedToken, source }: StoredAuthSession,
  getSupabaseAccessToken: () => Promise<string | null>,
  fetchMe: (token: string) => Promise<AccountUser>,
): Promise<RefreshedSession> {
  const shownToken = source === 'local' ? storedToken : await hostedToken(getSupabaseAccessToken);
  const user = await fetchMe(shownToken);
  const token = user.token || shownToken;
  return { user: { ...user, token }, token, source, shownToken };
}

async function hostedToken(getSupabaseAccessToken: () => Promise<string | null>): Promise<string> {
  let token: string | null;
  try {
    token = await getSupabaseAccessToken();
  } catch (failure) {
    throw failure instanceof SupabaseSessionMissingError
      ? failure
      : new SupabaseRefreshUnavailableError(failure);
  }
  if (!token) throw new SupabaseSessionMissingError();
  return token;
}

export type AuthRefreshOutcome =
  /** Somebody newer has taken over; nothing was written. */
  | { kind: 'stale' }
  | { kind: 'signed_out' }
  | { kind: 'error'; error: unknown; started: StoredAuthSession }
  | { kind: 'success'; result: RefreshedSession };

export interface AuthRefreshTransaction {
  /** The number of this run; it is current while `getGeneration` still gives it. */
  generation: number;
  getGeneration: () => number;
  readSession: () => Promise<StoredAuthSession | null>;
  exchange: (started: StoredAuthSession) => Promise<RefreshedSession>;
  writeSessionIfCurrent: typeof setTokenIfCurrent;
}

/**
 * Checks the stored session with the server and keeps what comes back, unless the player has signed
 * in, signed out or started a newer check meanwhile. Fails only when the store does.
 */
export async function runAuthRefreshTransaction({
  generation,
  getGeneration,
  readSession,
  exchange,
  writeSessionIfCurrent,
}: AuthRefreshTransaction): Promise<AuthRefreshOutcome> {
  const isCurrent = () => generation === getGeneration();

  const started = await readSession();
  if (!isCurrent()) return { kind: 'stale' };
  if (!started) return { kind: 'signed_out' };

  let result: RefreshedSession;
  try {
    result = await exchange(started);
  } catch (error) {
    return { kind: 'error', error, started };
  }

  const now = await readSession();
  if (!isCurrent() || !now || !mayReplace(now, started, result)) return { kind: 'stale' };
  const written = await writeSessionIfCurrent(now, result.token, result.source, isCurrent);
  return written && isCurrent() ? { kind: 'success', result } : { kind: 'stale' };
}

/**
 * While the server was asked, the hosted client may have stored the token that it was shown. Any
 * other change of the store is somebody newer's.
 */
const mayReplace = (
  now: StoredAuthSession,
  started: StoredAuthSession,
  result: RefreshedSession,
): boolean =>
  now.source === started.source &&
  now.source === result.source &&
  [started.token, result.shownToken, result.token].includes(now.token);
