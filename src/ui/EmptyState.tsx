import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

import { colors } from '../theme/tokens';
import { styles } from './styles';

interface EmptyStateProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  body: string;
  /** What the player can do about it. */
  children?: ReactNode;
}

/** A calm page for a screen that has nothing to show. */
export function EmptyState({ icon, title, body, children }: EmptyStateProps) {
  return (
    <View style={styles.emptyState}>
      <Ionicons name={icon} size={44} color={colors.primary} />
      <Text role="heading" style={styles.emptyTitle}>
        {title}
      </Text>
      <Text style={styles.emptyBody}>{body}</Text>
      {children}
    </View>
  );
}
