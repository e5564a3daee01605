/** The five colour schemes of the story page. They are the player's own and know no app theme. */

export type ReadingThemeId = 'default' | 'night' | 'paper' | 'cream' | 'green';

/**
 * Colours are CSS texts, either hex or rgba with an alpha. Code that needs a solid or measurable
 * colour has to check the form first.
 */
export interface ReadingTheme {
  id: ReadingThemeId;
  labelZh: string;
  labelEn: string;
  /**
   * Six-digit hex in all five schemes, the one form that relativeLuminance can measure.
   */
  background: string;
  text: string;
  textMuted: string;
  heading: string;
  accent: string;
  choiceBg: string;
  choiceText: string;
  choiceBorder: string;
  inputBg: string;
  inputBorder: string;
  inputText: string;
  chromeBg: string;
  chromeBorder: string;
  chromeText: string;
  /**
   * See-through in all five schemes, with an alpha from 0.92 to 0.98, so opaqueReadingSurface
   * takes their background instead.
   */
  panelBg: string;
  panelBorder: string;
}

/**
 * The Record type demands an entry for every id, but it does not check that an entry's id equals
 * its key. Keep the two equal, because settings are looked up by the id field.
 */
export const READING_THEMES: Record<ReadingThemeId, ReadingTheme> = {
  default: {
    id: 'default',
    labelZh: '默认',
    labelEn: 'Default',
    background: '#0a0818',
    text: '#e2e8f0',
    textMuted: 'rgba(226,232,240,0.72)',
    heading: '#f1f5f9',
    accent: '#a78bfa',
    choiceBg: 'rgba(30, 27, 55, 0.82)',
    choiceText: '#f1f5f9',
    choiceBorder: 'rgba(167,139,250,0.28)',
    inputBg: 'rgba(30, 27, 55, 0.82)',
    inputBorder: 'rgba(167,139,250,0.28)',
    inputText: '#f1f5f9',
    chromeBg: 'rgba(9,7,26,0.94)',
    chromeBorder: 'rgba(93,86,148,0.42)',
    chromeText: '#f3efff',
    panelBg: 'rgba(18, 22, 36, 0.96)',
    panelBorder: 'rgba(255,255,255,0.12)',
  },
  night: {
    id: 'night',
    labelZh: '夜间',
    labelEn: 'Night',
    background: '#121212',
    text: '#e0e0e0',
    textMuted: '#9e9e9e',
    heading: '#efefef',
    accent: '#b39ddb',
    choiceBg: 'rgba(30, 30, 30, 0.88)',
    choiceText: '#e0e0e0',
    choiceBorder: 'rgba(255,255,255,0.12)',
    inputBg: 'rgba(30, 30, 30, 0.88)',
    inputBorder: 'rgba(255,255,255,0.12)',
    inputText: '#e0e0e0',
    chromeBg: 'rgba(18,18,18,0.96)',
    chromeBorder: 'rgba(255,255,255,0.1)',
    chromeText: '#efefef',
    panelBg: 'rgba(24,24,24,0.98)',
    panelBorder: 'rgba(255,255,255,0.1)',
  },
  paper: {
    id: 'paper',
    labelZh: '纸本',
    labelEn: 'Paper',
    background: '#f4efe8',
    text: '#1a1008',
    textMuted: '#4e4438',
    heading: '#0a0200',
    accent: '#8b6d5a',
    choiceBg: 'rgba(255,255,255,0.78)',
    choiceText: '#2d2418',
    choiceBorder: 'rgba(139,109,90,0.28)',
    inputBg: 'rgba(255,255,255,0.72)',
    inputBorder: 'rgba(0,0,0,0.12)',
    inputText: '#2d2418',
    chromeBg: 'rgba(244,239,232,0.94)',
    chromeBorder: 'rgba(0,0,0,0.1)',
    chromeText: '#2d2418',
    panelBg: 'rgba(244,239,232,0.92)',
    panelBorder: 'rgba(0,0,0,0.1)',
  },
  cream: {
    id: 'cream',
    labelZh: '米黄',
    labelEn: 'Cream',
    background: '#f4ecd8',
    text: '#1a1008',
    textMuted: '#4e4438',
    heading: '#0a0200',
    accent: '#8b7355',
    choiceBg: 'rgba(255,255,255,0.78)',
    choiceText: '#2d2418',
    choiceBorder: 'rgba(139,115,85,0.28)',
    inputBg: 'rgba(255,255,255,0.72)',
    inputBorder: 'rgba(0,0,0,0.12)',
    inputText: '#2d2418',
    chromeBg: 'rgba(244,236,216,0.94)',
    chromeBorder: 'rgba(0,0,0,0.1)',
    chromeText: '#2d2418',
    panelBg: 'rgba(244,236,216,0.92)',
    panelBorder: 'rgba(0,0,0,0.1)',
  },
  green: {
    id: 'green',
    labelZh: '护眼绿',
    labelEn: 'Green',
    background: '#dae6d4',
    text: '#0f1f12',
    textMuted: '#3a5a40',
    heading: '#051008',
    accent: '#4a7c59',
    choiceBg: 'rgba(255,255,255,0.78)',
    choiceText: '#1b2e1f',
    choiceBorder: 'rgba(74,124,89,0.28)',
    inputBg: 'rgba(255,255,255,0.72)',
    inputBorder: 'rgba(0,0,0,0.12)',
    inputText: '#1b2e1f',
    chromeBg: 'rgba(218,230,212,0.94)',
    chromeBorder: 'rgba(0,0,0,0.1)',
    chromeText: '#1b2e1f',
    panelBg: 'rgba(218,230,212,0.92)',
    panelBorder: 'rgba(0,0,0,0.1)',
  },
};

/**
 * Stored settings are checked against this list. A scheme that is missing here still compiles, but
 * a player's choice of it would fall back to the default.
 */
export const READING_THEME_OPTIONS: ReadingTheme[] = [
  READING_THEMES.default,
  READING_THEMES.night,
  READING_THEMES.paper,
  READING_THEMES.cream,
  READING_THEMES.green,
];

/**
 * A solid colour to paint behind reading panels: a theme's own panel colour may be see-through, and
 * the story must not shine through a panel.
 */
export function opaqueReadingSurface(theme: ReadingTheme): string {
  const background = theme.background.trim();
  // Lengths 4 and 7 are #rgb and #rrggbb, which carry no alpha. The forms with alpha, #rgba and
  // #rrggbbaa, have lengths 5 and 9 and are passed over.
  if (background.startsWith('#') && [4, 7].includes(background.length)) return background;
  const panel = theme.panelBg.trim();
  if (panel.startsWith('#')) return panel;
  // A text that is not hex, such as "black", is still better than nothing and is returned as it
  // is; only an empty one gives way to #0a0818.
  return background || READING_THEMES.default.background;
}

/** The relative luminance (WCAG 2.0) of a #rrggbb colour, 0 to 1; the middle for any other text. */
export function relativeLuminance(color: string): number {
  // The group leaves out the #, so that the channels start at 0, 2 and 4 in the captured digits.
  const digits = /^#([0-9a-f]{6})$/i.exec(color.trim())?.[1];
  // The short form #fff ends here too, as do names and rgba texts.
  if (digits === undefined) return 0.5;
  // Undoes the sRGB curve for one channel, since brightness adds up only in linear light. "80" is
  // 128 / 255 = 0.502 and becomes about 0.216.
  const linear = (start: number) => {
    const share = parseInt(digits.slice(start, start + 2), 16) / 255;
    // Very dark channels lie on the straight part of the curve: "0a" is 0.0392, just under the
    // limit, and becomes about 0.003.
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  };
  // The weights for red, green and blue add up to 1, so white gives 1 and black 0. The default
  // background #0a0818 comes to about 0.003.
  return 0.2126 * linear(0) + 0.7152 * linear(2) + 0.0722 * linear(4);
}
