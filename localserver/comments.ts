/*
 * Serves the comments under a world, from reading and writing to liking, reporting and the
 * author's moderation. Handlers resolve the world first and then the comment within it, and they
 * read and change one flat list, state.comments, whose order is the order of writing. Threads are
 * not nested in storage: top_id and reply_to link a reply to its thread and to the comment it
 * answers. commentAnswer turns a stored record into what one viewer may see and do, so hiding
 * leaves the stored text in place.
 */
import { randomUUID } from 'node:crypto';

import { textOf, trimmedText } from '../src/model/unknown';
import type { WorldComment } from '../src/model/worldComment';
import { now } from './clock';
import { notFound, Refusal } from './refusal';
import { bodyOf, countIn, signedIn, type LocalApp, type LocalContext } from './request';
import type { ServerState, StoredComment, StoredWorld } from './state';
import type { Store } from './store';
import { openWorld } from './worlds';

const PAGE_SIZE = 20;
/**
 * Replies sent along with their top comment. The replies route gives the thread page by page, and
 * reply_count tells how many there are.
 */
const REPLIES_SHOWN = 2;
const BODY_LIMIT = 500;

/** Comments on a world, one level of replies deep. */
export function addComments(app: LocalApp, store: Store): void {
  const { state } = store;
  const comments = '/v2/adventure/worlds/:world/comments';

  // The search covers this world's comments only, so the id of a comment under another world gets
  // the same 404 as an unknown one.
  const commentIn = (c: LocalContext): { world: StoredWorld; comment: StoredComment } => {
    const world = openWorld(state, c);
    const comment = commentsOf(state, world).find(({ id }) => id === c.req.param('comment'));
    if (!comment) throw notFound();
    return { world, comment };
  };

  /** Only the world's author may keep order under it. */
  const moderatedCommentIn = (c: LocalContext): StoredComment => {
    // The comment is looked up before ownership is checked, so a missing one answers 404 even to
    // somebody who is not the author.
    const { id } = signedIn(c);
    const { world, comment } = commentIn(c);
    if (world.owner === id) return comment;
    throw new Refusal(403, '只有作者可以管理评论。', 'Only the author can moderate comments.');
  };

  app.get(comments, (c) => {
    const world = openWorld(state, c);
    // The filter makes a new array, so reversing and sorting leave the stored order alone. The
    // sort is stable and keeps newest first within both groups: a, b (pinned), c becomes c, b, a
    // and then b, c, a.
    const top = commentsOf(state, world)
      .filter(({ top_id }) => top_id === undefined)
      .reverse()
      .sort((a, b) => Number(b.pinned) - Number(a.pinned));
    return c.json(page(c, world, top));
  });

  app.get(`${comments}/:comment/replies`, (c) => {
    const { world, comment } = commentIn(c);
    return c.json(page(c, world, repliesTo(state, comment)));
  });

  // The cursor is an offset into the found list. With 45 comments, cursor 20 yields 20 of them and
  // next_cursor 40; cursor 40 yields the last five and null. A list of exactly 40 also ends with
  // null at cursor 20, so no empty page follows.
  const page = (c: LocalContext, world: StoredWorld, found: StoredComment[]) => {
    const start = countIn(c, 'cursor', 0);
    const end = start + PAGE_SIZE;
    // Reading needs no sign-in: without an account the viewer is undefined and the answer carries
    // no rights.
    const viewer = c.get('account')?.id;
    return {
      comments: found
        .slice(start, end)
        .map((comment) => commentAnswer(state, world, comment, viewer)),
      next_cursor: end < found.length ? end : null,
    };
  };

  app.post(comments, async (c) => {
    const { id } = signedIn(c);
    const world = openWorld(state, c);
    const body = await bodyOf(c);
    const text = trimmedText(body.body);
    // The length is taken after trimming and in UTF-16 units, so many emoji count as two or more.
    if (text === '' || text.length > BODY_LIMIT) {
      throw new Refusal(
        400,
        `评论需为 1 到 ${BODY_LIMIT} 字。`,
        `A comment has 1 to ${BODY_LIMIT} characters.`,
      );
    }
    const parentId = textOf(body.parent_id);
    const parent = commentsOf(state, world).find((comment) => comment.id === parentId);
    // An unknown parent is refused rather than dropped, or the reply would turn into a top
    // comment.
    if (parentId !== '' && !parent) throw notFound();
    // Replies stay one level deep. Answering reply r1 in the thread of c1 stores top_id c1 and
    // reply_to r1. Without a parent neither field is set, and the missing top_id is what marks a
    // top comment.
    const comment: StoredComment = {
      id: `c_${randomUUID()}`,
      world_id: world.record.world_id,
      account_id: id,
      ...(parent && { top_id: parent.top_id ?? parent.id, reply_to: parent.id }),
      status: 'visible',
      body: text,
      created_at: now(state).toISOString(),
      pinned: false,
      liked_by: [],
      other_likes: 0,
      reports: [],
    };
    state.comments.push(comment);
    return c.json(commentAnswer(state, world, comment, id));
  });

  app.delete(`${comments}/:comment`, (c) => {
    const { id } = signedIn(c);
    const { world, comment } = commentIn(c);
    if (comment.account_id !== id && world.owner !== id) {
      throw new Refusal(403, '不能删除别人的评论。', 'You cannot delete someone else’s comment.');
    }
    // Replies would hang in the air: their comment stays as an empty place.
    const tombstone = repliesTo(state, comment).length > 0;
    // The emptied record keeps its id, so the replies' top_id still leads somewhere, and it loses
    // its pin. A reply is never another comment's top_id, so it is removed outright; answers to it
    // then show no reply_to_user.
    if (tombstone) Object.assign(comment, { status: 'deleted', body: '', pinned: false });
    else state.comments = state.comments.filter((other) => other !== comment);
    return c.json({ tombstone });
  });

  app.on(['PUT', 'DELETE'], `${comments}/:comment/like`, (c) => {
    const { id } = signedIn(c);
    const { comment } = commentIn(c);
    const liked = c.req.method === 'PUT';
    // Taking the caller out first makes both methods repeatable: a second PUT still counts once,
    // and a DELETE without a like changes nothing.
    comment.liked_by = comment.liked_by.filter((liker) => liker !== id);
    if (liked) comment.liked_by.push(id);
    return c.json({ liked, like_count: likeCount(comment) });
  });

  app.post(`${comments}/:comment/report`, async (c) => {
    const { id } = signedIn(c);
    const { comment } = commentIn(c);
    comment.reports.push({ account_id: id, reason: textOf((await bodyOf(c)).reason) });
    return c.body(null, 204);
  });

  app.patch(`${comments}/:comment/hide`, async (c) => {
    const comment = moderatedCommentIn(c);
    // Only a literal false shows the comment again; a missing or different value hides it.
    comment.status = (await bodyOf(c)).hidden === false ? 'visible' : 'author_hidden';
    return c.json({ status: comment.status });
  });

  app.put(`${comments}/:comment/pin`, async (c) => {
    const comment = moderatedCommentIn(c);
    // The default is the other way round here: anything but a literal true unpins.
    comment.pinned = (await bodyOf(c)).pinned === true;
    return c.body(null, 204);
  });
}

/** Oldest first, as they were written. */
const commentsOf = (state: ServerState, { record }: StoredWorld): StoredComment[] =>
  state.comments.filter(({ world_id }) => world_id === record.world_id);

/**
 * Gives the whole thread in order of writing, answers to replies included. For a reply it is
 * empty, which ends the recursion in commentAnswer after one level.
 */
const repliesTo = (state: ServerState, comment: StoredComment): StoredComment[] =>
  state.comments.filter(({ top_id }) => top_id === comment.id);

const likeCount = ({ liked_by, other_likes }: StoredComment): number =>
  liked_by.length + other_likes;

function commentAnswer(
  state: ServerState,
  world: StoredWorld,
  comment: StoredComment,
  viewer: string | undefined,
): WorldComment {
  const nameOf = (accountId?: string) => {
    const account = state.accounts.find(({ id }) => id === accountId);
    return account ? { nickname: account.nickname } : null;
  };
  const repliedTo = state.comments.find(({ id }) => id === comment.reply_to);
  const replies = repliesTo(state, comment);
  // Without the first test, a viewer who is not signed in would pass for the owner wherever
  // world.owner is undefined.
  const ownsWorld = viewer !== undefined && viewer === world.owner;
  // The text of a comment that is not visible goes to the world's owner alone; even its writer
  // gets an empty body, with the status to explain it.
  const isVisible = comment.status === 'visible';
  return {
    id: comment.id,
    user: nameOf(comment.account_id),
    status: comment.status,
    body: isVisible || ownsWorld ? comment.body : '',
    created_at: comment.created_at,
    is_pinned: comment.pinned,
    is_author: comment.account_id === world.owner,
    viewer_liked: viewer !== undefined && comment.liked_by.includes(viewer),
    like_count: likeCount(comment),
    can_delete: isVisible && (ownsWorld || comment.account_id === viewer),
    can_pin: ownsWorld && isVisible && comment.top_id === undefined,
    can_hide: ownsWorld && isVisible && comment.account_id !== viewer,
    reply_to_user: repliedTo ? nameOf(repliedTo.account_id) : null,
    replies: replies
      .slice(0, REPLIES_SHOWN)
      .map((reply) => commentAnswer(state, world, reply, viewer)),
    reply_count: replies.length,
  };
}
