/*
 * Draws a world's author with picture, name and follower count, all read from the world through
 * the field helpers. Whether onPress is given decides if the card acts as a button: without it the
 * Pressable is disabled, carries no role or label and shows no chevron.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { worldAuthorAvatar, worldAuthorName, worldFollowerCount } from '../model/worldFields';
import { colors } from '../theme/tokens';
import { CoverImage } from '../ui/CoverImage';
import { styles } from '../ui/styles';

interface AuthorCardProps {
  world: AdventureWorld;
  /** Missing where the author has no public page. */
  onPress?: () => void;
}

/** Who made the world. */
export function AuthorCard({ world, onPress }: AuthorCardProps) {
  const name = worldAuthorName(world);
  const avatar = worldAuthorAvatar(world);
  // A count of 0 hides the line. The comparison below yields false in that case, where a bare 0
  // would be drawn as text outside a Text element.
  const followers = worldFollowerCount(world);
  // Destructuring takes the first whole code point, so an emoji is not cut in half as name[0]
  // would do. An empty name gives undefined and leaves the box blank.
  const [initial] = name;
  return (
    <Pressable
      {...(onPress && { role: 'button', 'aria-label': name })}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.startWorldAuthorCard, pressed && styles.pressed]}
    >
      <View style={styles.startWorldAuthorAvatar}>
        {avatar ? (
          <CoverImage cover={avatar} style={styles.startWorldAuthorAvatarImage} />
        ) : (
          <Text style={styles.startWorldAuthorAvatarText}>{initial}</Text>
        )}
      </View>
      <View style={styles.startWorldAuthorCopy}>
        <Text style={styles.startWorldAuthorLabel}>{t('创作者', 'Creator')}</Text>
        <Text numberOfLines={1} style={styles.startWorldAuthorName}>
          {name}
        </Text>
        {followers > 0 && (
          <Text style={styles.startWorldAuthorMeta}>
            {t(`${followers} 人关注`, `${followers} followers`)}
          </Text>
        )}
      </View>
      {onPress && <Ionicons name="chevron-forward" size={18} color={colors.muted} />}
    </Pressable>
  );
}
