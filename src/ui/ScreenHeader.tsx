/*
 * Draws a bar with a centred one-line title and, when the caller gives a way back, a button on the
 * left. Without one, an empty slot takes the button's place, so the title does not shift between
 * pages.
 */
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';

interface ScreenHeaderProps {
  title: string;
  /**
   * Leave it out on a page with nowhere to go back to; no button is drawn then.
   */
  onBack?: () => void;
}

/** The title bar of a page that leads back to another. */
export function ScreenHeader({ title, onBack }: ScreenHeaderProps) {
  return (
    <View style={styles.header}>
      {onBack ? (
        <Pressable
          role="button"
          aria-label={t('返回', 'Back')}
          hitSlop={8}
          onPress={onBack}
          style={styles.back}
        >
          <Text style={styles.backGlyph}>‹</Text>
        </Pressable>
      ) : (
        <View style={styles.slot} />
      )}
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.slot} />
    </View>
  );
}

/**
 * The back button is 36 wide and the hit slop adds 8 on each side, so it answers touches over 52.
 * The title takes all the width left between the two equal sides.
 */
const styles = makeLiveStyles(() => ({
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10 },
  back: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 12,
    backgroundColor: colors.surface,
  },
  backGlyph: { marginTop: -3, color: colors.text, fontSize: 24, lineHeight: 28 },
  // As wide as the back button, so that the title stands in the middle.
  slot: { width: 36 },
  title: {
    flex: 1,
    color: colors.text,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '900',
    textAlign: 'center',
  },
}));
