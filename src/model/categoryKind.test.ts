/*
 * Checks, rule by rule, which kind a category gets when its id, written kind and labels agree,
 * clash or say nothing.
 */
import { inferCategoryKind } from './categoryKind';

// The id 'constructor' is a trap: looked up in a plain object it would find an inherited member,
// while a Map knows just the keys it was given.
test.each([
  ['an id that names an item beats every written kind', { id: 'weapon', kind: 'origin' }, 'item'],
  ['so does a label that names one', { id: 'cat_2', kind: 'notes', label: '装备' }, 'item'],
  ['or an English label', { id: 'cat_2', labelEn: ' Starting weapon ' }, 'item'],
  ['an id beats the vague kind "ability"', { id: ' Origin ', kind: 'ability' }, 'origin'],
  ['and the vague kind "other"', { id: '性别', kind: 'other' }, 'gender'],
  ['any other written kind beats the id', { id: 'origin', kind: ' Notes ' }, 'notes'],
  ['an unknown kind counts as none', { id: 'race', kind: 'folk' }, 'species'],
  ['without both, words in the labels decide', { id: 'q1', label: '你的出身是' }, 'origin'],
  ['species is looked for before origin', { labelEn: 'Race and background' }, 'species'],
  ['nothing to go by is "other"', { id: 'constructor', label: '资料' }, 'other'],
  ['so is nothing at all', undefined, 'other'],
])('%s', (_, category, kind) => {
  expect(inferCategoryKind(category)).toBe(kind);
});
