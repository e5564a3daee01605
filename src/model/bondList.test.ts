/*
 * Checks the bond list through the lines a player would read. A helper puts a fixed protagonist
 * before the given cast, collects the entries and prints each as one string, so the tests compare
 * order, relation and level at once. Labels are expected in English.
 */
import { bondLevelLabel, collectBondEntries } from './bondList';
import type { CharacterUiState } from './playState';
import type { RosterEntity } from './rosterEntity';

// Bands hold whole numbers: 19.5 lies between the band that ends at 19 and the one that starts at
// 20, so it has no label, and neither has 101.
test.each([
  [-100, 'Arch-enemy'],
  [-1, 'Distant'],
  [0, 'Stranger'],
  [19, 'Stranger'],
  [19.5, ''],
  [20, 'Acquainted'],
  [100, 'Esteemed'],
  [101, ''],
])('a bond level of %s reads "%s"', (level, label) => {
  expect(bondLevelLabel(level)).toBe(label);
});

/** The list as a player sees it: "Name (relation) level". */
function bondsOf(
  cast: RosterEntity[],
  states?: Record<string, CharacterUiState>,
  { relations = [], itemNames }: { relations?: object[]; itemNames?: string[] } = {},
): string[] {
  const hero = { entity_id: 'hero', name: 'Lin', is_protagonist: true, relations };
  // A dash marks a missing level, which keeps it apart from a real 0. A missing relation and an
  // empty one print alike.
  return collectBondEntries([hero, ...cast], states, itemNames).map(
    ({ name, relation, level }) => `${name} (${relation ?? ''}) ${level ?? '-'}`,
  );
}

const smith = { entity_id: 'e1', name: 'Smith' };
const monk = { entity_id: 'e2', name: 'Monk' };

test('everybody of the cast is listed, those with a relation first', () => {
  // The Monk overtakes the Smith because of the relation; both show 0 because no play state gives
  // them a level.
  expect(bondsOf([smith, monk], {}, { relations: [{ target: 'Monk', label: '师父' }] })).toEqual([
    'Monk (师父) 0',
    'Smith () 0',
  ]);
});

test.each<[string, object, string]>([
  ['the label says it', { label: ' 师父 ', type: 'familial' }, '师父'],
  ['without a label the type does', { type: 'Rival' }, 'rival'],
  ['an ally needs no word', { type: 'ally' }, ''],
  ['a label can name an enemy', { label: '宿敌', type: 'rival' }, 'enemy'],
])('relation: %s', (_promise, relation, shown) => {
  // Each relation is told once from the protagonist's side and once from the Smith's, whose target
  // is an alias of the player. Both must read the same.
  const fromHero = bondsOf([smith], {}, { relations: [{ target: 'Smith', ...relation }] });
  const fromSmith = bondsOf([{ ...smith, relations: [{ target: '玩家', ...relation }] }]);
  expect([fromHero, fromSmith]).toEqual([[`Smith (${shown}) 0`], [`Smith (${shown}) 0`]]);
});

// The player is left out under an alias, an id and a name. The Ferryman precedes the Smith because
// names from the play state come before the rest of the cast; without a level or an entity he is
// dropped.
test.each<[string, Record<string, CharacterUiState>, string[]]>([
  ['is found by name', { Smith: { bond_level: 35 } }, ['Smith () 35']],
  ['is found by id', { e1: { bond_level: 35 } }, ['Smith () 35']],
  ['of the player is no bond', { you: { bond_level: 9 }, hero: {}, Lin: {} }, ['Smith () 0']],
  ['can tell of a stranger', { Ferryman: { bond_level: 5 } }, ['Ferryman () 5', 'Smith () 0']],
  ['without a level tells of nobody', { Ferryman: { mood_label: 'calm' } }, ['Smith () 0']],
])('a play state %s', (_promise, states, bonds) => {
  expect(bondsOf([smith], states)).toEqual(bonds);
});

test('items and places are nobody, even when the play state has them', () => {
  const harbour = { entity_id: 'p1', name: 'Harbour', type: 'location' };
  // The harbour is known by name and by id, and both lead to the same excluded place. Jade has no
  // entity, so only the item name, once trimmed, keeps it out.
  const states = { Harbour: { bond_level: 1 }, p1: { bond_level: 1 }, Jade: { bond_level: 1 } };
  expect(bondsOf([harbour], states, { itemNames: [' Jade '] })).toEqual([]);
});

test('a locked character gives away neither name nor level', () => {
  // The level of 35 is there to be withheld: an unlocked character without any level would print
  // 0, not a dash.
  const states = { Smith: { bond_level: 35 } };
  expect(bondsOf([{ ...smith, is_unlocked: false }], states)).toEqual(['Locked character () -']);
});
