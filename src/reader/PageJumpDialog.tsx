/*
 * Asks for a page number and hands a valid one to the caller. The typed text and the error message
 * are its own state, while the page range comes in as props. The Go button and the keyboard's
 * submit key both run `submitJump`, which either closes the dialog and jumps or shows why it did
 * not.
 */
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import type { ReadingTheme } from '../model/readingThemes';
import { numberFrom } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { radii, spacing } from '../theme/tokens';
import { isLightSurface } from './lightSurface';
import { ThemedButton } from './ThemedButton';
import { ThemedDialog } from './ThemedDialog';

interface PageJumpDialogProps {
  theme: ReadingTheme;
  /** From 0, as everywhere; only the player counts from 1. */
  currentPage: number;
  totalPages: number;
  /**
   * Called with a page counted from 0, after the range has been checked.
   */
  onPageJump: (page: number) => void;
  onClose: () => void;
}

export function PageJumpDialog({
  theme,
  currentPage,
  totalPages,
  onPageJump,
  onClose,
}: PageJumpDialogProps) {
  // Starts with the current page as the player counts it: page 0 shows as 1. The field selects its
  // text on focus, so typing replaces that number.
  const [text, setText] = useState(String(currentPage + 1));
  const [error, setError] = useState('');
  const title = t('跳转页码', 'Jump to page');

  // A refused number leaves the dialog open, and the field keeps its focus because `blurOnSubmit`
  // is off, so the player can correct it at once.
  function submitJump() {
    // Text without a readable number becomes 0, which lies below the range and is refused like any
    // other wrong number.
    const number = numberFrom(text) ?? 0;
    // With 12 pages, 1 and 12 pass, while 0, 13 and 2.5 are refused. The integer check matters
    // because the numeric input mode merely suggests a keyboard and does not filter what is typed.
    if (Number.isInteger(number) && number >= 1 && number <= totalPages) {
      // Closes first, so that the jump is the last thing the caller hears. A typed 12 is then
      // handed over as page 11.
      onClose();
      onPageJump(number - 1);
      return;
    }
    setError(
      t(`请输入 1 到 ${totalPages} 之间的整数。`, `Enter a whole number from 1 to ${totalPages}.`),
    );
  }

  return (
    <ThemedDialog title={title} theme={theme} onClose={onClose} style={styles.card}>
      <Text role="heading" style={[styles.title, { color: theme.chromeText }]}>
        {title}
      </Text>
      <View style={styles.row}>
        <TextInput
          aria-label={title}
          autoFocus
          selectTextOnFocus
          value={text}
          onChangeText={(value) => {
            // Any edit takes the old message away, since it spoke of a number that is no longer in
            // the field.
            setText(value);
            setError('');
          }}
          placeholder={`1-${totalPages}`}
          placeholderTextColor={theme.textMuted}
          inputMode="numeric"
          returnKeyType="go"
          blurOnSubmit={false}
          onSubmitEditing={submitJump}
          style={[
            styles.field,
            {
              borderColor: theme.inputBorder,
              backgroundColor: theme.inputBg,
              color: theme.inputText,
              outlineColor: theme.accent,
            },
          ]}
        />
        <ThemedButton label={t('跳转', 'Go')} theme={theme} filled onPress={submitJump} />
      </View>
      {error !== '' && (
        <Text
          role="alert"
          style={[
            styles.error,
            { color: isLightSurface(theme.background) ? '#b3362d' : '#ef8a82' },
          ]}
        >
          {error}
        </Text>
      )}
    </ThemedDialog>
  );
}

const styles = makeLiveStyles(() => ({
  card: {
    width: '100%',
    maxWidth: 320,
    gap: 12,
    padding: spacing.lg,
    borderRadius: radii.lg,
  },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  row: { flexDirection: 'row', gap: 10 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderRadius: radii.md,
    fontSize: 17,
    fontWeight: '700',
  },
  error: { fontSize: 13, lineHeight: 19 },
}));
