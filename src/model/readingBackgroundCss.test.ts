/*
 * Checks which CSS counts as painting the reading background: declaring a listed variable does,
 * and so does a background on a play-screen class.
 */
import { customCssOverridesReadingBackground } from './readingBackgroundCss';

// The negative cases matter most: using a variable, naming it in a comment or setting only
// background-size changes no background.
test.each([
  ['no CSS', undefined, false],
  ['a declared background variable', ':root{--QX-BG : red}', true],
  ['a background variable that is only used', '.qx-adv-panel{color:var(--qx-bg)}', false],
  ['a background variable in a comment', '/* --qx-bg: red */', false],
  ['a background of a play-screen class', '.qx-adv-choices{Background-Image:none}', true],
  ['a background of another class', '.card{background:red}', false],
  ['the size of a background', '.qx-adv-panel{background-size:cover}', false],
])('%s: %j paints the reading background: %s', (_case, css, overrides) => {
  expect(customCssOverridesReadingBackground(css)).toBe(overrides);
});
