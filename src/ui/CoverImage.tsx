import { Image, type ImageProps } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictureSource, resolveCoverUrl } from '../api/mediaUrls';
import {
  isAppImage,
  type AppImage,
  type CoverPreference,
  type CoverSource,
} from '../model/coverSource';
import { clamp, finiteNumber } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { useCoverUrl } from './useCoverUrl';

/** What stays in view where a picture is cut to its box: 0 is its left or top edge, 1 the other. */
export interface FocalPoint {
  x?: number;
  y?: number;
}

interface PictureProps extends Pick<ImageProps, 'accessibilityLabel' | 'blurRadius' | 'onLoad'> {
  /** Gives the box its size: a picture that comes late, or never, moves nothing around it. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  resizeMode?: 'cover' | 'contain';
}

interface CoverProps extends PictureProps, CoverPreference {
  cover: CoverSource;
}

interface CoverImageProps extends CoverProps {
  /** Counts where the picture covers its box. */
  objectPosition?: FocalPoint;
  /** Stands in the box while there is nothing to load. */
  placeholder?: ReactNode;
}

/** A cover, portrait or avatar. */
export function CoverImage({
  cover,
  preferAnimatedCover,
  preferFullCover,
  objectPosition,
  placeholder,
  ...picture
}: CoverImageProps) {
  const found = useFoundPicture(cover, { preferAnimatedCover, preferFullCover });
  return (
    <PositionedImage {...picture} {...found} position={objectPosition}>
      {found.source === undefined && placeholder}
    </PositionedImage>
  );
}

/** A cover with something drawn over it, which shows in any case. */
export function CoverImageBackground({
  cover,
  preferAnimatedCover,
  preferFullCover,
  ...picture
}: CoverProps & { children?: ReactNode }) {
  const found = useFoundPicture(cover, { preferAnimatedCover, preferFullCover });
  return <PositionedImage {...picture} {...found} />;
}

function useFoundPicture(cover: CoverSource, preference: CoverPreference) {
  const { uri, onError } = useCoverUrl(cover, preference);
  return {
    source: isAppImage(cover) ? cover : uri ? { uri } : undefined,
    // The list that the player comes from has shown the small one: the device still has it.
    preview: preference.preferFullCover ? resolveCoverUrl(cover) : '',
    onError,
  };
}

interface PositionedImageProps extends PictureProps {
  source: AppImage | undefined;
  /** Address of a smaller copy, which stands there until the picture has come. */
  preview?: string;
  position?: FocalPoint;
  onError?: () => void;
  children?: ReactNode;
}

/** A picture whose address is known, in a box that is quietly coloured until it has come. */
export function PositionedImage({
  source,
  preview,
  position,
  style,
  imageStyle,
  resizeMode = 'cover',
  accessibilityLabel = '',
  onLoad,
  children,
  ...picture
}: PositionedImageProps) {
  const address = typeof source === 'object' ? source.uri : source;
  const [loaded, setLoaded] = useState<typeof address>();
  return (
    <CoverShell style={style} filled={address !== undefined && loaded === address}>
      {address !== undefined && (
        <Image
          {...picture}
          // A view of its own for each address: no late report of the last one reaches this one.
          key={address}
          source={typeof address === 'string' ? pictureSource(address) : address}
          placeholder={preview ? pictureSource(preview) : undefined}
          cachePolicy="memory-disk"
          contentFit={resizeMode}
          placeholderContentFit={resizeMode}
          contentPosition={{ left: percent(position?.x), top: percent(position?.y) }}
          accessibilityLabel={accessibilityLabel}
          onLoad={(event) => {
            setLoaded(address);
            onLoad?.(event);
          }}
          style={[StyleSheet.absoluteFill, imageStyle]}
        />
      )}
      {children}
    </CoverShell>
  );
}

const percent = (fraction: number | undefined) =>
  `${clamp(finiteNumber(fraction) ?? 0.5, 0, 1) * 100}%` as const;

interface CoverShellProps {
  style?: StyleProp<ViewStyle>;
  filled?: boolean;
  children?: ReactNode;
}

function CoverShell({ style, filled = false, children }: CoverShellProps) {
  return <View style={[style, styles.shell, !filled && styles.waiting]}>{children}</View>;
}

const styles = makeLiveStyles(() => ({
  shell: { overflow: 'hidden' },
  waiting: { backgroundColor: colors.surfaceSoft },
}));
