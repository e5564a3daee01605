import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { recordOf, textOf } from '../model/unknown';
import { answeredId } from './answers';
import { ApiError } from './apiError';
import { prepareLocalAuthentication } from './hostedAuth';
import { sendJson } from './sendJson';
import { signedInAccount } from './sessionCalls';

/**
 * Registration, sign-in and password reset at the app's own server. The caller stores the token of
 * the account that it gets, with the source "local".
 */

/** The account exists, but its e-mail address still has to be confirmed with a code. */
export class EmailNotVerifiedError extends Error {
  constructor(
    /** Whom the code is for; empty when the server does not say. */
    readonly userId: string,
  ) {
    super('email_not_verified');
    this.name = 'EmailNotVerifiedError';
  }
}

/** A code is on its way to the player; it is sent back together with this id. */
export interface CodeChallenge {
  challenge_id: string;
  /** The number that the code went to. */
  phone: string;
  /** The server's own words for the player, if it has any. */
  message: string;
}

export async function authRegister(
  email: string,
  password: string,
  inviteCode?: string,
): Promise<{ user_id: string }> {
  try {
    const answer = await sendJson('POST', '/auth/register', {
      email: email.trim(),
      password,
      invite_code: inviteCode?.trim() || undefined,
      accept_terms: true,
    });
    return { user_id: answeredId(answer, 'user_id') };
  } catch (failure) {
    throw failure instanceof ApiError && failure.status === 429
      ? tooManyRegistrations(failure.retryAfterSeconds)
      : failure;
  }
}

function tooManyRegistrations(retryAfterSeconds: number | undefined): ApiError {
  const minutes = Math.ceil((retryAfterSeconds ?? 0) / 60);
  const message =
    minutes > 0
      ? t(
          `注册请求过于频繁，请在约 ${minutes} 分钟后重试。`,
          `Too many registration attempts. Try again in about ${minutes} minutes.`,
        )
      : t(
          '注册请求过于频繁，请稍后再试。',
          'Too many registration attempts. Please try again later.',
        );
  return new ApiError(message, 429, retryAfterSeconds);
}

export const authVerifyOtp = (userId: string, code: string): Promise<AccountUser> =>
  signIn('/auth/verify-email', { user_id: userId, code });

export async function authLogin(email: string, password: string): Promise<AccountUser> {
  try {
    return await signIn('/auth/login', { email: email.trim(), password });
  } catch (failure) {
    throw failure instanceof ApiError && failure.status === 403
      ? new EmailNotVerifiedError(failure.responseHeaders?.get('X-User-Id') ?? '')
      : failure;
  }
}

export const authPhoneLogin = (phone: string, password: string): Promise<AccountUser> =>
  signIn('/auth/phone/login', { phone: phone.trim(), password, accept_terms: true });

export const authPhoneRegister = (
  phone: string,
  password: string,
  inviteCode?: string,
): Promise<CodeChallenge> =>
  askForCode('/auth/phone/register', {
    phone: phone.trim(),
    password,
    invite_code: inviteCode?.trim() || undefined,
    accept_terms: true,
  });

export const authPhoneRegisterVerify = (challengeId: string, code: string): Promise<AccountUser> =>
  signIn('/auth/phone/register/verify', { challenge_id: challengeId, code: code.trim() });

export const authPasswordForgot = (email: string): Promise<CodeChallenge> =>
  askForCode('/auth/password/forgot', { email: email.trim() });

export const authPhonePasswordSendCode = (phone: string): Promise<CodeChallenge> =>
  askForCode('/auth/phone/password/send-code', { phone: phone.trim() });

export const authPasswordReset = (
  challengeId: string,
  code: string,
  newPassword: string,
): Promise<{ message: string }> =>
  resetPassword('/auth/password/reset', challengeId, code, newPassword);

export const authPhonePasswordReset = (
  challengeId: string,
  code: string,
  newPassword: string,
): Promise<{ message: string }> =>
  resetPassword('/auth/phone/password/reset', challengeId, code, newPassword);

async function signIn(path: string, body: object): Promise<AccountUser> {
  // No hosted session may outlive a sign-in here, but an unreachable service must not forbid it.
  await prepareLocalAuthentication().catch(() => undefined);
  return signedInAccount(await sendJson('POST', path, body));
}

async function askForCode(path: string, body: object): Promise<CodeChallenge> {
  const answer = await sendJson('POST', path, body);
  const { phone, message } = recordOf(answer);
  return {
    challenge_id: answeredId(answer, 'challenge_id'),
    phone: textOf(phone),
    message: textOf(message),
  };
}

async function resetPassword(
  path: string,
  challengeId: string,
  code: string,
  newPassword: string,
): Promise<{ message: string }> {
  const body = { challenge_id: challengeId, code, new_password: newPassword };
  const answer = await sendJson('POST', path, body);
  return { message: textOf(recordOf(answer).message) };
}
