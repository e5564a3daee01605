/*
 * Checks that stored display settings are repaired field by field, and that the chosen size step
 * scales story and choice texts as expected.
 */
import {
  DEFAULT_READING_DISPLAY,
  normalizeReadingDisplay,
  resolveReadingProseTypography,
  scaledReadingFontSize,
  type ReadingFontSizeId,
} from './readingDisplay';

/**
 * Only the step differs from the defaults, so the expected numbers depend on nothing else.
 */
const display = (font_size: ReadingFontSizeId) => ({ ...DEFAULT_READING_DISPLAY, font_size });

test.each([
  ['nothing gives the defaults', null, {}],
  ['a text gives the defaults', 'night', {}],
  [
    'valid fields are kept',
    { font: 'kai', theme: 'green', disable_creator_css: true, background_source: 'custom' },
    { font: 'kai', theme: 'green', disable_creator_css: true, background_source: 'custom' },
  ],
  ['each unknown value falls back alone', { font: 'comic', theme: 'night' }, { theme: 'night' }],
  ['ids mind upper and lower case', { font_size: 'XL' }, {}],
  ['a switch is never read from a text', { disable_creator_css: 'true' }, {}],
  ['unknown fields are dropped', { brightness: 3 }, {}],
  [
    'a picture address is trimmed, then cut to 2048',
    { background_custom_url: `  ${'a'.repeat(3000)}  ` },
    { background_custom_url: 'a'.repeat(2048) },
  ],
])('stored display settings: %s', (_promise, stored, changed) => {
  // The third column lists only what differs from the defaults; toEqual also fails if an unknown
  // field gets through.
  expect(normalizeReadingDisplay(stored)).toEqual({ ...DEFAULT_READING_DISPLAY, ...changed });
});

// At step lg a requested 20 is capped to 18 before scaling, 18 * 1.12 = 20.16, and the line height
// 1.6 multiplies that result to 32.256.
test.each([
  ['the step scales the defaults', 'lg', {}, 17.92, 31.36],
  ['a creator asks for 18 at most', 'lg', { fontSize: 20, lineHeight: 1.6 }, 20.16, 32.256],
  ['a large line height is a height of its own', 'lg', { lineHeight: 30 }, 17.92, 33.6],
  ['sizes of 0 count as none', 'md', { fontSize: 0, lineHeight: 0 }, 16, 28],
] as const)('story text: %s', (_promise, step, prose, fontSize, lineHeight) => {
  const typography = resolveReadingProseTypography(display(step), prose);
  expect(typography.fontSize).toBeCloseTo(fontSize);
  expect(typography.lineHeight).toBeCloseTo(lineHeight);
});

// 15 * 0.75 is 11.25, which rounds up to 11.3; a base of 0 is replaced by 16.
test.each([
  ['xl', 15, 18.9],
  ['sm', 15, 11.3],
  ['md', 0, 16],
  ['md', undefined, 16],
] as const)('choice text: step %s of base %s is %s', (step, base, size) => {
  expect(scaledReadingFontSize(display(step), base)).toBe(size);
});
