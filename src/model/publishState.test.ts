/*
 * Checks how the review status and the two visibility fields of a world combine into one state,
 * even when they disagree.
 */
import { biblePublishState } from './publishState';

test.each([
  [{}, 'private'],
  [{ is_public: true }, 'public'],
  [{ is_public: false, visibility: 'public' }, 'public'],
  [{ is_public: true, review_status: 'pending' }, 'pending'],
  [{ is_public: true, review_status: 'rejected' }, 'rejected'],
  [{ visibility: 'private', review_status: 'approved' }, 'private'],
])('a world with %j is %s', (world, state) => {
  expect(biblePublishState(world)).toBe(state);
});
