/*
 * Lays out a one-line heading with an optional hint below it and a close button beside them;
 * closing is left wholly to the caller.
 */
import { Text, View } from 'react-native';

import { CloseButton } from './CloseButton';
import { styles } from './styles';

interface PanelHeaderProps {
  title: string;
  /**
   * Left out, it takes no room; an empty string still draws an empty line.
   */
  hint?: string;
  onClose: () => void;
}

/** The top of a page that lies over the screen. */
export function PanelHeader({ title, hint, onClose }: PanelHeaderProps) {
  return (
    <View style={styles.advCharPanelHeader}>
      <View style={styles.flex}>
        <Text role="heading" numberOfLines={1} style={styles.advCharPanelTitle}>
          {title}
        </Text>
        {hint !== undefined && <Text style={styles.sectionHint}>{hint}</Text>}
      </View>
      <CloseButton onPress={onClose} style={styles.advCharPanelCloseHit} />
    </View>
  );
}
