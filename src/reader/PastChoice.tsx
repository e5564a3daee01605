/*
 * Shows the answer given on an earlier page together with a button for choosing again from there.
 * It holds no state and does not go back by itself: a press is passed to `onChooseAgain`, and the
 * caller says through `disabled` when that is not possible.
 */
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { formatPlayerActionForDisplay } from '../model/playerActionDisplay';
import type { ReadingTheme } from '../model/readingThemes';
import { styles } from '../ui/styles';
import { accentInk } from './accentInk';

interface PastChoiceProps {
  /**
   * The action as it is stored. It is put into a readable form for display, and where the
   * formatter returns null or undefined, the stored text itself is shown.
   */
  input: string;
  disabled: boolean;
  theme: ReadingTheme;
  onChooseAgain: () => void;
}

/** How the player has answered a page, and the way back to that moment. */
export function PastChoice({ input, disabled, theme, onChooseAgain }: PastChoiceProps) {
  return (
    <View
      style={[
        styles.advPastChoice,
        { borderColor: theme.choiceBorder, backgroundColor: theme.choiceBg },
      ]}
    >
      <Text style={[styles.advPastChoiceLabel, { color: theme.textMuted }]}>
        {t('你的选择', 'Your choice')}
      </Text>
      <Text style={[styles.advPastChoiceText, { color: theme.choiceText }]}>
        {formatPlayerActionForDisplay(input) ?? input}
      </Text>
      <Pressable
        role="button"
        aria-disabled={disabled}
        disabled={disabled}
        onPress={onChooseAgain}
        style={({ pressed }) => [styles.advPastChoiceRollback, pressed && styles.pressed]}
      >
        <Text style={[styles.advPastChoiceRollbackText, { color: accentInk(theme) }]}>
          {t('↩ 从这里重新选择', '↩ Choose again from here')}
        </Text>
      </Pressable>
    </View>
  );
}
