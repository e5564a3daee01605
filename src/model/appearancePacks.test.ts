/*
 * Checks how a stored play configuration ends up as a look: the layout name is read, a pack is
 * chosen by its own name or by that layout, and the pack is laid over a play. The tests that apply
 * a pack share one play, so it must not be changed in place.
 */
import {
  applyNativeAppearancePack,
  resolveNativeAppearancePackId,
  type StyledPlay,
} from './appearancePacks';
import { READING_THEMES } from './readingThemes';
import { normalizeShellPreset } from './shellPresets';

// Blanks around a name are ignored but its case counts, so "Three-Column" ends in the card flow
// just as a missing value does.
test.each([
  ['immersive-default', 'immersive-bottom'],
  [' three-column ', 'three-column'],
  ['Three-Column', 'mobile-card-flow'],
  [undefined, 'mobile-card-flow'],
])('the stored layout %j reads as %s', (stored, preset) => {
  expect(normalizeShellPreset(stored)).toBe(preset);
});

// The name "toString" is one that plain objects inherit: a lookup by key would find a function
// there instead of falling back to the layout.
test.each([
  ['a missing configuration has none', null, undefined],
  ['a card-flow world has none', { meta: { origin: 'custom' } }, undefined],
  [
    'a card-flow preset has the gold cards',
    { meta: { origin: 'preset' } },
    'official-xianxia-gold-cards',
  ],
  [
    'a three-column world has the glass',
    { shell: { preset: 'three-column' } },
    'official-quickwear-glass',
  ],
  [
    'the one that is named goes first',
    { meta: { preset_id: ' native-plain-starter ' }, shell: { preset: 'three-column' } },
    'native-plain-starter',
  ],
  [
    'an unknown name does not count',
    { meta: { preset_id: 'toString' }, shell: { preset: 'immersive-default' } },
    'official-immersive-default',
  ],
])('appearance pack: %s', (_promise, config, packId) => {
  expect(resolveNativeAppearancePackId(config)).toBe(packId);
});

/**
 * Layout, opacity and corner radius all differ from the gold pack's, so a value that was not
 * replaced shows up.
 */
const play: StyledPlay = {
  theme: READING_THEMES.paper,
  widgets: { choiceRow: { color: 'red', borderRadius: 4 }, choiceText: { color: 'blue' } },
  shellPreset: 'three-column',
  bgImageOpacity: 1,
};

test('a pack wins field by field and brings its own layout', () => {
  const packed = applyNativeAppearancePack('official-xianxia-gold-cards', play);
  // Extra fields are allowed here, so the widgets that only the pack styles need no mention. The
  // red stays because the pack sets no colour for choice rows.
  expect(packed).toMatchObject({
    theme: { accent: '#d4af37', panelBorder: 'rgba(212,175,55,0.45)', text: play.theme.text },
    widgets: { choiceRow: { color: 'red', borderRadius: 16 }, choiceText: { color: 'blue' } },
    shellPreset: 'mobile-card-flow',
    bgImageOpacity: 0.24,
    useNarrativeCard: true,
  });
});

test('the plain pack leaves the colours alone', () => {
  expect(applyNativeAppearancePack('native-plain-starter', play).theme).toEqual(play.theme);
});

test('without a pack the story sits on a card only when the creator styled one', () => {
  const styled = { ...play, widgets: { narrativeCard: { padding: 4 } } };
  expect(applyNativeAppearancePack(undefined, play).useNarrativeCard).toBe(false);
  expect(applyNativeAppearancePack(undefined, styled)).toEqual({
    ...styled,
    useNarrativeCard: true,
  });
});
