/*
 * Translates a reading theme into CSS variables, and reads colours out of such variables back onto
 * a theme. Writing gives one theme colour to several variables; reading tries a list of variables
 * for each colour and keeps the theme's own where none fits. The two directions are no exact
 * inverses: heading and chromeText are never written, and reading takes both from the text
 * variables.
 */
import { resolveCSSValue } from './cssReferences';
import { isSolidColor } from './cssValues';
import type { CssVariables } from './cssVariables';
import { relativeLuminance, type ReadingTheme } from './readingThemes';

/** Between a reading theme and the CSS variables by which a world's creator refers to it. */

type ThemeColor = Exclude<keyof ReadingTheme, 'id' | 'labelZh' | 'labelEn'>;

/**
 * The page background alone decides, and a luminance of exactly 0.55 already counts as light.
 */
export const isLightTheme = (theme: ReadingTheme): boolean =>
  relativeLuminance(theme.background) >= 0.55;

/**
 * On a light theme the three shell variables hold 'transparent', so the real background colour is
 * carried by `--qx-bg` alone.
 */
export function readingThemeToCssVars(theme: ReadingTheme): CssVariables {
  // A light page shows its paper through the layout; a dark one hides what lies behind.
  const shellBg = isLightTheme(theme) ? 'transparent' : theme.background;
  // `--qx-surface-card-border` holds a whole border, the other border variables a bare colour;
  // colorFrom has to cope with both forms.
  return new Map([
    ['--qx-bg', theme.background],
    ['--qx-text', theme.text],
    ['--qx-text-muted', theme.textMuted],
    ['--qx-accent', theme.accent],
    ['--qx-choice-bg', theme.choiceBg],
    ['--qx-choice-text', theme.choiceText],
    ['--qx-choice-border', theme.choiceBorder],
    ['--qx-input-bg', theme.inputBg],
    ['--qx-input-border', theme.inputBorder],
    ['--qx-input-text', theme.inputText],
    ['--qx-panel-bg', theme.panelBg],
    ['--qx-panel-text', theme.text],
    ['--qx-page-text', theme.text],
    ['--qx-page-text-muted', theme.textMuted],
    ['--qx-panel-accent', theme.accent],
    ['--qx-card-flow-card-bg', theme.panelBg],
    ['--qx-card-flow-choice-bg', theme.choiceBg],
    ['--qx-card-flow-input-bg', theme.inputBg],
    ['--qx-card-flow-panel-bg', shellBg],
    ['--qx-card-flow-shell-bg', shellBg],
    ['--qx-card-flow-gutter-bg', shellBg],
    ['--qx-surface-card-bg', theme.panelBg],
    ['--qx-surface-card-border', `1px solid ${theme.panelBorder}`],
    ['--qx-chrome-tab-bar-bg', theme.chromeBg],
    ['--qx-chrome-tab-bar-border', theme.chromeBorder],
    ['--qx-chrome-btn-bg', theme.chromeBg],
    ['--qx-chrome-btn-border', theme.chromeBorder],
    ['--qx-card-flow-bg-image-opacity', '1'],
  ]);
}

/** Where each colour of a theme comes from; the first variable that holds a colour wins. */
const COLOR_SOURCES: Record<ThemeColor, string[]> = {
  background: ['--qx-bg', '--qx-card-flow-shell-bg', '--qx-card-flow-gutter-bg'],
  text: ['--qx-text', '--qx-page-text', '--qx-panel-text'],
  textMuted: ['--qx-text-muted', '--qx-page-text-muted', '--qx-panel-text-muted'],
  heading: ['--qx-text', '--qx-page-text'],
  accent: ['--qx-accent', '--qx-panel-accent'],
  choiceBg: ['--qx-choice-bg', '--qx-card-flow-choice-bg'],
  choiceText: ['--qx-choice-text'],
  choiceBorder: ['--qx-choice-border'],
  inputBg: ['--qx-input-bg', '--qx-card-flow-input-bg'],
  inputBorder: ['--qx-input-border'],
  inputText: ['--qx-input-text'],
  chromeBg: ['--qx-chrome-tab-bar-bg', '--qx-chrome-btn-bg', '--qx-chrome-header-bg'],
  chromeBorder: ['--qx-chrome-tab-bar-border', '--qx-chrome-btn-border'],
  chromeText: ['--qx-text', '--qx-page-text'],
  panelBg: [
    '--qx-panel-bg',
    '--qx-card-flow-card-bg',
    '--qx-surface-card-bg',
    '--qx-card-flow-panel-bg',
  ],
  panelBorder: ['--qx-chrome-tab-bar-border', '--qx-surface-card-border'],
};

/** A copy of the theme with the colours that the variables hold. */
export function applyVarsToTheme(theme: ReadingTheme, variables: CssVariables): ReadingTheme {
  // The copy leaves the caller's theme unchanged and carries over the id and labels, which have no
  // source variables.
  const themed = { ...theme };
  for (const color of Object.keys(COLOR_SOURCES) as ThemeColor[]) {
    // The fallback works colour by colour, so a map with only `--qx-accent` changes the accent and
    // nothing else. Only panelBorder may be read from a border shorthand.
    themed[color] =
      colorFrom(COLOR_SOURCES[color], variables, color === 'panelBorder') ?? theme[color];
  }
  return themed;
}

/**
 * Returns the first usable colour in the order of the sources, or undefined so that the caller can
 * fall back.
 */
function colorFrom(
  sources: string[],
  variables: CssVariables,
  takesBorder: boolean,
): string | undefined {
  for (const source of sources) {
    // An unset variable is read as the empty text. The whole map goes along because a value can
    // refer to other variables.
    const value = resolveCSSValue(variables.get(source) ?? '', variables);
    // From '1px solid #ccc' this takes '#ccc', without the isSolidColor check. A bare '1px solid'
    // gives undefined at once, and later sources are not tried.
    if (takesBorder && value.includes('solid')) {
      // The colour of "1px solid rgba(0, 0, 0, 0.1)" has blanks of its own.
      return value.slice(value.indexOf('solid') + 'solid'.length).trim() || undefined;
    }
    if (isSolidColor(value)) return value;
  }
  return undefined;
}
