/*
 * Finds the first fault that keeps a starting-choice catalog from being saved and words it in
 * Chinese and English. Raw rows are first read into one checked form, with trimmed ids, a label
 * fit for messages, pick limits and the fixed values that options set. Three passes then run over
 * that form: completeness of each category, the sum of the minimums, and conflicting fixed values.
 * A later pass runs only when the earlier ones found nothing, so it can rely on ids being present
 * and unique among categories.
 */
import { isAbilityCategoryKind } from './categoryKind';
import { cutTrimmed } from './cutText';
import {
  catalogEnabled,
  normalizeAbilityCatalog,
  normalizeNpcMetricEffects,
  normalizePlayerVarsEffect,
  normalizeSelection,
} from './startingChoices';
import {
  isRecord,
  listOf,
  looseText,
  recordOf,
  recordsOf,
  trimmedText,
  type UnknownRecord,
} from './unknown';

interface Bilingual {
  zh: string;
  en: string;
}

/**
 * The first reason why a world can't be saved with this catalog. It looks at the rows as the creator
 * left them: the saved form would drop the faulty ones without a word.
 */
export function abilityCatalogValidationError(catalog: unknown): Bilingual | null {
  if (!catalogEnabled(catalog)) return null;
  // Rows that aren't records are skipped but still count towards `index`, so a fallback label
  // gives the row's place in the list as it stands.
  const categories = listOf(recordOf(catalog).categories).flatMap((row, index) =>
    isRecord(row) ? readCategory(row, index) : [],
  );
  // Read from the normalized catalog, as `abilityPicksValid` does, so that saving and starting a
  // game apply the same total.
  const limit = normalizeAbilityCatalog(catalog).max_abilities;
  return (
    incompleteCategory(categories) ??
    tooManyRequired(categories, limit) ??
    clash(categories) ??
    null
  );
}

type CheckedCategory = ReturnType<typeof readCategory>;

/**
 * Ids are cut before they are compared, so two that differ only after 64 characters count as the
 * same. `label` always has something to show in a message, which is why `hasName` records
 * separately whether the creator gave a name. The spread selection supplies `min` and `max`.
 */
const readCategory = (row: UnknownRecord, index: number) => ({
  id: cutTrimmed(row.id, 64),
  label: trimmedText(row.label) || `分类 ${index + 1}`,
  hasName: trimmedText(row.label) !== '',
  kind: looseText(row.kind),
  allowsOwnEntries: Boolean(row.allow_custom),
  ...normalizeSelection(row.selection),
  options: recordsOf(row.options).map((option) => ({
    id: cutTrimmed(option.id, 64),
    name: trimmedText(option.name),
    isWorkedOut: isWorkedOut(option),
    exactValues: exactValuesOf(option),
  })),
});

/** Whether there is more to an option than a row that was added and left alone. */
const isWorkedOut = ({ description, ...option }: UnknownRecord): boolean =>
  trimmedText(description) !== '' ||
  [option.player_vars_delta, option.player_vars_set, option.npc_metric_effects].some(
    (effects) => Object.keys(Object(effects)).length > 0,
  );

function incompleteCategory(categories: CheckedCategory[]): Bilingual | undefined {
  // Both sets live across the whole loop. That makes option ids unique over the entire catalog,
  // not just within their category.
  const categoryIds = new Set<string>();
  const optionIds = new Set<string>();
  for (const { id, label, hasName, kind, min, allowsOwnEntries, options } of categories) {
    if (id === '') {
      return {
        zh: `开局分类「${label}」缺少 ID。`,
        en: `Starting-choice category “${label}” needs an ID.`,
      };
    }
    if (categoryIds.has(id)) {
      return {
        zh: `开局分类 ID「${id}」重复。`,
        en: `Duplicate starting-choice category ID: ${id}.`,
      };
    }
    categoryIds.add(id);
    // A kind left empty passes; only a filled-in one outside the known kinds is stopped.
    if (kind !== '' && !isAbilityCategoryKind(kind)) {
      return {
        zh: `开局分类「${label}」的开局落点无效，请从下拉选项中选择。`,
        en: `“${label}” has an invalid landing target; pick a dropdown option.`,
      };
    }
    // The saved form has no place for rows without a name: what a creator put into one would be lost.
    if (!hasName && options.length > 0) {
      return {
        zh: `开局分类「${label}」缺少名称。`,
        en: `Starting-choice category “${label}” needs a name.`,
      };
    }
    // An untouched row without a name is no fault; one with a description or effects is. The
    // position found starts at 0 and the message counts from 1, so index 1 reads as choice 2.
    const nameless = options.findIndex((option) => option.name === '' && option.isWorkedOut);
    if (nameless >= 0) {
      return {
        zh: `开局分类「${label}」的选项 ${nameless + 1} 缺少名称。`,
        en: `Choice ${nameless + 1} of “${label}” needs a name.`,
      };
    }
    // Only options with both an id and a name can meet the minimum, so only they are counted
    // below.
    const complete = options.filter((option) => option.id !== '' && option.name !== '');
    for (const option of complete) {
      if (optionIds.has(option.id)) {
        return {
          zh: `选项 ID「${option.id}」在不同分类中重复，请改成全局唯一的 ID。`,
          en: `Option ID “${option.id}” is duplicated; option IDs must be globally unique.`,
        };
      }
      optionIds.add(option.id);
    }
    // Entries of the player's own can make up for missing options, so the minimum is compared only
    // where they are not allowed. With two complete options, a minimum of 2 passes and 3 fails.
    if (!allowsOwnEntries && min > complete.length) {
      return {
        zh: `开局分类「${label}」至少要求选择 ${min} 项，但只有 ${complete.length} 个可选项。请降低最少数量、添加选项，或允许玩家自己填写。`,
        en: `“${label}” requires at least ${min} picks but has only ${complete.length} choices. Lower the minimum, add choices, or allow player-written entries.`,
      };
    }
  }
  return undefined;
}

function tooManyRequired(categories: CheckedCategory[], limit: number): Bilingual | undefined {
  // Above the limit, no set of picks could meet every minimum and the total at once: 21 + 21 = 42
  // fails against 40. A sum equal to the limit passes.
  const total = categories.reduce((sum, { min }) => sum + min, 0);
  if (total <= limit) return undefined;
  return {
    zh: `所有开局分类合计至少要求 ${total} 项，超过选择总上限 ${limit}。`,
    en: `Category minimums require ${total} starting choices, exceeding the total limit of ${limit}.`,
  };
}

/** What an option sets to a fixed value. Added amounts are left out: they add up and never clash. */
function exactValuesOf(option: UnknownRecord): { target: Bilingual; value: number }[] {
  // Effects are normalized first, and a missing result counts as no effects. Each value is paired
  // with a worded target, which serves both as message text and, in `clash`, as the key for
  // finding settings of the same thing.
  const variables = Object.entries(normalizePlayerVarsEffect(option.player_vars_set) ?? {});
  const metrics = normalizeNpcMetricEffects(option.npc_metric_effects) ?? [];
  return [
    ...variables.map(([id, value]) => ({
      target: { zh: `玩家数值「${id}」`, en: `player value “${id}”` },
      value,
    })),
    ...metrics
      .filter(({ op }) => op === 'set')
      .map(({ entity_id, metric_id, value }) => ({
        target: {
          zh: `NPC「${entity_id}」的数值「${metric_id}」`,
          en: `NPC “${entity_id}” value “${metric_id}”`,
        },
        value,
      })),
  ];
}

/** Two options that a player can pick together must not set one value to different numbers. */
function clash(categories: CheckedCategory[]): Bilingual | undefined {
  // One row per fixed value. Each keeps its category object, whose identity later tells whether
  // two settings come from the same category.
  const settings = categories.flatMap((category) =>
    category.options.flatMap((option) =>
      option.exactValues.map((exact) => ({ ...exact, category, name: option.name })),
    ),
  );
  // Grouped by the Chinese wording. Player values and NPC values begin differently there, so a
  // variable and a metric never share a group.
  const byTarget = new Map<string, typeof settings>();
  for (const setting of settings) {
    const sameTarget = byTarget.get(setting.target.zh);
    if (sameTarget) sameTarget.push(setting);
    else byTarget.set(setting.target.zh, [setting]);
  }
  for (const sameTarget of byTarget.values()) {
    for (const [index, first] of sameTarget.entries()) {
      // Each setting is compared only with later ones, so a pair is looked at once. Options of one
      // category clash only if it allows more than one pick; options of different categories can
      // always meet. Gold 5 and gold 7 in one category pass with a maximum of 1 and clash with 2,
      // while equal values pass anywhere.
      const second = sameTarget
        .slice(index + 1)
        .find(
          (later) =>
            later.value !== first.value &&
            (later.category !== first.category || later.category.max > 1),
        );
      if (!second) continue;
      return {
        zh: `可同时选择的「${first.name}」与「${second.name}」对${first.target.zh}设置了不同初始值，无法保存。`,
        en: `“${first.name}” and “${second.name}” can be selected together but set conflicting exact values for ${first.target.en}.`,
      };
    }
  }
  return undefined;
}
