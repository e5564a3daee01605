import { useCallback, useEffect, useRef, useState } from 'react';

import { authCreditsStatus } from '../api/accountCalls';
import type { AccountUser } from '../model/accountUser';
import type { CreditsStatus } from '../model/echoAccount';

/** The account's check-in and balances, asked for anew with every user record; null until known. */
export function useCreditsStatus(user: AccountUser | null): CreditsStatus | null {
  const accountId = user?.user_id;
  const [held, setHeld] = useState<{ accountId: string; status: CreditsStatus } | null>(null);
  const newestLoad = useRef(0);

  const loadCreditsStatus = useCallback(async () => {
    if (accountId === undefined) return;
    newestLoad.current += 1;
    const load = newestLoad.current;
    // Without an answer the last balances stay in view.
    const status = await authCreditsStatus().catch(() => null);
    if (status && load === newestLoad.current) setHeld({ accountId, status });
  }, [accountId]);

  useEffect(() => {
    void loadCreditsStatus();
  }, [user, loadCreditsStatus]);

  return held && held.accountId === accountId ? held.status : null;
}
