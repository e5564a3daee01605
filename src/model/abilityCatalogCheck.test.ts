/*
 * Runs the catalog check on small catalogs, each built to trip one rule or to pass just beside it.
 * The check stops at the first fault, so a case has to satisfy the rules that come before the one
 * it aims at. Only the English text is compared.
 */
import type { AbilityCategory, AbilityOption } from './abilityCatalog';
import { abilityCatalogValidationError } from './abilityCatalogCheck';
import { exampleCatalog, exampleCategory, exampleOption } from './abilityCatalogExamples';

/**
 * The category refuses entries of the player's own, so its minimum has to be met by its options.
 */
const choices = (id: string, min: number, max: number, ...options: AbilityOption[]) =>
  exampleCategory(id, { selection: { mode: 'pick', min, max }, options });
const gold = (id: string, amount: number) =>
  exampleOption(id, { player_vars_set: { gold: amount } });
const trust = (id: string, op: 'set' | 'add', value: number) =>
  exampleOption(id, {
    npc_metric_effects: [{ entity_id: 'npc', metric_id: 'trust', op, value }],
  });
/**
 * Three rows, but only two count as choices: the third has no name, description or effects, so it
 * is passed over as an untouched row. A minimum of 2 therefore passes and a minimum of 3 fails.
 */
const two = [exampleOption('a'), exampleOption('b'), exampleOption('c', { name: '' })];

/**
 * Each case holds a title, the categories and the expected English text, with `undefined` for no
 * fault. The id " x" repeats "x" because ids are trimmed before they are compared. The two
 * minimums of 21 allow own entries; without that, the shortage of options would be reported before
 * the sum of 42. The gold values 5 and 7 pass where one pick is allowed and clash where two are.
 */
const cases: [string, AbilityCategory[], string | undefined][] = [
  ['one that asks for as much as it offers', [choices('x', 2, 2, ...two)], undefined],
  [
    'a category without an id, named by its place',
    [choices('x', 0, 1), exampleCategory('', { label: ' ' })],
    'Starting-choice category “分类 2” needs an ID.',
  ],
  [
    'a repeated category id',
    [choices('x', 0, 1), choices(' x', 0, 1)],
    'Duplicate starting-choice category ID: x.',
  ],
  [
    'an unknown destination',
    [exampleCategory('x', { kind: 'moon' as 'other' })],
    '“x” has an invalid landing target; pick a dropdown option.',
  ],
  [
    'a category that would be lost with its options for want of a name',
    [exampleCategory('x', { label: ' ', options: [exampleOption('a')] })],
    'Starting-choice category “分类 1” needs a name.',
  ],
  [
    'an option that would be lost with its effects for want of a name',
    [choices('x', 0, 1, exampleOption('a'), { ...gold('b', 5), name: '' })],
    'Choice 2 of “x” needs a name.',
  ],
  [
    'an option id that another category holds',
    [choices('x', 0, 1, exampleOption('a')), choices('y', 0, 1, exampleOption('a'))],
    'Option ID “a” is duplicated; option IDs must be globally unique.',
  ],
  [
    'a minimum above the complete options',
    [choices('x', 3, 3, ...two)],
    '“x” requires at least 3 picks but has only 2 choices. Lower the minimum, add choices, or allow player-written entries.',
  ],
  [
    'minimums above the limit of all picks',
    ['x', 'y'].map((id) => ({ ...choices(id, 21, 21), allow_custom: true })),
    'Category minimums require 42 starting choices, exceeding the total limit of 40.',
  ],
  [
    'two values of one variable, of which only one can be picked',
    [choices('x', 0, 1, gold('a', 5), gold('b', 7))],
    undefined,
  ],
  [
    'two that can be picked together',
    [choices('x', 0, 2, gold('a', 5), gold('b', 7))],
    '“a” and “b” can be selected together but set conflicting exact values for player value “gold”.',
  ],
  [
    'two values of one metric in different categories',
    [choices('x', 0, 1, trust('a', 'set', 5)), choices('y', 0, 1, trust('b', 'set', 7))],
    '“a” and “b” can be selected together but set conflicting exact values for NPC “npc” value “trust”.',
  ],
  [
    'equal values, and amounts that add up',
    [choices('x', 0, 2, gold('a', 5), gold('b', 5), trust('c', 'add', 1), trust('d', 'add', 2))],
    undefined,
  ],
];

test.each(cases)('a world with %s', (_, categories, en) => {
  expect(abilityCatalogValidationError(exampleCatalog(...categories))?.en).toBe(en);
  // The same rows, faulty or not, must pass once the catalog is switched off.
  const off = { ...exampleCatalog(...categories), enabled: false };
  expect(abilityCatalogValidationError(off)).toBeNull();
});
