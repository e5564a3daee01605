import { ActivityIndicator, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { ReadingTheme } from '../model/readingThemes';
import { styles } from '../ui/styles';

const DOT_OPACITIES = [0.35, 0.6, 0.85];

/** Stands in the page's place until its first words come. */
export function WritingCard({ theme }: { theme: ReadingTheme }) {
  return (
    <View
      aria-live="polite"
      style={[
        styles.advWritingStatus,
        { borderColor: theme.panelBorder, backgroundColor: theme.panelBg },
      ]}
    >
      <ActivityIndicator color={theme.accent} />
      <Text style={[styles.advWritingStatusLabel, { color: theme.text }]}>
        {t('写作中', 'Writing')}
      </Text>
      <Text style={[styles.advWritingStatusHint, { color: theme.textMuted }]}>
        {t('正在生成这一幕，请稍候…', 'Generating this scene, please wait…')}
      </Text>
      <View aria-hidden style={styles.advWritingDots}>
        {DOT_OPACITIES.map((opacity) => (
          <View
            key={opacity}
            style={[styles.advWritingDot, { opacity, backgroundColor: theme.accent }]}
          />
        ))}
      </View>
    </View>
  );
}
