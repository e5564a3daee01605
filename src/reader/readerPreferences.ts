import { normalizeReadingDisplay, type ReadingDisplay } from '../model/readingDisplay';
import { clamp, isRecord, numberFrom } from '../model/unknown';
import { keyValueStore } from '../platform/keyValueStore';

/** What the reader keeps on the device, for every save and novel alike. */

const DISPLAY_KEY = 'sorbix.reader.display';
const CHROME_KEY = 'sorbix.reader.adventure_chrome';
/** The text size of older versions; only read. */
const FONT_SCALE_KEY = 'sorbix.reader.fontScale';

/** Fails when the store does: nothing may then be written over what it holds. */
export async function loadReadingDisplay(): Promise<ReadingDisplay> {
  const stored = parsed(await keyValueStore.getItem(DISPLAY_KEY));
  const display = normalizeReadingDisplay(stored);
  if (isRecord(stored) && 'font_size' in stored) return display;
  return { ...display, font_size: fontSizeOfScale(await loadReaderFontScale()) };
}

export const saveReadingDisplay = (display: ReadingDisplay): Promise<void> =>
  keyValueStore.setItem(DISPLAY_KEY, JSON.stringify(normalizeReadingDisplay(display)));

async function loadReaderFontScale(): Promise<number> {
  const stored = await keyValueStore.getItem(FONT_SCALE_KEY).catch(() => null);
  return clamp(numberFrom(stored) ?? 1, 0.88, 1.24);
}

function fontSizeOfScale(scale: number): ReadingDisplay['font_size'] {
  if (scale <= 0.92) return 'sm';
  if (scale >= 1.2) return 'xl';
  return scale >= 1.08 ? 'lg' : 'md';
}

export interface AdventureChromePrefs {
  hideProtagonistCard: boolean;
}

export const DEFAULT_ADVENTURE_CHROME_PREFS: AdventureChromePrefs = { hideProtagonistCard: false };

export const normalizeAdventureChromePrefs = (value: unknown): AdventureChromePrefs => ({
  hideProtagonistCard: isRecord(value) && value.hideProtagonistCard === true,
});

/** Never fails. */
export const loadAdventureChromePrefs = async (): Promise<AdventureChromePrefs> =>
  normalizeAdventureChromePrefs(parsed(await keyValueStore.getItem(CHROME_KEY).catch(() => null)));

/** Never fails: the choice then holds until the reader closes. */
export const saveAdventureChromePrefs = (prefs: AdventureChromePrefs): Promise<void> =>
  keyValueStore
    .setItem(CHROME_KEY, JSON.stringify(normalizeAdventureChromePrefs(prefs)))
    .catch(() => undefined);

function parsed(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}
