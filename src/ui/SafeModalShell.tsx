import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { styles } from './styles';

interface SafeModalShellProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The ground of a full-screen modal page: it lies outside the root's safe area. */
export function SafeModalShell({ children, style }: SafeModalShellProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.app, { paddingTop: top, paddingBottom: bottom }, style]}>{children}</View>
  );
}
