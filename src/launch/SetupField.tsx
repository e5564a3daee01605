import { TextInput, View, Text, type TextInputProps } from 'react-native';

import { growingField } from '../platform/growingField';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';
import { styles } from '../ui/styles';

interface SetupFieldProps extends Omit<TextInputProps, 'placeholder' | 'style'> {
  /** Stands in the empty field, and in small letters above what is written there. */
  label: string;
  value: string;
  /** Begins as one line and gets more when its text needs them; with `multiline` it begins higher. */
  grows?: boolean;
}

/** A field of the new-save form. Most come filled in, so their names must stay readable. */
export function SetupField({
  label,
  value,
  multiline = false,
  grows = multiline,
  ...input
}: SetupFieldProps) {
  const filled = value !== '';
  return (
    <View style={ownStyles.box}>
      {filled && (
        <Text aria-hidden numberOfLines={1} style={ownStyles.label}>
          {label}
        </Text>
      )}
      <TextInput
        {...input}
        aria-label={label}
        value={value}
        multiline={grows}
        placeholder={label}
        placeholderTextColor={colors.muted}
        style={[
          ownStyles.input,
          grows && growingField,
          multiline && styles.startWorldMultiline,
          filled && ownStyles.inputFilled,
        ]}
      />
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  box: {
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
    backgroundColor: colors.surface,
  },
  label: {
    position: 'absolute',
    top: 7,
    left: 14,
    right: 14,
    color: colors.muted,
    fontSize: 11,
    lineHeight: 16,
  },
  // As high when filled as when empty, so that the first letter moves nothing below.
  input: {
    minHeight: 54,
    paddingHorizontal: 14,
    paddingVertical: 15,
    color: colors.text,
    fontSize: 15,
    lineHeight: 22,
    borderRadius: radii.md,
    outlineColor: colors.primary,
  },
  inputFilled: { paddingTop: 24, paddingBottom: 6 },
}));
