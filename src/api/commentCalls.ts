/*
 * Reads and changes the comments under a world on the server. Paths grow step by step: a world's
 * path gets the comments suffix, then a comment's id, then the action. Reads go through `apiFetch`
 * and share one page reader, while writes go through `sendJson`. Nothing is kept between calls, so
 * a caller holds the cursor and hands it back for the next page.
 */
import { numberFrom, recordOf, type UnknownRecord } from '../model/unknown';
import { normalizeWorldComment, type WorldComment } from '../model/worldComment';
import { answeredList, answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';
import { worldPath } from './worldCalls';

const commentsPath = (worldId: string): string => `${worldPath(worldId)}/comments`;

const commentPath = (worldId: string, commentId: string): string =>
  `${commentsPath(worldId)}/${commentId}`;

export interface CommentPage {
  comments: WorldComment[];
  /** Where the next page begins; null at the end. */
  next_cursor: number | null;
}

export const listWorldComments = (
  worldId: string,
  sort = 'recent',
  cursor = 0,
): Promise<CommentPage> => commentPage(withQuery(commentsPath(worldId), { sort, cursor }));

/** The cursor is the number of replies that are already there. */
export const listCommentReplies = (
  worldId: string,
  commentId: string,
  cursor = 0,
): Promise<CommentPage> =>
  commentPage(withQuery(`${commentPath(worldId, commentId)}/replies`, { cursor }));

/**
 * Both lists come through here, so comments and replies are normalized alike. A `next_cursor` that
 * gives no number becomes null, which ends the paging instead of asking for an undefined page.
 */
async function commentPage(path: string): Promise<CommentPage> {
  const answer = await apiFetch(path);
  return {
    comments: answeredList(answer, 'comments').map(normalizeWorldComment),
    next_cursor: numberFrom(recordOf(answer).next_cursor) ?? null,
  };
}

export async function createWorldComment(
  worldId: string,
  text: string,
  parentId?: string,
): Promise<WorldComment> {
  // An empty `parentId` counts as none: '' becomes undefined, so the server is not asked to hang
  // the comment on a parent without an id.
  const body = { body: text, parent_id: parentId || undefined };
  const answer = await sendJson('POST', commentsPath(worldId), body);
  return normalizeWorldComment(answeredRecord(answer));
}

/** `tombstone`: a note stays in the comment's place, because replies hang on it. */
export async function deleteWorldComment(
  worldId: string,
  commentId: string,
): Promise<{ tombstone: boolean }> {
  const answer = await sendJson('DELETE', commentPath(worldId, commentId));
  // Anything but a literal true, a missing field included, means that no note stays behind.
  return { tombstone: recordOf(answer).tombstone === true };
}

/** The number of likes is missing where the server does not say. */
export async function setWorldCommentLike(
  worldId: string,
  commentId: string,
  liked: boolean,
): Promise<{ liked: boolean; like_count?: number }> {
  const path = `${commentPath(worldId, commentId)}/like`;
  // The method carries the wish, PUT to like and DELETE to take it back, so the request needs no
  // body.
  const answer = answeredRecord<UnknownRecord>(await sendJson(liked ? 'PUT' : 'DELETE', path));
  // The server's word on `liked` wins; if it gives no boolean, the requested state is taken as
  // reached.
  return {
    liked: typeof answer.liked === 'boolean' ? answer.liked : liked,
    like_count: numberFrom(answer.like_count),
  };
}

export type ReportReason = 'abuse' | 'spam' | 'unsafe' | 'other';

export async function reportWorldComment(
  worldId: string,
  commentId: string,
  reason: ReportReason = 'other',
): Promise<void> {
  await sendJson('POST', `${commentPath(worldId, commentId)}/report`, { reason });
}

/**
 * The answer is handed on without `normalizeWorldComment`, and the type promises only its
 * `status`, so it cannot take the place of a whole comment.
 */
export const setWorldCommentHidden = async (
  worldId: string,
  commentId: string,
  hidden: boolean,
): Promise<Pick<WorldComment, 'status'>> =>
  answeredRecord(await sendJson('PATCH', `${commentPath(worldId, commentId)}/hide`, { hidden }));

/**
 * Unlike a like, both directions use PUT, and the body says which one is meant. The answer is
 * dropped, so a caller learns of success only by the promise resolving.
 */
export async function setWorldCommentPinned(
  worldId: string,
  commentId: string,
  pinned: boolean,
): Promise<void> {
  await sendJson('PUT', `${commentPath(worldId, commentId)}/pin`, { pinned });
}
