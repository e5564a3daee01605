import { finiteNumber, textOf, type UnknownRecord } from '../src/model/unknown';
import { balanceOf, move } from './ledger';
import { completeCheckout, refundCheckout } from './payments';
import { notFound, Refusal } from './refusal';
import { bodyOf, type LocalApp } from './request';
import type { Account, ServerState } from './state';
import type { Store } from './store';
import { savesOf } from './saves';
import { addUnread } from './unreadStates';

/**
 * States on request, for journeys and for people trying the app: `POST /__local/state` with one
 * wish. Each wish may name whom it concerns; otherwise it takes the newest that fits.
 *
 * - `balance` (number) and `account` (e-mail; else the first account)
 * - `next_day` true
 * - `review` "approved" | "rejected" and `world` (id)
 * - `checkout` "completed" | "refunded" and `session_id`
 * - `unread` "forum" | "message" | "contact_card" | "story_handoff" and `save` (id) or `account`
 * - `codes` true: answers the e-mail and SMS codes that were sent and not used
 */
export function addRequestedStates(app: LocalApp, { state }: Store): void {
  app.post('/__local/state', async (c) => {
    const wish = await bodyOf(c);
    const grant = wishes[Object.keys(wish).find((key) => key in wishes) ?? ''];
    if (!grant) {
      throw new Refusal(
        400,
        `可用的字段：${Object.keys(wishes).join('、')}。`,
        `Ask for one of: ${Object.keys(wishes).join(', ')}.`,
      );
    }
    return c.json(grant(state, wish) ?? {});
  });
}

const wishes: Record<string, (state: ServerState, wish: UnknownRecord) => object | void> = {
  balance(state, wish) {
    const account = accountIn(state, wish);
    const wanted = finiteNumber(wish.balance) ?? 0;
    const { credits, free_credits } = balanceOf(state, account.id);
    move(state, account.id, 'local_balance', { paid: wanted - credits, free: -free_credits });
    return balanceOf(state, account.id);
  },

  next_day(state) {
    state.skipped_days += 1;
  },

  review(state, { review, world: id }) {
    const world = state.worlds.findLast(({ record }) =>
      id ? record.world_id === id : record.review_status === 'pending',
    );
    if (!world) throw notFound();
    const isApproved = review === 'approved';
    world.record.review_status = isApproved ? 'approved' : 'rejected';
    world.record.visibility = isApproved ? 'public' : 'private';
  },

  checkout(state, { checkout: status, session_id }) {
    const checkout = session_id
      ? state.checkouts.find(({ id }) => id === session_id)
      : state.checkouts.at(-1);
    if (!checkout) throw notFound();
    if (status === 'refunded') refundCheckout(state, checkout);
    else completeCheckout(state, checkout);
  },

  unread(state, wish) {
    const { id: owner } = accountIn(state, wish);
    const save = wish.save
      ? state.saves.find(({ record }) => record.session_id === wish.save)
      : savesOf(state, owner)[0];
    if (!save) throw notFound();
    const world = state.worlds.find(({ record }) => record.world_id === save.record.world_id);
    addUnread(save.record, textOf(wish.unread), world?.locale ?? 'en');
  },

  codes: (state) => ({
    codes: state.codes.map(({ to, purpose, code }) => ({ to, purpose, code })),
  }),
};

function accountIn(state: ServerState, { account: email }: UnknownRecord): Account {
  const account = email
    ? state.accounts.find((candidate) => candidate.email === email)
    : state.accounts[0];
  if (!account) throw notFound();
  return account;
}
