/*
 * Draws a cross in a button that calls onPress, with a translated label for screen readers because
 * the icon has no text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';

interface CloseButtonProps {
  onPress: () => void;
  /** For pages that have colours of their own. */
  color?: string;
  /**
   * Comes last in the list, so it can override the size and even the pressed opacity.
   */
  style?: StyleProp<ViewStyle>;
}

/** The cross on what lies over the screen. */
export const CloseButton = ({ onPress, color = colors.muted, style }: CloseButtonProps) => (
  <Pressable
    role="button"
    aria-label={t('关闭', 'Close')}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
  >
    <Ionicons name="close" size={22} color={color} />
  </Pressable>
);

/**
 * With the hitSlop of 8 on each side, the 36 unit button takes presses over 52 units.
 */
const styles = makeLiveStyles(() => ({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
}));
