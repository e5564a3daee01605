/*
 * Draws a section's title as a heading for screen readers, in the shared styles.
 */
import { Text, View } from 'react-native';

import { styles } from './styles';

export function SectionHeader({ title }: { title: string }) {
  return (
    <View style={styles.sectionTitleRow}>
      <Text role="heading" style={styles.sectionTitle}>
        {title}
      </Text>
    </View>
  );
}
