/*
 * Checks the pure functions that build a new thread from an old one, with no rendering and no
 * network. Comments are made with a short helper and mostly compared by their ids, since order and
 * uniqueness are what these functions have to keep.
 */
import { normalizeWorldComment, type WorldComment } from '../model/worldComment';
import {
  mergeReplies,
  withCommentPage,
  withMoreReplies,
  withNewComment,
  withNewReply,
  withoutComment,
  type ThreadComment,
} from './commentThread';

/**
 * All comments share one time unless a test overrides it, so sorting by time falls through to the
 * id.
 */
const comment = (id: string, fields: Partial<WorldComment> = {}): WorldComment => ({
  ...normalizeWorldComment({ id, created_at: '2026-01-01T10:00:00Z' }),
  ...fields,
});
const ids = (comments: WorldComment[]) => comments.map(({ id }) => id);

test('pages that shift while people write show no comment twice', () => {
  const thread = withCommentPage([], [comment('a'), comment('b')]);
  // The second page brings b again, which keeps its first place.
  expect(ids(withCommentPage(thread, [comment('b'), comment('c')]))).toEqual(['a', 'b', 'c']);
});

test('a new comment stands below the pinned ones', () => {
  const pinned = { is_pinned: true };
  const thread = [comment('p', pinned), comment('a'), comment('q', pinned)];
  // The pinned q moves up past a, while p and q keep their order between themselves.
  expect(ids(withNewComment(thread, comment('new')))).toEqual(['p', 'q', 'new', 'a']);
});

test('replies stand once each, the oldest first, by id where the time is the same', () => {
  const held = [comment('b'), comment('z', { created_at: '2026-01-01T09:00:00Z' })];
  const merged = mergeReplies(held, [comment('b', { body: 'newer' }), comment('a')]);
  expect(ids(merged)).toEqual(['z', 'a', 'b']);
  // Where both lists hold an id, the incoming copy wins.
  expect(merged[2]?.body).toBe('newer');
});

test('a reply to a reply hangs on the same top comment', () => {
  const thread = [comment('other'), comment('top', { replies: [comment('r1')], reply_count: 1 })];
  const [other, top] = withNewReply(thread, 'r1', comment('r2'));
  expect([other?.reply_count, top?.reply_count, ids(top?.replies ?? [])]).toEqual([
    0,
    2,
    ['r1', 'r2'],
  ]);
});

test('after a reply is deleted the next page of replies passes none over', () => {
  const server = ['r1', 'r2', 'r3', 'r4'].map((id) => comment(id));
  const first = comment('top', { replies: server.slice(0, 2), reply_count: 4 });
  // Two replies were loaded, so the next page began at 2; deleting r1 brings that down to 1.
  const [top] = withoutComment(withCommentPage([], [first]), 'r1') as [ThreadComment];
  const from = top.loaded_reply_count ?? 0;
  const left = server.slice(1);
  // The server now holds r2, r3 and r4, and a page from 1 gives r3 and r4. Starting at 2 would
  // have missed r3.
  const [whole] = withMoreReplies([top], 'top', left.slice(from), left.length);
  expect(ids(whole?.replies ?? [])).toEqual(['r2', 'r3', 'r4']);
  expect(whole?.reply_count).toBe(3);
});
