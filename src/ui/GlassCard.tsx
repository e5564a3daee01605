/*
 * Draws a View with the card's border, ground and shadow. The caller's style comes last and wins;
 * other props pass straight through.
 */
import { View, type ViewProps } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, shadows } from '../theme/tokens';

export function GlassCard({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.card, style]} />;
}

const styles = makeLiveStyles(() => ({
  card: {
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.xl,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
}));
