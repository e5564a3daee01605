/*
 * Loads a world's comments page by page and offers the actions that change them. Setting a new
 * asked record starts a load through the effect; the other actions call the server directly and
 * fold the answer into the list with the functions from commentThread. Likes show before the
 * server answers, the rest only after. Failed actions reject to the caller, whereas a failed page
 * load is reported here. A changed worldId does not reset the state, so the caller has to remount
 * for another world, as WorldComments does with its key.
 */
import { useEffect, useState } from 'react';

import {
  createWorldComment,
  deleteWorldComment,
  listCommentReplies,
  listWorldComments,
  setWorldCommentHidden,
  setWorldCommentLike,
  setWorldCommentPinned,
} from '../api/commentCalls';
import { t } from '../locale/text';
import type { WorldComment } from '../model/worldComment';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';
import {
  withChangedComment,
  withCommentPage,
  withMoreReplies,
  withNewComment,
  withNewReply,
  withoutComment,
  type ThreadComment,
} from './commentThread';

export type CommentThread = ReturnType<typeof useCommentThread>;

/**
 * The comments on one world. What a player does to a comment fails with the server's words; the
 * thread then stands as before.
 */
export function useCommentThread(worldId: string) {
  const [comments, setComments] = useState<ThreadComment[]>([]);
  // Starts at 0, not null, so hasMore holds before the first answer; if that load fails, loadMore
  // asks for page 0 again. Null means the last page has been read.
  const [nextCursor, setNextCursor] = useState<number | null>(0);
  /** The page asked for last. A new record asks again, and drops the answer to the one before. */
  const [asked, setAsked] = useState({ cursor: 0 });
  // Holds the record itself and not its cursor: loading compares the two by identity, so asking
  // again for the same cursor still counts as a new load.
  const [answered, setAnswered] = useState<typeof asked>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    // Belongs to one run of the effect. The cleanup clears it, and a late answer then changes no
    // state and raises no alert.
    let wanted = true;
    const { cursor } = asked;
    listWorldComments(worldId, 'recent', cursor)
      .then((page) => {
        if (!wanted) return;
        // Cursor 0 replaces the list; any later page is added to what is there.
        setComments((now) => withCommentPage(cursor === 0 ? [] : now, page.comments));
        setNextCursor(page.next_cursor);
        setFailed(false);
      })
      .catch((error: unknown) => {
        if (!wanted) return;
        // The comments and nextCursor are left as they were, so the next loadMore asks for the
        // same page.
        setFailed(true);
        const message = messageFromError(error, t('无法加载评论。', 'Could not load comments.'));
        void showAlert(t('加载失败', 'Load failed'), message);
      })
      .finally(() => wanted && setAnswered(asked));
    return () => {
      wanted = false;
    };
  }, [worldId, asked]);

  // Works on the list as it is when the update runs, since other changes may have landed while a
  // request was out.
  const change = (commentId: string, news: Partial<ThreadComment>) =>
    setComments((now) => withChangedComment(now, commentId, news));

  return {
    comments,
    loading: answered !== asked,
    /** The page asked for last could not be loaded. */
    failed,
    hasMore: nextCursor !== null,

    loadMore: () => setAsked({ cursor: nextCursor ?? 0 }),

    loadReplies: async (top: ThreadComment) => {
      // A comment the player has just posted was not given a loaded_reply_count, so the number of
      // replies held stands in.
      const from = top.loaded_reply_count ?? top.replies.length;
      const page = await listCommentReplies(worldId, top.id, from);
      // After the last page there is no cursor, so the position is counted: from 2 with 2 replies
      // received gives 4.
      const next = page.next_cursor ?? from + page.comments.length;
      setComments((now) => withMoreReplies(now, top.id, page.comments, next));
    },

    post: async (text: string) => {
      const comment = await createWorldComment(worldId, text);
      setComments((now) => withNewComment(now, comment));
    },

    reply: async (answeredId: string, text: string) => {
      const reply = await createWorldComment(worldId, text, answeredId);
      setComments((now) => withNewReply(now, answeredId, reply));
    },

    toggleLike: async ({ id, viewer_liked, like_count }: WorldComment) => {
      const liked = !viewer_liked;
      // A like on 3 shows 4, and taking one back from 0 stays at 0.
      const likes = Math.max(0, like_count + (liked ? 1 : -1));
      change(id, { viewer_liked: liked, like_count: likes });
      try {
        const answer = await setWorldCommentLike(worldId, id, liked);
        // The server's word replaces the guess; if it sends no count, the guessed one stays.
        change(id, { viewer_liked: answer.liked, like_count: answer.like_count ?? likes });
      } catch (error) {
        // Puts back the values from the moment of the press, then throws on so that the caller can
        // tell the player.
        change(id, { viewer_liked, like_count });
        throw error;
      }
    },

    remove: async ({ id }: WorldComment) => {
      // With a tombstone the row stays in place, emptied of text and user, and its replies keep
      // their parent. Otherwise the comment leaves the list, and a top comment takes its replies
      // with it.
      const { tombstone } = await deleteWorldComment(worldId, id);
      if (tombstone) change(id, { body: '', status: 'deleted', user: null });
      else setComments((now) => withoutComment(now, id));
    },

    togglePinned: async ({ id, is_pinned }: WorldComment) => {
      await setWorldCommentPinned(worldId, id, !is_pinned);
      // The server puts the whole thread in a new order.
      setAsked({ cursor: 0 });
    },

    hide: async ({ id }: WorldComment) => {
      const { status } = await setWorldCommentHidden(worldId, id, true);
      // The pin is cleared locally along with the new status, but the row keeps its place until
      // the list is loaded again from cursor 0.
      change(id, { is_pinned: false, status });
    },
  };
}
