/*
 * Puts together the screen on which an adventure save is played. `useAdventurePlay` holds the
 * story, the page, the running turn and the look, and its result is handed on to the parts; the
 * screen itself keeps just the open sheet, the background focus and the picture being shown. Until
 * the save has arrived, a loading view with a retry takes the place of the story. Actions from the
 * sheets and dialogs go back into the same play object, whose new state then redraws the parts.
 */
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { View } from 'react-native';

import type { AccountUser } from '../model/accountUser';
import { isLayoutWidgetVisible } from '../model/playLayout';
import type { ReaderTarget } from '../model/readerTarget';
import type { ReadingDisplay } from '../model/readingDisplay';
import { ExportProgressModal } from '../ui/ExportProgressModal';
import { styles } from '../ui/styles';
import { ActionBar } from './ActionBar';
import { AdventureLogModal } from './AdventureLogModal';
import { AdventureReaderChrome } from './AdventureReaderChrome';
import { isLightSurface } from './lightSurface';
import { MilestoneCelebrationModal } from './MilestoneCelebrationModal';
import { PlayBackground } from './PlayBackground';
import { SaveLoading } from './SaveLoading';
import { StoryColumn } from './StoryColumn';
import { isOpenForAction } from './storyPage';
import { TimeSkipSheet } from './TimeSkipSheet';
import { useAdventurePlay } from './useAdventurePlay';

/**
 * Worlds may show their picture at full strength: then nobody could read the story over it. Light
 * paper turns grey even sooner.
 */
const mostBehindText = (isLight: boolean) => (isLight ? 0.12 : 0.3);

interface PlayScreenProps {
  target: ReaderTarget;
  user: AccountUser;
  readingPrefs: ReadingDisplay;
  onBack: () => void;
}

/** One save being played. */
export function PlayScreen({ target, user, readingPrefs, onBack }: PlayScreenProps) {
  const play = useAdventurePlay(target, user, readingPrefs);
  const { story, page, turn, look, echo, storyExport } = play;
  const { save } = story;
  const { theme, bgImageOpacity } = look.appearance;
  // While on, the picture is shown at nearly full strength and the action bar is hidden.
  const [backgroundFocus, setBackgroundFocus] = useState(false);
  // One value for both sheets, so the log and the time skip cannot be open together; undefined
  // means neither.
  const [sheet, setSheet] = useState<'log' | 'timeSkip'>();
  const closeSheet = () => setSheet(undefined);
  // The first in the queue is the one celebrated, and `dropMilestone` is what its continue button
  // calls. With three waiting, `remaining` is 2; an empty queue gives undefined and no dialog.
  const [milestone] = turn.milestoneQueue;
  // A page that is being written has no picture yet: the last one stays until then.
  const [picture, setPicture] = useState(look.backgroundUrl);
  // Setting state while rendering makes React render again at once, before the children, so the
  // old picture does not flash up after a turn. The comparison is needed: without it, this would
  // render without end.
  if (!turn.streaming && picture !== look.backgroundUrl) setPicture(look.backgroundUrl);
  const isLight = isLightSurface(theme.background);

  // Asks the world's layout whether a part is wanted. A layout that lists just the narrative and
  // the header, for example, gets no field for typing.
  const shows = (widget: string) => isLayoutWidgetVisible(save?.player_config, widget);
  // True once the save is loaded, its shown page is open for action and no turn is being written.
  // The story column and the action bar share this one value, so they cannot disagree about
  // whether the player may act.
  const actionsEnabled = save !== undefined && isOpenForAction(save) && !turn.streaming;
  // Later children lie above earlier ones, so the background has to come first. Its strength is
  // the world's own value with a ceiling: 0.8 becomes 0.3 on a dark theme and 0.12 on a light one,
  // while 0.1 stays as it is. The action bar also gives way to the time skip sheet, which sends a
  // custom action of its own.
  return (
    <View style={styles.advReaderShell}>
      <StatusBar style={isLight ? 'dark' : 'light'} />
      <PlayBackground
        theme={theme}
        backgroundUrl={shows('background') ? picture : ''}
        textureUrl={look.textureUrl}
        opacity={backgroundFocus ? 0.92 : Math.min(bgImageOpacity, mostBehindText(isLight))}
      />
      {save ? (
        <StoryColumn
          save={save}
          play={play}
          readingPrefs={readingPrefs}
          actionsEnabled={actionsEnabled}
          backgroundFocus={backgroundFocus}
          onSkipTime={() => setSheet('timeSkip')}
          onOpenLog={() => setSheet('log')}
        />
      ) : (
        <SaveLoading theme={theme} hasFailed={story.hasFailed} onRetry={story.reload} />
      )}
      {actionsEnabled && !backgroundFocus && sheet !== 'timeSkip' && shows('custom-input') && (
        <ActionBar play={play} readingPrefs={readingPrefs} />
      )}
      {shows('header-chrome') && (
        <AdventureReaderChrome
          theme={theme}
          balance={echo.balance}
          currentPage={save?.current_page ?? 0}
          totalPages={save?.turns.length ?? 0}
          jumpDisabled={story.busy}
          backgroundFocus={backgroundFocus}
          onBack={onBack}
          onShowPage={page.showPage}
          onToggleBackgroundFocus={() => setBackgroundFocus(!backgroundFocus)}
          onExport={() => void storyExport.exportStory(page.view?.title ?? '')}
        />
      )}
      <AdventureLogModal
        visible={sheet === 'log'}
        sessionId={target.sessionId}
        currentPage={save?.current_page ?? 0}
        onClose={closeSheet}
        onJump={page.showPage}
      />
      {sheet === 'timeSkip' && (
        <TimeSkipSheet
          theme={theme}
          onClose={closeSheet}
          onSkip={(action) => void turn.continueStory(action, 'custom')}
        />
      )}
      {milestone && (
        <MilestoneCelebrationModal
          item={milestone}
          remaining={turn.milestoneQueue.length - 1}
          theme={theme}
          onContinue={turn.dropMilestone}
          onExit={onBack}
        />
      )}
      <ExportProgressModal
        progress={storyExport.exportProgress}
        theme={theme}
        onCancel={storyExport.cancelExport}
      />
    </View>
  );
}
