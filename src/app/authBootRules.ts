import { isSupabaseRefreshUnavailable } from '../api/authRefresh';
import type { AuthTokenSource } from '../api/authTokenSource';
import { finiteNumber, recordOf } from '../model/unknown';

/** How long the app waits for the account before it shows itself without one. */
export const AUTH_BOOT_TIMEOUT_MS = 4000;
export const AUTH_ME_TIMEOUT_LABEL = 'auth_me_timeout';

const FIRST_RETRY_MS = 5000;
const LONGEST_RETRY_MS = 120000;
const MOST_RETRIES = 6;

/** The pause before the next try after so many; undefined when the app should stop trying. */
export const retryDelay = (retriesSoFar: number): number | undefined =>
  retriesSoFar < MOST_RETRIES
    ? Math.min(FIRST_RETRY_MS * 2 ** retriesSoFar, LONGEST_RETRY_MS)
    : undefined;

export const isAuthBootTimeout = (error: unknown): boolean =>
  recordOf(error).message === AUTH_ME_TIMEOUT_LABEL;

/** Only a refused credential signs a player out, never a bad connection or a server in trouble. */
export const shouldClearAuthCredentials = (error: unknown): boolean =>
  !isAuthBootTimeout(error) && recordOf(error).status === 401;

export type AuthFailureReason =
  | 'supabase_refresh_unavailable'
  | 'credential_rejected'
  | 'auth_refresh_transient_failure'
  | 'auth_refresh_timeout'
  | 'auth_refresh_storage_failure';

export function reasonOfFailure(error: unknown): AuthFailureReason {
  if (isSupabaseRefreshUnavailable(error)) return 'supabase_refresh_unavailable';
  return shouldClearAuthCredentials(error)
    ? 'credential_rejected'
    : 'auth_refresh_transient_failure';
}

export function authWarning(
  reason: AuthFailureReason,
  source: AuthTokenSource | 'unknown' = 'unknown',
  error?: unknown,
): string {
  const recoverable = reason !== 'credential_rejected';
  const status = finiteNumber(recordOf(error).status) ?? 0;
  return `[auth] reason=${reason} source=${source} recoverable=${recoverable} status=${status}`;
}
