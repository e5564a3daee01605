/*
 * Reads a user's public profile and works, and follows or unfollows that user. The addresses all
 * grow from `userPath`, and answers are checked or normalised before the caller sees them.
 */
import { normalizePublicUser, type PublicUserProfile } from '../model/publicUser';
import { numberFrom, type UnknownRecord } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { answeredList, answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

/** Other people's public profiles. */

const userPath = (publicId: number): string => `/v2/users/${publicId}`;

export const getPublicUser = async (publicId: number): Promise<PublicUserProfile> =>
  normalizePublicUser(answeredRecord(await apiFetch(userPath(publicId))));

/**
 * Pages by offset: the defaults ask for the first 24 works, and an offset of 24 asks for the next
 * ones.
 */
export async function getPublicUserWorks(
  publicId: number,
  offset = 0,
  limit = 24,
): Promise<AdventureWorld[]> {
  const answer = await apiFetch(withQuery(`${userPath(publicId)}/works`, { offset, limit }));
  return answeredList(answer, 'works');
}

/** The number of followers is missing where the server does not say. */
export async function setUserFollowing(
  publicId: number,
  follow: boolean,
): Promise<{ following: boolean; follower_count?: number }> {
  const path = `${userPath(publicId)}/follow`;
  const answer = answeredRecord<UnknownRecord>(await sendJson(follow ? 'PUT' : 'DELETE', path));
  // A boolean from the server overrules the wish, so asking to follow can still give `false`.
  // Without one, the request went through and the wish counts as the result.
  return {
    following: typeof answer.following === 'boolean' ? answer.following : follow,
    follower_count: numberFrom(answer.follower_count),
  };
}
