import {
  applyNativeAppearancePack,
  resolveNativeAppearancePackId,
  type StyledPlay,
} from './appearancePacks';
import { resolveCSSValue } from './cssReferences';
import { leadingNumber } from './cssValues';
import { extractCustomProperties, type CssVariables } from './cssVariables';
import { parseRules } from './cssWidgets';
import type { ReadingTheme } from './readingThemes';
import { normalizeShellPreset, type ShellPreset } from './shellPresets';
import { applyVarsToTheme, isLightTheme, readingThemeToCssVars } from './themeVariables';
import { clamp, isRecord } from './unknown';
import { withoutMissing } from './withoutMissing';

/** How the play screen of one save looks: the player's reading theme under the world's styling. */
export interface AdventureAppearance extends StyledPlay {
  themeBackgroundUrl?: string;
  themeTextureUrl?: string;
  /** The story text sits on a card. */
  useNarrativeCard: boolean;
}

/** What a play configuration says about looks. */
interface MobilePlayerConfig {
  css: string;
  shell?: { preset: ShellPreset };
  theme_assets?: { background_url?: string; texture_url?: string };
  meta?: { origin?: string; preset_id?: string };
}

const DEFAULT_IMAGE_OPACITY = 0.22;

/** Lays a world's styling over the reading theme, as far as the player lets it. */
export function mergeAdventureAppearance(
  readingTheme: ReadingTheme,
  playerConfig: unknown,
  sceneClasses: string[] = [],
  { disableCreatorCss = false } = {},
): AdventureAppearance {
  const config = normalizeMobilePlayerConfig(playerConfig);
  const shellPreset = config?.shell?.preset ?? 'mobile-card-flow';
  if (disableCreatorCss) {
    return {
      theme: readingTheme,
      widgets: {},
      shellPreset,
      bgImageOpacity: DEFAULT_IMAGE_OPACITY,
      useNarrativeCard: shellPreset === 'mobile-card-flow',
    };
  }
  const css = config?.css ?? '';
  const variables = playVariables(readingTheme, extractCustomProperties(css, sceneClasses));
  const bgImageOpacity = imageOpacity(variables);
  const appearance = applyNativeAppearancePack(resolveNativeAppearancePackId(playerConfig), {
    theme: applyVarsToTheme(readingTheme, variables),
    widgets: parseRules(css, variables, shellPreset),
    shellPreset,
    bgImageOpacity,
  });
  return {
    ...appearance,
    // A pack's faint picture would vanish on light paper.
    bgImageOpacity: isLightTheme(readingTheme)
      ? Math.max(appearance.bgImageOpacity, bgImageOpacity)
      : appearance.bgImageOpacity,
    themeBackgroundUrl: config?.theme_assets?.background_url,
    themeTextureUrl: config?.theme_assets?.texture_url,
  };
}

/** Gives nothing for a configuration that styles nothing. */
export function normalizeMobilePlayerConfig(config: unknown): MobilePlayerConfig | undefined {
  if (!isRecord(config)) return undefined;
  const css = typeof config.css === 'string' ? config.css.trim() : '';
  if (css === '' && resolveNativeAppearancePackId(config) === undefined) return undefined;
  return withoutMissing({
    css,
    shell: isRecord(config.shell)
      ? { preset: normalizeShellPreset(config.shell.preset) }
      : undefined,
    theme_assets: textFields(config.theme_assets, ['background_url', 'texture_url']),
    meta: textFields(config.meta, ['origin', 'preset_id']),
  });
}

function textFields<Key extends string>(
  record: unknown,
  keys: Key[],
): Partial<Record<Key, string>> | undefined {
  if (!isRecord(record)) return undefined;
  const fields: Partial<Record<Key, string>> = {};
  for (const key of keys) {
    const value = record[key];
    if (typeof value === 'string') fields[key] = value;
  }
  return fields;
}

/**
 * The theme's variables that a creator may move. The others keep the player's text and surface
 * colours, so that a world cannot make its own story unreadable.
 */
const MOVABLE_VARIABLES = ['--qx-accent', '--qx-panel-accent', '--qx-card-flow-bg-image-opacity'];

function playVariables(theme: ReadingTheme, creators: CssVariables): CssVariables {
  const themes = readingThemeToCssVars(theme);
  const accepted = [...creators].filter(
    ([name]) => !themes.has(name) || MOVABLE_VARIABLES.includes(name),
  );
  return new Map([...themes, ...accepted]);
}

/** An opacity of 0 counts as none given. */
function imageOpacity(variables: CssVariables): number {
  const written = resolveCSSValue(
    variables.get('--qx-card-flow-bg-image-opacity') ?? '',
    variables,
  );
  return clamp(leadingNumber(written) || DEFAULT_IMAGE_OPACITY, 0, 1);
}
