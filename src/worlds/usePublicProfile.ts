/*
 * Loads a person and their works together for one public id, and lets the viewer follow or
 * unfollow them. Both requests must succeed before either result reaches state; if one fails,
 * error is set instead. Toggling shows the expected outcome at once, then replaces it with the
 * server's answer.
 */
import { useEffect, useState } from 'react';

import { getPublicUser, getPublicUserWorks, setUserFollowing } from '../api/profileCalls';
import { t } from '../locale/text';
import { onceEach } from '../model/onceEach';
import type { PublicUserProfile } from '../model/publicUser';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { messageFromError } from '../ui/messageFromError';

/** Somebody's public profile and works. Neither shows without the other. */
export function usePublicProfile(publicId: number) {
  const [profile, setProfile] = useState<PublicUserProfile | null>(null);
  const [works, setWorks] = useState<AdventureWorld[]>([]);
  const [error, setError] = useState('');
  const [followBusy, setFollowBusy] = useState(false);

  useEffect(() => {
    // Belongs to this effect run alone: cleanup clears it on unmount or a new publicId, so a late
    // answer for the earlier id is dropped.
    let wanted = true;
    Promise.all([getPublicUser(publicId), getPublicUserWorks(publicId)]).then(
      ([person, published]) => {
        if (!wanted) return;
        setProfile(person);
        setWorks(onceEach(published, worldId));
      },
      (failure: unknown) => {
        if (wanted) setError(messageFromError(failure, t('用户不存在', 'Profile not found')));
      },
    );
    return () => {
      wanted = false;
    };
  }, [publicId]);

  const toggleFollowing = async () => {
    if (!profile || followBusy) return;
    const following = !profile.viewer_following;
    // Following at 5 gives 6; unfollowing at 0 stays 0 rather than -1.
    const followers = Math.max(0, profile.follower_count + (following ? 1 : -1));
    setProfile({ ...profile, viewer_following: following, follower_count: followers });
    setFollowBusy(true);
    try {
      const answer = await setUserFollowing(profile.public_id, following);
      // Spreads the profile from before the toggle, so both changed fields must be set again. A
      // null or undefined count keeps the local estimate, while 0 is accepted.
      setProfile({
        ...profile,
        viewer_following: answer.following,
        follower_count: answer.follower_count ?? followers,
      });
    } catch (failure) {
      setError(messageFromError(failure, t('关注操作失败', 'Follow action failed')));
    }
    setFollowBusy(false);
  };

  return { profile, works, error, followBusy, toggleFollowing };
}
