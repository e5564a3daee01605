/*
 * Adds the routes that create accounts, sign people in and out and reset passwords, for e-mail and
 * phone alike. A registration stores an account and sends a code; redeeming that code welcomes the
 * account and signs it in at once. A login checks the password instead, and a reset redeems a code
 * but leaves the person to sign in afterwards. Both kinds of address share the same helpers, and
 * bad input ends in a thrown Refusal rather than a return value. Accounts and tokens live in the
 * store's state, which the handlers change in place.
 */
import { randomBytes } from 'node:crypto';

import { textOf, trimmedText, type UnknownRecord } from '../src/model/unknown';
import { accountUser, newAccount, welcome } from './accounts';
import { redeemCode, sendCode } from './codes';
import { hashPassword, passwordFits } from './passwords';
import { Refusal } from './refusal';
import { bodyOf, localeOf, textFor, type LocalApp, type LocalContext } from './request';
import type { Account, SentCode } from './state';
import type { Store } from './store';

/**
 * Applies to newly chosen passwords only; a login just compares.
 */
const PASSWORD_MIN = 8;

/** Sign-up, sign-in and forgotten passwords, by e-mail and by phone number. */
export function addSignIn(app: LocalApp, store: Store): void {
  // Taken once, when the routes are added, so the handlers count on store.state staying the same
  // object.
  const { state } = store;

  app.post('/auth/register', async (c) => {
    const body = await bodyOf(c);
    // readEmail runs before register is entered, so a malformed address is refused ahead of
    // missing terms or a short password.
    const account = register(store, body, { email: readEmail(body) });
    sendCode(store, { accountId: account.id, purpose: 'verify', to: account.email! });
    return c.json({ user_id: account.id });
  });

  app.post('/auth/verify-email', async (c) => {
    const { user_id, code } = await bodyOf(c);
    return finishRegistration(c, store, { account_id: textOf(user_id) }, textOf(code));
  });

  app.post('/auth/login', async (c) => {
    const body = await bodyOf(c);
    const email = readEmail(body);
    const account = state.accounts.find((candidate) => candidate.email === email);
    // Comes before the check for verified, so only someone with the right password learns that the
    // account is unfinished or has a new code sent. It also narrows account to a defined value for
    // the lines below.
    checkPassword(account, body);
    if (!account.verified) {
      sendCode(store, { accountId: account.id, purpose: 'verify', to: email });
      // The id travels in a header because verify-email needs it as user_id, and this client may
      // have no other record of it.
      throw new Refusal(
        403,
        '邮箱尚未验证，新的验证码已发送。',
        'Your e-mail is not verified yet. We sent a new code.',
        { 'X-User-Id': account.id },
      );
    }
    return signInAnswer(c, store, account);
  });

  app.post('/auth/phone/register', async (c) => {
    const body = await bodyOf(c);
    const phone = readPhone(body);
    const account = register(store, body, { phone });
    const sent = sendCode(store, { accountId: account.id, purpose: 'verify', to: phone });
    return c.json({ challenge_id: sent.challenge_id, phone });
  });

  app.post('/auth/phone/register/verify', async (c) => {
    const { challenge_id, code } = await bodyOf(c);
    return finishRegistration(c, store, { challenge_id: textOf(challenge_id) }, textOf(code));
  });

  app.post('/auth/phone/login', async (c) => {
    const body = await bodyOf(c);
    const phone = readPhone(body);
    // A number whose registration was never finished is no account yet.
    const account = state.accounts.find((known) => known.phone === phone && known.verified);
    // An unfinished number arrives here as undefined and gets the same 401 as a wrong password,
    // whereas an unfinished e-mail account gets a 403 and a new code.
    checkPassword(account, body);
    return signInAnswer(c, store, account);
  });

  app.post('/auth/password/forgot', async (c) =>
    offerReset(c, store, 'email', readEmail(await bodyOf(c))),
  );
  app.post('/auth/phone/password/send-code', async (c) =>
    offerReset(c, store, 'phone', readPhone(await bodyOf(c))),
  );

  app.on('POST', ['/auth/password/reset', '/auth/phone/password/reset'], async (c) => {
    const { challenge_id, code, new_password } = await bodyOf(c);
    // Checked before the code is redeemed, so a password that is too short is refused without the
    // code being touched.
    const password = hashPassword(checkNewPassword(new_password));
    const sent = { purpose: 'reset', challenge_id: textOf(challenge_id) } as const;
    const account = redeemCode(store, sent, textOf(code));
    account.password = password;
    // The code proves the address as well as the registration's own would.
    welcome(state, account, localeOf(c));
    const text = textFor(c);
    return c.json({ message: text('密码已重设，请登录。', 'Password changed. Please sign in.') });
  });

  app.post('/auth/logout', (c) => {
    // Only the token that was sent is dropped; other sign-ins of the account go on. An unknown or
    // absent token deletes nothing and still gets a 204.
    delete state.tokens[bearerOf(c)];
    return c.body(null, 204);
  });
}

/**
 * Gives an empty string when the header is absent, and the header unchanged when it lacks the
 * Bearer prefix.
 */
export const bearerOf = (c: LocalContext): string =>
  (c.req.header('Authorization') ?? '').replace(/^Bearer\s+/i, '');

/** Every sign-in ends here: a new token and the whole account. */
export function signInAnswer(c: LocalContext, { state }: Store, account: Account): Response {
  // 32 random bytes become 43 characters that need no escaping in a URL or header. Earlier tokens
  // are kept, so one account can be signed in several times.
  const token = randomBytes(32).toString('base64url');
  state.tokens[token] = account.id;
  return c.json(accountUser(state, account, token));
}

/** The account id whose invitation code came along. */
export function readInviter({ state }: Store, body: UnknownRecord): string | undefined {
  // Typed codes match in either case, provided that stored invite codes are upper case. An empty
  // code means no inviter, but a wrong one stops the registration.
  const code = trimmedText(body.invite_code).toUpperCase();
  if (code === '') return undefined;
  const inviter = state.accounts.find(({ invite_code }) => invite_code === code);
  if (!inviter) throw new Refusal(400, '邀请码无效。', 'This invite code is not valid.');
  return inviter.id;
}

/**
 * Only the boolean true counts; the text 'true' or the number 1 is refused.
 */
export function checkTerms(body: UnknownRecord): void {
  if (body.accept_terms === true) return;
  throw new Refusal(400, '请先同意服务条款。', 'Please accept the terms first.');
}

/** A registration that was never finished can be begun again, with another password. */
function register(
  store: Store,
  body: UnknownRecord,
  address: { email: string } | { phone: string },
): Account {
  // Terms, password and invite code can each refuse, and all do so before any account is changed
  // or created.
  checkTerms(body);
  const password = hashPassword(checkNewPassword(body.password));
  const invited_by = readInviter(store, body);
  const known = store.state.accounts.find((account) =>
    'email' in address ? account.email === address.email : account.phone === address.phone,
  );
  if (known?.verified) {
    throw new Refusal(
      409,
      '这个账号已经注册，请直接登录。',
      'This account exists. Please sign in.',
    );
  }
  // Changes the stored account in place, so its id survives. The inviter is replaced as well, and
  // becomes undefined if no code came this time.
  if (known) return Object.assign(known, { password, invited_by });
  return newAccount(store.state, { nickname: '', ...address, password, invited_by });
}

/**
 * The caller says how the code is found: by account_id for e-mail, by challenge_id for phone. The
 * purpose 'verify' is put in here, so callers should leave it out of sentTo.
 */
function finishRegistration(
  c: LocalContext,
  store: Store,
  sentTo: Partial<SentCode>,
  code: string,
): Response {
  const account = redeemCode(store, { purpose: 'verify', ...sentTo }, code);
  welcome(store.state, account, localeOf(c));
  return signInAnswer(c, store, account);
}

/**
 * An unknown address still goes through sendCode, with accountId undefined, and the answer has the
 * same fields either way, so it does not tell whether an account exists. For e-mail the spread of
 * false adds no phone field.
 */
function offerReset(c: LocalContext, store: Store, key: 'email' | 'phone', to: string): Response {
  const accountId = store.state.accounts.find((account) => account[key] === to)?.id;
  const { challenge_id } = sendCode(store, { accountId, purpose: 'reset', to });
  const text = textFor(c);
  const message = text(
    '若账号存在，验证码已发送。',
    'If the account exists, a code is on its way.',
  );
  return c.json({ challenge_id, message, ...(key === 'phone' && { phone: to }) });
}

/**
 * A missing account and a wrong password share one message. Once this returns, the compiler treats
 * account as defined.
 */
function checkPassword(account: Account | undefined, body: UnknownRecord): asserts account {
  if (account && passwordFits(textOf(body.password), account.password)) return;
  throw new Refusal(401, '账号或密码不正确。', 'The account or the password is wrong.');
}

function checkNewPassword(value: unknown): string {
  const password = textOf(value);
  // Seven characters are refused and eight pass. Blanks count, as nothing is trimmed here.
  if (password.length >= PASSWORD_MIN) return password;
  throw new Refusal(
    400,
    `密码至少需要 ${PASSWORD_MIN} 位。`,
    `A password has at least ${PASSWORD_MIN} characters.`,
  );
}

function readEmail(body: UnknownRecord): string {
  // Lower case on both registration and login lets an address be found however it was typed. The
  // pattern asks only for text without blanks around a single @.
  const email = trimmedText(body.email).toLowerCase();
  if (/^[^\s@]+@[^\s@]+$/.test(email)) return email;
  throw new Refusal(400, '邮箱格式不正确。', 'This is not an e-mail address.');
}

/** Numbers arrive as typed, without the country code and perhaps with blanks. */
function readPhone(body: UnknownRecord): string {
  // Blanks and hyphens go first, so that a leading blank cannot hide the prefix: ' +86 138-0000'
  // becomes '+861380000', then '1380000', whose 7 digits lie within the allowed 6 to 15. An 86
  // without the plus stays part of the number.
  const phone = textOf(body.phone).replace(/[\s-]/g, '').replace(/^\+86/, '');
  if (/^\d{6,15}$/.test(phone)) return phone;
  throw new Refusal(400, '手机号格式不正确。', 'This is not a phone number.');
}
