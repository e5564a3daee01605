/*
 * Keeps Echo as a list of movements and works out balances by adding them up. spend and refund
 * both end in move, which appends the row to state.movements. The row that spend returns is what
 * refund needs later.
 */
import { randomUUID } from 'node:crypto';

import { FREE_CREDITS_CAP } from '../src/model/echoCosts';
import { now } from './clock';
import { Refusal } from './refusal';
import type { EchoMovement, ServerState } from './state';

/** Echo moves only here. */

export interface EchoAmount {
  /**
   * Positive amounts come in, negative ones go out; a missing amount counts as zero.
   */
  paid?: number;
  free?: number;
}

export interface EchoSource {
  id?: string;
  title?: string;
}

export function balanceOf(state: ServerState, accountId: string) {
  // No running total is stored, so an account without rows simply has zero of both kinds.
  const rows = state.movements.filter((row) => row.account_id === accountId);
  const credits = rows.reduce((sum, row) => sum + row.paid, 0);
  const free_credits = rows.reduce((sum, row) => sum + row.free, 0);
  return { credits, free_credits, total_spendable: credits + free_credits };
}

/** Free Echo has a cap. */
export const roomForFree = (state: ServerState, accountId: string): number =>
  Math.max(0, FREE_CREDITS_CAP - balanceOf(state, accountId).free_credits);

/** Adds a row, spending as negative amounts. */
export function move(
  state: ServerState,
  accountId: string,
  action: string,
  { paid = 0, free = 0 }: EchoAmount,
  source: EchoSource = {},
): EchoMovement {
  const row: EchoMovement = {
    id: randomUUID(),
    account_id: accountId,
    action,
    paid,
    free,
    source_id: source.id ?? '',
    source_title: source.title ?? '',
    created_at: now(state).toISOString(),
  };
  state.movements.push(row);
  return row;
}

/** Takes free Echo first. Keep the row: a job that fails gives back exactly that. */
export function spend(
  state: ServerState,
  accountId: string,
  action: string,
  amount: number,
  source?: EchoSource,
): EchoMovement {
  const balance = balanceOf(state, accountId);
  // The check comes before the row is added, so a refusal leaves the balance untouched.
  if (balance.total_spendable < amount) throw tooLittleEcho();
  // The inner maximum keeps a negative free balance from turning into a negative share. With 3
  // free and an amount of 5, free is 3 and the row holds paid -2 and free -3.
  const free = Math.min(amount, Math.max(0, balance.free_credits));
  return move(state, accountId, action, { paid: free - amount, free: -free }, source);
}

export function refund(state: ServerState, row: EchoMovement): void {
  // The mark sits on the row itself, so pass the row that spend returned, not a copy, or a second
  // refund would go through.
  if (row.refunded) return;
  row.refunded = true;
  move(
    state,
    row.account_id,
    `${row.action}_refund`,
    { paid: -row.paid, free: -row.free },
    { id: row.source_id, title: row.source_title },
  );
}

export const tooLittleEcho = () =>
  new Refusal(402, '回响不足，请先充值或签到。', 'Not enough Echo. Top up or check in first.');
