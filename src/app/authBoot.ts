import type { AppStateStatus } from 'react-native';
import {
  runAuthRefreshTransaction,
  SupabaseRefreshUnavailableError,
  type AuthRefreshOutcome,
} from '../api/authRefresh';
import {
  clearToken,
  clearTokenIfCurrent,
  getStoredAuthSession,
  setTokenIfAbsent,
  setTokenIfCurrent,
  type StoredAuthSession,
} from '../api/authSession';
import { clearSupabaseSession, getSupabaseAccessToken } from '../api/hostedAuth';
import { withForegroundNetworkPriority } from '../api/networkPriority';
import { authLogout, authSession } from '../api/sessionCalls';
import { withTimeout } from '../api/withTimeout';
import type { AccountUser } from '../model/accountUser';
import {
  AUTH_BOOT_TIMEOUT_MS,
  AUTH_ME_TIMEOUT_LABEL,
  authWarning,
  isAuthBootTimeout,
  reasonOfFailure,
  retryDelay,
} from './authBootRules';

/** The longest that a check keeps prefetches and list refreshes waiting. */
const PRIORITY_MS = 12000;

export interface AuthState {
  user: AccountUser | null;
  /** The account is being checked. */
  authLoading: boolean;
  /** The last check failed; the credentials are still on the device. */
  authRecoveryError: boolean;
}

/** Whether a check may still change what is shown and stored. */
type IsCurrent = () => boolean;

/**
 * Finds out who is signed in: at the start, whenever the app comes back and when a screen asks.
 * Checks, sign-ins and the sign-out overlap. Each takes the next generation, and only the newest has
 * a say.
 */
export function createAuthBoot(
  appStateAtStart: AppStateStatus,
  show: (news: Partial<AuthState>) => void,
) {
  let generation = 0;
  let appState = appStateAtStart;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let retryCount = 0;
  let signInBegun = false;

  /** Never fails. Ends when the outcome is handled, or after four seconds: a late one still counts. */
  async function runAuthBoot(): Promise<void> {
    cancelRetry();
    generation += 1;
    const own = generation;
    const isCurrent = () => own === generation;
    show({ authLoading: true, authRecoveryError: false });

    const check = runAuthRefreshTransaction({
      generation: own,
      getGeneration: () => generation,
      readSession: sessionReader(isCurrent, signInBegun),
      exchange: authSession,
      writeSessionIfCurrent: setTokenIfCurrent,
    });
    withForegroundNetworkPriority(() => withTimeout(check, PRIORITY_MS)).catch(() => undefined);
    try {
      const outcome = await withTimeout(check, AUTH_BOOT_TIMEOUT_MS, AUTH_ME_TIMEOUT_LABEL);
      await settle(outcome, isCurrent);
    } catch (error) {
      if (isCurrent()) show({ authRecoveryError: true });
      if (isAuthBootTimeout(error)) {
        console.warn(authWarning('auth_refresh_timeout'));
        check.then((outcome) => settle(outcome, isCurrent)).catch(() => undefined);
      } else {
        console.warn(authWarning('auth_refresh_storage_failure'));
        scheduleRetry();
      }
    }
    if (isCurrent()) show({ authLoading: false });
  }

  async function settle(outcome: AuthRefreshOutcome, isCurrent: IsCurrent): Promise<void> {
    if (!isCurrent() || outcome.kind === 'stale') return;
    if (outcome.kind !== 'error') {
      stopRetrying();
      const user = outcome.kind === 'success' ? outcome.result.user : null;
      show({ user, authRecoveryError: false });
      return;
    }
    const { error, started } = outcome;
    const reason = reasonOfFailure(error);
    console.warn(authWarning(reason, started.source, error));
    if (reason !== 'credential_rejected') {
      show({ authRecoveryError: true });
      scheduleRetry();
      return;
    }
    stopRetrying();
    const forgotten = await forgetRejectedSession(started, isCurrent);
    if (forgotten && isCurrent()) show({ user: null, authRecoveryError: false });
  }

  function scheduleRetry(): void {
    cancelRetry();
    const delay = retryDelay(retryCount);
    if (appState !== 'active' || delay === undefined) return;
    retryCount += 1;
    retryTimer = setTimeout(() => void runAuthBoot(), delay);
  }

  function cancelRetry(): void {
    clearTimeout(retryTimer);
  }

  function stopRetrying(): void {
    cancelRetry();
    retryCount = 0;
  }

  /** The player signs in or out: checks that still run lose their say. */
  function takeOver(): void {
    generation += 1;
    stopRetrying();
  }

  function onAuthenticationStarted(): void {
    signInBegun = true;
    takeOver();
  }

  function onAuthenticated(user: AccountUser): void {
    takeOver();
    show({ user, authLoading: false, authRecoveryError: false });
  }

  /** Fails only when the token cannot be removed from the device: the player is then signed in. */
  async function onLogout(): Promise<void> {
    takeOver();
    await authLogout();
    try {
      await clearToken();
      // A check may have begun in the meantime, with the token that is gone now.
      takeOver();
      show({ user: null, authRecoveryError: false });
    } finally {
      show({ authLoading: false });
    }
  }

  function onAppStateChange(next: AppStateStatus): void {
    appState = next;
    cancelRetry();
    if (next !== 'active') return;
    retryCount = 0;
    void runAuthBoot();
  }

  return {
    runAuthBoot,
    onAuthenticationStarted,
    onAuthenticated,
    onLogout,
    onAppStateChange,
    cancelRetry,
  };
}

/**
 * Reads the stored session. The first look into an empty store also asks the hosted client, whose
 * session may have outlived the token. Once a sign-in has begun, a hosted session without a token is
 * rather one in the making: the app's server may not know its account yet, and would refuse it.
 */
function sessionReader(
  isCurrent: IsCurrent,
  signInBegun: boolean,
): () => Promise<StoredAuthSession | null> {
  let hostedWasAsked = signInBegun;
  return async () => {
    const stored = await getStoredAuthSession();
    if (stored || hostedWasAsked) return stored;
    hostedWasAsked = true;
    try {
      const token = await getSupabaseAccessToken();
      if (!token) return null;
      const adopted = await setTokenIfAbsent(token, 'supabase', isCurrent);
      return adopted ? { token, source: 'supabase' } : await getStoredAuthSession();
    } catch (failure) {
      throw new SupabaseRefreshUnavailableError(failure);
    }
  };
}

/** A token that somebody has stored since then stays. */
async function forgetRejectedSession(
  rejected: StoredAuthSession,
  isCurrent: IsCurrent,
): Promise<boolean> {
  const stored = await getStoredAuthSession();
  if (stored?.source !== rejected.source) return false;
  if (!(await clearTokenIfCurrent(stored, isCurrent))) return false;
  if (rejected.source === 'supabase') await clearSupabaseSession().catch(() => undefined);
  return true;
}
