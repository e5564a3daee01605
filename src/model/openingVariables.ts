import type { AbilityPick } from './abilityCatalog';
import type { PlayerVariables, PlayerVariableSpec } from './playerConfig';
import { normalizeAbilityCatalog } from './startingChoices';
import { clamp, finiteNumber, isRecord, numberFrom } from './unknown';

/** By variable id. A number that is being typed stands here as its text. */
export type OpeningValues = Record<string, unknown>;

export const isOpeningEditableVar = (spec: unknown): boolean =>
  !isRecord(spec) || spec.opening_editable !== false;

export const pickEditableInitialPlayerVars = (
  values: OpeningValues,
  vars?: PlayerVariables | null,
): OpeningValues =>
  Object.fromEntries(Object.entries(values).filter(([id]) => isOpeningEditableVar(vars?.[id])));

/** What the picked options add to each variable, summed. */
export function collectOpeningPlayerVarsDelta(
  catalog: unknown,
  picks: readonly AbilityPick[],
): Record<string, number> {
  const sums: Record<string, number> = {};
  for (const option of pickedOptions(catalog, picks)) {
    for (const [id, amount] of Object.entries(option.player_vars_delta ?? {})) {
      sums[id] = (sums[id] ?? 0) + amount;
    }
  }
  return sums;
}

/** What the picked options set each variable to: the later pick wins. */
export const collectOpeningPlayerVarsSet = (
  catalog: unknown,
  picks: readonly AbilityPick[],
): Record<string, number> =>
  Object.assign({}, ...pickedOptions(catalog, picks).map((option) => option.player_vars_set));

/** The bound is the world's own, on the absolute value; the variable's limits come after it. */
export function clampOpeningNumber(
  value: number,
  spec?: PlayerVariableSpec,
  bound?: number,
): number {
  if (!Number.isFinite(value)) return finiteNumber(spec?.default) ?? 0;
  const bounded = bound !== undefined && bound > 0 ? clamp(value, -bound, bound) : value;
  return clamp(bounded, finiteNumber(spec?.min) ?? -Infinity, finiteNumber(spec?.max) ?? Infinity);
}

/** The number that a player has typed. A field left empty means 0. */
export const typedOpeningNumber = (value: unknown): number | undefined =>
  typeof value === 'string' && value.trim() === '' ? 0 : numberFrom(value);

export function clampInitialPlayerVars(
  values: OpeningValues,
  vars?: PlayerVariables | null,
  bound?: number,
): OpeningValues {
  const clamped = { ...values };
  for (const { id, spec } of numericVariableOptions(vars)) {
    const number = typedOpeningNumber(values[id]);
    if (number !== undefined) clamped[id] = clampOpeningNumber(number, spec, bound);
  }
  return clamped;
}

/**
 * The values as they will stand once the save has started. Amounts are added after exact values, so
 * a variable that gets both ends at their sum.
 */
export function previewInitialPlayerVars(
  values: OpeningValues,
  catalog: unknown,
  picks: readonly AbilityPick[],
  vars?: PlayerVariables | null,
): OpeningValues {
  const exact = collectOpeningPlayerVarsSet(catalog, picks);
  const added = collectOpeningPlayerVarsDelta(catalog, picks);
  const preview = { ...values };
  for (const { id, spec } of numericVariableOptions(vars)) {
    const exactValue = finiteNumber(exact[id]);
    if (exactValue !== undefined) preview[id] = clampOpeningNumber(exactValue, spec);
    const amount = finiteNumber(added[id]);
    if (amount !== undefined) {
      const base = numberFrom(preview[id]) ?? finiteNumber(spec.default) ?? 0;
      preview[id] = clampOpeningNumber(base + amount, spec);
    }
  }
  return preview;
}

export const openingVariableLabel = (
  id: string,
  spec: PlayerVariableSpec | undefined,
  english: boolean,
): string => (english && spec?.labelEn) || spec?.label || id;

export const formatVarDeltaChip = (
  id: string,
  amount: number,
  spec: PlayerVariableSpec | undefined,
  english: boolean,
): string => `${openingVariableLabel(id, spec, english)} ${amount > 0 ? '+' : ''}${amount}`;

export const numericVariableOptions = (
  vars?: PlayerVariables | null,
): { id: string; spec: PlayerVariableSpec }[] =>
  Object.entries(vars ?? {})
    .filter(([, spec]) => isRecord(spec) && spec.type === 'number')
    .map(([id, spec]) => ({ id, spec }));

/** An option that the creator has removed meanwhile, or an entry of the player's own, does nothing. */
function pickedOptions(catalog: unknown, picks: readonly AbilityPick[]) {
  const { categories } = normalizeAbilityCatalog(catalog);
  return picks.flatMap((pick) => {
    const category = categories.find(({ id }) => id === pick.category);
    return category?.options.find(({ id }) => id === pick.option_id?.trim()) ?? [];
  });
}
