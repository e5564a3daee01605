/*
 * Builds saves from a seeded world and checks where the starting choices end up, and that changing
 * a save leaves the world alone.
 */
import { newSave } from './newSave';
import { firstState } from './seed/firstState';

const ferry = firstState().worlds.find(({ record }) => record.world_id === 'night-ferry-en')!;

test('starting choices land where their kind says, over the world’s own start', () => {
  // Each pick belongs to a category of another kind, so the expectations below cover profile,
  // abilities and inventory.
  const save = newSave('save', ferry, {
    initial_player_vars: { nerve: 50 },
    protagonist_overrides: { name: 'Kim' },
    ability_picks: [
      { category: 'gender', option_id: 'gender_female' },
      { category: 'origin', option_id: 'origin_salvager' },
      { category: 'talent', option_id: 'talent_flame' },
      { category: 'keepsake', option_id: 'keepsake_whistle' },
    ],
  });

  expect(save.turns).toEqual([]);
  // newSave puts the protagonist first in the list, whatever the place in the world's roster.
  expect(save.entities?.[0]).toMatchObject({
    name: 'Kim',
    gender: 'female',
    identity: 'Salvager’s child',
    is_protagonist: true,
    role: 'protagonist',
  });
  // Arrays must match in length too, so an ability or item too many would fail. The world's own
  // lantern comes before the picked whistle.
  expect(save.player_ui).toMatchObject({
    player_vars: { nerve: 50, oil: 100, coin: 30 },
    abilities: [{ id: 'talent_flame', category: 'talent' }],
    inventory: [{ name: 'Brass lantern' }, { id: 'keepsake_whistle' }],
    characters: { Seventeen: { bond_level: 40 } },
  });
});

test('a save keeps its own copy of the world', () => {
  const save = newSave('save', ferry, {});
  // The change goes deep into an entity, so a shallow copy of the world's list would not pass.
  save.entities![1]!.name = 'Changed in play';
  expect(ferry.record.initial_entities?.[1]?.name).toBe('Ottilie Marsh');
});
