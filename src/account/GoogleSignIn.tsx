/*
 * Draws the Google button and, below it, a divider with the word "or" between two lines. It keeps
 * no state and signs nobody in by itself: a press goes to onPress, and the caller decides when the
 * button is disabled.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { styles } from '../ui/styles';

interface GoogleSignInProps {
  disabled: boolean;
  onPress: () => void;
}

/** The quickest way in, and the line that leads to the others. */
export function GoogleSignIn({ disabled, onPress }: GoogleSignInProps) {
  // Used for both the visible text and the accessible name, so the two cannot drift apart.
  const label = t('使用 Google 登录', 'Continue with Google');
  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [
          styles.secondaryButton,
          ownStyles.button,
          pressed && styles.pressed,
          disabled && styles.disabledButton,
        ]}
      >
        <Ionicons name="logo-google" size={18} color={colors.text} />
        <Text style={styles.secondaryButtonText}>{label}</Text>
      </Pressable>
      <View style={ownStyles.divider}>
        <View style={ownStyles.line} />
        <Text style={styles.sectionHint}>{t('或', 'or')}</Text>
        <View style={ownStyles.line} />
      </View>
    </>
  );
}

/**
 * The two lines share the room beside the word equally through flex, which keeps the word in the
 * middle whatever its length.
 */
const ownStyles = makeLiveStyles(() => ({
  button: { flexDirection: 'row', gap: 10 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.border },
}));
