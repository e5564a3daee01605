/** Records around an account's Echo: the daily draw, the ledger, messages and royalties. */
import {
  CHECKIN_GRANT_MAX,
  CHECKIN_GRANT_MIN,
  DAILY_CHECKIN_GRANT,
  FREE_CREDITS_CAP,
} from './echoCosts';
import { numberFrom, recordOf, recordsOf, textOf, type UnknownRecord } from './unknown';

/**
 * The state of the daily draw together with the balances. Every amount here is a number even when
 * the server leaves it out.
 */
export interface CreditsStatus {
  /** Today's draw is still open. */
  claimable: boolean;
  /**
   * Can differ from the daily amount, and a sent 0 is kept.
   */
  actual_grant_if_claim: number;
  daily_grant_amount: number;
  /**
   * The lower and upper end of the draw fall back separately, so a record may mix a sent bound
   * with a usual one.
   */
  daily_grant_min: number;
  daily_grant_max: number;
  free_credits_cap: number;
  checkin_lottery_tiers: CheckinLotteryTier[];
  /**
   * Taken as sent, not added up from the two balances below; without it this is 0 even if they are
   * not.
   */
  total_spendable: number;
  free_credits: number;
  credits: number;
}

/**
 * One possible outcome of the draw. Weights need not add up to 100: beside a single other tier of
 * weight 3, a tier of weight 1 has a chance of 1 in 4.
 */
export interface CheckinLotteryTier {
  amount: number;
  /** Its chance is this against the sum of all weights. */
  weight: number;
  reward_type: 'echoes' | 'month_card';
  /**
   * Stays undefined when the server gives no number, unlike the amount and the weight, which
   * become 0.
   */
  days?: number;
}

/**
 * The outcome of one draw. What was drawn and what was credited are kept apart, since the cap can
 * make the second smaller.
 */
export interface CheckinResult {
  granted: number;
  /** What found no room under the cap of free Echo. */
  wasted: number;
  rolled: number;
  reward_type: 'echoes' | 'month_card';
  /**
   * 0 when the server names no days, so this is no sign of the reward's kind; reward_type tells
   * that.
   */
  month_card_days: number;
  month_card_stored: boolean;
}

export interface CreditHistoryEntry {
  id: string;
  action: string;
  /** Negative for spending. */
  amount: number;
  source_title: string;
  created_at: string;
}

export interface AdventureSpendingEntry {
  source_id: string;
  title: string;
  spend_count: number;
  total_amount: number;
}

/**
 * A message of the account. Whether it can be claimed and whether it has been are two separate
 * flags, and each is true only if the server sends exactly true.
 */
export interface UserMessage {
  message_id: string;
  title: string;
  body: string;
  /**
   * Null stands for unread; an empty text from the server is turned into null as well.
   */
  read_at: string | null;
  claimable: boolean;
  claimed: boolean;
  /** "echo_gift" carries Echo to claim; other kinds are only text. */
  kind: string;
  /**
   * The amount stays undefined when there is no number, so a reader can tell a missing amount from
   * a gift of 0.
   */
  payload: { amount?: number };
}

export interface CreatorRoyaltySummary {
  enabled: boolean;
  claimable: boolean;
  rate_percent: number;
  /**
   * The total is passed on as sent and is not checked against the paid and free sums below.
   */
  total_pending: number;
  total_pending_paid: number;
  total_pending_free: number;
  bibles: BibleRoyalty[];
}

/**
 * The royalties of one world, with pending and claimed Echo each given as a total and as a paid
 * and a free share.
 */
export interface BibleRoyalty {
  bible_id: string;
  title: string;
  pending_amount: number;
  pending_paid_amount: number;
  pending_free_amount: number;
  claimed_amount: number;
  claimed_paid_amount: number;
  claimed_free_amount: number;
}

/** What one claim of royalties paid out. */
export interface RoyaltyClaim {
  claimed_paid: number;
  claimed_free: number;
}

/** The share of a turn's Echo that goes to the world's creator, where the server does not say it. */
const USUAL_ROYALTY_PERCENT = 20;

export function normalizeCreditsStatus(value: unknown): CreditsStatus {
  const record = recordOf(value);
  // Read first because it serves twice: as the daily amount and as the fallback for today's grant.
  // A record with only a daily amount of 90 gives 90 for both, and an empty one gives 70 for both.
  const dailyGrant = numberFrom(record.daily_grant_amount) ?? DAILY_CHECKIN_GRANT;
  return {
    claimable: record.claimable === true,
    actual_grant_if_claim: numberFrom(record.actual_grant_if_claim) ?? dailyGrant,
    daily_grant_amount: dailyGrant,
    daily_grant_min: numberFrom(record.daily_grant_min) ?? CHECKIN_GRANT_MIN,
    daily_grant_max: numberFrom(record.daily_grant_max) ?? CHECKIN_GRANT_MAX,
    free_credits_cap: numberFrom(record.free_credits_cap) ?? FREE_CREDITS_CAP,
    checkin_lottery_tiers: recordsOf(record.checkin_lottery_tiers).map((tier) => ({
      amount: numberFrom(tier.amount) ?? 0,
      weight: numberFrom(tier.weight) ?? 0,
      reward_type: rewardType(tier),
      days: numberFrom(tier.days),
    })),
    total_spendable: numberFrom(record.total_spendable) ?? 0,
    free_credits: numberFrom(record.free_credits) ?? 0,
    credits: numberFrom(record.credits) ?? 0,
  };
}

export function normalizeCheckinResult(value: unknown): CheckinResult {
  const record = recordOf(value);
  // Kept undefined for now, so that a missing grant can be told from a grant of 0 further down.
  const granted = numberFrom(record.granted);
  // Each of the two amounts stands in for the other: a lone draw of 150 also counts as granted,
  // and a lone grant of 20 also as drawn. With neither, both are 0. The wasted amount is not
  // worked out from them.
  const rolled = numberFrom(record.rolled) ?? granted ?? 0;
  return {
    granted: granted ?? rolled,
    wasted: numberFrom(record.wasted) ?? 0,
    rolled,
    reward_type: rewardType(record),
    month_card_days: numberFrom(record.month_card_days) ?? 0,
    month_card_stored: record.month_card_stored === true,
  };
}

/**
 * Any value other than exactly month_card counts as Echo, a missing one included. Tiers and draw
 * results share this rule.
 */
const rewardType = ({ reward_type }: UnknownRecord): CheckinLotteryTier['reward_type'] =>
  reward_type === 'month_card' ? 'month_card' : 'echoes';

/**
 * A missing amount becomes 0; the fallback leaves the sign of a spending alone.
 */
export const normalizeCreditHistoryEntry = (entry: UnknownRecord): CreditHistoryEntry => ({
  id: textOf(entry.id),
  action: textOf(entry.action),
  amount: numberFrom(entry.amount) ?? 0,
  source_title: textOf(entry.source_title),
  created_at: textOf(entry.created_at),
});

export const normalizeAdventureSpendingEntry = (entry: UnknownRecord): AdventureSpendingEntry => ({
  source_id: textOf(entry.source_id),
  title: textOf(entry.title),
  spend_count: numberFrom(entry.spend_count) ?? 0,
  total_amount: numberFrom(entry.total_amount) ?? 0,
});

/**
 * Flags need a real true: a text such as "true" or the number 1 counts as false.
 */
export const normalizeUserMessage = (message: UnknownRecord): UserMessage => ({
  message_id: textOf(message.message_id),
  title: textOf(message.title),
  body: textOf(message.body),
  read_at: textOf(message.read_at) || null,
  claimable: message.claimable === true,
  claimed: message.claimed === true,
  kind: textOf(message.kind),
  payload: { amount: numberFrom(recordOf(message.payload).amount) },
});

/** Older servers know one sum where there are now a paid and a free one: it counts as paid. */
export function normalizeCreatorRoyaltySummary(value: unknown): CreatorRoyaltySummary {
  const record = recordOf(value);
  // Serves as the total and, where no paid sum is sent, as the paid one. Sums fall back only when
  // missing, whereas a rate of 0 is replaced by the usual 20 just like a missing rate.
  const pending = numberFrom(record.total_pending) ?? 0;
  return {
    enabled: record.enabled === true,
    claimable: record.claimable === true,
    rate_percent: numberFrom(record.rate_percent) || USUAL_ROYALTY_PERCENT,
    total_pending: pending,
    total_pending_paid: numberFrom(record.total_pending_paid) ?? pending,
    total_pending_free: numberFrom(record.total_pending_free) ?? 0,
    bibles: recordsOf(record.bibles).map(normalizeBibleRoyalty),
  };
}

/**
 * Applies the same rule to one world, for pending and claimed alike: 12 pending and 5 claimed
 * without shares become 12 and 5 paid, with 0 free.
 */
function normalizeBibleRoyalty(record: UnknownRecord): BibleRoyalty {
  const pending = numberFrom(record.pending_amount) ?? 0;
  const claimed = numberFrom(record.claimed_amount) ?? 0;
  return {
    bible_id: textOf(record.bible_id),
    title: textOf(record.title),
    pending_amount: pending,
    pending_paid_amount: numberFrom(record.pending_paid_amount) ?? pending,
    pending_free_amount: numberFrom(record.pending_free_amount) ?? 0,
    claimed_amount: claimed,
    claimed_paid_amount: numberFrom(record.claimed_paid_amount) ?? claimed,
    claimed_free_amount: numberFrom(record.claimed_free_amount) ?? 0,
  };
}

/** The one sum of an older server's claim was free Echo, though. */
export function normalizeRoyaltyClaim(value: unknown): RoyaltyClaim {
  const { claimed_paid, claimed_free, claimed_now } = recordOf(value);
  const paid = numberFrom(claimed_paid);
  const free = numberFrom(claimed_free);
  // Both newer fields must be missing before claimed_now is read. With claimed_now 7 alone the
  // result is 0 paid and 7 free; with 3 paid beside it, the 7 is ignored and free is 0.
  const isOlder = paid === undefined && free === undefined;
  return {
    claimed_paid: paid ?? 0,
    claimed_free: (isOlder ? numberFrom(claimed_now) : free) ?? 0,
  };
}
