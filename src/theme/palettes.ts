/** The colours that a palette is made of; the tokens that views use are derived from them. */
export interface BaseColors {
  /**
   * Write the solid colours as #rrggbb. `themeColorWithAlpha` returns a short form such as #abc
   * unchanged, and the token would lose its opacity.
   */
  bg: string;
  surface: string;
  surface2: string;
  border: string;
  /**
   * Also the source of the strong border (opacity 0.35), the primary glow (0.45) and the colour of
   * the glow shadow.
   */
  primary: string;
  /**
   * Darker than `primary` in the light mode and lighter in the dark one. Views get it under the
   * name `primaryLight`.
   */
  primaryHover: string;
  /**
   * `primary` again at low opacity, written out by hand: #b04a1f is 176, 74, 31. Nothing derives
   * one from the other, so change both together.
   */
  primaryDim: string;
  /**
   * In the light mode this is the reading colour too; the dark mode has a fixed one for all
   * palettes.
   */
  text: string;
  text3: string;
}

export type AppThemeMode = 'light' | 'dark';
/**
 * These ids are stored on the device, so a renamed one is no longer recognised and falls back to
 * warm. Keep them in lower case, because stored values are lowered before they are looked up.
 */
export type AppPalette = 'neutral' | 'warm' | 'ocean' | 'forest' | 'lavender';

/**
 * Its keys are also the list of valid palettes at run time: `normalizeAppPalette` accepts an id
 * only if it stands here.
 */
export const PALETTE_COLORS: Record<AppPalette, Record<AppThemeMode, BaseColors>> = {
  neutral: {
    light: {
      bg: '#f7f6f2',
      surface: '#fffefa',
      surface2: '#f0eee7',
      border: '#dbd8ce',
      primary: '#3a5a9c',
      primaryHover: '#2e4880',
      primaryDim: 'rgba(58, 90, 156, 0.10)',
      text: '#24282f',
      text3: '#5f6570',
    },
    dark: {
      bg: '#12141a',
      surface: '#1a1d26',
      surface2: '#232733',
      border: '#353b4a',
      primary: '#7f9fe3',
      primaryHover: '#9db8ee',
      primaryDim: 'rgba(127, 159, 227, 0.16)',
      text: '#eceff4',
      text3: '#8e97a6',
    },
  },
  warm: {
    light: {
      bg: '#faf6ef',
      surface: '#fffdf7',
      surface2: '#f5eee1',
      border: '#e2d5bf',
      primary: '#b04a1f',
      primaryHover: '#913a15',
      primaryDim: 'rgba(176, 74, 31, 0.10)',
      text: '#2a2118',
      text3: '#7a6752',
    },
    dark: {
      bg: '#15120e',
      surface: '#1f1b16',
      surface2: '#29241d',
      border: '#3e362b',
      primary: '#e0a458',
      primaryHover: '#efbc77',
      primaryDim: 'rgba(224, 164, 88, 0.16)',
      text: '#f3ecdf',
      text3: '#9a8b74',
    },
  },
  ocean: {
    light: {
      bg: '#f3f7f8',
      surface: '#fbfefe',
      surface2: '#e8f0f2',
      border: '#d0dde2',
      primary: '#0f6e85',
      primaryHover: '#0c5a6d',
      primaryDim: 'rgba(15, 110, 133, 0.10)',
      text: '#1a2a30',
      text3: '#5a7179',
    },
    dark: {
      bg: '#0d1319',
      surface: '#141c24',
      surface2: '#1c2731',
      border: '#2a3845',
      primary: '#5eb8d1',
      primaryHover: '#7ec9db',
      primaryDim: 'rgba(94, 184, 209, 0.16)',
      text: '#e6f1f5',
      text3: '#7d96a3',
    },
  },
  forest: {
    light: {
      bg: '#f4f7f3',
      surface: '#fbfefb',
      surface2: '#e9efe6',
      border: '#d2dbcd',
      primary: '#3a6b4f',
      primaryHover: '#2e5640',
      primaryDim: 'rgba(58, 107, 79, 0.10)',
      text: '#1c2a20',
      text3: '#5c7063',
    },
    dark: {
      bg: '#0f1411',
      surface: '#161d18',
      surface2: '#1e2821',
      border: '#2c3a30',
      primary: '#7dba93',
      primaryHover: '#98cba9',
      primaryDim: 'rgba(125, 186, 147, 0.16)',
      text: '#e8f2eb',
      text3: '#819a8a',
    },
  },
  lavender: {
    light: {
      bg: '#f7f5fa',
      surface: '#fdfcfe',
      surface2: '#efecf5',
      border: '#d7d1e4',
      primary: '#7156a8',
      primaryHover: '#5c4588',
      primaryDim: 'rgba(113, 86, 168, 0.10)',
      text: '#252032',
      text3: '#5c566f',
    },
    dark: {
      bg: '#0d0b18',
      surface: '#151326',
      surface2: '#1d1a33',
      border: '#322d55',
      primary: '#a08fe6',
      primaryHover: '#bcaff0',
      primaryDim: 'rgba(160, 143, 230, 0.18)',
      text: '#eae6f7',
      text3: '#8680a8',
    },
  },
};

/**
 * The order here is the order of the options. The compiler does not ask for completeness: a
 * palette left out is valid but missing from the options.
 */
const PALETTE_LABELS: [AppPalette, string, string][] = [
  ['neutral', '纸墨', 'Ink'],
  ['warm', '暖米', 'Warm'],
  ['ocean', '海雾', 'Ocean'],
  ['forest', '松苔', 'Moss'],
  ['lavender', '堇紫', 'Violet'],
];

/**
 * Computed once on loading, so the samples do not follow the active theme. The accent is the light
 * one in either mode; for warm the three colours are #faf6ef, #15120e and #b04a1f.
 */
export const APP_PALETTE_OPTIONS = PALETTE_LABELS.map(([id, labelZh, labelEn]) => ({
  id,
  labelZh,
  labelEn,
  swatch: PALETTE_COLORS[id].light.bg,
  darkSwatch: PALETTE_COLORS[id].dark.bg,
  accent: PALETTE_COLORS[id].light.primary,
}));
