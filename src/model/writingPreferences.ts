import { cutText } from './cutText';
import { listOf, looseText, recordOf, textOf, type UnknownRecord } from './unknown';

export type Pacing = 'fast' | 'balanced' | 'detailed';

/** How a world or save wants to be written. Often only the first two fields are sent. */
export interface WritingPreferences {
  /** A preset, or "custom" for a style that was changed by hand. */
  preset_id: string;
  /** The preset that a custom style started from. */
  style_origin_id: string;
  pacing: Pacing;
  sentence_rhythm?: unknown;
  dialogue_density?: unknown;
  description_density?: unknown;
  emotion_intensity?: unknown;
  ending_style?: unknown;
  avoid: unknown[];
  custom_note: string;
  style_profile: StyleProfile;
}

export interface StyleProfile {
  narrative: { pacing: Pacing; [unknownKey: string]: unknown };
  expression: UnknownRecord;
  aesthetics: UnknownRecord;
  imagery_palette: unknown[];
  custom_avoid: unknown[];
  examples: unknown[];
  [unknownKey: string]: unknown;
}

export interface WritingStylePreset {
  id: string;
  labelZh: string;
  labelEn: string;
  pacing: Pacing;
}

/** The first one stands in for an unknown preset. */
export const WRITING_STYLE_PRESET_OPTIONS: readonly [WritingStylePreset, ...WritingStylePreset[]] =
  [
    { id: 'balanced', labelZh: '默认叙事', labelEn: 'Default narrative', pacing: 'balanced' },
    { id: 'fast_payoff', labelZh: '轻快冒险', labelEn: 'Brisk adventure', pacing: 'fast' },
    {
      id: 'suspense_reserved',
      labelZh: '悬疑暗流',
      labelEn: 'Suspense undercurrent',
      pacing: 'balanced',
    },
    { id: 'light_daily', labelZh: '日常轻喜', labelEn: 'Light daily life', pacing: 'detailed' },
    {
      id: 'realist_restrained',
      labelZh: '克制写实',
      labelEn: 'Grounded realism',
      pacing: 'balanced',
    },
    { id: 'wuxia_jianghu', labelZh: '武侠江湖', labelEn: 'Wuxia jianghu', pacing: 'balanced' },
    { id: 'western_epic', labelZh: '史诗奇幻', labelEn: 'Epic fantasy', pacing: 'detailed' },
    {
      id: 'classical_elegant',
      labelZh: '仙侠古韵',
      labelEn: 'Xianxia elegance',
      pacing: 'detailed',
    },
  ];

export interface PacingOption {
  id: Pacing;
  labelZh: string;
  labelEn: string;
}

export const NARRATIVE_PACING_OPTIONS: readonly (PacingOption & {
  hintZh: string;
  hintEn: string;
})[] = [
  {
    id: 'fast',
    labelZh: '快',
    labelEn: 'Fast',
    hintZh: '强推进',
    hintEn: 'Strongly forward-moving',
  },
  {
    id: 'balanced',
    labelZh: '均衡',
    labelEn: 'Balanced',
    hintZh: '按场景推进',
    hintEn: 'Scene-led',
  },
  {
    id: 'detailed',
    labelZh: '细腻',
    labelEn: 'Detailed',
    hintZh: '关键处充分停留',
    hintEn: 'Linger on key moments',
  },
];

/** What screens that ask for a pacing show: the hint stands in the label. */
export const DETAILED_PACING_OPTIONS: readonly PacingOption[] = NARRATIVE_PACING_OPTIONS.map(
  ({ id, labelZh, labelEn, hintZh, hintEn }) => ({
    id,
    labelZh: `${labelZh}：${hintZh}`,
    labelEn: `${labelEn}: ${hintEn}`,
  }),
);

/** Older worlds and saves hold the length of a turn in place of a pacing. */
const pacingByWord = new Map<string, Pacing>([
  ['fast', 'fast'],
  ['balanced', 'balanced'],
  ['detailed', 'detailed'],
  ['short', 'fast'],
  ['medium', 'balanced'],
  ['long', 'detailed'],
]);

export const normalizeNarrativePacing = (value: unknown): Pacing =>
  pacingByWord.get(looseText(value)) ?? 'balanced';

/** The first stored value counts, even an empty text, which then reads as "balanced". */
export function resolveSessionNarrativePacing(session: unknown): Pacing {
  const save = recordOf(session);
  return normalizeNarrativePacing(storedPacing(save) ?? storedPacing(recordOf(save.settings)));
}

const storedPacing = (holder: UnknownRecord): unknown =>
  holder.narrative_pacing ?? holder.output_length ?? recordOf(holder.writing_preferences).pacing;

const CUSTOM_STYLE_ID = 'custom';
const customNoteLimit = 1200;
const entriesLimit = 20;
const examplesLimit = 4;

/** The whole style that a stored record stands for, be it only a preset's ids or nothing at all. */
export function resolveWritingPreferences(
  stored: unknown,
  fallbackPacing?: unknown,
): WritingPreferences {
  const given = recordOf(stored);
  const profile = recordOf(given.style_profile);
  const narrative = recordOf(profile.narrative);
  const isCustom = given.preset_id === CUSTOM_STYLE_ID;
  const originId = isCustom ? given.style_origin_id : given.preset_id;
  const origin =
    WRITING_STYLE_PRESET_OPTIONS.find((preset) => preset.id === originId) ??
    WRITING_STYLE_PRESET_OPTIONS[0];
  const pacing = normalizeNarrativePacing(
    given.pacing ?? narrative.pacing ?? fallbackPacing ?? origin.pacing,
  );
  return {
    preset_id: isCustom ? CUSTOM_STYLE_ID : origin.id,
    style_origin_id: origin.id,
    pacing,
    sentence_rhythm: given.sentence_rhythm,
    dialogue_density: given.dialogue_density,
    description_density: given.description_density,
    emotion_intensity: given.emotion_intensity,
    ending_style: given.ending_style,
    avoid: listOf(given.avoid).slice(0, entriesLimit),
    custom_note: cutText(textOf(given.custom_note), customNoteLimit),
    style_profile: {
      ...profile,
      narrative: { ...narrative, pacing },
      expression: recordOf(profile.expression),
      aesthetics: recordOf(profile.aesthetics),
      imagery_palette: listOf(profile.imagery_palette).slice(0, entriesLimit),
      custom_avoid: listOf(profile.custom_avoid).slice(0, entriesLimit),
      examples: listOf(profile.examples).slice(0, examplesLimit),
    },
  };
}

/** All that is stored of a plain preset; a custom style is stored whole. */
export const writingPreferencesShellForPreset = (
  presetId: string,
): Pick<WritingPreferences, 'preset_id' | 'style_origin_id'> => ({
  preset_id: presetId,
  style_origin_id: presetId,
});

/** A pacing of one's own makes a preset a custom style. */
export function applyPacingToWritingPreferences(
  preferences: WritingPreferences,
  value: unknown,
): WritingPreferences {
  const pacing = normalizeNarrativePacing(value);
  const { style_profile: profile } = preferences;
  return {
    ...preferences,
    preset_id: CUSTOM_STYLE_ID,
    pacing,
    style_profile: { ...profile, narrative: { ...profile.narrative, pacing } },
  };
}
