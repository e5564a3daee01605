import { useMemo } from 'react';
import { View } from 'react-native';

import { t } from '../locale/text';
import type { OpenSave } from '../model/openSave';
import { resolveReadingProseTypography, type ReadingDisplay } from '../model/readingDisplay';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { styles } from '../ui/styles';
import { useObservedText } from './observedText';
import { PageBadges } from './PageBadges';
import { locationLabel } from './storyPage';
import { StoryProse } from './StoryProse';
import type { AdventurePlay } from './useAdventurePlay';
import { WritingCard } from './WritingCard';

interface NarrativeProps {
  save: OpenSave;
  play: AdventurePlay;
  readingPrefs: ReadingDisplay;
  /** The picture behind the story is being looked at, and the story steps back. */
  backgroundFocus: boolean;
  /** Missing while the page takes no action. */
  onSkipTime?: () => void;
}

/** The story of the page. While the page is being written only this follows its text. */
export function Narrative(props: NarrativeProps) {
  const { save, play, readingPrefs, backgroundFocus, onSkipTime } = props;
  const { appearance } = play.look;
  const { theme, widgets, useNarrativeCard } = appearance;
  const { streaming, refining, pageText } = play.turn;
  const written = useObservedText(pageText);
  const body = streaming ? written : (play.page.view?.body ?? '');
  const { narrativeText } = widgets;
  const proseStyle = useMemo(
    () => ({
      ...styles.advReaderText,
      ...narrativeText,
      ...resolveReadingProseTypography(readingPrefs, narrativeText),
      color: theme.text,
    }),
    [narrativeText, readingPrefs, theme.text],
  );
  const faded = backgroundFocus && ownStyles.faded;

  if (body === '') {
    return (
      <View style={faded}>
        <WritingCard theme={theme} />
      </View>
    );
  }

  const card = [
    styles.advNarrativeCard,
    widgets.narrativeCard,
    // A filled card would hide the very picture that is being looked at.
    backgroundFocus
      ? ownStyles.clearCard
      : { borderColor: theme.panelBorder, backgroundColor: theme.panelBg },
  ];
  const status = refining
    ? t('正在优化本回合…', 'Refining this turn...')
    : t('写作中…', 'Writing…');
  return (
    <View style={useNarrativeCard ? card : styles.advNarrativePlain}>
      <PageBadges
        appearance={appearance}
        place={locationLabel(save)}
        status={streaming ? status : undefined}
        onSkipTime={onSkipTime}
      />
      <View style={faded}>
        <StoryProse text={body} style={proseStyle} />
      </View>
    </View>
  );
}

const ownStyles = makeLiveStyles(() => ({
  faded: { opacity: 0.12 },
  clearCard: { borderColor: 'transparent', backgroundColor: 'transparent' },
}));
