/*
 * Describes how a world's styling and the player's reading theme combine into what play shows.
 * Most tests call one merge function with a theme, a config and sometimes the classes of the
 * current scene, then look at the part of the result that matters. The player's text and page
 * colours hold against the world, while accent, layout and pictures can come from it. The last
 * group measures time instead of output, with very long and malformed style texts.
 */
import { mergeAdventureAppearance } from './playAppearance';
import { customCssOverridesReadingBackground } from './readingBackgroundCss';
import { READING_THEMES } from './readingThemes';

const theme = READING_THEMES.default;
const withCss = (css: string) => ({ css });

test('a world without styling shows the reading theme', () => {
  // Without a config the heading and chrome text take the theme's text colour, and the panel
  // border takes the chrome border.
  expect(mergeAdventureAppearance(theme, null)).toEqual({
    theme: {
      ...theme,
      heading: theme.text,
      chromeText: theme.text,
      panelBorder: theme.chromeBorder,
    },
    widgets: {},
    shellPreset: 'mobile-card-flow',
    bgImageOpacity: 1,
    useNarrativeCard: false,
  });
});

test('with world styling off nothing of the world is left but its layout', () => {
  // Each entry would leave a trace if styling were on: an accent, a rule for choices, a layout and
  // a picture. Only the layout may come through.
  const config = {
    css: ':root{--qx-accent:red} .qx-adv-choice{color:red}',
    shell: { preset: 'three-column' },
    theme_assets: { background_url: 'sky.webp' },
  };
  // The third argument lists the classes of the scene; it is empty here merely to reach the
  // options.
  expect(mergeAdventureAppearance(theme, config, [], { disableCreatorCss: true })).toEqual({
    theme,
    widgets: {},
    shellPreset: 'three-column',
    bgImageOpacity: 0.22,
    useNarrativeCard: false,
  });
});

// The accent is the one colour taken from the world, and a gradient is refused for it. `as const`
// keeps the names literal, so that they can index the theme.
test.each([
  ['accent', '--qx-accent:#123456', '#123456'],
  ['accent', '--qx-accent:linear-gradient(red,blue)', theme.accent],
  ['accent', '--qx-panel-accent:#123456', theme.accent],
  ['background', '--qx-bg:#123456', theme.background],
  ['text', '--qx-text:#123456', theme.text],
  ['chromeBg', '--qx-chrome-header-bg:#123456', theme.chromeBg],
] as const)('the %s of a world that declares %s is %s', (color, declaration, shown) => {
  const appearance = mergeAdventureAppearance(theme, withCss(`:root{${declaration}}`));
  expect(appearance.theme[color]).toBe(shown);
});

test("a creator's rules see the player's colours and the scene's variables", () => {
  // The world declares its text red, yet `var(--qx-text)` must give the player's colour. The
  // accent is red from `:root`; with the scene 'rain' it turns blue, although the `.rain` rule
  // stands first in the text.
  const css = `.rain{--qx-accent:blue} :root{--qx-accent:red;--qx-text:red}
    .qx-adv-choice{color:var(--qx-text);border-color:var(--qx-accent)}`;
  const choiceRow = (scene: string[]) =>
    mergeAdventureAppearance(theme, withCss(css), scene).widgets.choiceRow;
  expect(choiceRow([])).toEqual({ color: theme.text, borderColor: 'red' });
  expect(choiceRow(['rain'])).toEqual({ color: theme.text, borderColor: 'blue' });
});

const opacity = (value: string) => withCss(`:root{--qx-card-flow-bg-image-opacity:${value}}`);

// An opacity of 0 ends at 0.22, the figure that also holds with styling off, and 3 is cut to 1.
// The same layout gives 0.2 on the default theme but 1 on paper.
test.each([
  ['as the creator says', theme, opacity('0.5'), 0.5],
  ['0 counts as none', theme, opacity('0'), 0.22],
  ['never above 1', theme, opacity('3'), 1],
  ["a pack's own on a dark page", theme, { shell: { preset: 'three-column' } }, 0.2],
  [
    'the stronger one on light paper',
    READING_THEMES.paper,
    { shell: { preset: 'three-column' } },
    1,
  ],
])('opacity of the background picture: %s', (_promise, readingTheme, config, shown) => {
  expect(mergeAdventureAppearance(readingTheme, config).bgImageOpacity).toBe(shown);
});

test("the author's pictures come along with any styling", () => {
  // The 7 stands for a stored value of the wrong type: it must come out as undefined and not as a
  // number.
  const theme_assets = { background_url: 'sky.webp', texture_url: 7 };
  const appearance = mergeAdventureAppearance(theme, { css: '.a{}', theme_assets });
  expect(appearance.themeBackgroundUrl).toBe('sky.webp');
  expect(appearance.themeTextureUrl).toBeUndefined();
});

/** Linear scans take some hundredths of a second here; a quadratic one takes many seconds. */
describe('a hostile text of 200 KB cannot freeze play', () => {
  const repeated = (unit: string) => unit.repeat(200_000 / unit.length);
  // The text goes into a rule for choices, whose values the merge resolves, so the work on values
  // is measured and not just the search for rules.
  const block = (text: string) => `.qx-adv-choice{${text}}`;
  // In the last row each of nine variables names the next one three times. Expanded without any
  // reuse, a single `--qx-0` would lead to 3^9 = 19,683 references, and thousands of borders ask
  // for it.
  test.each([
    ['braces', repeated('{')],
    ['comments that never end', repeated('/*')],
    ['quotes', repeated('"')],
    ['at-rules', repeated('@media')],
    ['unclosed blocks', repeated('.qx-adv-choice{')],
    ['a selector without end', repeated('.qx-adv-choice ')],
    ['a selector of near misses', `${repeated('.qx-adv-choicex>')}{color:red}`],
    ['names without a value', repeated('--qx-')],
    ['backgrounds without a value', block(repeated('background '))],
    ['references that never close', block(`color:${repeated('var(')}`)],
    ['fallbacks in fallbacks', block(`color:${repeated('var(--x,')}${')'.repeat(25_000)}`)],
    ['blanks in a border', block(`border:1px${repeated(' ')}x`)],
    ['digits', block(`width:${repeated('9')}`)],
    [
      'thousands of values that lead to one costly variable',
      block(
        Array.from({ length: 9 }, (_, step) => `--qx-${step}:${`var(--qx-${step + 1})`.repeat(3)};`)
          .concat(repeated('border:var(--qx-0) red;'))
          .join(''),
      ),
    ],
  ])('%s', (_kind, css) => {
    const start = performance.now();
    // Both readers of the style text run inside the same measurement, so they share the limit of
    // 1500 milliseconds.
    mergeAdventureAppearance(theme, withCss(css), ['rain']);
    customCssOverridesReadingBackground(css);
    expect(performance.now() - start).toBeLessThan(1500);
  });
});
