/*
 * Checks how gaps in the server's account records are filled from neighbouring fields or usual
 * values. A zero that the server does send must stand, so several cases set a sent 0 against a
 * missing field.
 */
import {
  normalizeCheckinResult,
  normalizeCreatorRoyaltySummary,
  normalizeCreditsStatus,
  normalizeRoyaltyClaim,
} from './echoAccount';

test('today’s grant falls back to the daily one, then to the usual one', () => {
  expect(normalizeCreditsStatus({ daily_grant_amount: 90 }).actual_grant_if_claim).toBe(90);
  expect(normalizeCreditsStatus({ actual_grant_if_claim: 0 }).actual_grant_if_claim).toBe(0);
  expect(normalizeCreditsStatus({}).actual_grant_if_claim).toBe(70);
});

test('a draw that names one amount means both', () => {
  expect(normalizeCheckinResult({ rolled: 150 })).toMatchObject({ rolled: 150, granted: 150 });
  expect(normalizeCheckinResult({ granted: 20 })).toMatchObject({ rolled: 20, granted: 20 });
  // Nothing was credited although 80 was drawn, so the 0 must not be replaced by the draw.
  expect(normalizeCheckinResult({ rolled: 80, granted: 0 })).toMatchObject({ granted: 0 });
});

test('the single sums of older servers are pending as paid Echo and claimed as free Echo', () => {
  const summary = normalizeCreatorRoyaltySummary({
    total_pending: 12,
    bibles: [{ pending_amount: 12, claimed_amount: 5 }],
  });
  expect(summary).toMatchObject({
    total_pending_paid: 12,
    bibles: [{ pending_paid_amount: 12, claimed_paid_amount: 5, pending_free_amount: 0 }],
  });
  // A paid sum of 0 is an answer, so the 12 is not copied into it.
  expect(
    normalizeCreatorRoyaltySummary({ total_pending: 12, total_pending_paid: 0 }),
  ).toMatchObject({
    total_pending_paid: 0,
  });
  expect(normalizeRoyaltyClaim({ claimed_now: 7 })).toEqual({ claimed_paid: 0, claimed_free: 7 });
  // One of the newer fields is enough for claimed_now to be ignored.
  expect(normalizeRoyaltyClaim({ claimed_paid: 3, claimed_now: 7 })).toEqual({
    claimed_paid: 3,
    claimed_free: 0,
  });
});
