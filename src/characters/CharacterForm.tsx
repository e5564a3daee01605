/*
 * Draws the editable profile of one cast member as labelled inputs that wrap into lines. It stores
 * no text: each input shows the value in `member.entity`, and a change goes out through
 * `onChange`, so the owner has to keep it and pass the entity back. `profileFields` sets the order
 * and the labels, and a filter drops what this member may not edit.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { CHARACTER_SUPPLEMENTAL_FIELDS, characterFieldLimit } from '../model/characterFields';
import type { RosterEntity } from '../model/rosterEntity';
import { textOf } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { ExpandableTextInput } from '../ui/ExpandableTextInput';
import { styles } from '../ui/styles';
import type { CastMember } from './useCast';

interface CharacterFormProps {
  member: CastMember;
  /** Fields of the protagonist that the player may not change. */
  lockedFields: readonly string[];
  accent: string;
  /**
   * Gets a patch with just the field that changed, such as `{ goal: 'Sleep' }`, to be merged into
   * the entity.
   */
  onChange: (fields: Partial<RosterEntity>) => void;
}

/** The profile of one character, as far as the player may write it. */
export function CharacterForm({ member, lockedFields, accent, onChange }: CharacterFormProps) {
  const { entity, isProtagonist, isNew } = member;
  // The name is open only for a newly added member. The other fields are closed only if the member
  // is the protagonist and the key is listed: with `['identity']` locked, Identity is missing for
  // the hero but open for a rival.
  const shown = profileFields().filter(({ key }) =>
    key === 'name' ? isNew : !isProtagonist || !lockedFields.includes(key),
  );
  return (
    <View style={ownStyles.form}>
      {shown.map(({ key, label, isHalf }) => {
        const value = textOf(entity[key]);
        const maxLength = characterFieldLimit(key, value);
        // Having a limit also decides the shape: a limited field is a tall multiline input, one
        // without a limit stays a single line.
        const isLong = maxLength !== undefined;
        return (
          <View key={key} style={[ownStyles.field, isHalf && ownStyles.halfField]}>
            <Text aria-hidden style={styles.fieldLabel}>
              {label}
            </Text>
            <ExpandableTextInput
              title={label}
              colors={{
                background: colors.bg,
                text: colors.text,
                border: colors.border,
                primary: accent,
              }}
              aria-label={label}
              autoComplete="off"
              value={value}
              maxLength={maxLength}
              multiline={isLong}
              onChangeText={(text) => onChange({ [key]: text })}
              style={[styles.input, { outlineColor: accent }, isLong && ownStyles.longInput]}
            />
          </View>
        );
      })}
    </View>
  );
}

interface ProfileField {
  key: string;
  label: string;
  /** Two of them share a line. */
  isHalf?: boolean;
}

/**
 * A function rather than a constant, so that `t` runs on each render and the labels can follow the
 * language.
 */
function profileFields(): ProfileField[] {
  // Taken by position, so the order of that constant matters here. Each entry carries its own key
  // and both labels, which keeps them together when the goal is moved to the front.
  const [behavior, history, goal] = CHARACTER_SUPPLEMENTAL_FIELDS;
  return [
    { key: 'name', label: t('名字', 'Name') },
    { key: 'identity', label: t('身份', 'Identity') },
    { key: 'species', label: t('种族', 'Species'), isHalf: true },
    { key: 'gender', label: t('性别', 'Gender'), isHalf: true },
    { key: 'age', label: t('年龄', 'Age'), isHalf: true },
    { key: 'power_level', label: t('实力', 'Power'), isHalf: true },
    { key: 'appearance', label: t('外貌', 'Appearance') },
    { key: 'personality', label: t('角色简介', 'Character profile') },
    ...[goal, behavior, history].map(({ key, zh, en }) => ({ key, label: t(zh, en) })),
    { key: 'notes', label: t('备注', 'Notes') },
  ];
}

/**
 * Two halves of 40% and the gap fit in a line, but a third would make 120% and wraps; `flexGrow`
 * then stretches the pair to the full width.
 */
const ownStyles = makeLiveStyles(() => ({
  form: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: spacing.md },
  field: { width: '100%', gap: 6 },
  halfField: { width: 'auto', flexBasis: '40%', flexGrow: 1 },
  longInput: { minHeight: 96, lineHeight: 23, textAlignVertical: 'top' },
}));
