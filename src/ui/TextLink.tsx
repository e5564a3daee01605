import { Pressable, Text, type StyleProp, type ViewStyle } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';

interface TextLinkProps {
  label: string;
  /** Where the label alone would not tell which of several things it means. */
  'aria-label'?: string;
  onPress: () => void;
  disabled?: boolean;
  /** What it does can't simply be taken back. */
  danger?: boolean;
  /** For pages that have colours of their own. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A button that looks like a word, for the quieter ways on. */
export function TextLink({
  label,
  'aria-label': spokenLabel = label,
  onPress,
  disabled = false,
  danger,
  color,
  style,
}: TextLinkProps) {
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={6}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.link, (pressed || disabled) && styles.faded, style]}
    >
      <Text style={[styles.label, danger && styles.danger, color !== undefined && { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = makeLiveStyles(() => ({
  link: { minHeight: 32, justifyContent: 'center' },
  faded: { opacity: 0.55 },
  label: { color: colors.primary, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  danger: { color: colors.danger },
}));
