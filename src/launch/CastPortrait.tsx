/*
 * Turns a roster entity into the name, role and picture shown for it. Name and picture test the
 * lock first; the role does not, so a caller has to test it before showing one.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Text } from 'react-native';

import { t } from '../locale/text';
import { portraitDisplayRaw } from '../model/coverSource';
import type { RosterEntity } from '../model/rosterEntity';
import { isUnlockedCharacter, lockedCharacterDisplayName } from '../model/rosterRules';
import { firstText } from '../model/unknown';
import { colors } from '../theme/tokens';
import { CoverImage } from '../ui/CoverImage';
import { styles } from '../ui/styles';

/** A locked character stays a secret, whatever the world already holds of it. */
export const castName = (entity: RosterEntity): string =>
  isUnlockedCharacter(entity)
    ? firstText(entity.name) || t('未命名', 'Unnamed')
    : lockedCharacterDisplayName(entity);

export const castRole = (entity: RosterEntity): string =>
  firstText(entity.identity, entity.role) || t('角色', 'Character');

/** Fills its box. */
export function CastPortrait({ entity }: { entity: RosterEntity }) {
  // Leaving here means that a locked character's portrait is not even looked up.
  if (!isUnlockedCharacter(entity)) {
    return <Ionicons name="lock-closed" size={26} color={colors.muted} />;
  }
  const portrait = portraitDisplayRaw(entity, { preferFull: true });
  // Taken from castName and not from the raw name, so a character without a name still gets a
  // letter, U for Unnamed in English.
  const [initial] = castName(entity);
  return portrait ? (
    <CoverImage cover={portrait} style={styles.startWorldCastAvatarImg} />
  ) : (
    <Text style={styles.startWorldCastAvatarText}>{initial}</Text>
  );
}
