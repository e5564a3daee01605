import { useEffect, useState } from 'react';

import { DEFAULT_READING_DISPLAY, type ReadingDisplay } from '../model/readingDisplay';
import {
  DEFAULT_ADVENTURE_CHROME_PREFS,
  loadAdventureChromePrefs,
  loadReadingDisplay,
  saveAdventureChromePrefs,
  saveReadingDisplay,
  type AdventureChromePrefs,
} from './readerPreferences';

export interface ReaderPreferences {
  readingPrefs: ReadingDisplay;
  changeReadingPrefs: (change: Partial<ReadingDisplay>) => void;
  chromePrefs: AdventureChromePrefs;
  changeChromePrefs: (prefs: AdventureChromePrefs) => void;
}

/** How this player likes to read, on this device. Belongs to the screen, not to one save. */
export function useReaderPreferences(): ReaderPreferences {
  const [display, setDisplay] = useState<ReadingDisplay>();
  const [chromePrefs, setChromePrefs] = useState(DEFAULT_ADVENTURE_CHROME_PREFS);

  useEffect(() => {
    loadReadingDisplay().then(setDisplay, () => setDisplay(DEFAULT_READING_DISPLAY));
    void loadAdventureChromePrefs().then(setChromePrefs);
  }, []);

  return {
    readingPrefs: display ?? DEFAULT_READING_DISPLAY,
    changeReadingPrefs(change) {
      // The defaults must not be written over a stored display that is still being read.
      if (!display) return;
      const changed = { ...display, ...change };
      setDisplay(changed);
      saveReadingDisplay(changed).catch(() => undefined);
    },
    chromePrefs,
    changeChromePrefs(prefs) {
      setChromePrefs(prefs);
      void saveAdventureChromePrefs(prefs);
    },
  };
}
