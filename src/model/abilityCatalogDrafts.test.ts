/*
 * Checks that drafts for new categories and options get ids that nothing in the catalog holds yet,
 * including after removals and with very long category ids.
 */
import { newCategoryDraft, newOptionDraft } from './abilityCatalogDrafts';
import { exampleCategory, exampleOption } from './abilityCatalogExamples';

test('a category takes its number, or the next one that is free', () => {
  expect(newCategoryDraft([])).toMatchObject({ id: 'cat_1', label: '资料项1' });
  // Two categories suggest number 3, but `cat_3` is taken, so the draft moves on to 4.
  const afterRemoval = [exampleCategory('gender'), exampleCategory('cat_3')];
  expect(newCategoryDraft(afterRemoval)).toMatchObject({ id: 'cat_4', labelEn: 'Question 4' });
});

// In the last case the category id is cut to 46 characters before the number is added, so `_1` and
// `_2` stay distinct.
test.each([
  ['the first option', [exampleCategory('cat_1')], 'cat_1_选项1_1'],
  [
    'an id that another category holds',
    [exampleCategory('cat_1'), exampleCategory('b', { options: [exampleOption('cat_1_选项1_1')] })],
    'cat_1_选项2_2',
  ],
  ['a category without an id', [exampleCategory('')], 'category_1_选项1_1'],
  [
    'a category id as long as an id may be',
    [exampleCategory('c'.repeat(64), { options: [exampleOption(`${'c'.repeat(46)}_1`)] })],
    `${'c'.repeat(46)}_2`,
  ],
])('an option takes an id of its own: %s', (_, categories, id) => {
  expect(newOptionDraft(categories, 0).id).toBe(id);
});
