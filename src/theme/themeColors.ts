/*
 * Turns a mode and a palette into the full set of colour tokens, and turns loose values into valid
 * modes and palettes. Tokens are base colours, base colours at another opacity, or fixed colours
 * that depend on the mode alone.
 */
import { PALETTE_COLORS, type AppPalette, type AppThemeMode } from './palettes';

export const DEFAULT_APP_THEME_PREFERENCE: AppThemeMode = 'light';
export const DEFAULT_APP_PALETTE: AppPalette = 'warm';

/** The same colour with another opacity. What is neither #rrggbb nor rgb() comes back as it is. */
export function themeColorWithAlpha(color: string, alpha: number): string {
  const text = String(color ?? '').trim();
  // The pattern stops after the third channel, so an opacity already in the text is dropped.
  const rgb = /^rgba?\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)/i.exec(text);
  if (rgb) return `rgba(${rgb[1]},${rgb[2]},${rgb[3]},${alpha})`;
  const hex = text.replace('#', '');
  if (!/^[0-9a-f]{6}$/i.test(hex)) return color;
  // Reads two digits at a time: "abcdef" gives 171, 205 and 239.
  const channels = [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16));
  return `rgba(${channels.join(',')},${alpha})`;
}

/** The colour tokens that every view draws with. */
export function resolveThemeColors(mode: AppThemeMode, palette: AppPalette = DEFAULT_APP_PALETTE) {
  const dark = mode === 'dark';
  // The type rules out an unknown palette, but a cast value can still arrive; it gets the warm
  // colours instead of failing on the mode.
  const base = (PALETTE_COLORS[palette] ?? PALETTE_COLORS[DEFAULT_APP_PALETTE])[mode];
  return {
    bg: base.bg,
    bgDeep: dark ? themeColorWithAlpha(base.bg, 1) : base.bg,
    chrome: themeColorWithAlpha(base.bg, dark ? 0.96 : 0.94),
    surface: themeColorWithAlpha(base.surface, dark ? 0.92 : 0.98),
    surfaceSolid: base.surface,
    surfaceSoft: themeColorWithAlpha(base.surface2, dark ? 0.86 : 0.95),
    surfaceHighlight: base.primaryDim,
    border: themeColorWithAlpha(base.border, dark ? 0.9 : 1),
    borderStrong: themeColorWithAlpha(base.primary, 0.35),
    text: base.text,
    textSoft: themeColorWithAlpha(base.text, dark ? 0.78 : 0.82),
    muted: base.text3,
    reading: dark ? '#efe7dc' : base.text,
    primary: base.primary,
    primaryLight: base.primaryHover,
    primaryGlow: themeColorWithAlpha(base.primary, 0.45),
    gold: dark ? '#f0d9a8' : '#a66a1f',
    goldStrong: dark ? '#fbbf24' : '#8f5315',
    success: dark ? '#5eead4' : '#26725a',
    danger: dark ? '#ef6a62' : '#b3362d',
  };
}

/**
 * Taken from the function, so a token added there is part of the type at once.
 */
export type ThemeColors = ReturnType<typeof resolveThemeColors>;

export const normalizeAppThemePreference = (value: unknown): AppThemeMode =>
  value === 'dark' ? 'dark' : 'light';

export function normalizeAppPalette(value: unknown): AppPalette {
  const id = String(value ?? '')
    .trim()
    .toLowerCase();
  // Only own keys count, which keeps out inherited names. Null becomes an empty text, is not
  // found, and gives the default.
  return Object.hasOwn(PALETTE_COLORS, id) ? (id as AppPalette) : DEFAULT_APP_PALETTE;
}

export const resolveAppTheme = (preference: string): AppThemeMode =>
  preference === 'light' ? 'light' : 'dark';
