/*
 * Stores raw strings under the device keys and checks what the loaders make of them, including
 * broken JSON and values of the wrong type. Expected displays are laid over the defaults, so a row
 * names only what differs.
 */
import { DEFAULT_READING_DISPLAY } from '../model/readingDisplay';
import { keyValueStore } from '../platform/keyValueStore';
import { loadAdventureChromePrefs, loadReadingDisplay } from './readerPreferences';

const DISPLAY = 'sorbix.reader.display';
const SCALE = 'sorbix.reader.fontScale';

// A stored font_size wins even when unknown: the scale of 2 would otherwise give 'xl'. Without one
// the scale decides: 1.1 lies between 1.08 and 1.2, hence 'lg'. A missing or unreadable scale
// counts as 1, which gives 'md', so those rows rely on that being the default.
test.each([
  ['nothing stored', {}, {}],
  ['no JSON', { [DISPLAY]: '{' }, {}],
  [
    'an unknown size, which still counts as chosen',
    { [DISPLAY]: '{"theme":"night","font_size":"huge"}', [SCALE]: '2' },
    { theme: 'night' },
  ],
  [
    'the size of older versions',
    { [DISPLAY]: '{"theme":"paper"}', [SCALE]: '1.1' },
    { theme: 'paper', font_size: 'lg' },
  ],
  ['a small old size', { [SCALE]: '0.92' }, { font_size: 'sm' }],
  ['a large old size', { [SCALE]: '1.2' }, { font_size: 'xl' }],
  ['an old size that is no number', { [SCALE]: 'big' }, {}],
])('the reading display comes from the device: %s', async (_what, stored, display) => {
  await keyValueStore.setItems(stored);
  expect(await loadReadingDisplay()).toEqual({ ...DEFAULT_READING_DISPLAY, ...display });
});

test.each([
  ['{"hideProtagonistCard":true,"x":1}', true],
  ['{"hideProtagonistCard":"true"}', false],
  ['[]', false],
  ['{', false],
])(
  'the protagonist card is hidden only by a clear word: %s',
  async (stored, hideProtagonistCard) => {
    await keyValueStore.setItem('sorbix.reader.adventure_chrome', stored);
    expect(await loadAdventureChromePrefs()).toEqual({ hideProtagonistCard });
  },
);
