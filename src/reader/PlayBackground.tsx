/*
 * Paints up to three layers behind the story: the theme's colour, a picture and a repeating
 * texture. Both images go through `useCoverUrl`, and a layer whose `uri` is empty is left out, so
 * the plain colour remains. The whole takes no touches and is hidden from screen readers.
 */
import { Image } from 'expo-image';
import { Image as TiledImage, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pictureSource } from '../api/mediaUrls';
import type { ReadingTheme } from '../model/readingThemes';
import { styles } from '../ui/styles';
import { useCoverUrl } from '../ui/useCoverUrl';

interface PlayBackgroundProps {
  theme: ReadingTheme;
  /** Media references; empty for none. */
  backgroundUrl: string;
  textureUrl: string;
  /**
   * Applies to the picture alone; the texture has a fixed strength of its own.
   */
  opacity: number;
}

/** Lies behind the story and reaches under the system's bars, where the app's own ground would show. */
export function PlayBackground({ theme, backgroundUrl, textureUrl, opacity }: PlayBackgroundProps) {
  // The insets are applied as negative offsets: with a top inset of 47 the layer starts 47 points
  // above its parent's edge.
  const { top, bottom } = useSafeAreaInsets();
  const picture = useCoverUrl(backgroundUrl, { placeholder: false });
  // Drawn after the picture and so on top of it. It uses React Native's own image because
  // `resizeMode` can repeat it there.
  const texture = useCoverUrl(textureUrl, { placeholder: false });
  return (
    <View
      aria-hidden
      style={[
        StyleSheet.absoluteFill,
        { top: -top, bottom: -bottom, pointerEvents: 'none', backgroundColor: theme.background },
      ]}
    >
      {picture.uri !== '' && (
        // The picture's own opacity belongs to its fading in.
        <View style={[styles.advReaderBgImage, { opacity }]}>
          <Image
            source={pictureSource(picture.uri)}
            cachePolicy="memory-disk"
            contentFit="cover"
            transition={400}
            onError={picture.onError}
            style={styles.flex}
          />
        </View>
      )}
      {texture.uri !== '' && (
        <TiledImage
          source={{ uri: texture.uri }}
          resizeMode="repeat"
          onError={texture.onError}
          style={[StyleSheet.absoluteFill, { opacity: 0.12 }]}
        />
      )}
    </View>
  );
}
