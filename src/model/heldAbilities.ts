import type { AppLocale } from '../locale/text';
import type { PlayerAbility } from './playState';
import { normalizeAbilityCatalog } from './startingChoices';
import { firstText, textOf, trimmedText } from './unknown';
import { withoutMissing } from './withoutMissing';

export interface AbilityGroup {
  categoryId: string;
  label: string;
  labelEn?: string;
  items: PlayerAbility[];
}

/** Categories that abilities carry although no catalog lists them. */
const BUILT_IN_LABELS = new Map([
  ['talent', { zh: '天赋', en: 'Talent' }],
  ['skill', { zh: '技能', en: 'Skill' }],
  ['other', { zh: '其他能力', en: 'Other Abilities' }],
  ['trait', { zh: '特质', en: 'Trait' }],
  ['gender', { zh: '性别', en: 'Gender' }],
]);

/** Old saves hold one free text instead of abilities. A text too long for a name gets `longName`. */
export function abilitiesFromLegacySpecialAbility(
  text: unknown,
  longName = '特殊能力',
): PlayerAbility[] {
  const description = trimmedText(text);
  if (description === '') return [];
  return [
    {
      id: 'legacy_special_ability',
      category: 'trait',
      name: description.length <= 40 ? description : longName,
      description,
      status: 'active',
      source: 'legacy',
    },
  ];
}

/** What a player reads for a category id; empty for an id that only a machine would read. */
export function abilityCategoryDisplayLabel(
  categoryId: unknown,
  catalog: unknown,
  language: AppLocale = 'zh',
): string {
  const id = trimmedText(categoryId);
  const category = normalizeAbilityCatalog(catalog).categories.find((known) => known.id === id);
  if (category) {
    return language === 'en' ? firstText(category.labelEn, category.label) : category.label;
  }
  const builtIn = BUILT_IN_LABELS.get(id.toLowerCase());
  if (builtIn) return builtIn[language];
  return /^[a-z][a-z0-9_-]*$/i.test(id) ? '' : id;
}

/** Groups in the order of the catalog, then the others as they were met; forgotten abilities are out. */
export function groupAbilitiesByCategory(
  abilities: readonly (PlayerAbility | null | undefined)[] | null | undefined,
  catalog: unknown,
): AbilityGroup[] {
  const { categories } = normalizeAbilityCatalog(catalog);
  const groups = new Map<string, PlayerAbility[]>(categories.map(({ id }) => [id, []]));
  for (const ability of abilities ?? []) {
    if (!ability || ability.status === 'forgotten') continue;
    const key = textOf(ability.category) || 'trait';
    groups.set(key, [...(groups.get(key) ?? []), ability]);
  }
  return [...groups]
    .filter(([, items]) => items.length > 0)
    .map(([categoryId, items]) => {
      const category = categories.find(({ id }) => id === categoryId);
      const builtIn = BUILT_IN_LABELS.get(categoryId);
      return withoutMissing({
        categoryId,
        label: category?.label ?? builtIn?.zh ?? categoryId,
        labelEn: category?.labelEn ?? builtIn?.en,
        items,
      });
    });
}
