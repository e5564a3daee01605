/*
 * Checks the category table together with the two ways into it: stored ids, which must match
 * exactly, and free genre words, which are matched loosely. Both ways drop repeats and stop at the
 * same limit.
 */
import {
  adventureCategoryLabel,
  mapGenresToCategoryIds,
  MAX_CATEGORIES_PER_WORLD,
  normalizeCategoryIds,
} from './worldCategories';
import { ADVENTURE_CATEGORY_CATALOG, ADVENTURE_CATEGORY_GROUPS } from './worldCategoryTable';

/**
 * All seven are valid and deliberately not in catalog order, so the limit tests also show that the
 * order of the input is kept.
 */
const sevenIds = ['xianxia', 'urban', 'bl', 'abo', 'comedy', 'space', 'game'];

// The group counts add up to the total: 2 + 28 + 16 + 17 = 63. Adding or moving a category means
// changing these numbers.
test('the catalog holds 63 different categories in four groups', () => {
  expect(new Set(ADVENTURE_CATEGORY_CATALOG.map(({ id }) => id)).size).toBe(63);
  expect(
    ADVENTURE_CATEGORY_GROUPS.map(
      ({ id }) => ADVENTURE_CATEGORY_CATALOG.filter(({ group }) => group === id).length,
    ),
  ).toEqual([2, 28, 16, 17]);
});

test.each([
  ['a renamed id is read as its new one', ['multiverse'], ['transmigration']],
  ['a repeated id counts once, blanks around it do not matter', ['bl', ' bl '], ['bl']],
  ['ids are compared exactly', ['Xianxia', 'nothing', null, 7], []],
  ['the first five stay', sevenIds, sevenIds.slice(0, MAX_CATEGORIES_PER_WORLD)],
  ['a text is no list', 'xianxia', []],
])('stored categories: %s', (_promise, stored, ids) => {
  expect(normalizeCategoryIds(stored)).toEqual(ids);
});

// 'Romantasy' is listed under fantasy and romance and yields both. In the limit case '原创' takes
// the first of five places, which leaves four for the ids.
test.each([
  ['Chinese and English words are known', ['修仙', 'Cyberpunk'], ['xianxia', 'scifi']],
  ['words for a trope are passed over', ['无敌流', '爽文', ''], []],
  ['one word can name two categories', ['Romantasy'], ['fantasy', 'romance']],
  ['case and separators do not matter', ['SLICE OF LIFE', 'slice_of_life'], ['slice_of_life']],
  ['every id names its category', ['prehistoric', 'beast_world'], ['prehistoric', 'beast_world']],
  ['the first five stay', ['原创', ...sevenIds], ['original', ...sevenIds.slice(0, 4)]],
  ['a text is no list', '修仙', []],
])('genre words: %s', (_promise, genres, ids) => {
  expect(mapGenresToCategoryIds(genres)).toEqual(ids);
});

test('a category is named in both languages, an unknown one by its id', () => {
  expect(adventureCategoryLabel('no_cp', false)).toBe('无 CP');
  expect(adventureCategoryLabel('no_cp', true)).toBe('No Romance');
  expect(adventureCategoryLabel('elsewhere', true)).toBe('elsewhere');
});
