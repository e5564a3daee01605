import { useEffect, useState } from 'react';

import { adventureGetSessionTurn } from '../api/saveCalls';
import { t } from '../locale/text';
import { adventureTurnProse } from '../model/adventureProse';
import type { AdventureTurn } from '../model/adventureSession';
import { withPage, withPageShown } from '../model/openSave';
import type { ReaderTarget } from '../model/readerTarget';
import { normalizeAdventureReader, type AdventureView } from '../model/readerView';
import type { AdventureSave } from './useAdventureSave';

export interface ShownPage {
  /** Missing until the save has been read. */
  view?: AdventureView;
  /** Turns to a page, from 0; not while a turn or rollback is under way. */
  showPage: (page: number) => void;
}

/** The page on screen. Earlier pages may come without their text; it is fetched when they show. */
export function useShownPage(story: AdventureSave, { sessionId, title }: ReaderTarget): ShownPage {
  const { save, readings, update } = story;
  const page = save?.turns[save.current_page];
  const lacksText = page !== undefined && !page._placeholder && adventureTurnProse(page) === '';
  const turnIndex = lacksText ? (page.turn_index ?? save?.current_page) : undefined;
  const [fetched, setFetched] = useState<{ turnIndex: number; hasFailed: boolean }>();

  useEffect(() => {
    if (turnIndex === undefined) return;
    let isShown = true;
    const settle = (hasFailed: boolean) => {
      if (isShown) setFetched({ turnIndex, hasFailed });
    };
    adventureGetSessionTurn(sessionId, turnIndex).then(
      (text) => {
        // Also for a page that was left meanwhile: it need not be fetched again.
        update((old) => withPage(old, turnIndex, (turn) => withText(turn, text)));
        settle(false);
      },
      () => settle(true),
    );
    return () => {
      isShown = false;
    };
  }, [sessionId, turnIndex, readings, update]);

  function showPage(index: number): void {
    if (story.busy) return;
    setFetched(undefined);
    update((old) => withPageShown(old, index));
  }

  const view = save && normalizeAdventureReader(save, { title });
  if (!view || turnIndex === undefined) return { view, showPage };
  const isLoading = fetched?.turnIndex !== turnIndex;
  if (!isLoading && !fetched.hasFailed) return { view, showPage };
  const body = isLoading
    ? t('剧情加载中…', 'Loading story…')
    : t('剧情内容加载失败，请稍后重试。', 'Story failed to load. Please try again.');
  return { view: { ...view, body, choices: [] }, showPage };
}

/** A page that has its text by now is newer than the answer. */
const withText = (turn: AdventureTurn, answer: AdventureTurn): AdventureTurn =>
  adventureTurnProse(turn) === '' ? { ...turn, ...answer } : turn;
