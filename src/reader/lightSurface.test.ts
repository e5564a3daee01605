import { READING_THEMES } from '../model/readingThemes';
import { isLightSurface } from './lightSurface';

test.each([
  [READING_THEMES.default.background, false],
  [READING_THEMES.green.background, true],
  ['#a0a0a0', false],
  ['#a1a1a1', true],
  [' #FFF ', true],
  ['#ffffffff', false],
  ['rgba(255, 255, 255, 0.1)', true],
  ['white', false],
])('%s is a light surface: %s', (color, isLight) => {
  expect(isLightSurface(color)).toBe(isLight);
});
