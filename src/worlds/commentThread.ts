import { onceEach } from '../model/onceEach';
import type { WorldComment } from '../model/worldComment';

/** A comment as the thread keeps it. Replies hang on top comments, never deeper. */
export interface ThreadComment extends WorldComment {
  /** Where a top comment's next page of replies begins. */
  loaded_reply_count?: number;
}

/** Adds a page of top comments. Pages shift while people write: what is there already stays once. */
export function withCommentPage(thread: ThreadComment[], page: WorldComment[]): ThreadComment[] {
  const added = page.map((comment) => ({
    ...comment,
    loaded_reply_count: comment.replies.length,
  }));
  return onceEach([...thread, ...added], ({ id }) => id);
}

/** A new comment of the player's own: on top, but below what the author has pinned. */
export const withNewComment = (thread: ThreadComment[], comment: WorldComment): ThreadComment[] => [
  ...thread.filter(({ is_pinned }) => is_pinned),
  comment,
  ...thread.filter(({ is_pinned }) => !is_pinned),
];

/** Each reply once, the oldest first. */
export function mergeReplies(held: WorldComment[], incoming: WorldComment[]): WorldComment[] {
  const byId = new Map([...held, ...incoming].map((reply) => [reply.id, reply]));
  return [...byId.values()].sort(
    (a, b) => Date.parse(a.created_at) - Date.parse(b.created_at) || a.id.localeCompare(b.id),
  );
}

/** Hangs a new reply on the top comment that the answered comment belongs to. */
export const withNewReply = (
  thread: ThreadComment[],
  answeredId: string,
  reply: WorldComment,
): ThreadComment[] =>
  thread.map((top) =>
    top.id === answeredId || top.replies.some(({ id }) => id === answeredId)
      ? {
          ...top,
          reply_count: top.reply_count + 1,
          replies: mergeReplies(top.replies, [reply]),
        }
      : top,
  );

/** Changes one comment, wherever it stands. */
export const withChangedComment = (
  thread: ThreadComment[],
  commentId: string,
  change: Partial<ThreadComment>,
): ThreadComment[] =>
  thread.map((top) => {
    if (top.id === commentId) return { ...top, ...change };
    if (!top.replies.some(({ id }) => id === commentId)) return top;
    const replies = top.replies.map((reply) =>
      reply.id === commentId ? { ...reply, ...change } : reply,
    );
    return { ...top, replies };
  });

export const withoutComment = (thread: ThreadComment[], commentId: string): ThreadComment[] =>
  thread
    .filter(({ id }) => id !== commentId)
    .map((top) => {
      const replies = top.replies.filter(({ id }) => id !== commentId);
      if (replies.length === top.replies.length) return top;
      return {
        ...top,
        replies,
        reply_count: Math.max(0, top.reply_count - 1),
        // The server's pages have moved up by one, or the next reply would be passed over.
        loaded_reply_count: Math.max(0, (top.loaded_reply_count ?? 0) - 1),
      };
    });

/** Adds the next page of a top comment's replies. */
export const withMoreReplies = (
  thread: ThreadComment[],
  topId: string,
  replies: WorldComment[],
  nextCursor: number,
): ThreadComment[] =>
  thread.map((top) =>
    top.id === topId
      ? { ...top, replies: mergeReplies(top.replies, replies), loaded_reply_count: nextCursor }
      : top,
  );
