import type { ReactNode } from 'react';
import { Pressable, Text, type StyleProp, type ViewStyle } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii } from '../theme/tokens';

interface ChoiceTileProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** A picture of what the choice gives, above its label. */
  children?: ReactNode;
}

/** One of a few choices of a setting, of which one is always taken. */
export function ChoiceTile({ label, selected, onPress, style, children }: ChoiceTileProps) {
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={selected}
      onPress={onPress}
      style={[styles.tile, selected && styles.tileSelected, style]}
    >
      {children}
      <Text numberOfLines={2} style={[styles.label, selected && styles.labelSelected]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = makeLiveStyles(() => ({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    // The selected border is one unit wider; the padding gives it back, so nothing moves.
    padding: 9,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
    backgroundColor: colors.surface,
  },
  tileSelected: { padding: 8, borderWidth: 2, borderColor: colors.primary },
  label: { color: colors.textSoft, fontSize: 13, lineHeight: 18, textAlign: 'center' },
  labelSelected: { color: colors.primary, fontWeight: '700' },
}));
