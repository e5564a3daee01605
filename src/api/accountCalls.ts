/*
 * Wraps the account endpoints of the server in typed functions. Reads go through apiFetch, changes
 * through sendJson or postImage, and most answers that are returned pass a normalizer, so callers
 * work with model types instead of raw JSON. Nothing is cached and no error is caught here: a
 * failed request reaches the caller, and after a change that returns nothing the caller has to
 * load the new state itself.
 */
import {
  normalizeAdventureSpendingEntry,
  normalizeCheckinResult,
  normalizeCreatorRoyaltySummary,
  normalizeCreditHistoryEntry,
  normalizeCreditsStatus,
  normalizeRoyaltyClaim,
  normalizeUserMessage,
  type AdventureSpendingEntry,
  type CheckinResult,
  type CreatorRoyaltySummary,
  type CreditHistoryEntry,
  type CreditsStatus,
  type RoyaltyClaim,
  type UserMessage,
} from '../model/echoAccount';
import { imageExtension, type PickedImage } from '../model/pickedImage';
import { recordOf, textOf } from '../model/unknown';
import { answeredList, answeredRecord } from './answers';
import { apiFetch, type ApiFetchOptions } from './apiFetch';
import { postImage } from './postImage';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

/** The signed-in account: its data, its Echo and its messages. */

/** What the server offers at the moment. A missing value says nothing about it. */
export interface PublicConfig {
  /**
   * usePhoneSignInOffered compares this with false, so a missing value leaves phone sign-in
   * offered.
   */
  phone_auth_enabled?: boolean;
  creator_royalty_enabled?: boolean;
  creator_royalty_rate_percent?: number;
}

/**
 * The fields are handed on as the server sent them, without a normalizer, so readers have to allow
 * for missing ones.
 */
export const authPublicConfig = async (options?: ApiFetchOptions): Promise<PublicConfig> =>
  recordOf(await apiFetch('/auth/public-config', options));

export async function authUpdateNickname(nickname: string): Promise<void> {
  await sendJson('PATCH', '/auth/me', { nickname });
}

/** The caller has checked the picture's size. */
export async function authUploadAvatarFromUri({
  uri,
  fileName,
  mimeType: type = 'image/jpeg',
}: Pick<PickedImage, 'uri'> & Partial<PickedImage>): Promise<void> {
  // An empty file name is replaced too, not only a missing one. For 'image/webp' at clock time
  // 1700000000000 the name becomes avatar-1700000000000.webp.
  const name = fileName || `avatar-${Date.now()}.${imageExtension(type)}`;
  await postImage('/auth/me/avatar', { uri, name, type });
}

/** The server deletes the account only later; until then the player can take it back. */
export async function deleteAccount(
  confirmation: string,
): Promise<{ deletion_scheduled_at: string }> {
  const answer = await sendJson('POST', '/auth/me/delete', { confirmation });
  // Only the date is taken out of the answer, and textOf turns it into the string that the return
  // type promises.
  return { deletion_scheduled_at: textOf(recordOf(answer).deletion_scheduled_at) };
}

export async function cancelScheduledAccountDeletion(): Promise<void> {
  await sendJson('POST', '/auth/me/delete/cancel');
}

export const authCreditsStatus = async (): Promise<CreditsStatus> =>
  normalizeCreditsStatus(answeredRecord(await apiFetch('/auth/credits/status')));

/** Draws today's prize. The status is the one after the draw. */
export async function authCreditsCheckin(): Promise<CreditsStatus & CheckinResult> {
  const answer = answeredRecord(await sendJson('POST', '/auth/credits/checkin'));
  // One answer carries both the balances and the prize, so it is read twice. Where both results
  // have a field of the same name, the check-in's value wins.
  return { ...normalizeCreditsStatus(answer), ...normalizeCheckinResult(answer) };
}

/**
 * Pages are cut by limit and offset: the defaults ask for the first 50 entries, and an offset of
 * 50 asks for those after them.
 */
export async function authCreditsHistory(limit = 50, offset = 0): Promise<CreditHistoryEntry[]> {
  const answer = await apiFetch(withQuery('/auth/credits/history', { limit, offset }));
  return answeredList(answer, 'items').map(normalizeCreditHistoryEntry);
}

export async function authAdventureSpendingHistory(limit = 30): Promise<AdventureSpendingEntry[]> {
  const answer = await apiFetch(withQuery('/auth/credits/adventure-spending', { limit }));
  return answeredList(answer, 'items').map(normalizeAdventureSpendingEntry);
}

/**
 * The recipient is named by the numeric public id, not by the user_id that the rest of the account
 * code uses.
 */
export async function authSendEchoGift(recipientPublicId: number, amount: number): Promise<void> {
  await sendJson('POST', '/auth/echo-gifts', { recipient_public_id: recipientPublicId, amount });
}

export const authUserMessages = async (): Promise<UserMessage[]> =>
  answeredList(await apiFetch('/auth/messages'), 'messages').map(normalizeUserMessage);

export async function authReadUserMessage(messageId: string): Promise<void> {
  await sendJson('POST', `/auth/messages/${messageId}/read`);
}

/**
 * A request of its own, separate from marking the message as read; neither function calls the
 * other.
 */
export async function authClaimUserMessage(messageId: string): Promise<void> {
  await sendJson('POST', `/auth/messages/${messageId}/claim`);
}

export const authCreatorRoyaltySummary = async (): Promise<CreatorRoyaltySummary> =>
  normalizeCreatorRoyaltySummary(answeredRecord(await apiFetch('/auth/creator-royalty')));

/** Claims the royalties of one world, or of all. The summary is the one after the claim. */
export async function authCreatorRoyaltyClaim(
  bibleId?: string,
): Promise<CreatorRoyaltySummary & RoyaltyClaim> {
  // An empty id becomes undefined just like a missing one, so both ask for all worlds instead of
  // one with an empty name.
  const body = { bible_id: bibleId || undefined };
  const answer = answeredRecord(await sendJson('POST', '/auth/creator-royalty/claim', body));
  // The same record yields the summary and the claim, so no second request is needed to show the
  // new totals.
  return { ...normalizeCreatorRoyaltySummary(answer), ...normalizeRoyaltyClaim(answer) };
}
