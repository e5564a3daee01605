/*
 * Lets the player write an action of their own and send it as the next turn. The text lives in the
 * shared draft, not in this component: the field writes each change there, and the turn is started
 * without being handed the text. Drawing depends on the draft only through whether it is blank, so
 * typing stays cheap. When the draft is emptied elsewhere, a subscription clears the field, which
 * would otherwise keep its old text.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import { ADV_CUSTOM_INPUT_MAX_CHARS } from '../model/playerActionDisplay';
import {
  READING_TEXT_ALLOW_FONT_SCALING,
  scaledReadingFontSize,
  type ReadingDisplay,
} from '../model/readingDisplay';
import { positiveNumber } from '../model/unknown';
import { growingField } from '../platform/growingField';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { EchoCost } from '../ui/echoIcons';
import { styles } from '../ui/styles';
import { inkOnAccent } from './accentInk';
import type { AdventurePlay } from './useAdventurePlay';
import { useKeyboardMetrics } from './useKeyboardMetrics';

interface ActionBarProps {
  play: AdventurePlay;
  readingPrefs: ReadingDisplay;
}

/**
 * The height of the field with one line in it. It serves both as the style's minimum and in the
 * sum for the vertical padding, so the two can't drift apart.
 */
const MIN_HEIGHT = 48;

/** Where the player types an action that the page does not offer. */
export function ActionBar({ play, readingPrefs }: ActionBarProps) {
  const { draft, turn, price, story, look } = play;
  const { theme, widgets } = look.appearance;
  // Radius and border width are taken out so that they have defaults and the padding can allow for
  // the border. What remains in `creators` is laid under the theme's colours and the computed font
  // size, which therefore win over the creator's values.
  const { borderRadius = 14, borderWidth = 1, ...creators } = widgets.input ?? {};
  const field = useRef<TextInput>(null);
  // The snapshot is a boolean, so a key press redraws the bar only when the text turns from blank
  // to not blank or back. Spaces alone count as blank.
  const isBlank = useSyncExternalStore(draft.subscribe, () => draft.read().trim() === '');
  const [isFocused, setFocused] = useState(false);
  const { contentPad } = useKeyboardMetrics();
  const disabled = story.busy || isBlank;
  // The creator's size, or 15 where there is no usable one, is the base that the reader's
  // preferences then scale.
  const fontSize = scaledReadingFontSize(readingPrefs, positiveNumber(creators.fontSize) ?? 15);
  // Rounded to whole units, as the padding is worked out from it: size 15 gives 21, and (48 - 21)
  // / 2 - 1 = 12.5 above and below. With the line and a border of 1 on each side that makes 48
  // again.
  const lineHeight = Math.round(fontSize * 1.4);
  const placeholder = t('或者输入自定义行动…', 'Or type a custom action…');

  // The turn that has taken the text along empties the draft.
  useEffect(() => draft.subscribe(() => draft.read() === '' && field.current?.clear()), [draft]);

  // Shared by the button and the keyboard's send key. The key knows nothing of the button's
  // `disabled`, so the check has to stand here too, or a blank text or a second turn during a busy
  // one could be sent.
  function submit() {
    if (!disabled) void turn.continueStory(undefined, 'custom');
  }

  return (
    <View
      style={[
        styles.advReaderBottomBar,
        {
          // Another field's keyboard lifts nothing here.
          paddingBottom: 8 + (isFocused ? contentPad : 0),
          borderTopColor: theme.chromeBorder,
          backgroundColor: theme.chromeBg || theme.background,
        },
      ]}
    >
      <TextInput
        aria-label={placeholder}
        ref={field}
        // The field keeps its text by itself: no key waits for a drawing.
        defaultValue={draft.read()}
        onChangeText={draft.write}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        maxLength={ADV_CUSTOM_INPUT_MAX_CHARS}
        placeholder={placeholder}
        placeholderTextColor={theme.textMuted}
        allowFontScaling={READING_TEXT_ALLOW_FONT_SCALING}
        multiline
        blurOnSubmit
        returnKeyType="send"
        onSubmitEditing={submit}
        style={[
          ownStyles.field,
          growingField,
          creators,
          {
            borderRadius,
            borderWidth,
            borderColor: theme.inputBorder,
            backgroundColor: theme.inputBg,
            color: theme.inputText,
            outlineColor: theme.accent,
            fontSize,
            lineHeight,
            // One line stands in the middle of the field, whatever its size.
            paddingVertical: (MIN_HEIGHT - lineHeight) / 2 - borderWidth,
          },
        ]}
      />
      <Pressable
        role="button"
        aria-disabled={disabled}
        disabled={disabled}
        onPress={submit}
        style={({ pressed }) => [
          styles.advInputSend,
          widgets.sendButton,
          { backgroundColor: theme.accent },
          pressed && styles.pressed,
          disabled && ownStyles.disabled,
        ]}
      >
        <Text style={[styles.advInputSendText, { color: inkOnAccent(theme) }]}>
          {t('确认', 'Go')}
        </Text>
        <EchoCost amount={price.echoCost} size={10} color={inkOnAccent(theme)} />
      </Pressable>
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: MIN_HEIGHT,
    maxHeight: 132,
    paddingHorizontal: spacing.md,
    textAlignVertical: 'center',
  },
  disabled: { opacity: 0.45 },
}));
