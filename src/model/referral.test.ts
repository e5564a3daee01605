/*
 * Checks what an account's invite data turns into: nothing without a code, usual values for
 * missing fields, and purchase rewards only while they are switched on.
 */
import { normalizeAccountUser } from './accountUser';
import { referralFromAuth } from './referral';

/**
 * Fields go through the account normalizer first, as partial objects would not be complete
 * accounts.
 */
const referralOf = (fields: object) => referralFromAuth(normalizeAccountUser(fields));

test('an account without an invite code has nothing to share', () => {
  expect(referralOf({ referral_reward: 100 })).toBeNull();
  expect(referralFromAuth(null)).toBeNull();
});

// A cap of 0 is a real value and must not turn into 2000.
test('missing values get their usual ones, a 0 stays 0', () => {
  expect(referralOf({ invite_code: 'FERRY', referral_earnings_cap: 0 })).toMatchObject({
    referral_reward: 100,
    referral_earnings_cap: 0,
    successful_invites: 0,
  });
  expect(referralOf({ invite_code: 'FERRY' })?.referral_earnings_cap).toBe(2000);
});

// The account has 3 paid invites in both cases; with the switch off they are reported as 0.
test.each([
  { referral_pay_reward_enabled: true, referral_pay_reward: 200, paid_invites: 3 },
  { referral_pay_reward_enabled: false, referral_pay_reward: 0, paid_invites: 0 },
])('rewards for purchases: %j', (expected) => {
  const { referral_pay_reward_enabled } = expected;
  const referral = referralOf({ invite_code: 'F', paid_invites: 3, referral_pay_reward_enabled });
  expect(referral).toMatchObject(expected);
});
