/*
 * Builds a complete profile record from an untyped value, field by field, so one bad field does
 * not spoil the others.
 */
import { numberFrom, recordOf, textOf } from './unknown';

/** Another person's profile as one viewer sees it. */
export interface PublicUserProfile {
  public_id: number;
  nickname: string;
  avatar_url: string;
  bio: string;
  is_self: boolean;
  viewer_following: boolean;
  follower_count: number;
  following_count: number;
  work_count: number;
}

/**
 * The id and the counts fall back to 0 when no number can be read. A flag needs a real true: the
 * text "true" gives false.
 */
export function normalizePublicUser(value: unknown): PublicUserProfile {
  const record = recordOf(value);
  return {
    public_id: numberFrom(record.public_id) ?? 0,
    nickname: textOf(record.nickname),
    avatar_url: textOf(record.avatar_url),
    bio: textOf(record.bio),
    is_self: record.is_self === true,
    viewer_following: record.viewer_following === true,
    follower_count: numberFrom(record.follower_count) ?? 0,
    following_count: numberFrom(record.following_count) ?? 0,
    work_count: numberFrom(record.work_count) ?? 0,
  };
}
