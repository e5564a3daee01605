/*
 * Draws the top of a world's page in two forms: the full cover with title, author, genres and
 * stats, and a waiting form with a spinner. Both use the same outer style and the same back
 * button, so the way out stays put when one replaces the other. Neither keeps state; a press goes
 * straight to the callback passed in.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { t } from '../locale/text';
import { listOf, trimmedText } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { worldAuthorName } from '../model/worldFields';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { CoverImage } from '../ui/CoverImage';
import { styles } from '../ui/styles';
import { WorldStatBar } from '../worlds/WorldStatBar';

/**
 * Counted after blanks and repeats are gone, so these don't use up places.
 */
const MOST_GENRES = 7;

interface WorldHeroProps {
  world: AdventureWorld;
  onBack: () => void;
  /** Missing where the author has no public page. */
  onOpenAuthor?: () => void;
}

/** The cover of a world with its title. */
export function WorldHero({ world, onBack, onOpenAuthor }: WorldHeroProps) {
  // Repeats are removed after the texts are trimmed, so “Magic” and “Magic ” count as one genre.
  // This must stay, because the genre itself is the React key below and keys have to be unique
  // among siblings.
  const genres = [...new Set(listOf(world.genres).map(trimmedText))].filter(Boolean);
  const author = worldAuthorName(world);
  return (
    <View style={styles.startWorldDetailHero}>
      <CoverImage cover={world} preferFullCover style={styles.startWorldDetailCover} />
      <View style={styles.startWorldDetailShade} />
      <View style={styles.startWorldDetailCopy}>
        <Text role="heading" style={styles.startWorldDetailTitle}>
          {world.title}
        </Text>
        {onOpenAuthor ? (
          <Pressable role="link" aria-label={author} hitSlop={12} onPress={onOpenAuthor}>
            <Text style={[styles.startWorldDetailAuthor, ownStyles.link]}>{author}</Text>
          </Pressable>
        ) : (
          <Text style={styles.startWorldDetailAuthor}>{author}</Text>
        )}
        {genres.length > 0 && (
          <View style={styles.startWorldGenres}>
            {genres.slice(0, MOST_GENRES).map((genre) => (
              <Text key={genre} style={styles.startWorldGenre}>
                {genre}
              </Text>
            ))}
          </View>
        )}
        <WorldStatBar variant="detail-hero" stats={world} />
      </View>
      <BackButton onPress={onBack} />
    </View>
  );
}

/** Has the size of the cover and the way back, while nothing else of the world is known. */
export const WaitingHero = ({ onBack }: { onBack: () => void }) => (
  <View style={styles.startWorldDetailHero}>
    <ActivityIndicator color="#fff" style={StyleSheet.absoluteFill} />
    <BackButton onPress={onBack} />
  </View>
);

/**
 * Defined below the components that use it, which works because they look it up when they render,
 * after the module has loaded.
 */
const BackButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={t('返回', 'Back')}
    hitSlop={6}
    onPress={onPress}
    style={styles.startWorldBackButton}
  >
    <Ionicons name="chevron-back" size={22} color="#fff" />
  </Pressable>
);

/**
 * Laid over the shared author style only when the name can be pressed, so a plain name keeps its
 * usual colour.
 */
const ownStyles = makeLiveStyles(() => ({
  link: { color: '#ffd9a0' },
}));
