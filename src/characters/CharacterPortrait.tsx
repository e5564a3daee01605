import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { CoverImage } from '../ui/CoverImage';
import { styles } from '../ui/styles';

interface CharacterPortraitProps {
  /** What `resolveEntityPortraitSource` found; empty for a character without a portrait. */
  source: string;
  name: string;
  isProtagonist: boolean;
  isLocked: boolean;
}

/** A character's picture, or a tile of its own colour that stands for it. */
export function CharacterPortrait({
  source,
  name,
  isProtagonist,
  isLocked,
}: CharacterPortraitProps) {
  if (source !== '' && !isLocked) {
    return (
      <CoverImage
        cover={{ portrait_url: source }}
        accessibilityLabel={name}
        // Cut at the bottom rather than through the face.
        objectPosition={{ y: 0.2 }}
        style={styles.advCharPortraitImage}
      />
    );
  }
  const [initial = '?'] = name.trim();
  return (
    <View style={[styles.advCharPortraitPlaceholder, { backgroundColor: tileColor(name) }]}>
      {isLocked ? (
        <Ionicons name="lock-closed" size={28} color="#fff" />
      ) : (
        <Text aria-hidden style={styles.advCharPortraitGlyph}>
          {isProtagonist ? t('主', 'P') : initial}
        </Text>
      )}
    </View>
  );
}

const TILE_COLORS = ['#8b5cf6', '#ec4899', '#14b8a6', '#f59e0b', '#3b82f6'];

/** Always the same for a name, and mostly another for the next one. */
function tileColor(name: string): string {
  let sum = 0;
  for (let at = 0; at < name.length; at += 1) sum += name.charCodeAt(at) * (at + 1);
  return TILE_COLORS[sum % TILE_COLORS.length]!;
}
