import type {
  AbilityCatalog,
  AbilityCategory,
  AbilityOption,
  AbilitySelection,
  NpcMetricEffect,
} from './abilityCatalog';
import { inferCategoryKind } from './categoryKind';
import { cutText, cutTrimmed } from './cutText';
import {
  clamp,
  isRecord,
  listOf,
  numberFrom,
  recordOf,
  textOf,
  trimmedText,
  type UnknownRecord,
} from './unknown';
import { withoutMissing } from './withoutMissing';

export const MAX_OPTIONS_PER_CATEGORY = 200;
export const MAX_CATEGORIES = 24;
const MAX_PICKS = 40;
const MAX_VARIABLES_PER_OPTION = 8;
const MAX_METRIC_EFFECTS = 12;

export const DEFAULT_ABILITY_CATALOG: AbilityCatalog = {
  enabled: false,
  categories: [],
  max_abilities: MAX_PICKS,
};

/** Always 0 ≤ min ≤ max and max ≥ 1. */
export function normalizeSelection(value: unknown): AbilitySelection {
  const raw = recordOf(value);
  const min = raw.mode === 'none' ? 0 : Math.max(0, numberFrom(raw.min) ?? 0);
  const max = numberFrom(raw.max ?? 1) ?? 0;
  return { mode: 'pick', min, max: Math.max(1, min, max) };
}

/** What an option adds to, or sets, by id of the player variable. */
export function normalizePlayerVarsEffect(value: unknown): Record<string, number> | undefined {
  const amounts = new Map<string, number>();
  for (const [key, raw] of Object.entries(recordOf(value))) {
    if (amounts.size === MAX_VARIABLES_PER_OPTION) break;
    const amount = numberFrom(raw);
    if (key.trim() !== '' && amount !== undefined) amounts.set(key.trim(), amount);
  }
  return amounts.size > 0 ? Object.fromEntries(amounts) : undefined;
}

export function normalizeNpcMetricEffects(value: unknown): NpcMetricEffect[] | undefined {
  const effects = new Map<string, NpcMetricEffect>();
  for (const raw of listOf(value).slice(0, MAX_METRIC_EFFECTS).filter(isRecord)) {
    const entity_id = cutTrimmed(raw.entity_id, 80);
    const metric_id = cutTrimmed(raw.metric_id, 40);
    const op = raw.op === 'add' ? 'add' : 'set';
    const amount = numberFrom(raw.value);
    const key = JSON.stringify([entity_id, metric_id, op]);
    if (entity_id === '' || metric_id === '' || amount === undefined || effects.has(key)) continue;
    effects.set(key, { entity_id, metric_id, op, value: Math.round(amount) });
  }
  return effects.size > 0 ? [...effects.values()] : undefined;
}

type TextReader = (value: unknown, limit: number) => string;

/** What is being typed keeps its blanks, or the space bar would do nothing at the end of a word. */
const cutAsTyped: TextReader = (value, limit) => cutText(textOf(value), limit);

const unlessBlank = (text: string): string | undefined => (text.trim() === '' ? undefined : text);

const normalizeOption = (raw: UnknownRecord, readText: TextReader): AbilityOption =>
  withoutMissing({
    id: readText(raw.id, 64),
    name: readText(raw.name, 40),
    description: readText(raw.description, 120),
    timeline_node_id: cutTrimmed(raw.timeline_node_id, 80) || undefined,
    profile_value: cutTrimmed(raw.profile_value, 40) || undefined,
    player_vars_delta: normalizePlayerVarsEffect(raw.player_vars_delta),
    player_vars_set: normalizePlayerVarsEffect(raw.player_vars_set),
    npc_metric_effects: normalizeNpcMetricEffects(raw.npc_metric_effects),
  });

const normalizeCategory = (raw: UnknownRecord, readText: TextReader): AbilityCategory =>
  withoutMissing({
    id: readText(raw.id, 64),
    label: readText(raw.label, 24),
    description: unlessBlank(cutAsTyped(raw.description, 240)),
    custom_placeholder: unlessBlank(cutAsTyped(raw.custom_placeholder, 80)),
    kind: inferCategoryKind(raw),
    labelEn: unlessBlank(cutAsTyped(raw.labelEn, 24)),
    selection: normalizeSelection(raw.selection),
    allow_custom: Boolean(raw.allow_custom),
    system_kind: raw.system_kind === 'gender' ? 'gender' : undefined,
    controls_start_point: raw.controls_start_point ? true : undefined,
    options: listOf(raw.options)
      .slice(0, MAX_OPTIONS_PER_CATEGORY)
      .filter(isRecord)
      .map((option) => normalizeOption(option, readText)),
  });

/** Drops rows without id or name. The first of several equal ids wins, in the whole catalog. */
function withoutIncomplete(categories: AbilityCategory[]): AbilityCategory[] {
  const categoryIds = new Set<string>();
  const optionIds = new Set<string>();
  const claim = (ids: Set<string>, id: string): boolean => {
    const free = id !== '' && !ids.has(id);
    ids.add(id);
    return free;
  };

  return categories
    .filter((category) => category.label !== '' && claim(categoryIds, category.id))
    .map((category) => ({
      ...category,
      options: category.options.filter(
        (option) => option.name !== '' && claim(optionIds, option.id),
      ),
    }));
}

/** A screen asks many questions of one catalog with every letter that a player types. */
const normalized = new WeakMap<object, AbilityCatalog>();

/**
 * The door for every stored catalog. With `preserveIncomplete` it keeps rows that a creator is still
 * writing; without it only complete rows come through.
 */
export function normalizeAbilityCatalog(
  value: unknown,
  { preserveIncomplete = false }: { preserveIncomplete?: boolean } = {},
): AbilityCatalog {
  if (!isRecord(value)) return { ...DEFAULT_ABILITY_CATALOG, categories: [] };
  if (preserveIncomplete) return readCatalog(value, true);
  const catalog = normalized.get(value) ?? readCatalog(value, false);
  normalized.set(value, catalog);
  return catalog;
}

function readCatalog(value: UnknownRecord, preserveIncomplete: boolean): AbilityCatalog {
  const rows = listOf(value.categories)
    .slice(0, MAX_CATEGORIES)
    .filter(isRecord)
    .map((row) => normalizeCategory(row, preserveIncomplete ? cutAsTyped : cutTrimmed));
  const categories = preserveIncomplete ? rows : withoutIncomplete(rows);
  const usable = categories.some(({ id, label }) => id.trim() !== '' && label.trim() !== '');
  return {
    enabled: value.enabled !== false && (usable || (preserveIncomplete && Boolean(value.enabled))),
    categories,
    max_abilities: clamp(numberFrom(value.max_abilities) || MAX_PICKS, 1, MAX_PICKS),
  };
}

/** Whether the creator has switched the choices on, even if there is nothing to choose yet. */
export const catalogEnabled = (value: unknown): boolean =>
  isRecord(value) && (value.enabled === true || normalizeAbilityCatalog(value).enabled);

/** Whether a player starting a save gets something to see. */
export const catalogRuntimeEnabled = (value: unknown): boolean =>
  normalizeAbilityCatalog(value).enabled;

/**
 * The questions that a player answers. A category with neither options nor entries of the player's
 * own only files what is learned during the story.
 */
export function pickCategories(value: unknown): AbilityCategory[] {
  const { enabled, categories } = normalizeAbilityCatalog(value);
  if (!enabled) return [];
  return categories.filter((category) => category.options.length > 0 || category.allow_custom);
}

/** The form in which a world stores its catalog. */
export const catalogForPersist = (value: unknown): AbilityCatalog => normalizeAbilityCatalog(value);

/** Ids as a saved catalog holds them: nobody can edit one, and a repeated one blocks the save. */
export const optionIdsOf = (categories: readonly AbilityCategory[]): Set<string> =>
  new Set(categories.flatMap(({ options }) => options.map(({ id }) => trimmedText(id))));
