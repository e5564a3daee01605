/*
 * Shows another player's profile in a modal, with a follow button and a grid of their worlds. The
 * outer component holds on to the last person, so that the page keeps its content while it closes;
 * the inner one gets the data from `usePublicProfile` and shows an error, a loader or the page.
 * Following goes through that hook, while signing in, closing and opening a world are left to the
 * parent's callbacks.
 */
import { useState } from 'react';
import { ActivityIndicator, Modal, ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import type { PublicUserProfile } from '../model/publicUser';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { PrimaryButton, SecondaryButton } from '../ui/buttons';
import { CoverImage } from '../ui/CoverImage';
import { EmptyState } from '../ui/EmptyState';
import { GlassCard } from '../ui/GlassCard';
import { SafeModalShell } from '../ui/SafeModalShell';
import { SectionHeader } from '../ui/SectionHeader';
import { styles as appStyles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { ExploreWorldCard } from './ExploreWorldCard';
import { usePublicProfile } from './usePublicProfile';

interface PublicUserProfileModalProps {
  /**
   * This alone opens the modal. If it is true before any id has come, only the header appears.
   */
  visible: boolean;
  publicId: number | undefined;
  /** The signed-in player. */
  user: AccountUser | null;
  onClose: () => void;
  /**
   * Takes the place of following when `user` is null.
   */
  onNeedSignIn: () => void;
  onOpenWorld: (world: AdventureWorld) => void;
}

/** The page of another player: who they are, and the worlds they have published. */
export function PublicUserProfileModal({
  visible,
  publicId,
  onClose,
  ...profile
}: PublicUserProfileModalProps) {
  // Follows `publicId` but skips undefined: 7, then undefined, keeps 7; a later 9 replaces it.
  // Setting state while drawing makes React draw again at once, before the children see the old
  // id, and the comparison with `shown` keeps this from looping.
  const [shown, setShown] = useState(publicId);
  // The opener forgets the person to close the page, which slides away with what it showed.
  if (publicId !== undefined && publicId !== shown) setShown(publicId);
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={onClose}>
      <SafeModalShell>
        <View style={styles.header}>
          <View style={styles.headerSide}>
            <TextLink label={t('← 返回', '← Back')} onPress={onClose} />
          </View>
          <Text role="heading" style={styles.headerTitle}>
            {t('用户主页', 'Profile')}
          </Text>
          <View style={styles.headerSide} />
        </View>
        {shown !== undefined && (
          // Every person has a view of their own: no late answer lands on somebody else's page.
          <PublicProfile key={shown} publicId={shown} onClose={onClose} {...profile} />
        )}
      </SafeModalShell>
    </Modal>
  );
}

/**
 * The intersection narrows `publicId` to a plain number, so the inner page never deals with a
 * missing person. The parent's check of `shown` makes that hold.
 */
type PublicProfileProps = Omit<PublicUserProfileModalProps, 'visible'> & { publicId: number };

function PublicProfile({ publicId, user, onClose, onNeedSignIn, onOpenWorld }: PublicProfileProps) {
  const { profile, works, error, followBusy, toggleFollowing } = usePublicProfile(publicId);
  // Must come before the test for a profile: a load that failed without one would otherwise show
  // the loader for ever.
  if (error !== '') {
    return (
      <EmptyState icon="person-outline" title={error} body="">
        <SecondaryButton label={t('关闭', 'Close')} onPress={onClose} />
      </EmptyState>
    );
  }
  if (!profile) {
    return <ActivityIndicator color={colors.primary} style={appStyles.centerLoader} />;
  }
  // From here on the profile is present. The card gets a single follow callback and need not know
  // whether a press follows or leads to signing in.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ProfileCard
        profile={profile}
        followBusy={followBusy}
        onFollow={user ? toggleFollowing : onNeedSignIn}
      />
      <SectionHeader title={t('公开文游世界', 'Public adventure worlds')} />
      {works.length === 0 ? (
        <Text style={appStyles.mutedText}>{t('暂时没有公开作品。', 'No public works yet.')}</Text>
      ) : (
        <View style={appStyles.gridTwoCol}>
          {works.map((work) => {
            // The author's fields come after the spread, so the profile's values win over any that
            // the work brings. A card with a nickname shows it below the title instead of the
            // number of plays, and the same completed object is passed on when the world is
            // opened.
            const world: AdventureWorld = {
              ...work,
              author: profile.nickname,
              author_public_id: profile.public_id,
            };
            return (
              <ExploreWorldCard
                key={worldId(work)}
                world={world}
                onPress={() => onOpenWorld(world)}
              />
            );
          })}
        </View>
      )}
    </ScrollView>
  );
}

interface ProfileCardProps {
  profile: PublicUserProfile;
  followBusy: boolean;
  onFollow: () => void;
}

/**
 * On the player's own profile the button is left out. During a change it is disabled and says so
 * in place of `followLabel`.
 */
function ProfileCard({ profile, followBusy, onFollow }: ProfileCardProps) {
  const followLabel = profile.viewer_following ? t('已关注', 'Following') : t('关注', 'Follow');
  // What is done already invites to nothing.
  const FollowButton = profile.viewer_following ? SecondaryButton : PrimaryButton;
  // The labels also serve as React keys, so within each language they have to differ from one
  // another.
  const counts = [
    { label: t('公开作品', 'Works'), count: profile.work_count },
    { label: t('粉丝', 'Followers'), count: profile.follower_count },
    { label: t('关注', 'Following'), count: profile.following_count },
  ];
  return (
    <GlassCard style={styles.card}>
      <View style={styles.identity}>
        <CoverImage cover={{ avatar_url: profile.avatar_url }} style={styles.avatar} />
        <View style={appStyles.flex}>
          <Text role="heading" numberOfLines={2} style={appStyles.heroTitle}>
            {profile.nickname}
          </Text>
          <Text style={appStyles.mutedText}>ID {profile.public_id}</Text>
        </View>
      </View>
      <Text style={appStyles.cardCopy}>
        {profile.bio || t('这个用户还没有填写个人简介。', 'This user has not added a bio yet.')}
      </Text>
      {!profile.is_self && (
        <FollowButton
          label={followBusy ? t('处理中…', 'Working…') : followLabel}
          disabled={followBusy}
          onPress={onFollow}
        />
      )}
      <View style={styles.counts}>
        {counts.map(({ label, count }) => (
          <View key={label} style={styles.count}>
            <Text numberOfLines={1} style={appStyles.walletText}>
              {count}
            </Text>
            <Text style={appStyles.mutedText}>{label}</Text>
          </View>
        ))}
      </View>
    </GlassCard>
  );
}

/**
 * The link on the left and the empty view on the right share `headerSide`, and their equal width
 * of 72 keeps the title in the middle. The avatar's radius is half its side, 36 of 72, which makes
 * it a circle; change them together.
 */
const styles = makeLiveStyles(() => ({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.lg,
  },
  headerSide: { width: 72 },
  headerTitle: {
    flex: 1,
    color: colors.text,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '900',
    textAlign: 'center',
  },
  page: {
    gap: spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.sm,
    paddingBottom: 48,
  },
  card: { gap: spacing.md, padding: 16, shadowOpacity: 0.08 },
  identity: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  avatar: { width: 72, height: 72, borderRadius: 36 },
  counts: { flexDirection: 'row' },
  count: { flex: 1, alignItems: 'center' },
}));
