import type { AbilityCategory, AbilityOption } from './abilityCatalog';
import { cutText } from './cutText';
import { SLUG_LIMIT, slugId } from './slugId';
import { optionIdsOf } from './startingChoices';
import { trimmedText } from './unknown';

/** The next category for the editor to append. */
export function newCategoryDraft(categories: readonly AbilityCategory[]): AbilityCategory {
  const taken = new Set(categories.map(({ id }) => trimmedText(id)));
  let number = categories.length + 1;
  while (taken.has(`cat_${number}`)) number++;
  return {
    id: `cat_${number}`,
    label: `资料项${number}`,
    description: '',
    custom_placeholder: '',
    kind: 'other',
    labelEn: `Question ${number}`,
    selection: { mode: 'pick', min: 0, max: 1 },
    allow_custom: false,
    options: [],
  };
}

/** The next option for the editor to append to the category at `index`. */
export function newOptionDraft(
  categories: readonly AbilityCategory[],
  index: number,
): AbilityOption {
  const category = categories[index];
  const categoryId = category?.id || `category_${index + 1}`;
  const taken = optionIdsOf(categories);
  let number = (category?.options.length ?? 0) + 1;
  while (taken.has(optionId(categoryId, number))) number++;
  return { id: optionId(categoryId, number), name: `选项${number}`, description: '' };
}

/** The number comes after the cut: a long category id would swallow it and make all ids equal. */
function optionId(categoryId: string, number: number): string {
  const ending = `_${number}`;
  return cutText(slugId(`${categoryId}_选项${number}`), SLUG_LIMIT - ending.length) + ending;
}
