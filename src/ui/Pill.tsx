/*
 * Draws a rounded button whose look follows the active flag and the press state, and passes all
 * other press properties on to Pressable.
 */
import { Children, type ReactNode } from 'react';
import { Pressable, Text, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';

/**
 * Style is taken out because the pill merges it last, over its own looks, and accepts no function
 * for it.
 */
interface PillProps extends Omit<PressableProps, 'children' | 'style'> {
  /** A text gets the pill's own lettering; anything else is drawn as it is. */
  children: ReactNode;
  active?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A small rounded choice or way on. */
export function Pill({ children, active = false, style, ...rest }: PillProps) {
  // Numbers count as text, and toArray drops null and booleans. One element among the children
  // makes this false, so any string beside it must then bring its own Text.
  const isText = Children.toArray(children).every((child) => typeof child !== 'object');
  return (
    <Pressable
      role="button"
      hitSlop={5}
      {...rest}
      style={({ pressed }) => [
        styles.pill,
        active && styles.pillActive,
        pressed && styles.pillPressed,
        style,
      ]}
    >
      {isText ? (
        <Text style={[styles.label, active && styles.labelActive]}>{children}</Text>
      ) : (
        children
      )}
    </Pressable>
  );
}

/**
 * The active colours come after the base in the style list and so replace its border and ground.
 */
const styles = makeLiveStyles(() => ({
  pill: {
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.full,
    backgroundColor: colors.surface,
  },
  pillActive: { borderColor: colors.primary, backgroundColor: colors.primary },
  pillPressed: { opacity: 0.75 },
  label: { color: colors.muted, fontSize: 13, lineHeight: 18, fontWeight: '800' },
  labelActive: { color: '#fff' },
}));
