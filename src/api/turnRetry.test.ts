/*
 * A table for `afterEnding`, a pure function: each row gives an ending, whether a task is known,
 * the retries so far, and the exact step expected.
 */
import { afterEnding, type NextStep, type StreamEnding } from './turnRetry';

const refused = (status: number, message = 'No') => ({
  kind: 'refused' as const,
  status,
  message,
});
/**
 * Mixed case and the trailing id show that the message is searched in lower case for a part, not
 * compared whole.
 */
const lost = refused(404, 'Generation Task NOT found (t7)');
const stale = refused(409, 'Stale generation task');

// The pause is 1000 * (retries + 1), at most 5000: 4 retries give 5000, and so do 30. Trouble
// stops at 5 retries, a clean close does not.
test.each<[string, StreamEnding, boolean, number, NextStep]>([
  ['a host in trouble', refused(503), true, 0, { retryAfterMs: 1000, leaveHost: true }],
  ['the fifth retry', refused(421), true, 4, { retryAfterMs: 5000, leaveHost: true }],
  ['no sixth one', refused(503), true, 5, { failure: 'No', leaveHost: true }],
  ['a broken certificate', refused(525), true, 0, { failure: 'No' }],
  ['too little Echo', refused(402), false, 0, { failure: 'No' }],
  ['a late clean close', { kind: 'closed' }, true, 30, { retryAfterMs: 5000 }],
  ['a leftover task', lost, true, 0, { retryAfterMs: 0, forgetTask: true }],
  ['a task lost on the way', lost, true, 1, { failure: lost.message, forgetTask: true }],
  ['a stale task', stale, true, 0, { failure: stale.message, forgetTask: true }],
  ['a save that is gone', refused(404), true, 0, { failure: 'No' }],
])('%s', (_, ending, hasTask, retries, step) => {
  expect(afterEnding(ending, hasTask, retries)).toEqual(step);
});
