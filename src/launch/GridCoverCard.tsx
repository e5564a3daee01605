/*
 * Draws a story as a pressable cover with its title on top, and optionally a badge and a footer.
 * Inside the picture box the layers follow the order in which they are written, cover, badge, then
 * shade and title. Without a cover the box and the title are still drawn, so the card can be
 * pressed all the same.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import shade from '../../assets/cover-shade.png';
import type { PicturedRecord } from '../model/coverSource';
import { CoverImageBackground } from '../ui/CoverImage';
import { styles } from '../ui/styles';

interface GridCoverCardProps {
  title: string;
  /** Missing while nobody knows it yet. */
  cover?: PicturedRecord;
  /**
   * Handed on to the cover as it is, and without effect when there is no cover.
   */
  preferAnimatedCover?: boolean;
  badge?: string;
  footer?: string;
  onPress: () => void;
}

/** A story as its cover, in a grid of two columns. */
export function GridCoverCard({
  title,
  cover,
  preferAnimatedCover,
  badge,
  footer,
  onPress,
}: GridCoverCardProps) {
  // The shade is stretched to the overlay's size whatever its own proportions, and stands before
  // the title so that the text is painted over it.
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [styles.gridCardWrap, pressed && styles.pressed]}
    >
      <View style={styles.gridCardImage}>
        {cover && (
          <CoverImageBackground
            cover={cover}
            preferAnimatedCover={preferAnimatedCover}
            style={styles.gridCardImageInner}
          />
        )}
        {badge && (
          <View style={styles.gridCardBadge}>
            <Text style={styles.gridCardBadgeText}>{badge}</Text>
          </View>
        )}
        <View style={styles.gridCardOverlay}>
          <Image source={shade} contentFit="fill" style={StyleSheet.absoluteFill} />
          <Text numberOfLines={2} style={styles.gridCardTitle}>
            {title}
          </Text>
        </View>
      </View>
      {footer && <Text style={styles.gridCardFooter}>{footer}</Text>}
    </Pressable>
  );
}
