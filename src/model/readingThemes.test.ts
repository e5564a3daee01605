/*
 * Checks the luminance of theme colours and the choice of a solid colour for panels.
 */
import { opaqueReadingSurface, READING_THEMES, relativeLuminance } from './readingThemes';

// Only six-digit hex is measured; the short #fff and the rgba black both give the middle value.
test.each([
  ['#ffffff', 1],
  ['#000000', 0],
  [READING_THEMES.paper.background, 0.868],
  [READING_THEMES.default.background, 0.003],
  ['#fff', 0.5],
  ['rgba(0,0,0,1)', 0.5],
])('the luminance of %s is %s', (color, luminance) => {
  expect(relativeLuminance(color)).toBeCloseTo(luminance, 2);
});

// Each case rules out the sources before it, so together they fix the order of the fallbacks.
test.each([
  ['the background when it is solid', ' #fff ', 'rgba(0,0,0,0.5)', '#fff'],
  ['else the panel colour when that is solid', 'rgba(0,0,0,0.5)', '#112233', '#112233'],
  ['else the background as it is', 'black', 'rgba(0,0,0,0.5)', 'black'],
  ['else the colour of the default theme', '', 'rgba(0,0,0,0.5)', '#0a0818'],
])('reading panels are painted with %s', (_promise, background, panelBg, surface) => {
  expect(opaqueReadingSurface({ ...READING_THEMES.night, background, panelBg })).toBe(surface);
});
