import { resolveVisibleAdventureProse } from '../model/adventureProse';
import { createObservedText, type ObservedText } from './observedText';

/** Faster than the eye asks for, and slow enough for a cheap phone to draw in between. */
const HAND_ON_MS = 50;

/** The page that the server is writing, as far as it can be read. */
export interface PageText extends ObservedText {
  append: (piece: string) => void;
  clear: () => void;
}

/**
 * Stands between the stream and the page's view. The first piece shows at once; after that the text
 * is handed on every 50 ms, however many pieces come.
 */
export function createPageText(): PageText {
  const { read, subscribe, write } = createObservedText();
  let written = '';
  let hasNews = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function handOn() {
    timer = undefined;
    if (!hasNews) return;
    hasNews = false;
    timer = setTimeout(handOn, HAND_ON_MS);
    write(resolveVisibleAdventureProse(written));
  }

  return {
    read,
    subscribe,
    append(piece) {
      written += piece;
      hasNews = true;
      if (timer === undefined) handOn();
    },
    clear() {
      clearTimeout(timer);
      timer = undefined;
      written = '';
      hasNews = false;
      write('');
    },
  };
}
