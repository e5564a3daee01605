import { randomInt, randomUUID } from 'node:crypto';

import { Refusal } from './refusal';
import type { Account, SentCode } from './state';
import type { Store } from './store';

/** "Sends" an e-mail or text message: the code stands on the console and in the state. */
export function sendCode(
  { state, log }: Store,
  { accountId, purpose, to }: { accountId?: string; purpose: SentCode['purpose']; to: string },
): SentCode {
  const sent: SentCode = {
    challenge_id: randomUUID(),
    account_id: accountId,
    purpose,
    to,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
  };
  // A new code ends the earlier ones for the same address.
  state.codes = [...state.codes.filter((old) => old.to !== to || old.purpose !== purpose), sent];
  if (accountId) log(`Code for ${to}: ${sent.code}`);
  return sent;
}

/** The account that the code proves to be the caller's. A code works once. */
export function redeemCode({ state }: Store, sentTo: Partial<SentCode>, code: string): Account {
  const sent = state.codes.find((candidate) => isMatch(candidate, sentTo));
  const account = state.accounts.find(({ id }) => id === sent?.account_id);
  if (!sent || !account || sent.code !== code.trim()) {
    throw new Refusal(400, '验证码不正确或已失效。', 'The code is wrong or no longer valid.');
  }
  state.codes = state.codes.filter((other) => other !== sent);
  return account;
}

const isMatch = (sent: SentCode, wanted: Partial<SentCode>): boolean =>
  Object.entries(wanted).every(([key, value]) => sent[key as keyof SentCode] === value);
