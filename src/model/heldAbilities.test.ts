/*
 * Checks how stored abilities become what a player reads: old free text turns into one ability, a
 * category id into a label, and a mixed list into ordered groups. The last two share one catalog,
 * whose entries differ in the labels they carry.
 */
import { exampleCatalog, exampleCategory } from './abilityCatalogExamples';
import {
  abilitiesFromLegacySpecialAbility,
  abilityCategoryDisplayLabel,
  groupAbilitiesByCategory,
} from './heldAbilities';

const catalog = exampleCatalog(
  exampleCategory('talent', { label: '天资' }),
  exampleCategory('origin', { label: '出身', labelEn: 'Origin' }),
  exampleCategory('unheld'),
);

// Up to 40 characters the trimmed text is itself the name; at 41 the stock name replaces it, while
// the description keeps the whole text.
test.each([
  ['  ', []],
  ['Sees the dead ', ['Sees the dead']],
  ['x'.repeat(41), ['特殊能力']],
])('the special ability %j of an old save becomes %j', (text, names) => {
  const abilities = abilitiesFromLegacySpecialAbility(text);
  expect(abilities.map(({ name }) => name)).toEqual(names);
  expect(abilities.every(({ description }) => description === text.trim())).toBe(true);
});

test.each([
  ["the catalog's own label", 'origin', '出身', 'Origin'],
  ['its one label in both languages', ' talent ', '天资', '天资'],
  ['a built-in label, whatever the capitals', 'Skill', '技能', 'Skill'],
  ['nothing for an id of machines', 'dark_arts-2', '', ''],
  ['an id that people wrote as it stands', '秘术', '秘术', '秘术'],
  ['nothing for no id', ' ', '', ''],
])('a category shows %s', (_, id, zh, en) => {
  expect(abilityCategoryDisplayLabel(id, catalog)).toBe(zh);
  expect(abilityCategoryDisplayLabel(id, catalog, 'en')).toBe(en);
});

test('abilities stand in the order of the catalog, then as met; forgotten ones are gone', () => {
  // Groups are seeded from the catalog, so "a" comes after "d", "b" and "e" though it is met
  // first. "c" has no category and falls to "trait"; "unheld" stays empty and is dropped.
  const held = [
    { name: 'a', category: '秘术' },
    { name: 'b', category: 'origin', status: 'locked' },
    { name: 'c' },
    null,
    { name: 'd', category: 'talent' },
    { name: 'e', category: 'origin' },
    { name: 'f', category: 'skill', status: 'forgotten' },
  ];
  const groups = groupAbilitiesByCategory(held, catalog);
  // "talent" has no English label in the catalog, so its group takes the built-in "Talent",
  // whereas the display label above falls back to "天资".
  expect(groups.map(({ items, ...labels }) => [labels, items.map(({ name }) => name)])).toEqual([
    [{ categoryId: 'talent', label: '天资', labelEn: 'Talent' }, ['d']],
    [{ categoryId: 'origin', label: '出身', labelEn: 'Origin' }, ['b', 'e']],
    [{ categoryId: '秘术', label: '秘术' }, ['a']],
    [{ categoryId: 'trait', label: '特质', labelEn: 'Trait' }, ['c']],
  ]);
  expect(groupAbilitiesByCategory(undefined, undefined)).toEqual([]);
});
