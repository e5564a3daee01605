import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { OpenSave } from '../model/openSave';
import {
  READING_TEXT_ALLOW_FONT_SCALING,
  scaledReadingFontSize,
  type ReadingDisplay,
} from '../model/readingDisplay';
import { positiveNumber } from '../model/unknown';
import type { WidgetStyle } from '../model/widgetStyles';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { EchoCost } from '../ui/echoIcons';
import { styles } from '../ui/styles';
import { shownTurn } from './storyPage';
import type { AdventurePlay } from './useAdventurePlay';

interface StoryChoicesProps {
  save: OpenSave;
  play: AdventurePlay;
  readingPrefs: ReadingDisplay;
}

/** The ways on that the page offers. */
export function StoryChoices({ save, play, readingPrefs }: StoryChoicesProps) {
  const { theme, widgets } = play.look.appearance;
  const { choices = [], isPending = false } = play.page.view ?? {};
  const { busy } = play.story;
  if (choices.length === 0 && !isPending) return null;

  const showsHints = save.branch_prediction_enabled ?? save.settings?.branch_prediction_enabled;
  const hints = showsHints ? (shownTurn(save)?.choice_hints ?? []) : [];
  const fontSize = scaledReadingFontSize(
    readingPrefs,
    positiveNumber(widgets.choiceText?.fontSize) ?? 15,
  );
  const lettering = [
    styles.choiceText,
    widgets.choiceText,
    { color: theme.choiceText, fontSize, lineHeight: Math.round(fontSize * 1.45) },
  ];
  const hintSize = Math.max(11, Math.round(fontSize * 0.8));
  const hintLettering = { color: theme.textMuted, fontSize: hintSize, lineHeight: hintSize * 1.5 };
  const row = [
    styles.advChoiceRow,
    widgets.choiceRow,
    choiceRowShape(widgets.choiceRow),
    { borderColor: theme.choiceBorder, backgroundColor: theme.choiceBg },
  ];

  const ways: { text: string; hint?: string; input: string }[] = [
    ...choices.map((text, place) => ({ text, hint: hints[place], input: text })),
    ...(isPending ? [{ text: t('续写', 'Resume'), input: '' }] : []),
  ];
  return (
    <View style={[styles.advChoiceSection, widgets.choiceSection]}>
      <Text
        role="heading"
        style={[
          styles.advChoiceSectionLabel,
          { color: widgets.choiceSectionLabel?.color ?? theme.textMuted },
        ]}
      >
        {t('选择你的行动', 'Choose your action')}
      </Text>
      {ways.map(({ text, hint, input }, place) => (
        <Pressable
          key={place}
          role="button"
          aria-disabled={busy}
          disabled={busy}
          onPress={() => void play.turn.continueStory(input)}
          style={({ pressed }) => [row, pressed && { borderColor: theme.accent }]}
        >
          <View style={ownStyles.words}>
            <Text allowFontScaling={READING_TEXT_ALLOW_FONT_SCALING} style={lettering}>
              {text}
            </Text>
            {Boolean(hint) && <Text style={hintLettering}>{hint}</Text>}
          </View>
          <EchoCost amount={play.price.echoCost} />
        </Pressable>
      ))}
    </View>
  );
}

/** A creator may make the rows wider inside, never too tight for a finger. */
function choiceRowShape(creators: WidgetStyle = {}) {
  const { borderWidth = 1, borderRadius = 12, padding = 14 } = creators;
  return {
    borderWidth,
    borderRadius,
    paddingVertical: Math.max(14, creators.paddingVertical ?? padding),
    paddingHorizontal: Math.max(14, creators.paddingHorizontal ?? padding),
  };
}

const ownStyles = makeLiveStyles(() => ({
  words: { flex: 1, minWidth: 0, gap: 3 },
}));
