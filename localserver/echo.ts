/*
 * Handles an account's Echo: balance, daily draw, history, spending by adventure, and gifts.
 * Amounts change through move, which takes a paid and a free part, while balanceOf and roomForFree
 * tell what an account has and can still take. The draw marks the day, picks a tier by weight and
 * cuts the grant to the room left for free Echo. History and spending are worked out from
 * state.movements on each request, so no separate totals need to be kept in step.
 */
import { randomInt } from 'node:crypto';

import {
  CHECKIN_GRANT_MAX,
  CHECKIN_GRANT_MIN,
  DAILY_CHECKIN_GRANT,
  FREE_CREDITS_CAP,
} from '../src/model/echoCosts';
import type {
  AdventureSpendingEntry,
  CheckinLotteryTier,
  CheckinResult,
  CreditHistoryEntry,
  CreditsStatus,
} from '../src/model/echoAccount';
import { finiteNumber } from '../src/model/unknown';
import { today } from './clock';
import { balanceOf, move, roomForFree, tooLittleEcho } from './ledger';
import { sendMessage } from './messages';
import { Refusal } from './refusal';
import { bodyOf, countIn, signedIn, type LocalApp } from './request';
import type { Account, ServerState } from './state';
import type { Store } from './store';

/**
 * The weights add up to 10,000, so one unit is a hundredth of a percent: 80 Echo comes up in
 * 25.75% of draws, the month card in 0.1%. drawTier sums them itself, so a changed weight needs no
 * second edit. Clients receive this list with the status.
 */
const CHECKIN_TIERS: CheckinLotteryTier[] = [
  { amount: 50, weight: 6800, reward_type: 'echoes' },
  { amount: 80, weight: 2575, reward_type: 'echoes' },
  { amount: 150, weight: 450, reward_type: 'echoes' },
  { amount: 250, weight: 110, reward_type: 'echoes' },
  { amount: 500, weight: 40, reward_type: 'echoes' },
  { amount: 1000, weight: 15, reward_type: 'echoes' },
  { amount: 2400, weight: 10, reward_type: 'month_card', days: 30 },
];

/** The balance, the daily draw, the ledger and gifts. */
export function addEcho(app: LocalApp, store: Store): void {
  const { state } = store;

  app.get('/auth/credits/status', (c) => c.json(creditsStatus(state, signedIn(c))));

  app.post('/auth/credits/checkin', (c) => {
    const account = signedIn(c);
    // With >= instead of equality, a stored day that lies ahead also refuses, as can happen when
    // skipped_days is lowered after a check-in.
    if (account.last_checkin_day >= today(state)) {
      throw new Refusal(409, '今天已经签到过了。', 'You have already checked in today.');
    }
    account.last_checkin_day = today(state);
    const result = grantTier(state, account, drawTier());
    // The status is read after the grant, so it already carries the new balance.
    return c.json({ ...creditsStatus(state, account), ...result });
  });

  app.get('/auth/credits/history', (c) => {
    const { id } = signedIn(c);
    const offset = countIn(c, 'offset', 0);
    // The filter copies, so reversing for newest first does not disturb the ledger itself.
    const rows = state.movements.filter((row) => row.account_id === id).reverse();
    const items = rows
      .slice(offset, offset + countIn(c, 'limit', 30))
      .map((row): CreditHistoryEntry => ({
        id: row.id,
        action: row.action,
        amount: row.paid + row.free,
        source_title: row.source_title,
        created_at: row.created_at,
      }));
    return c.json({ items });
  });

  app.get('/auth/credits/adventure-spending', (c) => {
    const items = spendingByWorld(state, signedIn(c).id);
    // The limit cuts the list after sorting, so the dearest adventures remain.
    return c.json({ items: items.slice(0, countIn(c, 'limit', 20)) });
  });

  app.post('/auth/echo-gifts', async (c) => {
    const sender = signedIn(c);
    const body = await bodyOf(c);
    // Anything that is not a finite number becomes 0 and is refused by the check below.
    const amount = finiteNumber(body.amount) ?? 0;
    const receiver = state.accounts.find(({ public_id }) => public_id === body.recipient_public_id);
    if (!receiver) throw new Refusal(404, '没有这个用户。', 'There is no such user.');
    if (receiver === sender) {
      throw new Refusal(400, '不能赠送给自己。', 'You cannot send a gift to yourself.');
    }
    // giveEcho relies on this check: a negative amount would pass its balance test and credit the
    // sender.
    if (!Number.isInteger(amount) || amount < 1) {
      throw new Refusal(400, '赠送数量需为正整数。', 'Send a whole number of Echo, at least 1.');
    }
    giveEcho(state, sender, receiver, amount);
    return c.body(null, 204);
  });
}

/** Only bought Echo can be given away; the receiver claims it from the inbox as free Echo. */
export function giveEcho(
  state: ServerState,
  sender: Account,
  receiver: Account,
  amount: number,
): void {
  // Refusing before the first change means that a failed gift leaves neither a movement nor a
  // message.
  if (balanceOf(state, sender.id).credits < amount) throw tooLittleEcho();
  move(state, sender.id, `echo_gift_sent:${receiver.public_id}`, { paid: -amount });
  sendMessage(state, receiver.id, {
    title: { zh: '收到一份回响', en: 'An Echo gift for you' },
    body: {
      zh: `${sender.nickname} 送给你 ${amount} 回响。`,
      en: `${sender.nickname} sent you ${amount} Echo.`,
    },
    gift: { amount, from_public_id: sender.public_id, claimed: false },
  });
}

/**
 * actual_grant_if_claim is the fixed daily amount cut to the room left, not a forecast of the
 * draw, whose possible results stand in the tiers.
 */
function creditsStatus(state: ServerState, account: Account): CreditsStatus {
  return {
    claimable: account.last_checkin_day < today(state),
    actual_grant_if_claim: Math.min(DAILY_CHECKIN_GRANT, roomForFree(state, account.id)),
    daily_grant_amount: DAILY_CHECKIN_GRANT,
    daily_grant_min: CHECKIN_GRANT_MIN,
    daily_grant_max: CHECKIN_GRANT_MAX,
    free_credits_cap: FREE_CREDITS_CAP,
    checkin_lottery_tiers: CHECKIN_TIERS,
    ...balanceOf(state, account.id),
  };
}

function drawTier(): CheckinLotteryTier {
  // Starts between 0 and 9,999 and takes off one weight after another until the rest falls below
  // zero. For 7,000: less 6,800 leaves 200, less 2,575 is negative, so 80 is drawn; 6,799 would
  // still give 50. As the start is below the sum, the last tier at the latest goes negative, and
  // find cannot come back empty.
  let left = randomInt(CHECKIN_TIERS.reduce((sum, tier) => sum + tier.weight, 0));
  return CHECKIN_TIERS.find((tier) => (left -= tier.weight) < 0)!;
}

function grantTier(state: ServerState, account: Account, tier: CheckinLotteryTier): CheckinResult {
  const isPass = tier.reward_type === 'month_card';
  // A month card credits no Echo, whatever its amount says; it adds a voucher to the account
  // instead. Other tiers are cut to the room left: drawing 80 with room for 30 grants 30 and
  // reports 50 as wasted.
  const granted = isPass ? 0 : Math.min(tier.amount, roomForFree(state, account.id));
  if (isPass) account.pass_vouchers += 1;
  else move(state, account.id, 'daily_checkin', { free: granted });
  return {
    rolled: tier.amount,
    granted,
    wasted: isPass ? 0 : tier.amount - granted,
    reward_type: tier.reward_type,
    month_card_days: tier.days ?? 0,
    month_card_stored: isPass,
  };
}

/** What each adventure cost, refunds taken off, the dearest first. */
function spendingByWorld(state: ServerState, accountId: string): AdventureSpendingEntry[] {
  // One entry per source_id; its title comes from the oldest movement.
  const entries = new Map<string, AdventureSpendingEntry>();
  for (const row of state.movements) {
    if (row.account_id !== accountId || !row.action.startsWith('adv_')) continue;
    const entry = entries.get(row.source_id) ?? {
      source_id: row.source_id,
      title: row.source_title,
      spend_count: 0,
      total_amount: 0,
    };
    // A refund takes back one spend and its amount. Two costs of 20 and one refund of 20 leave a
    // count of 1 and a total of 20, since costs are negative in the ledger and are subtracted
    // here.
    entry.spend_count += row.action.endsWith('_refund') ? -1 : 1;
    entry.total_amount -= row.paid + row.free;
    entries.set(row.source_id, entry);
  }
  // Adventures whose spends were all refunded drop out.
  return [...entries.values()]
    .filter((entry) => entry.spend_count > 0)
    .sort((a, b) => b.total_amount - a.total_amount);
}
