/*
 * Draws one cast member as a card: portrait, name, power and role, followed by the summary, the
 * open form or the unlock conditions. The card has no state; the parent hands in the form and the
 * portrait buttons as ready nodes, and a truthy `form` is what switches the card to editing. A
 * locked character gets neither portrait buttons nor links. `shownName` is shared with the panel,
 * so a card and the question before a deletion use the same name.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import {
  characterUnlockCopy,
  entityName,
  isUnlockedCharacter,
  lockedCharacterDisplayName,
} from '../model/rosterRules';
import { firstText, trimmedText } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { styles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { CharacterPortrait } from './CharacterPortrait';
import { CharacterSummary } from './CharacterSummary';
import type { CastMember } from './useCast';

interface CharacterCardProps {
  member: CastMember;
  /** The portrait that the character shows now; empty for none. */
  portrait: string;
  /**
   * Placed in one of two spots: under the picture while no form is open, in the main column while
   * one is. The parent picks the matching layout.
   */
  portraitActions: ReactNode;
  /** The open form; it takes the place of the summary. */
  form: ReactNode;
  /**
   * Serves both directions; the link reads "Edit" or "Close editor" by whether `form` is set, and
   * the parent decides what a press does.
   */
  onToggleForm: () => void;
  onDelete: () => void;
}

export function CharacterCard(props: CharacterCardProps) {
  const { member, portrait, portraitActions, form, onToggleForm, onDelete } = props;
  const { entity, isProtagonist } = member;
  const isLocked = !isUnlockedCharacter(entity);
  const name = shownName(member);
  // An empty result leaves the pill out instead of drawing an empty one.
  const power = trimmedText(entity.power_level);
  return (
    <View style={[styles.advCharCard, isLocked && ownStyles.locked]}>
      <View style={styles.advCharCardTop}>
        <View style={styles.advCharPortraitWrap}>
          <CharacterPortrait
            source={portrait}
            name={name}
            isProtagonist={isProtagonist}
            isLocked={isLocked}
          />
          {!isLocked && !form && portraitActions}
        </View>
        <View style={styles.advCharCardMain}>
          <View style={styles.advCharNameRow}>
            <Text role="heading" style={styles.advCharName}>
              {name}
              {isProtagonist && ` (${t('主角', 'MC')})`}
              {isLocked && t(' · 未解锁', ' · Locked')}
            </Text>
            {power !== '' && (
              <View style={styles.advCharTierPill}>
                <Text style={styles.advCharTierText}>{power}</Text>
              </View>
            )}
          </View>
          <Text style={styles.advCharRole}>
            {isProtagonist ? t('主角', 'Protagonist') : t('配角', 'Supporting')}
          </Text>
          {isLocked ? (
            <UnlockConditions {...characterUnlockCopy(entity)} />
          ) : (
            <>
              <View style={ownStyles.actions}>
                <TextLink
                  label={form ? t('收起编辑', 'Close editor') : t('编辑', 'Edit')}
                  aria-label={form ? undefined : t(`编辑${name}`, `Edit ${name}`)}
                  onPress={onToggleForm}
                />
                {!isProtagonist && (
                  <TextLink
                    danger
                    label={t('删除角色', 'Delete')}
                    aria-label={t(`删除角色：${name}`, `Delete ${name}`)}
                    onPress={onDelete}
                  />
                )}
              </View>
              {form ? (
                portraitActions
              ) : (
                <CharacterSummary entity={entity} isProtagonist={isProtagonist} />
              )}
            </>
          )}
        </View>
      </View>
      {form}
    </View>
  );
}

/**
 * Tries the name, then the id, and `||` puts "Unnamed" where both come out empty, so that labels
 * such as "Edit …" have something to name. A locked character takes its name from
 * `lockedCharacterDisplayName` instead.
 */
export const shownName = ({ entity }: CastMember): string =>
  isUnlockedCharacter(entity)
    ? firstText(entityName(entity), entity.id) || t('未命名', 'Unnamed')
    : lockedCharacterDisplayName(entity);

/**
 * Hint and conditions are independent: with a hint but an empty list, both the hint and the
 * sentence about unpublished conditions appear.
 */
function UnlockConditions({ hint, conditions }: ReturnType<typeof characterUnlockCopy>) {
  return (
    <>
      <Text style={styles.advCharTierText}>{t('查看解锁条件', 'View unlock conditions')}</Text>
      {hint !== '' && <Text style={styles.advCharDesc}>{hint}</Text>}
      {conditions.map((condition) => (
        <Text key={condition} style={styles.advCharDesc}>
          ◆ {condition}
        </Text>
      ))}
      {conditions.length === 0 && (
        <Text style={styles.advCharDesc}>
          {t(
            '作者尚未公开具体解锁条件。',
            'The creator has not published specific unlock conditions.',
          )}
        </Text>
      )}
    </>
  );
}

const ownStyles = makeLiveStyles(() => ({
  locked: { opacity: 0.72 },
  actions: { flexDirection: 'row', gap: 18 },
}));
