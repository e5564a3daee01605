import { useState } from 'react';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { formatEchoAmount, LOW_BALANCE_THRESHOLD } from '../model/echoCosts';
import { showAlert } from '../ui/showAlert';

export interface EchoBalance {
  balance: number;
  lowBalance: boolean;
  /** Says whether a price can be paid, and tells the player when it cannot. */
  canPay: (cost: number) => boolean;
  /** Counts what the server has just taken for a page. */
  spend: (cost: number) => void;
}

/**
 * The account record is read anew only when the player comes back to the app. What its pages have
 * cost since then is counted here.
 */
export function useEchoBalance(user: AccountUser): EchoBalance {
  const [spent, setSpent] = useState({ user, amount: 0 });
  const spentSince = spent.user === user ? spent.amount : 0;
  const balance = Math.max(0, user.total_spendable - spentSince);

  return {
    balance,
    lowBalance: balance < LOW_BALANCE_THRESHOLD,
    canPay(cost) {
      if (balance >= cost) return true;
      const [price, held] = [cost, balance].map(formatEchoAmount);
      void showAlert(
        t('回响不足', 'Not enough Echo'),
        t(`需要 ${price} 回响，当前余额 ${held}。`, `Need ${price} Echo, balance ${held}.`),
      );
      return false;
    },
    // A record that came while the page was written knows of its price already.
    spend: (cost) =>
      setSpent((old) => ({ user, amount: (old.user === user ? old.amount : 0) + cost })),
  };
}
