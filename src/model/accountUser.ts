import { numberFrom, recordOf, textOf, trimmedText } from './unknown';

/** The signed-in account, as every sign-in and the account check answer it. */
export interface AccountUser {
  user_id: string;
  /** The number that other players see. */
  public_id: number;
  nickname: string;
  avatar_url: string;
  /** Echo that can be spent now: bought and free together. */
  total_spendable: number;
  credits: number;
  free_credits: number;
  invite_code: string;
  /** Referral fields stay missing where the server sends none: their defaults differ from 0. */
  referral_reward?: number;
  referral_pay_reward_enabled?: boolean;
  referral_pay_reward?: number;
  successful_invites?: number;
  paid_invites?: number;
  referral_credits_earned?: number;
  referral_earnings_cap?: number;
  /** When the account will be deleted; null while no deletion is planned. */
  deletion_scheduled_at: string | null;
  token: string;
}

/** Reads an account answer. Fields that the app does not know travel along. */
export function normalizeAccountUser(value: unknown): AccountUser {
  const record = recordOf(value);
  return {
    ...record,
    user_id: textOf(record.user_id),
    public_id: numberFrom(record.public_id) ?? 0,
    nickname: textOf(record.nickname),
    avatar_url: textOf(record.avatar_url),
    total_spendable: numberFrom(record.total_spendable) ?? 0,
    credits: numberFrom(record.credits) ?? 0,
    free_credits: numberFrom(record.free_credits) ?? 0,
    invite_code: textOf(record.invite_code),
    referral_reward: numberFrom(record.referral_reward),
    referral_pay_reward_enabled: record.referral_pay_reward_enabled === true,
    referral_pay_reward: numberFrom(record.referral_pay_reward),
    successful_invites: numberFrom(record.successful_invites),
    paid_invites: numberFrom(record.paid_invites),
    referral_credits_earned: numberFrom(record.referral_credits_earned),
    referral_earnings_cap: numberFrom(record.referral_earnings_cap),
    deletion_scheduled_at: textOf(record.deletion_scheduled_at) || null,
    token: trimmedText(record.token),
  };
}
