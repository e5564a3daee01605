/*
 * Checks that storing a catalog also updates the fields a player may fill in at the start:
 * `abilities` when there are choices to make, `special_ability` when there are none. The rest of
 * the configuration must come through unchanged.
 */
import type { AbilityCatalog } from './abilityCatalog';
import { withSyncedAbilityCatalog } from './abilityCatalogSync';

const used: AbilityCatalog = {
  enabled: true,
  max_abilities: 40,
  categories: [
    {
      id: 'talent',
      label: '天赋',
      kind: 'ability',
      selection: { mode: 'pick', min: 0, max: 1 },
      allow_custom: true,
      options: [],
    },
  ],
};
/**
 * Still enabled, so the empty category list alone must bring the special ability back.
 */
const empty: AbilityCatalog = { ...used, categories: [] };

test.each([
  ['choices take the place of the special ability', used, ['special_ability', 'name'], 'abilities'],
  ['without choices the special ability is back', empty, ['name', 'abilities'], 'special_ability'],
  ['a player who may change nothing still gets the choices', used, [], 'abilities'],
])('start fields follow the catalog: %s', (_promise, catalog, allowed_fields, ability) => {
  const config = { css: 'a', player_customization: { allowed_fields, ability_presets: ['Fire'] } };
  // Whichever ability field was stored is dropped and the right one goes to the end, so the two
  // never appear together. `css` and `ability_presets` show that unrelated settings survive.
  expect(withSyncedAbilityCatalog(config, catalog)).toEqual({
    css: 'a',
    ability_catalog: catalog,
    player_customization: {
      allowed_fields: [...allowed_fields.filter((field) => field === 'name'), ability],
      ability_presets: ['Fire'],
    },
  });
});

// With no stored list, the defaults apply. `special_ability` leaves its place in the middle and
// `abilities` is appended, which keeps the count at seven.
test('a world without start setup opens its seven usual fields', () => {
  expect(withSyncedAbilityCatalog(undefined, used).player_customization).toEqual({
    allowed_fields: [
      ...['name', 'gender', 'appearance', 'personality', 'goal', 'starting_items'],
      'abilities',
    ],
  });
});
