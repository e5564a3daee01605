import { cutText } from './cutText';
import {
  READING_THEME_OPTIONS,
  READING_THEMES,
  type ReadingTheme,
  type ReadingThemeId,
} from './readingThemes';
import { isRecord, positiveNumber } from './unknown';

/** The player's own way to see story prose: one record per device, for every save and novel. */
export interface ReadingDisplay {
  font: ReadingFontId;
  font_size: ReadingFontSizeId;
  theme: ReadingThemeId;
  disable_creator_css: boolean;
  background_source: ReadingBackgroundSource;
  background_custom_url: string;
}

export type ReadingFontId = 'serif' | 'sans' | 'kai' | 'song';
export type ReadingFontSizeId = 'sm' | 'md' | 'lg' | 'xl';

/**
 * The world's own pictures, the pages' generated illustrations, no picture at all, or the player's
 * own picture.
 */
export type ReadingBackgroundSource = 'author' | 'generated' | 'theme' | 'custom';

export const DEFAULT_READING_DISPLAY: ReadingDisplay = {
  font: 'serif',
  font_size: 'md',
  theme: 'default',
  disable_creator_css: false,
  background_source: 'author',
  background_custom_url: '',
};

export interface ReadingFontOption {
  id: ReadingFontId;
  labelZh: string;
  labelEn: string;
}

export const READING_FONT_OPTIONS: ReadingFontOption[] = [
  { id: 'serif', labelZh: '衬线', labelEn: 'Serif' },
  { id: 'sans', labelZh: '黑体', labelEn: 'Sans' },
  { id: 'kai', labelZh: '楷体', labelEn: 'Kai' },
  { id: 'song', labelZh: '宋体', labelEn: 'Song' },
];

/** The names under which the app registers its font files at start-up. */
export const READING_FONT_FAMILIES: Record<ReadingFontId, string> = {
  serif: 'SorbixNotoSerifSC',
  sans: 'SorbixNotoSansSC',
  kai: 'SorbixMaShanZheng',
  song: 'SorbixZCOOLXiaoWei',
};

export interface ReadingFontSizeToken {
  id: ReadingFontSizeId;
  labelZh: string;
  labelEn: string;
  scale: number;
}

export const READING_FONT_SIZE_TOKENS: Record<ReadingFontSizeId, ReadingFontSizeToken> = {
  sm: { id: 'sm', labelZh: '小', labelEn: 'Small', scale: 0.75 },
  md: { id: 'md', labelZh: '标准', labelEn: 'Default', scale: 1 },
  lg: { id: 'lg', labelZh: '大', labelEn: 'Large', scale: 1.12 },
  xl: { id: 'xl', labelZh: '特大', labelEn: 'Extra large', scale: 1.26 },
};

export const READING_FONT_SIZE_OPTIONS: ReadingFontSizeToken[] = [
  READING_FONT_SIZE_TOKENS.sm,
  READING_FONT_SIZE_TOKENS.md,
  READING_FONT_SIZE_TOKENS.lg,
  READING_FONT_SIZE_TOKENS.xl,
];

/** Reading text ignores the system's font size: the steps above are its only scaling. */
export const READING_TEXT_ALLOW_FONT_SCALING = false;

const MAX_CREATOR_PROSE_SIZE = 18;
const DEFAULT_PROSE_SIZE = 16;
const DEFAULT_PROSE_LINE_HEIGHT = 28;
/** A smaller line height is a multiple of the font size, a larger one a height in points. */
const FIRST_ABSOLUTE_LINE_HEIGHT = 6;
const MAX_CUSTOM_URL_LENGTH = 2048;

const BACKGROUND_SOURCES: ReadingBackgroundSource[] = ['author', 'generated', 'theme', 'custom'];

/** The complete record of any stored value: each field that is not valid takes its default. */
export function normalizeReadingDisplay(value: unknown): ReadingDisplay {
  const defaults = DEFAULT_READING_DISPLAY;
  if (!isRecord(value)) return { ...defaults };
  const { disable_creator_css: withoutCss, background_custom_url: customUrl } = value;
  return {
    font: knownId(READING_FONT_OPTIONS, value.font) ?? defaults.font,
    font_size: knownId(READING_FONT_SIZE_OPTIONS, value.font_size) ?? defaults.font_size,
    theme: knownId(READING_THEME_OPTIONS, value.theme) ?? defaults.theme,
    disable_creator_css:
      typeof withoutCss === 'boolean' ? withoutCss : defaults.disable_creator_css,
    background_source:
      BACKGROUND_SOURCES.find((source) => source === value.background_source) ??
      defaults.background_source,
    background_custom_url:
      typeof customUrl === 'string'
        ? cutText(customUrl.trim(), MAX_CUSTOM_URL_LENGTH)
        : defaults.background_custom_url,
  };
}

const knownId = <Id extends string>(options: { id: Id }[], value: unknown): Id | undefined =>
  options.find((option) => option.id === value)?.id;

export const resolveReadingTheme = (display: ReadingDisplay): ReadingTheme =>
  READING_THEME_OPTIONS.find((theme) => theme.id === display.theme) ?? READING_THEMES.default;

export const resolveReadingFontSize = (display: ReadingDisplay): ReadingFontSizeToken =>
  READING_FONT_SIZE_OPTIONS.find((step) => step.id === display.font_size) ??
  READING_FONT_SIZE_TOKENS.md;

export const readingFontFamily = (font: ReadingFontId): string =>
  READING_FONT_FAMILIES[knownId(READING_FONT_OPTIONS, font) ?? 'serif'];

/** The size of choice and input texts, to one decimal. */
export function scaledReadingFontSize(display: ReadingDisplay, baseSize?: number): number {
  const base = positiveNumber(baseSize) ?? DEFAULT_PROSE_SIZE;
  return Math.round(base * resolveReadingFontSize(display).scale * 10) / 10;
}

export interface ReadingProseTypography {
  fontFamily: string;
  fontSize: number;
  fontWeight: '400';
  lineHeight: number;
}

/** How story text is set; a world's creator may suggest a size and a line height. */
export function resolveReadingProseTypography(
  display: ReadingDisplay,
  prose: { fontSize?: number; lineHeight?: number } = {},
): ReadingProseTypography {
  const { scale } = resolveReadingFontSize(display);
  const baseSize = Math.min(
    positiveNumber(prose.fontSize) ?? DEFAULT_PROSE_SIZE,
    MAX_CREATOR_PROSE_SIZE,
  );
  const fontSize = baseSize * scale;
  const lineHeight = positiveNumber(prose.lineHeight) ?? DEFAULT_PROSE_LINE_HEIGHT;
  return {
    fontFamily: readingFontFamily(display.font),
    fontSize,
    fontWeight: '400',
    lineHeight: lineHeight * (lineHeight < FIRST_ABSOLUTE_LINE_HEIGHT ? fontSize : scale),
  };
}
