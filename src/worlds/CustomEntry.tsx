import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import type { AbilityCategory } from '../model/abilityCatalog';
import { growingField } from '../platform/growingField';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { styles as appStyles } from '../ui/styles';

interface CustomEntryProps {
  category: AbilityCategory;
  /** Whether the entry was taken: a full category takes no more. */
  onAdd: (name: string) => boolean;
}

/** An answer in the player's own words. */
export function CustomEntry({ category, onAdd }: CustomEntryProps) {
  const [draft, setDraft] = useState('');
  // The field keeps the height of its hint: the first letter moves nothing below it.
  const [minHeight, setMinHeight] = useState(44);
  const isGender = category.kind === 'gender';
  const placeholder =
    category.custom_placeholder ??
    (isGender
      ? t('填写性别或希望使用的称谓', 'Enter a gender or preferred form of address')
      : t('自填能力名称', 'Custom ability name'));
  const isBlank = draft.trim() === '';
  const add = () => {
    if (!isBlank && onAdd(draft)) setDraft('');
  };
  return (
    <View style={styles.custom}>
      <TextInput
        // The hint can be too long for one line; a press on Enter still adds the entry.
        multiline
        blurOnSubmit
        aria-label={placeholder}
        value={draft}
        onChangeText={setDraft}
        onSubmitEditing={add}
        maxLength={isGender ? 30 : 40}
        placeholder={placeholder}
        placeholderTextColor={colors.muted}
        returnKeyType="done"
        onLayout={({ nativeEvent: { layout } }) =>
          setMinHeight((height) => Math.max(height, layout.height))
        }
        style={[appStyles.input, styles.customInput, growingField, { minHeight }]}
      />
      <Pressable
        role="button"
        aria-disabled={isBlank}
        disabled={isBlank}
        onPress={add}
        style={[styles.add, isBlank && appStyles.disabledButton]}
      >
        <Text style={styles.addText}>{t('添加', 'Add')}</Text>
      </Pressable>
    </View>
  );
}

const styles = makeLiveStyles(() => ({
  custom: { flexDirection: 'row', gap: spacing.sm },
  customInput: { flex: 1, minWidth: 0, paddingVertical: 11, fontSize: 14, lineHeight: 20 },
  add: {
    minWidth: 60,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: 12,
    backgroundColor: colors.surfaceHighlight,
  },
  addText: { color: colors.primary, fontSize: 14, lineHeight: 20, fontWeight: '700' },
}));
