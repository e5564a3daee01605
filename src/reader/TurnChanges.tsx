import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { ReadingTheme } from '../model/readingThemes';
import { themeColorWithAlpha } from '../theme/themeColors';
import { styles } from '../ui/styles';
import { accentInk } from './accentInk';

interface TurnChangesProps {
  changes: string[];
  /** The page is the newest one and still open. */
  isNow: boolean;
  theme: ReadingTheme;
  onOpenLog: () => void;
}

const MOST_SHOWN = 4;

/** What the turn has changed, in a few words; the rest stands in the log. */
export function TurnChanges({ changes, isNow, theme, onOpenLog }: TurnChangesProps) {
  const chip = [
    styles.advLogChip,
    {
      borderColor: themeColorWithAlpha(theme.accent, 0.35),
      color: accentInk(theme),
      fontWeight: '600' as const,
    },
  ];
  const more = changes.length - MOST_SHOWN;
  return (
    <View style={[styles.advTurnDelta, { borderTopColor: theme.panelBorder }]}>
      <Text style={[styles.advTurnDeltaLabel, { color: theme.textMuted }]}>
        {isNow ? t('本回合变化', 'This turn') : t('回合变化', 'Changes this round')}
      </Text>
      <View style={styles.advLogChipRow}>
        {changes.slice(0, MOST_SHOWN).map((change, place) => (
          <Text key={place} style={chip}>
            {change}
          </Text>
        ))}
        {more > 0 && (
          <Pressable role="button" hitSlop={10} onPress={onOpenLog}>
            <Text style={chip}>{`+${more}`}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}
