/*
 * Draws one tappable row of a menu: an icon, a title with an optional number beside it, a
 * description below and a chevron at the end. The whole row is a single button, and a press goes
 * straight to the caller's handler. It keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, shadows, spacing } from '../theme/tokens';

interface MenuRowProps {
  icon: ReactNode;
  title: string;
  /**
   * Wraps over as many lines as it needs, while the title is cut off after one.
   */
  description: string;
  /** How many things wait behind the row; 0 is shown too. */
  count?: number;
  onPress: () => void;
}

/**
 * The button is labelled with the title alone, so a screen reader that goes by the label leaves
 * out the description and the count. The count is tested by its type because a plain truth test
 * would fail for 0 and leave that 0 as bare text outside a Text, which React Native does not allow
 * on phones.
 */
export function MenuRow({ icon, title, description, count, onPress }: MenuRowProps) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.rowPressed]}
    >
      <View style={styles.icon}>{icon}</View>
      <View style={styles.copy}>
        <View style={styles.titleLine}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {typeof count === 'number' && (
            <View style={styles.badge}>
              <Text style={styles.badgeText}>{count}</Text>
            </View>
          )}
        </View>
        <Text style={styles.description}>{description}</Text>
      </View>
      <Text style={styles.chevron}>›</Text>
    </Pressable>
  );
}

/**
 * The shadow opacity has to follow the spread of the soft shadow to win over a value in it. The
 * badge is 22 high and at least 22 wide with a radius of 11, so one digit sits in a circle and
 * longer numbers stretch it sideways. The title may shrink, which keeps the badge visible beside a
 * long one.
 */
const styles = makeLiveStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: spacing.md,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.xl,
    backgroundColor: colors.surface,
    ...shadows.soft,
    shadowOpacity: 0.06,
  },
  rowPressed: { backgroundColor: colors.surfaceSoft },
  icon: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: 'rgba(240,217,168,0.10)',
  },
  copy: { flex: 1, gap: 2 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flexShrink: 1, color: colors.text, fontSize: 16, lineHeight: 22, fontWeight: '900' },
  badge: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 11,
    backgroundColor: colors.surfaceSoft,
  },
  badgeText: { color: colors.textSoft, fontSize: 12, fontWeight: '800' },
  description: { color: colors.muted, fontSize: 13, lineHeight: 19 },
  chevron: { color: colors.muted, fontSize: 24, lineHeight: 28 },
}));
