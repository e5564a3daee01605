import { listOf, textOf, trimmedText } from './unknown';
import { ADVENTURE_CATEGORY_CATALOG } from './worldCategoryTable';

export const MAX_CATEGORIES_PER_WORLD = 5;

const categoriesById = new Map(
  ADVENTURE_CATEGORY_CATALOG.map((category) => [category.id, category]),
);

/** Ids that older worlds were saved with. */
const renamedIds = new Map([['multiverse', 'transmigration']]);

export const isAdventureCategoryId = (value: unknown): boolean =>
  typeof value === 'string' && categoriesById.has(value);

export function adventureCategoryLabel(id: string, english: boolean): string {
  const category = categoriesById.get(id);
  if (!category) return id;
  return english ? category.en : category.zh;
}

/** The stored categories of a world; the first one is its primary category. */
export function normalizeCategoryIds(value: unknown): string[] {
  const ids = listOf(value).map((entry) => {
    const id = trimmedText(entry);
    return renamedIds.get(id) ?? id;
  });
  return withinLimit(ids.filter(isAdventureCategoryId));
}

/** Genre words are compared without letter case, blanks and separators. */
export const normalizeGenreToken = (value: unknown): string =>
  textOf(value)
    .toLowerCase()
    .replace(/[\s·・/\\|,_，、–—-]+/g, '');

/** One word can lead to several categories, in the order of the catalog. */
const idsByGenreToken = new Map<string, string[]>();
for (const { id, words } of ADVENTURE_CATEGORY_CATALOG) {
  for (const token of [id, ...words].map(normalizeGenreToken)) {
    idsByGenreToken.set(token, [...(idsByGenreToken.get(token) ?? []), id]);
  }
}

/** The categories that a world's free genre words name; other words are passed over. */
export function mapGenresToCategoryIds(value: unknown): string[] {
  return withinLimit(
    listOf(value).flatMap((word) => idsByGenreToken.get(normalizeGenreToken(word)) ?? []),
  );
}

function withinLimit(ids: string[]): string[] {
  return [...new Set(ids)].slice(0, MAX_CATEGORIES_PER_WORLD);
}
