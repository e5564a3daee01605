/*
 * Checks how the ledger splits a payment between free and paid Echo, undoes it once, and refuses
 * one that is too large.
 */
import { balanceOf, move, refund, spend } from './ledger';
import { firstState } from './seed/firstState';

/**
 * The exact balances expected below need this account to start from zero in the seeded state.
 */
const PLAYER = 'player';

function stateWith(amount: { paid: number; free: number }) {
  const state = firstState();
  move(state, PLAYER, 'topup', amount);
  return state;
}

test('free Echo goes first, and a refund gives back exactly what was taken, once', () => {
  const state = stateWith({ paid: 10, free: 3 });
  const row = spend(state, PLAYER, 'adv_turn', 5);
  // The 3 free go first, the other 2 come from paid: 10 - 2 = 8.
  expect(balanceOf(state, PLAYER)).toEqual({ credits: 8, free_credits: 0, total_spendable: 8 });

  refund(state, row);
  // The second call must add no row, because the first one marked the row as refunded.
  refund(state, row);
  expect(balanceOf(state, PLAYER)).toEqual({ credits: 10, free_credits: 3, total_spendable: 13 });
  expect(state.movements.at(-1)).toMatchObject({ action: 'adv_turn_refund', paid: 2, free: 3 });
});

test('too little Echo is refused and nothing is taken', () => {
  const state = stateWith({ paid: 2, free: 2 });
  expect(() => spend(state, PLAYER, 'adv_turn', 5)).toThrow(
    expect.objectContaining({ status: 402 }),
  );
  expect(balanceOf(state, PLAYER).total_spendable).toBe(4);
});
