/*
 * A search box whose text belongs to the caller: value comes in, and each edit goes out through
 * onChangeText. The box itself remembers just whether it has the focus, which colours its border.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';

interface SearchFieldProps {
  /**
   * The field keeps no copy of the text. A caller that does not pass the edited text back here
   * leaves the field showing the old one.
   */
  value: string;
  onChangeText: (text: string) => void;
}

export function SearchField({ value, onChangeText }: SearchFieldProps) {
  // Serves as placeholder and as accessible name, since the placeholder disappears once something
  // is typed.
  const hint = t('搜索文游、作者、标签', 'Search adventures, authors, tags');
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.box, focused && styles.boxFocused]}>
      <Ionicons name="search" size={18} color={colors.muted} />
      <TextInput
        role="searchbox"
        aria-label={hint}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder={hint}
        placeholderTextColor={colors.muted}
        autoComplete="off"
        autoCorrect={false}
        inputMode="search"
        returnKeyType="search"
        style={styles.input}
      />
    </View>
  );
}

/**
 * The border is 1 wide with and without the focus, and boxFocused replaces its colour alone, so
 * the box does not change size when it is tapped.
 */
const styles = makeLiveStyles(() => ({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.full,
    backgroundColor: colors.surface,
  },
  boxFocused: { borderColor: colors.primary },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 0,
    // A browser's own frame would be drawn inside the round one.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: colors.text,
    fontSize: 14,
  },
}));
