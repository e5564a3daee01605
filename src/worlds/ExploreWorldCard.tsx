/*
 * Draws a world as a pressable card: the cover with title and figures laid over it, a badge for a
 * place in a chart, and optionally the title and author again below. Everything comes from the
 * props, and the card keeps no state. The start of a touch already asks for the world's summary,
 * while `onPress` waits for the completed press, so a touch that is abandoned has still started
 * the request.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import shade from '../../assets/cover-shade.png';
import { adventurePrefetchPublicWorldSummary } from '../api/worldCalls';
import { t } from '../locale/text';
import { firstText, numberFrom, positiveNumber } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldId, worldTitle } from '../model/worldFields';
import { CoverImageBackground } from '../ui/CoverImage';
import { styles } from '../ui/styles';
import { WorldStatBar } from './WorldStatBar';

interface ExploreWorldCardProps {
  world: AdventureWorld;
  onPress?: () => void;
  /** Its place in a chart, counted from 1. */
  rank?: number;
  /**
   * Only alters the frame of the cover. The badge depends on `rank`, so either can be used without
   * the other.
   */
  coverAspect?: 'portrait' | 'rank';
  /** Title and author once more under the cover. */
  showMeta?: boolean;
}

/** A world in a grid of two columns. */
export function ExploreWorldCard({
  world,
  onPress,
  rank,
  coverAspect = 'portrait',
  showMeta = true,
}: ExploreWorldCardProps) {
  const title = worldTitle(world);
  // Undefined here means that no badge is drawn.
  const place = positiveNumber(rank);
  return (
    <Pressable
      role="button"
      aria-label={title}
      // The world's page opens a moment later and then has something to show.
      onPressIn={() => adventurePrefetchPublicWorldSummary(worldId(world))}
      onPress={onPress}
      style={({ pressed }) => [styles.exploreCardWrap, pressed && styles.pressed]}
    >
      <View
        style={[styles.exploreCardImage, coverAspect === 'rank' && styles.exploreCardImageRank]}
      >
        <CoverImageBackground
          cover={world}
          preferAnimatedCover
          style={styles.exploreCardImageInner}
        >
          {place !== undefined && <RankBadge rank={place} />}
          <View style={styles.exploreCardOverlay}>
            <Image source={shade} contentFit="fill" style={StyleSheet.absoluteFill} />
            <Text numberOfLines={2} style={styles.exploreCardTitle}>
              {title}
            </Text>
            <WorldStatBar stats={world} />
          </View>
        </CoverImageBackground>
      </View>
      {showMeta && (
        <View style={styles.exploreCardMeta}>
          <Text numberOfLines={1} style={styles.exploreCardMetaTitle}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.exploreCardMetaSub}>
            {firstText(world.author) || playsText(numberFrom(world.play_count) ?? 0)}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * Stands in for a missing author. Only English needs a singular: 1 gives "1 play", while 0, also
 * used for an unreadable count, gives "0 plays".
 */
const playsText = (count: number) =>
  t(`${count} 次游玩`, count === 1 ? `${count} play` : `${count} plays`);

function RankBadge({ rank }: { rank: number }) {
  // Places 1 to 3 find a style at index 0 to 2. Place 4 reads index 3 and gets undefined, which
  // leaves the plain badge and also switches off the two text styles meant for metal.
  const metal = [
    styles.exploreRankBadgeGold,
    styles.exploreRankBadgeSilver,
    styles.exploreRankBadgeBronze,
  ][rank - 1];
  return (
    <View style={[styles.exploreRankBadge, metal]}>
      <Text style={[styles.exploreRankBadgeLabel, metal && styles.exploreRankBadgeLabelOnMetal]}>
        {t('榜', 'TOP')}
      </Text>
      <Text style={[styles.exploreRankBadgeNumber, metal && styles.exploreRankBadgeNumberOnMetal]}>
        {rank}
      </Text>
    </View>
  );
}
