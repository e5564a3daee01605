/*
 * Serves the signed-in account's own routes and holds the rules for creating, welcoming and
 * rewarding accounts. A handler finds its account with signedIn, checks what was sent, then
 * changes that object in the shared state. An account starts unverified in newAccount; welcome
 * verifies it and pays the newcomer and any inviter, and rewardFirstPurchase can pay the inviter
 * again later. Credits go out through move, and the progress towards the referral cap is summed
 * from the state's movements instead of being kept on the account.
 */
import { randomBytes, randomInt, randomUUID } from 'node:crypto';

import type { AppLocale } from '../src/locale/text';
import type { AccountUser } from '../src/model/accountUser';
import { trimmedText } from '../src/model/unknown';
import { addDays, now } from './clock';
import { balanceOf, move, roomForFree } from './ledger';
import { giveFirstNovel } from './novels';
import { Refusal } from './refusal';
import { bodyOf, signedIn, type LocalApp } from './request';
import type { Account, ServerState } from './state';
import type { Store } from './store';
import { keepUpload } from './uploads';

const NICKNAME_LIMIT = 24;
const DELETION_PHRASE = '注销账号';
const DELETION_DAYS = 7;
const SIGNUP_BONUS = 100;
const REFERRAL_REWARD = 100;
const REFERRAL_PAY_REWARD = 200;
const REFERRAL_CAP = 2000;

/** The signed-in account itself. */
export function addAccounts(app: LocalApp, store: Store): void {
  const { state } = store;

  app.get('/auth/public-config', (c) =>
    c.json({
      phone_auth_enabled: true,
      creator_royalty_enabled: true,
      creator_royalty_rate_percent: 20,
    }),
  );

  app.get('/auth/me', (c) => c.json(accountUser(state, signedIn(c))));

  app.patch('/auth/me', async (c) => {
    const account = signedIn(c);
    const nickname = trimmedText((await bodyOf(c)).nickname);
    // The limit is inclusive: 24 passes, 25 is refused, and a refusal leaves the old nickname in
    // place.
    if (nickname === '' || nickname.length > NICKNAME_LIMIT) {
      throw new Refusal(
        400,
        `昵称需为 1 到 ${NICKNAME_LIMIT} 个字。`,
        `A nickname has 1 to ${NICKNAME_LIMIT} characters.`,
      );
    }
    account.nickname = nickname;
    return c.body(null, 204);
  });

  app.post('/auth/me/avatar', async (c) => {
    const account = signedIn(c);
    // The upload is awaited before the assignment, so one that fails leaves the old avatar.
    account.avatar_url = await keepUpload(store, (await c.req.parseBody()).file, 'avatars');
    return c.body(null, 204);
  });

  app.post('/auth/me/delete', async (c) => {
    const account = signedIn(c);
    // The match is exact, and the same Chinese phrase is required whatever language the player
    // reads.
    if ((await bodyOf(c)).confirmation !== DELETION_PHRASE) {
      throw new Refusal(
        400,
        `请输入「${DELETION_PHRASE}」以确认。`,
        `Type “${DELETION_PHRASE}” to confirm.`,
      );
    }
    // This only sets a date, seven days from the state's clock. Asking again overwrites it, so the
    // wait starts anew.
    account.deletion_scheduled_at = addDays(now(state), DELETION_DAYS).toISOString();
    return c.json({ deletion_scheduled_at: account.deletion_scheduled_at });
  });

  app.post('/auth/me/delete/cancel', (c) => {
    signedIn(c).deletion_scheduled_at = null;
    return c.body(null, 204);
  });
}

export function accountUser(state: ServerState, account: Account, token = ''): AccountUser {
  // Invited accounts count once they are verified, and paid invites are picked from these, so
  // paid_invites cannot exceed successful_invites.
  const invited = state.accounts.filter(
    (other) => other.invited_by === account.id && other.verified,
  );
  return {
    user_id: account.id,
    public_id: account.public_id,
    nickname: account.nickname,
    avatar_url: account.avatar_url,
    ...balanceOf(state, account.id),
    invite_code: account.invite_code,
    referral_reward: REFERRAL_REWARD,
    referral_pay_reward_enabled: true,
    referral_pay_reward: REFERRAL_PAY_REWARD,
    successful_invites: invited.length,
    paid_invites: invited.filter((other) => hasPaid(state, other)).length,
    referral_credits_earned: referralEarnings(state, account.id),
    referral_earnings_cap: REFERRAL_CAP,
    deletion_scheduled_at: account.deletion_scheduled_at,
    token,
  };
}

export function newAccount(
  state: ServerState,
  fields: Partial<Account> & Pick<Account, 'nickname'>,
): Account {
  // The caller's fields are spread last and so replace any default, for example to create an
  // account that is already verified.
  const account: Account = {
    id: `u_${randomUUID()}`,
    public_id: nextPublicId(state),
    avatar_url: '',
    bio: '',
    verified: false,
    invite_code: randomBytes(5).toString('hex').toUpperCase(),
    deletion_scheduled_at: null,
    last_checkin_day: 0,
    pass: null,
    queued_passes: [],
    pass_vouchers: 0,
    other_followers: 0,
    ...fields,
  };
  state.accounts.push(account);
  return account;
}

/** Numbers grow by uneven steps, so that nobody counts the players. */
const nextPublicId = ({ accounts }: ServerState): number =>
  Math.max(10_000, ...accounts.map(({ public_id }) => public_id)) + randomInt(1, 40);

/** A newcomer has proved the address: both sides of an invitation get their Echo now. */
export function welcome(state: ServerState, account: Account, locale: AppLocale): void {
  // Makes a second call harmless: bonus, first novel and inviter's reward are given once per
  // account.
  if (account.verified) return;
  account.verified = true;
  giveFirstNovel(state, account.id, locale);
  move(state, account.id, 'signup_bonus', { free: SIGNUP_BONUS });
  if (account.invited_by) rewardInviter(state, account.invited_by, 'referral', REFERRAL_REWARD);
}

/** Call it before the purchase is booked: only the first one counts. */
export function rewardFirstPurchase(state: ServerState, account: Account): void {
  if (!account.invited_by || hasPaid(state, account)) return;
  rewardInviter(state, account.invited_by, 'referral_purchase', REFERRAL_PAY_REWARD);
}

function rewardInviter(state: ServerState, inviter: string, action: string, reward: number): void {
  // The reward shrinks to whatever fits under both the cap and the inviter's room for free credit.
  // With 1900 already earned, a reward of 200 becomes 100 at the most; at 2000 nothing is booked.
  const open = Math.max(0, REFERRAL_CAP - referralEarnings(state, inviter));
  const free = Math.min(reward, open, roomForFree(state, inviter));
  if (free > 0) move(state, inviter, action, { free });
}

/**
 * Matches by prefix, so 'referral' and 'referral_purchase' share one cap. A new action that starts
 * the same way would count towards it too.
 */
const referralEarnings = (state: ServerState, accountId: string): number =>
  state.movements
    .filter((row) => row.account_id === accountId && row.action.startsWith('referral'))
    .reduce((sum, row) => sum + row.free, 0);

/**
 * A refunded checkout still counts as paid, so buying again after a refund earns the inviter no
 * second reward.
 */
const hasPaid = (state: ServerState, account: Account): boolean =>
  state.checkouts.some(
    ({ account_id, status }) =>
      account_id === account.id && (status === 'completed' || status === 'refunded'),
  );
