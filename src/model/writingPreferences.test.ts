/*
 * Checks how stored writing preferences of any completeness become a whole style, and how a pacing
 * is found in a save. The styles run through `resolveWritingPreferences`, starting from a preset's
 * two ids, a custom style or a record with oversized and unknown fields. The pacing tests rely on
 * older length words such as "short" and "long" being translated on the way.
 */
import {
  applyPacingToWritingPreferences,
  resolveSessionNarrativePacing,
  resolveWritingPreferences,
  writingPreferencesShellForPreset,
} from './writingPreferences';

test.each([
  ['nothing stored is the default', null, undefined, ['balanced', 'balanced', 'balanced']],
  ['a preset brings its pacing', 'fast_payoff', undefined, ['fast_payoff', 'fast_payoff', 'fast']],
  [
    'the given pacing goes first',
    'fast_payoff',
    'long',
    ['fast_payoff', 'fast_payoff', 'detailed'],
  ],
  ['an unknown preset is the default', 'noir', 'fast', ['balanced', 'balanced', 'fast']],
])('a stored preset: %s', (_promise, presetId, fallbackPacing, resolved) => {
  // The shell copies even an unknown id like "noir" into both fields; it is the resolving that
  // replaces it with "balanced".
  const stored = presetId === null ? undefined : writingPreferencesShellForPreset(presetId);
  const style = resolveWritingPreferences(stored, fallbackPacing);
  expect([style.preset_id, style.style_origin_id, style.pacing]).toEqual(resolved);
  // The pacing is held twice, at the top and inside the profile, and the two must agree.
  expect(style.style_profile.narrative.pacing).toBe(style.pacing);
});

// For a custom style only the origin is looked up among the presets, so an unknown or missing one
// falls back while "custom" stays.
test.each([
  ['western_epic', 'western_epic'],
  ['noir', 'balanced'],
  [undefined, 'balanced'],
])('a custom style that started from %s keeps "custom" and comes from %s', (origin, resolved) => {
  const style = resolveWritingPreferences({ preset_id: 'custom', style_origin_id: origin });
  expect(style).toMatchObject({ preset_id: 'custom', style_origin_id: resolved });
});

test('long notes and lists are cut, what the app does not know travels along', () => {
  const entries = Array.from({ length: 25 }, (_, index) => `entry ${index}`);
  const style = resolveWritingPreferences({
    sentence_rhythm: 'short',
    avoid: entries,
    custom_note: 'x'.repeat(1500),
    style_profile: {
      narrative: { pacing: 'short', tense: 'past' },
      expression: 'plain',
      imagery_palette: entries,
      custom_avoid: entries,
      examples: entries,
      voice: 'dry',
    },
  });
  // `toMatchObject` passes over keys not named here, but lists must match in full, so the cuts to
  // 20 and 4 are exact. The pacing "short" inside the profile also decides the one at the top.
  expect(style).toMatchObject({
    sentence_rhythm: 'short',
    pacing: 'fast',
    avoid: entries.slice(0, 20),
    custom_note: 'x'.repeat(1200),
    style_profile: {
      narrative: { pacing: 'fast', tense: 'past' },
      expression: {},
      imagery_palette: entries.slice(0, 20),
      custom_avoid: entries.slice(0, 20),
      examples: entries.slice(0, 4),
      voice: 'dry',
    },
  });
});

// "short" turns the preset's "detailed" into "fast" in both places, while `style_origin_id` still
// says "western_epic".
test('choosing a pacing makes a preset a custom style that keeps all else', () => {
  const preset = resolveWritingPreferences({ preset_id: 'western_epic', avoid: ['dreams'] });
  expect(applyPacingToWritingPreferences(preset, 'short')).toEqual({
    ...preset,
    preset_id: 'custom',
    pacing: 'fast',
    style_profile: { ...preset.style_profile, narrative: { pacing: 'fast' } },
  });
});

// Only null or undefined passes the question on to the next field. An empty text stops the search
// and, matching no known word, reads as "balanced", although "long" stands right beside it.
test.each([
  ['nothing', {}, 'balanced'],
  ['its own pacing', { narrative_pacing: ' Fast ', output_length: 'long' }, 'fast'],
  ['an old length', { output_length: 'long' }, 'detailed'],
  [
    'an empty text, which hides the rest',
    { narrative_pacing: '', output_length: 'long' },
    'balanced',
  ],
  ['its writing style', { writing_preferences: { pacing: 'fast' } }, 'fast'],
  ['old settings', { narrative_pacing: null, settings: { output_length: 'short' } }, 'fast'],
])('the pacing of a save that holds %s', (_holds, save, pacing) => {
  expect(resolveSessionNarrativePacing(save)).toBe(pacing);
});
