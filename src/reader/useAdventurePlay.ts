import { useState } from 'react';

import type { AccountUser } from '../model/accountUser';
import type { ReaderTarget } from '../model/readerTarget';
import type { ReadingDisplay } from '../model/readingDisplay';
import { createObservedText, type EditableText } from './observedText';
import { useAdventureSave, type AdventureSave } from './useAdventureSave';
import { useEchoBalance, type EchoBalance } from './useEchoBalance';
import { useIllustration } from './useIllustration';
import { useRollback } from './useRollback';
import { useShownPage, type ShownPage } from './useShownPage';
import { useStoryExport, type StoryExport } from './useStoryExport';
import { hasPictures, useStoryLook, type StoryLook } from './useStoryLook';
import { useTurnLoop, type TurnLoop } from './useTurnLoop';
import { useTurnPrice, type TurnPrice } from './useTurnPrice';

/** All that the play screen draws from and calls. */
export interface AdventurePlay {
  story: AdventureSave;
  page: ShownPage;
  turn: TurnLoop;
  price: TurnPrice;
  echo: EchoBalance;
  look: StoryLook;
  storyExport: StoryExport;
  /** The typed action. Only its field follows it: typing must not draw the story anew. */
  draft: EditableText;
  rollbackToPage: (page: number) => Promise<void>;
}

/** One save, open for play. Its component takes the save's id as `key`: another save starts afresh. */
export function useAdventurePlay(
  target: ReaderTarget,
  user: AccountUser,
  display: ReadingDisplay,
): AdventurePlay {
  const { sessionId: saveId } = target;
  const [draft] = useState(createObservedText);
  const story = useAdventureSave(saveId, user);
  const { save } = story;
  const echo = useEchoBalance(user);
  const price = useTurnPrice(save);
  const turn = useTurnLoop({ saveId, story, draft, echo, price });
  const page = useShownPage(story, target);
  const look = useStoryLook(save, display, page.view?.imageUrl ?? '');
  const showsPictures = ['author', 'generated'].includes(display.background_source);
  useIllustration(saveId, story, showsPictures && hasPictures(save));
  const rollbackToPage = useRollback(saveId, story, draft);
  const storyExport = useStoryExport(target);

  return { story, page, turn, price, echo, look, storyExport, draft, rollbackToPage };
}
