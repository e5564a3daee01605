import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';

interface AccountFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  placeholder: string;
  onEnter: () => void;
}

/** A field for names, passwords and codes: what is typed there is no prose to be corrected. */
export function AccountField({ placeholder, onEnter, style, ...rest }: AccountFieldProps) {
  return (
    <TextInput
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.muted}
      autoCapitalize="none"
      autoCorrect={false}
      onSubmitEditing={onEnter}
      // The field keeps the focus, so that a player corrects a refused entry at once.
      blurOnSubmit={false}
      style={[styles.input, style]}
      {...rest}
    />
  );
}
