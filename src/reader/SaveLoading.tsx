import { ActivityIndicator, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { ReadingTheme } from '../model/readingThemes';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { styles } from '../ui/styles';
import { ThemedButton } from './ThemedButton';

interface SaveLoadingProps {
  theme: ReadingTheme;
  hasFailed: boolean;
  onRetry: () => Promise<void>;
}

/** Stands in the story's place until the save has been read. */
export function SaveLoading({ theme, hasFailed, onRetry }: SaveLoadingProps) {
  const text = [styles.advWritingStatusHint, { color: theme.textMuted }];
  return (
    <View style={ownStyles.waiting}>
      {hasFailed ? (
        <>
          <Text style={text}>
            {t('剧情内容加载失败，请稍后重试。', 'Story failed to load. Please try again.')}
          </Text>
          <ThemedButton label={t('重试', 'Retry')} theme={theme} onPress={() => void onRetry()} />
        </>
      ) : (
        <>
          <ActivityIndicator color={theme.accent} />
          <Text style={text}>{t('剧情加载中…', 'Loading story…')}</Text>
        </>
      )}
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: 40,
  },
}));
