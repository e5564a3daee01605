import type { AdventureWorld } from './world';

export type PublishState = 'rejected' | 'pending' | 'public' | 'private';

/** A review counts before visibility: a public world under review is pending. */
export function biblePublishState(
  world: Pick<AdventureWorld, 'is_public' | 'visibility' | 'review_status'>,
): PublishState {
  if (world.review_status === 'rejected' || world.review_status === 'pending') {
    return world.review_status;
  }
  return world.is_public || world.visibility === 'public' ? 'public' : 'private';
}
