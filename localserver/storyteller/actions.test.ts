/*
 * Sends actions in the app's machine form, and one typed input, through tellTurn and checks the
 * state that comes back. begunSave builds a fresh save with known goods and a known quest, and act
 * plays one input on it, so no case feels the changes of another.
 */
import { newSave } from '../newSave';
import { worldsOf } from '../seed/worldSeeds';
import { storyOf } from '../stories/library';
import { tellTurn } from './tellTurn';

const world = worldsOf('en', (_zh, en) => en, String)[0]!;
const story = storyOf({ world_id: world.record.world_id }, world.record, 'en');

/** A save with a page, some money, and something to sell. */
function begunSave() {
  const save = newSave('save', world, {});
  const { turn, slices } = tellTurn({ save, input: '', story, locale: 'en', seed: '' });
  // tellTurn returns the new state beside the turn, so the save is put together here by hand. The
  // turn has to be in it, or the next call would find no page told yet.
  const begun = { ...save, ...slices, turns: [turn] };
  // The blank in the id is there to try the decoding: the actions below write it as door%20knob.
  begun.player_ui!.inventory!.push({
    id: 'door knob',
    name: 'Doorknob',
    quantity: 3,
    category: 'salvage',
    sellable: true,
    reference_currency_id: 'coin',
    reference_unit_price: 7,
  });
  begun.player_ui!.quests = [
    { id: 'run', status: 'accepted', rewards: { currencies: [{ id: 'coin', amount: 12 }] } },
  ];
  return begun;
}

const act = (input: string) => {
  const { turn, slices } = tellTurn({ save: begunSave(), input, story, locale: 'en', seed: '' });
  return { ...slices.player_ui, log: turn.log_entry, choices: turn.choices };
};

test('a purchase costs what the shop asks, not what the app says', () => {
  const fields = 'shop_id=shop_oil item_id=oil_flask price=1 currency=coin';
  // The player starts with 30 coppers and the flask costs 8, which leaves 22; the price=1 in the
  // fields has no effect.
  const { player_vars, currencies, inventory, log } = act(`[购买] ${fields}`);
  expect(player_vars?.coin).toBe(22);
  expect(currencies).toMatchObject([{ id: 'coin', value: 22 }]);
  expect(inventory).toContainEqual(expect.objectContaining({ id: 'oil_flask', quantity: 1 }));
  expect(log).toMatchObject({
    currency_changes: ['Coppers -8'],
    inventory_changes: ['Flask of whale oil ×1'],
  });
});

// The columns are the input, the coppers afterwards and how many of the three doorknobs are left.
// Selling two brings 6, so 30 becomes 36, and the quest pays 12, so 30 becomes 42. Discarding 99
// takes just the three that are there and removes the entry, hence undefined.
test.each([
  ['[出售] shop_id=shop_oil item_id=door%20knob quantity=2', { coin: 36 }, 1],
  ['[赠送物品] character_id=diver item_id=door%20knob quantity=1', { coin: 30 }, 2],
  ['[丢弃] item_id=door%20knob quantity=99', { coin: 30 }, undefined],
  ['[任务] quest_id=run', { coin: 42 }, 3],
])('%s', (input, vars, left) => {
  const { player_vars, inventory, choices } = act(input);
  expect(player_vars).toMatchObject(vars);
  expect(inventory?.find(({ id }) => id === 'door knob')?.quantity).toBe(left);
  // The scene that was open still is.
  expect(choices).toEqual(begunSave().turns[0]?.choices);
});

test('travel, time and company change where, when and with whom the player is', () => {
  // The intent keeps its blanks here, because fields that begin with pin_id or quest_id are read
  // as they stand.
  const travelled = act('[前往] pin_id=pin_school intent=look for the porter');
  expect(travelled.scene).toMatchObject({ location_short: 'Dovecote School' });
  expect(travelled.map_pin_states?.pin_school).toMatchObject({ current: true });
  expect(act('[前往] pin_id=pin_tower').scene).toMatchObject({ location_short: 'Old Customs' });
  expect(act('[跳时间] months=2').scene?.story_time).toBe('Month 11, day 3, morning');
  const friend = act('[羁绊互动] character_id=diver intent=share%20an%20apple').characters;
  // The action names the person by id, but the bond is stored under the name.
  expect(friend?.Seventeen?.bond_level).toBe(29);
});

test('shelves that change by turn and the quest board are filled as the story goes on', () => {
  const save = begunSave();
  save.player_ui!.quests = [];
  save.player_config = {
    ...save.player_config,
    shops: {
      shops: [{ id: 'stall', catalog_mode: 'turn_refresh', listing_hints: 'eels, old maps' }],
    },
  };
  const { slices } = tellTurn({ save, input: 'I wait', story, locale: 'en', seed: '' });
  // The hints are split at the comma, and the blank in "old maps" becomes an underscore in the id.
  // Matching an array also checks its length, so exactly two goods are expected.
  expect(slices.player_ui?.shop_listings?.stall).toMatchObject([
    { name: 'eels' },
    { id: 'old_maps' },
  ]);
  expect(slices.player_ui?.quests).toMatchObject([
    { status: 'available', rewards: { currencies: [{ id: 'coin' }] } },
  ]);
});
