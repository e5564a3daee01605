import { useEffect } from 'react';

import { adventureGetIllustrationStatus } from '../api/saveCalls';
import { withPage } from '../model/openSave';
import { firstText } from '../model/unknown';
import type { AdventureSave } from './useAdventureSave';

const FIRST_QUESTION_MS = 600;
const NEXT_QUESTION_MS = 2500;
const MOST_QUESTIONS = 8;

/**
 * Pictures are drawn after their page is written. Asks for that of the page on screen and puts it
 * into the save when it is there.
 */
export function useIllustration(saveId: string, story: AdventureSave, isWanted: boolean): void {
  const { save, busy, update } = story;
  const page = save?.turns[save.current_page];
  const lacksPicture = page && firstText(page.illustration_url, page.image_url) === '';
  const turnIndex =
    isWanted && !busy && lacksPicture ? (page.turn_index ?? save?.current_page) : undefined;

  useEffect(() => {
    if (turnIndex === undefined) return;
    return awaitIllustration(saveId, turnIndex, (illustration_url) =>
      update((old) => withPage(old, turnIndex, (turn) => ({ ...turn, illustration_url }))),
    );
  }, [saveId, turnIndex, update]);
}

/** Asks while the picture is being drawn, but not for ever. Returns the way to stop. */
function awaitIllustration(
  saveId: string,
  turnIndex: number,
  take: (url: string) => void,
): () => void {
  let questions = 0;
  let isWanted = true;
  let timer = setTimeout(ask, FIRST_QUESTION_MS);

  async function ask(): Promise<void> {
    questions += 1;
    const answer = await adventureGetIllustrationStatus(saveId, turnIndex).catch(() => undefined);
    if (!isWanted || !answer) return;
    if (answer.illustration_url !== '') take(answer.illustration_url);
    else if (answer.status === 'pending' && questions < MOST_QUESTIONS) {
      timer = setTimeout(ask, NEXT_QUESTION_MS);
    }
  }

  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
}
