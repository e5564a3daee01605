import { isRecord, numberFrom, recordOf, recordsOf, textOf } from './unknown';

export type CommentStatus = 'visible' | 'deleted' | 'author_hidden' | 'admin_removed';

/** A comment on a world as one viewer sees it. Replies hang on the top comment, never deeper. */
export interface WorldComment {
  id: string;
  user: { nickname: string } | null;
  status: CommentStatus;
  body: string;
  created_at: string;
  is_pinned: boolean;
  /** Written by the world's author. */
  is_author: boolean;
  viewer_liked: boolean;
  like_count: number;
  can_delete: boolean;
  can_pin: boolean;
  can_hide: boolean;
  reply_to_user: { nickname: string } | null;
  /** The first few; the rest is asked for. */
  replies: WorldComment[];
  reply_count: number;
}

export function normalizeWorldComment(value: unknown): WorldComment {
  const record = recordOf(value);
  const replies = recordsOf(record.replies).map(normalizeWorldComment);
  return {
    id: textOf(record.id),
    user: personOf(record.user),
    status: (textOf(record.status) || 'visible') as CommentStatus,
    body: textOf(record.body),
    created_at: textOf(record.created_at),
    is_pinned: record.is_pinned === true,
    is_author: record.is_author === true,
    viewer_liked: record.viewer_liked === true,
    like_count: numberFrom(record.like_count) ?? 0,
    can_delete: record.can_delete === true,
    can_pin: record.can_pin === true,
    can_hide: record.can_hide === true,
    reply_to_user: personOf(record.reply_to_user),
    replies,
    reply_count: numberFrom(record.reply_count) ?? replies.length,
  };
}

const personOf = (value: unknown): WorldComment['user'] =>
  isRecord(value) ? { nickname: textOf(value.nickname) } : null;
