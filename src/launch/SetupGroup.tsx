/*
 * Puts a visible name above the controls it is given and announces the same name for the group, so
 * that a screen reader tells what they belong to.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { makeLiveStyles } from '../theme/makeLiveStyles';
import { styles } from '../ui/styles';

/** A choice of the new-save form under its name. */
export const SetupGroup = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="group" aria-label={label} style={ownStyles.group}>
    <Text style={styles.startWorldFieldLabel}>{label}</Text>
    {children}
  </View>
);

const ownStyles = makeLiveStyles(() => ({
  group: { gap: 8 },
}));
