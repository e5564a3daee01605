/*
 * Draws one slide of a carousel: a picture, the texts and a button that hands the slide's world to
 * onOpenWorld. The frame and its ornaments lie outside ComingUp, so they stand still while the
 * content fades in. ComingUp is keyed by the world's id: a card that gets another world drops the
 * old content and mounts the new one, which starts the fade again. A new slide object for the same
 * world updates the texts without a fade.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { worldId } from '../model/worldFields';
import { colors } from '../theme/tokens';
import { CoverImage } from '../ui/CoverImage';
import { styles } from '../ui/styles';
import type { PromoSlide } from './promoSlides';

interface PromoSlideCardProps {
  /**
   * Each tag is also its own React key, so the tags of one slide must differ from each other.
   */
  slide: PromoSlide;
  onOpenWorld: (world: AdventureWorld) => void;
}

export function PromoSlideCard({ slide, onOpenWorld }: PromoSlideCardProps) {
  const { world, title, subtitle, tags, meta } = slide;
  // Used twice, as the text on the button and as the start of its spoken label, which adds the
  // title: "Play now: The Night Ferry".
  const action = t('立即游玩', 'Play now');
  return (
    <View style={styles.promoCard}>
      <View style={styles.promoPatternCircle} />
      <View style={styles.promoPatternArc} />
      <View style={styles.promoSparkOne}>
        <Ionicons name="sparkles" size={16} color={colors.gold} />
      </View>
      <ComingUp key={worldId(world)}>
        <View style={styles.promoCoverFrame}>
          <CoverImage cover={world} style={styles.promoCover} />
          <View style={styles.promoCoverBadge}>
            <Text style={styles.promoCoverBadgeText}>{t('精选文游', 'Featured')}</Text>
          </View>
        </View>
        <View style={styles.promoBody}>
          {tags.length > 0 && (
            <View style={styles.promoTagRow}>
              {tags.map((tag) => (
                <Text key={tag} numberOfLines={1} style={styles.promoTag}>
                  {tag}
                </Text>
              ))}
            </View>
          )}
          <Text numberOfLines={2} style={styles.promoTitle}>
            {title}
          </Text>
          {subtitle !== '' && (
            <Text numberOfLines={2} style={styles.promoSubtitle}>
              {subtitle}
            </Text>
          )}
          {meta !== '' && (
            <View style={styles.promoMetaRow}>
              <Ionicons name="play-circle-outline" size={14} color={colors.muted} />
              <Text style={styles.promoMeta}>{meta}</Text>
            </View>
          )}
          <Pressable
            role="button"
            aria-label={`${action}: ${title}`}
            hitSlop={6}
            onPress={() => onOpenWorld(world)}
            style={({ pressed }) => [styles.promoCta, pressed && styles.pressed]}
          >
            <Ionicons name="play" size={13} color="#fff" />
            <Text style={styles.promoCtaText}>{action}</Text>
            <Ionicons name="sparkles" size={12} color="#fff" />
          </Pressable>
        </View>
      </ComingUp>
    </View>
  );
}

/** The next slide comes up in the frame of the last one. */
function ComingUp({ children }: { children: ReactNode }) {
  // Made once per mount and kept in state, so a render in the middle of the fade goes on with the
  // same value. Its start at 0 hides the content until the effect below runs. A value made anew in
  // each render would restart the effect and throw the slide back to invisible.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Browsers know no native driver, and one short fade needs none.
    Animated.timing(opacity, { toValue: 1, duration: 320, useNativeDriver: false }).start();
  }, [opacity]);
  // The animation changes this style by itself, without rendering the children again.
  return <Animated.View style={[styles.promoSlide, { opacity }]}>{children}</Animated.View>;
}
