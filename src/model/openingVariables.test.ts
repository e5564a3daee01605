/*
 * Follows the variables a player sets before a save starts, from typed text and picked options to
 * the values that are sent or previewed. One small catalog and one pair of variables serve the
 * tests of picks: the collectors gather amounts and exact values from the options, and the preview
 * applies them to what was typed. Limits, locks and the chip text are tested apart from the
 * catalog.
 */
import type { AbilityPick } from './abilityCatalog';
import { exampleCatalog, exampleCategory, exampleOption } from './abilityCatalogExamples';
import {
  clampInitialPlayerVars,
  clampOpeningNumber,
  collectOpeningPlayerVarsDelta,
  collectOpeningPlayerVarsSet,
  formatVarDeltaChip,
  pickEditableInitialPlayerVars,
  previewInitialPlayerVars,
} from './openingVariables';
import type { PlayerVariables } from './playerConfig';

/**
 * `title` is no number, so the preview must pass over it although some options carry an amount or
 * an exact value for it.
 */
const vars: PlayerVariables = {
  health: { type: 'number', min: 0, max: 100, default: 50 },
  title: { type: 'string' },
};

const catalog = exampleCatalog(
  exampleCategory('origin', {
    options: [
      exampleOption('soldier', { player_vars_delta: { health: 5, title: 1 } }),
      exampleOption('scholar', { player_vars_delta: { health: -2 } }),
      exampleOption('giant', { player_vars_set: { health: 120, title: 1 } }),
      exampleOption('dwarf', { player_vars_set: { health: 20 } }),
    ],
  }),
);
const pick = (...ids: string[]): AbilityPick[] =>
  ids.map((option_id) => ({ category: 'origin', option_id }));

test('amounts of all picks add up, the last exact value wins, the rest does nothing', () => {
  // The amounts are 5 from the soldier and -2 from the scholar, whose id is trimmed first, which
  // gives 3. For exact values the dwarf's 20 replaces the giant's 120. The last three entries find
  // no option: an unknown id, no id at all, and an unknown category.
  const picks = [
    ...pick('soldier', 'giant', ' scholar ', 'dwarf', 'removed'),
    { category: 'origin', name: 'soldier' },
    { category: 'gone', option_id: 'soldier' },
  ];
  // The collectors know nothing of types or limits, so `title` still appears here; the preview
  // drops it later.
  expect(collectOpeningPlayerVarsDelta(catalog, picks)).toEqual({ health: 3, title: 1 });
  expect(collectOpeningPlayerVarsSet(catalog, picks)).toEqual({ health: 20, title: 1 });
});

// Exact values come before amounts whatever the order of the picks: scholar then dwarf gives 20 -
// 2 = 18. In the last row 120 is first cut to 100 and then lowered to 98; a single clamp at the
// end would give 118, cut to 100.
test.each([
  ['an amount goes on top of what was typed', { health: '60' }, pick('soldier'), 65],
  ['or of the default, in an emptied field', { health: '' }, pick('scholar'), 48],
  ['an exact value replaces what was typed', { health: 60 }, pick('dwarf'), 20],
  ['both together end at their sum', {}, pick('scholar', 'dwarf'), 18],
  ['the limits hold after each step', {}, pick('giant', 'scholar'), 98],
])('preview: %s', (_, values, picks, health) => {
  expect(previewInitialPlayerVars(values, catalog, picks, vars)).toEqual({ health });
  // Without variable specs nothing counts as numeric, so the picks change nothing.
  expect(previewInitialPlayerVars(values, catalog, picks)).toEqual(values);
});

// With a bound of 1000, -5000 becomes -1000, and a minimum of -10 then lifts it to -10. A fallback
// default skips the limits, which is why 7 stands above a maximum of 5.
test.each([
  ['no number gives the default, whatever the limits', NaN, { default: 7, max: 5 }, undefined, 7],
  ['no number and no default give 0', Infinity, undefined, undefined, 0],
  ["the world's bound comes first", -5000, { max: 10 }, 1000, -1000],
  ['then the least value', -5000, { min: -10 }, 1000, -10],
  ['a bound of 0 is none', 5000, undefined, 0, 5000],
  ['of limits that cross the upper one wins', 50, { min: 20, max: 10 }, undefined, 10],
])('a number within its limits: %s', (_, value, spec, bound, expected) => {
  expect(clampOpeningNumber(value, spec, bound)).toBe(expected);
});

test('typed numbers are sent within their limits, an empty field as 0, all else as typed', () => {
  const numbers: PlayerVariables = {
    a: { type: 'number', max: 9 },
    b: { type: 'number' },
    ...vars,
  };
  // An empty field becomes 0 here, whereas the preview starts from the default. 'much' cannot be
  // read as a number and stays; `title` and `unknown` are not numeric variables, so their '12'
  // stays text.
  const typed = { a: '12', b: '', health: 'much', title: '12', unknown: '12' };
  expect(clampInitialPlayerVars(typed, numbers)).toEqual({ ...typed, a: 9, b: 0 });
  expect(clampInitialPlayerVars(typed)).toEqual(typed);
});

test('only an explicit false locks a variable', () => {
  // `unknown` has no spec at all and still counts as editable.
  const values = { open: 1, locked: 2, unknown: 3 };
  const specs = { open: {}, locked: { opening_editable: false } };
  expect(pickEditableInitialPlayerVars(values, specs)).toEqual({ open: 1, unknown: 3 });
  expect(pickEditableInitialPlayerVars(values)).toEqual(values);
});

// Only a positive amount gets a sign added, since a minus comes with the number. The last row has
// no label outside English, so the id stands in.
test.each([
  [3, undefined, true, 'gold +3'],
  [-2, { label: '金币' }, true, '金币 -2'],
  [0, { label: '金币', labelEn: 'Gold' }, true, 'Gold 0'],
  [1, { labelEn: 'Gold' }, false, 'gold +1'],
])('an amount of %p of %j reads, in English %p, "%s"', (amount, spec, english, text) => {
  expect(formatVarDeltaChip('gold', amount, spec, english)).toBe(text);
});
