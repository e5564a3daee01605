import type { AbilityCategory, AbilityPick } from './abilityCatalog';
import { cutTrimmed } from './cutText';
import { slugId } from './slugId';
import { normalizeAbilityCatalog, pickCategories } from './startingChoices';
import { firstText, trimmedText } from './unknown';

/**
 * Picks an option, or takes its pick back. The very same list comes back when nothing can change: a
 * full category takes no more, and one at its minimum gives nothing back.
 */
export function toggleAbilityPick(
  picks: AbilityPick[],
  categoryId: string,
  optionId: string,
  max: number,
  min = 0,
): AbilityPick[] {
  const [own, others] = splitPicks(picks, categoryId);
  const rest = own.filter((pick) => pick.option_id !== optionId);
  if (rest.length === own.length) {
    return withPick(picks, { category: categoryId, option_id: optionId }, max);
  }
  return own.length <= min ? picks : [...others, ...rest];
}

/** Adds an entry in the player's own words. The description may be left out before the maximum. */
export function addCustomAbilityPick(
  picks: AbilityPick[],
  categoryId: string,
  name: string,
  ...rest: [max: number] | [description: string, max?: number]
): AbilityPick[] {
  const [description, max = 1] = typeof rest[0] === 'number' ? ['', rest[0]] : rest;
  const pick: AbilityPick = { category: categoryId, name: cutTrimmed(name, 40) };
  if (pick.name === '') return picks;
  const details = cutTrimmed(description, 120);
  return withPick(picks, details === '' ? pick : { ...pick, description: details }, max);
}

/** A category for one pick replaces what it holds; a larger one stops when it is full. */
function withPick(picks: AbilityPick[], pick: AbilityPick, max: number): AbilityPick[] {
  const [own, others] = splitPicks(picks, pick.category);
  if (max <= 1) return [...others, pick];
  return own.length >= max ? picks : [...others, ...own, pick];
}

const splitPicks = (picks: AbilityPick[], categoryId: string) =>
  [
    picks.filter((pick) => pick.category === categoryId),
    picks.filter((pick) => pick.category !== categoryId),
  ] as const;

export function pickRangeLabel(min: number, max: number): { zh: string; en: string } {
  if (min <= 0 && max <= 0) return { zh: '不可选', en: 'not selectable' };
  if (min === max) return { zh: `必选 ${max} 项`, en: `pick exactly ${max}` };
  if (min <= 0) return { zh: `最多选 ${max} 项`, en: `pick up to ${max}` };
  return { zh: `请选 ${min}～${max} 项`, en: `pick ${min}–${max}` };
}

/** The first reason why a save can't start with these picks; both texts are empty when it can. */
export function abilityPicksValid(
  catalog: unknown,
  picks: readonly AbilityPick[],
): { ok: boolean; zh: string; en: string } {
  const categories = pickCategories(catalog);
  const limit = normalizeAbilityCatalog(catalog).max_abilities;
  const problem =
    pickProblem(categories, picks) ??
    pickCountProblem(categories, picks) ??
    (picks.length > limit
      ? {
          zh: `开局选择最多 ${limit} 项（当前 ${picks.length} 项）。`,
          en: `Select at most ${limit} starting choices (got ${picks.length}).`,
        }
      : undefined);
  return problem ? { ok: false, ...problem } : { ok: true, zh: '', en: '' };
}

function pickProblem(categories: AbilityCategory[], picks: readonly AbilityPick[]) {
  const seenPicks = new Set<string>();
  const seenIds = new Set<string>();
  for (const pick of picks) {
    const category = categories.find(({ id }) => id === pick.category);
    if (!category) {
      return {
        zh: '开局选择已变化，请重新选择开局项。',
        en: 'Starting choices changed; please select again.',
      };
    }
    const [zh, en] = labelsOf(category);
    const optionId = trimmedText(pick.option_id);
    const name = trimmedText(pick.name);
    if (optionId !== '' && !category.options.some(({ id }) => id === optionId)) {
      return {
        zh: `「${zh}」中有已失效的选项，请重新选择。`,
        en: `“${en}” contains a stale choice; please select again.`,
      };
    }
    if (optionId === '' && (name === '' || !category.allow_custom)) {
      return {
        zh: `「${zh}」中的自填选项无效，请重新填写。`,
        en: `“${en}” contains an invalid custom entry; please enter again.`,
      };
    }
    const key = JSON.stringify([category.id, optionId, optionId === '' ? name.toLowerCase() : '']);
    if (seenPicks.has(key)) {
      return {
        zh: `「${zh}」中不能重复选择同一项。`,
        en: `“${en}” contains a duplicate choice.`,
      };
    }
    // The save knows an entry of the player's own by this id.
    const id = optionId || slugId(`${category.id}_${name}`);
    if (seenIds.has(id)) {
      return {
        zh: `「${zh}」中的选项名称产生了重复标识，请修改自填名称。`,
        en: `“${en}” produces a duplicate choice identifier; rename the custom entry.`,
      };
    }
    seenPicks.add(key);
    seenIds.add(id);
  }
  return undefined;
}

function pickCountProblem(categories: AbilityCategory[], picks: readonly AbilityPick[]) {
  for (const category of categories) {
    const { min, max } = category.selection;
    const count = picks.filter((pick) => pick.category === category.id).length;
    if (count >= min && count <= max) continue;
    const [zh, en] = labelsOf(category);
    return {
      zh: `「${zh}」需选择 ${min}-${max} 项（当前 ${count}）`,
      en: `${en}: select ${min}-${max} (got ${count})`,
    };
  }
  return undefined;
}

/** The question for the gender is the app's own; creators seldom name it in a second language. */
const labelsOf = ({ label, labelEn, kind }: AbilityCategory) =>
  [label, firstText(labelEn, kind === 'gender' ? 'Gender' : '', label)] as const;
