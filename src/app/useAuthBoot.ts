import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { createAuthBoot, type AuthState } from './authBoot';

/**
 * Who is signed in, and what the screens call to change it. All functions keep their identity. The
 * root view adds its own part to `onAuthenticated`: it then shows Explore.
 */
export function useAuthBoot() {
  const [state, setState] = useState<AuthState>({
    user: null,
    authLoading: true,
    authRecoveryError: false,
  });
  const [boot] = useState(() =>
    createAuthBoot(AppState.currentState, (news) => setState((old) => ({ ...old, ...news }))),
  );
  const { runAuthBoot, onAppStateChange, cancelRetry } = boot;

  useEffect(() => {
    void runAuthBoot();
    const listener = AppState.addEventListener('change', onAppStateChange);
    return () => {
      listener.remove();
      cancelRetry();
    };
  }, [runAuthBoot, onAppStateChange, cancelRetry]);

  const { onAuthenticationStarted, onAuthenticated, onLogout } = boot;
  return { ...state, runAuthBoot, onAuthenticationStarted, onAuthenticated, onLogout };
}
