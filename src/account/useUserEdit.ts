import { useEffect, useRef } from 'react';

import type { AccountUser } from '../model/accountUser';

export interface UserEditEvents {
  onAuthenticated: (user: AccountUser) => void;
  onRefreshUser: () => Promise<void>;
}

/**
 * Hands the root an edited copy of the signed-in user. The edit follows an answer that may be late:
 * when that account is no longer on screen, the root looks again who is signed in, so that a player
 * who has logged out meanwhile stays logged out.
 */
export function useUserEdit({
  user,
  onAuthenticated,
  onRefreshUser,
}: UserEditEvents & { user: AccountUser }) {
  const shown = useRef<AccountUser | null>(null);
  useEffect(() => {
    shown.current = user;
    return () => {
      shown.current = null;
    };
  }, [user]);

  return (changes: Partial<AccountUser>) => {
    const current = shown.current;
    if (current?.user_id === user.user_id) onAuthenticated({ ...current, ...changes });
    else void onRefreshUser();
  };
}
