import type { ReactNode } from 'react';
import { Pressable, Text, type StyleProp, type ViewStyle } from 'react-native';

import type { ReadingTheme } from '../model/readingThemes';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { radii, spacing } from '../theme/tokens';
import { inkOnAccent } from './accentInk';

interface ThemedButtonProps {
  label: string;
  theme: ReadingTheme;
  onPress: () => void;
  /** The way on is filled, others are drawn in outline. */
  filled?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands under the label. */
  children?: ReactNode;
}

/** A button in the colours of the page. */
export function ThemedButton({
  label,
  theme,
  onPress,
  filled = false,
  disabled = false,
  style,
  children,
}: ThemedButtonProps) {
  const fill = filled
    ? { borderColor: theme.accent, backgroundColor: theme.accent }
    : { borderColor: theme.panelBorder };
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [
        styles.button,
        style,
        fill,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Text style={[styles.label, { color: filled ? inkOnAccent(theme) : theme.chromeText }]}>
        {label}
      </Text>
      {children}
    </Pressable>
  );
}

const styles = makeLiveStyles(() => ({
  button: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderRadius: radii.md,
  },
  label: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.45 },
}));
