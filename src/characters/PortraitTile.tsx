/*
 * Draws one portrait as a pressable tile: a 3:4 picture with its name on a single line below. For
 * a locked item CoverImage is not mounted at all, so the picture's addresses are not handed to it;
 * a veil with a lock fills the same frame. Locking changes only the look and the spoken label:
 * onPress runs either way, and what a press on a locked tile means is left to the caller.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { PortraitLibraryItem } from '../model/portraitItem';
import { firstText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';
import { CoverImage } from '../ui/CoverImage';

interface PortraitTileProps {
  item: PortraitLibraryItem;
  width: number;
  onPress: () => void;
}

/** One portrait to choose. A locked one shows that it is there, and not what it looks like. */
export function PortraitTile({ item, width, onPress }: PortraitTileProps) {
  // Only an explicit false locks. An item without the field shows its picture.
  const isLocked = item.is_unlocked === false;
  // An empty name falls back too, not just a missing one, since the name is also the tile's spoken
  // label.
  const name = item.name || t('立绘', 'Portrait');
  const lockedText = t('未解锁', 'Locked');
  return (
    <Pressable
      role="button"
      aria-label={isLocked ? `${name}, ${lockedText}` : name}
      onPress={onPress}
      style={({ pressed }) => [{ width }, (pressed || isLocked) && styles.dimmed]}
    >
      {isLocked ? (
        <View style={[styles.picture, styles.veil]}>
          <Ionicons name="lock-closed" size={24} color="#fff" />
        </View>
      ) : (
        <CoverImage
          cover={{
            portrait_thumbnail_url: firstText(item.thumbnail_url, item.thumbnail_storage_key),
            portrait_url: firstText(item.url, item.storage_key),
          }}
          objectPosition={{ y: 0.2 }}
          style={styles.picture}
        />
      )}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {isLocked && <Text style={styles.locked}>{lockedText}</Text>}
    </Pressable>
  );
}

const styles = makeLiveStyles(() => ({
  dimmed: { opacity: 0.72 },
  picture: { width: '100%', aspectRatio: 3 / 4, borderRadius: radii.md },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(16,12,24,0.72)' },
  name: { marginTop: 6, color: colors.text, fontSize: 12, lineHeight: 17, fontWeight: '700' },
  locked: { color: colors.muted, fontSize: 11, lineHeight: 16 },
}));
