/*
 * Checks the two halves of picking: editing the list of picks tap by tap, and judging a finished
 * list before a save starts. Picks are written as short words, which a helper turns into records
 * of one category. The editing tests also watch for the very same list coming back when nothing
 * may change.
 */
import type { AbilityPick } from './abilityCatalog';
import { exampleCatalog, exampleCategory, exampleOption } from './abilityCatalogExamples';
import {
  abilityPicksValid,
  addCustomAbilityPick,
  pickRangeLabel,
  toggleAbilityPick,
} from './abilityPicks';

/** "a" stands for an option, "'a" for an entry in the player's own words. */
const picked = (words: string, category = 'c'): AbilityPick[] =>
  words
    .split(' ')
    .filter(Boolean)
    .map((word) =>
      word.startsWith("'") ? { category, name: word.slice(1) } : { category, option_id: word },
    );
/**
 * A pick of another category, added to see that edits leave it alone and that it doesn't count
 * towards the limits of `c`.
 */
const elsewhere = picked('z', 'other');

// The columns are the picks before, the tapped option, minimum, maximum and the picks after;
// `undefined` means the tap is refused. With a maximum of 1 a tap replaces the pick, so even a
// minimum of 1 doesn't block it.
test.each([
  ['picks a free option', 'a', 'b', 0, 3, 'a b'],
  ['takes a pick back', 'a b', 'a', 0, 3, 'b'],
  ['leaves a category its minimum', 'a b', 'a', 2, 3, undefined],
  ['adds nothing to a full category', "a b 'own", 'd', 0, 3, undefined],
  ['replaces the only pick', 'a', 'b', 1, 1, 'b'],
  ["replaces the player's own entry", "'own", 'b', 0, 1, 'b'],
])('a tap %s', (_, before, option, min, max, after) => {
  const picks = [...picked(before), ...elsewhere];
  // The function takes the maximum before the minimum, the reverse of the table's order.
  const next = toggleAbilityPick(picks, 'c', option, max, min);
  // A refused tap must return the same array, not an equal copy. After a change, the picks of
  // other categories come first.
  if (after === undefined) expect(next).toBe(picks);
  else expect(next).toEqual([...elsewhere, ...picked(after)]);
});

test("an entry of the player's own is trimmed, cut, and stops at a full category", () => {
  const picks = picked('a');
  expect(addCustomAbilityPick(picks, 'c', '  ', '', 3)).toBe(picks);
  // A number in fourth place is the maximum, with no description given. At 1 the entry replaces
  // `a`; at 2 it joins it.
  expect(addCustomAbilityPick(picks, 'c', 'own', 1)).toEqual(picked("'own"));
  expect(addCustomAbilityPick(picks, 'c', 'own', 2)).toEqual(picked("a 'own"));
  expect(addCustomAbilityPick(picked('a b'), 'c', 'own', 2)).toEqual(picked('a b'));
  // Blanks are trimmed before the cut, so the full 40 and 120 characters remain. Without a
  // maximum, 1 applies.
  expect(addCustomAbilityPick([], 'c', ` ${'n'.repeat(50)}`, ` ${'d'.repeat(130)}`)).toEqual([
    { category: 'c', name: 'n'.repeat(40), description: 'd'.repeat(120) },
  ]);
});

test.each([
  [0, 0, '不可选', 'not selectable'],
  [0, 3, '最多选 3 项', 'pick up to 3'],
  [1, 3, '请选 1～3 项', 'pick 1–3'],
  [1, 1, '必选 1 项', 'pick exactly 1'],
])('a range of %i to %i reads "%s" / "%s"', (min, max, zh, en) => {
  expect(pickRangeLabel(min, max)).toEqual({ zh, en });
});

describe('a save starts', () => {
  // The total of 3 lies below the 4 that `c` allows, so a list can satisfy each category and still
  // be too long: three picks in `c` and one in `other` make 4.
  const catalog = {
    ...exampleCatalog(
      exampleCategory('c', {
        label: '天赋',
        labelEn: 'Talent',
        selection: { mode: 'pick', min: 1, max: 4 },
        allow_custom: true,
        options: ['a', 'b', 'c_own'].map((id) => exampleOption(id)),
      }),
      exampleCategory('other', { options: [exampleOption('z')] }),
    ),
    max_abilities: 3,
  };

  // An empty text stands for a list that may start. `'Mine` and `'mine` are the same entry because
  // letter case is ignored. `'mine` and `'mine!` differ as entries but end in the same id, and the
  // entry `own` in category `c` gets the id of the option `c_own`.
  test.each([
    ['with sound picks', [...picked("a 'mine"), ...elsewhere], ''],
    [
      'not with a category that is gone',
      picked('a', 'gone'),
      'Starting choices changed; please select again.',
    ],
    [
      'not with an option that is gone',
      picked('x'),
      '“Talent” contains a stale choice; please select again.',
    ],
    [
      'not with an own entry where none is allowed',
      picked("'mine", 'other'),
      '“other” contains an invalid custom entry; please enter again.',
    ],
    ['not with one thing twice', picked("'Mine 'mine"), '“Talent” contains a duplicate choice.'],
    [
      "not with entries that a save can't tell apart",
      picked("'mine 'mine!"),
      '“Talent” produces a duplicate choice identifier; rename the custom entry.',
    ],
    [
      'nor with an entry that reads like an option',
      picked("c_own 'own"),
      '“Talent” produces a duplicate choice identifier; rename the custom entry.',
    ],
    ['not below a minimum', elsewhere, 'Talent: select 1-4 (got 0)'],
    [
      'not above the limit of the whole catalog',
      [...picked("a b 'mine"), ...elsewhere],
      'Select at most 3 starting choices (got 4).',
    ],
  ])('%s', (_, picks, en) => {
    expect(abilityPicksValid(catalog, picks)).toMatchObject({ ok: en === '', en });
  });
});
