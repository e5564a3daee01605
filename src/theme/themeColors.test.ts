/*
 * Checks the opacity helper, the derived tokens and the clean-up of palette names with fixed
 * colours.
 */
import { normalizeAppPalette, resolveThemeColors, themeColorWithAlpha } from './themeColors';

// A new opacity replaces the old one, 0.5 by 0.2; it does not multiply it.
test.each([
  ['#abc', 0.5, '#abc'],
  ['rgba(1, 2, 3, 0.5)', 0.2, 'rgba(1,2,3,0.2)'],
  ['abcdef', 1, 'rgba(171,205,239,1)'],
  ['tomato', 1, 'tomato'],
  ['#zzzzzz', 1, '#zzzzzz'],
])('%s with alpha %s is %s', (color, alpha, expected) => {
  expect(themeColorWithAlpha(color, alpha)).toBe(expected);
});

test('the tokens follow mode and palette, and an unknown palette is the warm one', () => {
  expect(resolveThemeColors('light')).toMatchObject({
    chrome: 'rgba(250,246,239,0.94)',
    border: 'rgba(226,213,191,1)',
    borderStrong: 'rgba(176,74,31,0.35)',
    reading: '#2a2118',
  });
  expect(resolveThemeColors('dark', 'lavender')).toMatchObject({
    bg: '#0d0b18',
    bgDeep: 'rgba(13,11,24,1)',
    reading: '#efe7dc',
    gold: '#f0d9a8',
  });
  expect(resolveThemeColors('dark', 'sepia' as never)).toEqual(resolveThemeColors('dark', 'warm'));
  // "toString" exists on every plain object by inheritance, so a simple lookup would accept it as
  // a palette.
  expect([' Ocean', 'toString', null].map(normalizeAppPalette)).toEqual(['ocean', 'warm', 'warm']);
});
