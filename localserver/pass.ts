/*
 * Keeps the running pass of an account and the passes queued behind it. No timer ends a pass:
 * advancePasses catches up with the clock whenever a status is read or a pass is granted, so
 * reading can change the account. Claims are stored as day numbers on the running pass, and each
 * new pass starts with an empty list. Vouchers and purchases both enter through grantPass, and
 * revokePass undoes a purchase.
 */
import type { MonthCardStatus } from '../src/model/monthCardStatus';
import { addDays, dayNumber, now, today } from './clock';
import { balanceOf, move } from './ledger';
import { Refusal } from './refusal';
import { signedIn, type LocalApp } from './request';
import type { Account, PassSource, ServerState } from './state';
import type { Store } from './store';

/**
 * Together the three constants cap a pass at 30 × 80 = 2400 Echo. The claim limit is needed beside
 * the length, because 30 days that begin at midday touch 31 calendar dates.
 */
const PASS_DAYS = 30;
const CLAIM_LIMIT = 30;
const CLAIM_ECHO = 80;

/** The 30-day pass: its state, the daily claim, and vouchers won in the daily draw. */
export function addPass(app: LocalApp, store: Store): void {
  const { state } = store;

  app.get('/economy/month-card', (c) => c.json(passStatus(state, signedIn(c))));

  app.post('/economy/month-card/claim', (c) => {
    const account = signedIn(c);
    // The status is taken first because it moves expired passes on; account.pass read afterwards
    // is the one that runs now.
    const { active, claimable } = passStatus(state, account);
    if (!account.pass || !active) {
      throw new Refusal(409, '月卡未开通。', 'Sorbix Pro is not active.');
    }
    if (!claimable) {
      throw new Refusal(409, '今日已领取。', 'Today’s Echo is already claimed.');
    }
    // Recording today is what makes the next claim on the same day fail. The status in the answer
    // is computed again, so it already shows this claim.
    account.pass.claimed_days.push(today(state));
    move(state, account.id, 'month_card_claim', { paid: CLAIM_ECHO });
    return c.json({
      ...passStatus(state, account),
      credits: balanceOf(state, account.id).credits,
    });
  });

  app.post('/economy/month-card/vouchers/activate', (c) => {
    const account = signedIn(c);
    if (account.pass_vouchers === 0) {
      throw new Refusal(409, '没有可用的月卡券。', 'You have no voucher to activate.');
    }
    account.pass_vouchers -= 1;
    grantPass(state, account, 'daily_checkin');
    return c.json(passStatus(state, account));
  });
}

/** Starts the pass now, or lines it up behind the running one. */
export function grantPass(state: ServerState, account: Account, source: PassSource): void {
  // An expired pass must be cleared first, or the new one would be queued behind a pass that has
  // already ended.
  advancePasses(state, account);
  if (account.pass) account.queued_passes.push(source);
  else account.pass = { source, starts_at: now(state).toISOString(), claimed_days: [] };
}

/** Takes a bought pass back: one that still waits, else the running one. */
export function revokePass(state: ServerState, account: Account): void {
  // Searches from the back, so the purchase that was queued last goes first. Passes from vouchers
  // keep their places.
  const waiting = account.queued_passes.lastIndexOf('purchase');
  if (waiting >= 0) {
    account.queued_passes.splice(waiting, 1);
  } else if (account.pass?.source === 'purchase') {
    // The slot is emptied before the next pass is granted; otherwise grantPass would put it back
    // at the end of the queue. The successor starts now, with its full 30 days.
    account.pass = null;
    const next = account.queued_passes.shift();
    if (next) grantPass(state, account, next);
  }
}

const endOf = ({ starts_at }: { starts_at: string }): Date =>
  addDays(new Date(starts_at), PASS_DAYS);

/** Time ends passes; nobody asks for it. */
function advancePasses(state: ServerState, account: Account): void {
  // A successor starts where the last pass ended, not at the moment of the check. With two waiting
  // and a first look on day 65, the second ran from day 30 to 60 and the third runs until day 90.
  // An empty queue leaves null and ends the loop.
  while (account.pass && endOf(account.pass) <= now(state)) {
    const starts_at = endOf(account.pass).toISOString();
    const source = account.queued_passes.shift();
    account.pass = source ? { source, starts_at, claimed_days: [] } : null;
  }
}

function passStatus(state: ServerState, account: Account): MonthCardStatus {
  advancePasses(state, account);
  const { pass, queued_passes, pass_vouchers } = account;
  const claims = pass?.claimed_days ?? [];
  const claimed = claims.includes(today(state));
  const limit_reached = claims.length >= CLAIM_LIMIT;
  // An account without a pass still gets a full answer, with zeros and null for the period. The
  // window index counts days from the start, so it is 0 on the first day.
  return {
    active: pass !== null,
    status: pass ? 'active' : 'none',
    source: pass?.source ?? '',
    billing_model: 'one_time',
    claims_used: claims.length,
    claim_limit: CLAIM_LIMIT,
    claimable: pass !== null && !claimed && !limit_reached,
    claimed,
    limit_reached,
    window_index: pass ? today(state) - dayNumber(new Date(pass.starts_at)) : 0,
    current_period_end: pass ? endOf(pass).toISOString() : null,
    cancel_at_period_end: false,
    available_month_cards: pass_vouchers,
    queued_month_cards: queued_passes.length,
  };
}
