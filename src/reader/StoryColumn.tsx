import { useLayoutEffect, useRef } from 'react';
import { Keyboard, ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import { formatEchoAmount } from '../model/echoCosts';
import type { OpenSave } from '../model/openSave';
import { isLayoutWidgetVisible } from '../model/playLayout';
import type { ReadingDisplay } from '../model/readingDisplay';
import { formatTurnChanges } from '../model/turnChanges';
import { trimmedText } from '../model/unknown';
import { styles } from '../ui/styles';
import { accentInk } from './accentInk';
import { Narrative } from './Narrative';
import { PastChoice } from './PastChoice';
import { RewriteButton } from './RewriteButton';
import { StoryChoices } from './StoryChoices';
import { shownTurn } from './storyPage';
import { TurnChanges } from './TurnChanges';
import type { AdventurePlay } from './useAdventurePlay';

interface StoryColumnProps {
  save: OpenSave;
  play: AdventurePlay;
  readingPrefs: ReadingDisplay;
  /** The page waits for an action of the player. */
  actionsEnabled: boolean;
  /** The picture behind the story is being looked at. */
  backgroundFocus: boolean;
  onSkipTime: () => void;
  onOpenLog: () => void;
}

/** The page of an adventure: its story, what the turn has changed, and the ways on. */
export function StoryColumn(props: StoryColumnProps) {
  const { save, play, readingPrefs, actionsEnabled, backgroundFocus, onSkipTime } = props;
  const { balance, lowBalance } = play.echo;
  const { theme } = play.look.appearance;
  const scroll = useChoicesAfterFailure(save.current_page, play.turn.streaming);
  return (
    <ScrollView
      // Every page begins at its first line.
      key={save.current_page}
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      // The last choices can be pulled up from the edge of the screen.
      contentContainerStyle={[styles.advReaderScroll, { paddingBottom: actionsEnabled ? 128 : 48 }]}
    >
      {lowBalance && !backgroundFocus && (
        <View style={[styles.balanceBanner, { borderColor: theme.accent }]}>
          <Text style={[styles.balanceBannerText, { color: accentInk(theme) }]}>
            {t(
              `回响余额偏低（${formatEchoAmount(balance)}）`,
              `Low Echo balance (${formatEchoAmount(balance)})`,
            )}
          </Text>
        </View>
      )}
      {isLayoutWidgetVisible(save.player_config, 'narrative') && (
        <Narrative
          save={save}
          play={play}
          readingPrefs={readingPrefs}
          backgroundFocus={backgroundFocus}
          onSkipTime={actionsEnabled ? onSkipTime : undefined}
        />
      )}
      {!backgroundFocus && !play.turn.streaming && <AfterStory {...props} />}
    </ScrollView>
  );
}

/** A turn that has failed leads back to where it began: the choices, at the end of the page. */
function useChoicesAfterFailure(page: number, streaming: boolean) {
  const scroll = useRef<ScrollView>(null);
  const pageBeingWritten = useRef(-1);
  useLayoutEffect(() => {
    if (!streaming && page < pageBeingWritten.current) {
      scroll.current?.scrollToEnd({ animated: false });
    }
    pageBeingWritten.current = streaming ? page : -1;
  }, [page, streaming]);
  return scroll;
}

/** What stands below a finished page. */
function AfterStory({ save, play, readingPrefs, actionsEnabled, onOpenLog }: StoryColumnProps) {
  const { theme } = play.look.appearance;
  const page = shownTurn(save);
  const pastInput = trimmedText(page?.user_input);
  const changes = formatTurnChanges(page?.log_entry);
  const shows = (widget: string) => isLayoutWidgetVisible(save.player_config, widget);
  const isFixed = save.turns.length === 1 && Boolean(save.latest_rewrite_unavailable_reason);
  return (
    <>
      {shows('narrative') && changes.length > 0 && (
        <TurnChanges changes={changes} isNow={actionsEnabled} theme={theme} onOpenLog={onOpenLog} />
      )}
      {pastInput !== '' && (
        <PastChoice
          input={pastInput}
          disabled={play.story.busy}
          theme={theme}
          onChooseAgain={() => void play.rollbackToPage(save.current_page)}
        />
      )}
      {actionsEnabled && shows('choices') && (
        <StoryChoices save={save} play={play} readingPrefs={readingPrefs} />
      )}
      {actionsEnabled && save.turns.length > 0 && !isFixed && <RewriteButton play={play} />}
    </>
  );
}
