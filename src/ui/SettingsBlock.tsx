/*
 * Groups settings under a heading with an optional note, and offers a smaller heading for parts
 * within the group. The settings themselves come as children and are drawn below the title in the
 * order given.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';

interface SettingsBlockProps {
  title: string;
  /**
   * An empty string still draws a line; leave it undefined for none.
   */
  note?: string;
  children: ReactNode;
}

/** A titled group of settings. */
export function SettingsBlock({ title, note, children }: SettingsBlockProps) {
  return (
    <View style={styles.block}>
      <View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {note !== undefined && <Text style={styles.note}>{note}</Text>}
      </View>
      {children}
    </View>
  );
}

// Hangs on the component itself, so callers write SettingsBlock.Heading without another import. It
// is plain text without the heading role.
SettingsBlock.Heading = function SettingsHeading({ children }: { children: ReactNode }) {
  return <Text style={styles.heading}>{children}</Text>;
};

const styles = makeLiveStyles(() => ({
  block: { gap: 12 },
  title: { color: colors.text, fontSize: 16, lineHeight: 23, fontWeight: '800' },
  note: { marginTop: 2, color: colors.muted, fontSize: 13, lineHeight: 19 },
  heading: {
    marginTop: spacing.xs,
    color: colors.textSoft,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '700',
  },
}));
