import type { AccountUser } from './accountUser';

/** What an account's invite code has earned, and what it promises. */
export interface ReferralInfo {
  invite_code: string;
  referral_credits_earned: number;
  referral_earnings_cap: number;
  /** Echo for each side once an invited friend has verified the account. */
  referral_reward: number;
  referral_pay_reward_enabled: boolean;
  /** Echo for a friend's first purchase; 0 while that reward is switched off. */
  referral_pay_reward: number;
  successful_invites: number;
  paid_invites: number;
}

/** Null for an account without an invite code. */
export function referralFromAuth(user: AccountUser | null | undefined): ReferralInfo | null {
  if (!user?.invite_code) return null;
  const paysForPurchases = user.referral_pay_reward_enabled === true;
  return {
    invite_code: user.invite_code,
    referral_credits_earned: user.referral_credits_earned ?? 0,
    referral_earnings_cap: user.referral_earnings_cap ?? 2000,
    referral_reward: user.referral_reward ?? 100,
    referral_pay_reward_enabled: paysForPurchases,
    referral_pay_reward: paysForPurchases ? (user.referral_pay_reward ?? 200) : 0,
    successful_invites: user.successful_invites ?? 0,
    paid_invites: paysForPurchases ? (user.paid_invites ?? 0) : 0,
  };
}
