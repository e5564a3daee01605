/*
 * Draws the page of one world: hero, heading, author card, two tabs and the start area. The chosen
 * tab is the sole state kept here; the world, the cast and the loading progress come in as props,
 * and each action goes back out through a callback. Whatever WorldDetails doesn't take out of its
 * props by name travels on to StartArea, so a new start prop needs no extra wiring here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { RosterEntity } from '../model/rosterEntity';
import { numberFrom } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldAuthorPublicId, worldBlurb, worldId } from '../model/worldFields';
import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';
import { WorldComments } from '../worlds/WorldComments';
import { AuthorCard } from './AuthorCard';
import { StartArea } from './StartArea';
import { WorldCast } from './WorldCast';
import { WorldHero } from './WorldHero';

interface WorldDetailsProps {
  world: AdventureWorld;
  cast: RosterEntity[];
  /** The whole world is there, so that a save can begin. */
  ready: boolean;
  /**
   * Empty while nothing has failed. Together with ready it tells loading from failure: not ready
   * with an empty error means still loading.
   */
  error: string;
  signedIn?: boolean;
  onBack: () => void;
  onRetry: () => void;
  onStart: () => void;
  onRequireSignIn?: () => void;
  /**
   * Without this callback the author's name and card get no press handler, even when the world
   * carries an author id.
   */
  onOpenPublicProfile?: (publicId: number) => void;
}

/** What a world is about, who lives in it, what others say, and the way in. */
export function WorldDetails({
  world,
  cast,
  signedIn = false,
  onBack,
  onRequireSignIn,
  onOpenPublicProfile,
  ...start
}: WorldDetailsProps) {
  // Switching tabs unmounts the other pane, so WorldComments is not mounted until its tab is
  // chosen and loses its local state when the player leaves it.
  const [tab, setTab] = useState<'details' | 'comments'>('details');
  const comments = numberFrom(world.comment_count) ?? 0;
  // Keeps WorldCast on the page with an empty cast while the world is still loading. Once ready or
  // failed, an empty cast removes the section.
  const isLoading = !start.ready && start.error === '';
  const author = worldAuthorPublicId(world);
  // One handler serves both the hero and the author card, so the two are pressable under the same
  // condition: an author id above 0 and a callback to receive it.
  const openAuthor =
    author > 0 && onOpenPublicProfile ? () => onOpenPublicProfile(author) : undefined;
  return (
    <>
      <WorldHero world={world} onBack={onBack} onOpenAuthor={openAuthor} />
      <View style={styles.startWorldDetailBody}>
        <HeadingRow />
        <AuthorCard world={world} onPress={openAuthor} />
        <View role="tablist" style={styles.startWorldDetailTabs}>
          <Tab
            label={t('详情', 'Details')}
            active={tab === 'details'}
            onPress={() => setTab('details')}
          />
          <Tab
            label={t(`评论 ${comments}`, `Comments ${comments}`)}
            active={tab === 'comments'}
            onPress={() => setTab('comments')}
          />
        </View>
        {tab === 'details' ? (
          <View style={styles.startWorldDetailContent}>
            <Synopsis text={worldBlurb(world)} />
            {(cast.length > 0 || isLoading) && <WorldCast cast={cast} />}
          </View>
        ) : (
          <View style={styles.startWorldCommentsPane}>
            <WorldComments
              worldId={worldId(world)}
              signedIn={signedIn}
              onRequireLogin={() => onRequireSignIn?.()}
            />
          </View>
        )}
        <StartArea world={world} {...start} />
      </View>
    </>
  );
}

function HeadingRow() {
  return (
    <View style={styles.startWorldDetailHeadingRow}>
      <View style={styles.flex}>
        <Text style={styles.startWorldEyebrow}>{t('公开文游世界', 'Public adventure world')}</Text>
        <Text role="heading" style={styles.startWorldDetailHeading}>
          {t('作品详情', 'World details')}
        </Text>
      </View>
      <View style={styles.startWorldDetailStatusPill}>
        <Ionicons name="sparkles" size={13} color={colors.primary} />
        <Text style={styles.startWorldDetailStatusText}>
          {t('可创建个人存档', 'Ready to play')}
        </Text>
      </View>
    </View>
  );
}

/**
 * Holds no state of its own: the parent decides which tab is active, and the same flag drives both
 * the look and aria-selected.
 */
function Tab({ label, active, onPress }: { label: string; active: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={active}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={[styles.startWorldDetailTab, active && styles.startWorldDetailTabActive]}
    >
      <Text
        style={[styles.startWorldDetailTabText, active && styles.startWorldDetailTabTextActive]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * An empty text gives way to a placeholder, so the card stays in place for worlds without a blurb.
 */
function Synopsis({ text }: { text: string }) {
  return (
    <View style={styles.startWorldSynopsisCard}>
      <Text role="heading" style={styles.startWorldBlurbLabel}>
        {t('作品简介', 'Synopsis')}
      </Text>
      <Text style={styles.startWorldDetailBlurb}>
        {text || t('作者暂未填写简介。', 'No blurb yet.')}
      </Text>
    </View>
  );
}
