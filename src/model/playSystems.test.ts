/*
 * Checks the editor's view of play systems: which are on, in what order the dock shows them, and
 * what switching one on or off does to the configuration. The switching tests guard the creator's
 * own data: missing parts are filled in, existing ones stay. Several tests pass the result of one
 * switch into the next, as an editing session would.
 */
import type { PlayerConfig, PlayerVariables } from './playerConfig';
import {
  enabledPlaySystemCount,
  enabledPlaySystemIds,
  isPlaySystemEnabled,
  reorderPlaySystems,
  setPlaySystemEnabled,
} from './playSystems';

/**
 * The ids are plain strings, so a test can also store one that no system has, such as 'stable'.
 */
const inDock = (...order: string[]): PlayerConfig => ({ meta: { system_module_order: order } });

// A stored switch outranks content, even when it holds null; content decides only while the switch
// is missing. Start setup goes by its place in the dock, so its record alone does not turn it on.
test.each([
  ['treasury', 'nothing is set', {}, true],
  [
    'treasury',
    'its switch holds null',
    { variable_schema: { features: { treasury: null } } },
    false,
  ],
  ['map', 'there is a map', { world_maps: { maps: [{ id: 'm' }] } }, true],
  ['map', 'the layout shows one', { layout: [{ type: 'map-canvas' }] }, true],
  ['map', 'the layout hides it', { layout: [{ type: 'map-canvas', visible: false }] }, false],
  [
    'map',
    'it is off in spite of its maps',
    { world_maps: { maps: [{ id: 'm' }] }, variable_schema: { features: { map: false } } },
    false,
  ],
  ['shops', 'there is a shop', { shops: { shops: [{ id: 's' }] } }, true],
  ['quests', 'the quest board is empty', { quest_board: {} }, false],
  ['quests', 'the quest board is set up', { quest_board: { max_available: 3 } }, true],
  ['milestones', 'there is none', { milestones_system: { items: [] } }, false],
  ['communication', 'nothing is set', {}, true],
  ['forum', 'it has a name only', { forum_system: { label: 'Board' } }, false],
  ['time', 'the calendar has no kind', { time_profile: {} }, false],
  ['time', 'there is a calendar', { time_profile: { template: 'fixed' } }, true],
  ['customization', 'it has fields but no place', { player_customization: {} }, false],
  ['customization', 'it stands in the dock', inDock('customization'), true],
  ['device', 'it was stored as off', { device_enabled: false }, true],
] as const)('the editor shows "%s" when %s: %j -> %s', (id, _when, config, on) => {
  expect(isPlaySystemEnabled(id, config as unknown as PlayerConfig)).toBe(on);
});

test('a new world has inventory, chat and device', () => {
  expect(enabledPlaySystemIds(undefined)).toEqual(['treasury', 'communication', 'device']);
  expect(enabledPlaySystemCount(undefined)).toBe(3);
});

test('the dock keeps the order of the creator, without repeats and without what is off', () => {
  // Map joins at the end, giving device, stable, map. Reading drops the unknown 'stable' and
  // appends treasury and communication, which are on but have no place yet.
  const config = setPlaySystemEnabled(inDock('device', 'stable'), 'map', true);
  expect(enabledPlaySystemIds(config)).toEqual(['device', 'map', 'treasury', 'communication']);
  // Forum is off and the second map is a repeat, so both drop out. Device and communication were
  // not named and follow in their former order.
  expect(reorderPlaySystems(config, ['forum', 'map', 'map', 'treasury']).meta).toEqual({
    system_module_order: ['map', 'treasury', 'device', 'communication'],
  });
});

test('the market brings item categories and a currency, and leaves them behind', () => {
  const opened = setPlaySystemEnabled(undefined, 'shops', true);
  expect(opened).toMatchObject({
    version: 1,
    meta: { system_module_order: ['shops'] },
    variable_schema: {
      features: { shops: true },
      inventory_categories: [{ id: 'items' }, { id: 'equipment' }, { id: 'materials' }],
      vars: { gold: { type: 'number', group: 'currency', default: 0 } },
    },
  });
  // Spreading the opened world shows that only the switch and the dock order change; the
  // categories and the currency stay.
  expect(setPlaySystemEnabled(opened, 'shops', false)).toEqual({
    ...opened,
    meta: { system_module_order: [] },
    variable_schema: { ...opened.variable_schema, features: { shops: false } },
  });
});

const wealth: PlayerVariables = { gold: { type: 'number', label: 'Wealth', max: 9 } };
/**
 * Both gold and gold_2 are taken, so the new currency has to become gold_3.
 */
const veins: PlayerVariables = { gold: { type: 'string', label: 'Gold veins' }, gold_2: {} };

test.each<[string, PlayerVariables, PlayerVariables]>([
  ['a currency is there: none is added', { jade: { group: 'currency' } }, {}],
  ['a number "gold" becomes the currency', wealth, { gold: { ...wealth.gold, group: 'currency' } }],
  ['a text "gold" stays beside it', veins, { gold_3: expect.objectContaining({ label: '金币' }) }],
])('the market keeps the variables of the creator: %s', (_promise, vars, added) => {
  const { variable_schema } = setPlaySystemEnabled({ variable_schema: { vars } }, 'shops', true);
  // Compares all variables, so a replaced or surplus one fails the test, as in the first row,
  // where nothing may be added.
  expect(variable_schema?.vars).toEqual({ ...vars, ...added });
});

test('the inventory keeps the item categories of the creator and needs no currency', () => {
  const variable_schema = { inventory_categories: [{ id: 'herbs', label: 'Herbs', icon: '🌿' }] };
  // The result has no vars at all: only the market brings a currency.
  expect(setPlaySystemEnabled({ variable_schema }, 'treasury', true).variable_schema).toEqual({
    ...variable_schema,
    features: { treasury: true },
  });
});

/** With a key that the app does not know. */
const owlPost = { label: 'Owls', delivery: 'at dusk' };
/**
 * The cadence differs from the default 'story_turn', so the test notices if a default overwrites a
 * stored value. The board name is left out and must be filled in.
 */
const forum = { label: 'Board', updateCadence: 'every_turn' };
const calendar = { template: 'fixed', calendar_name: 'Empire' };
const startSetup = { allowed_fields: ['name'] };

test.each([
  ['communication', { communication_system: owlPost }, { ...owlPost, enabled: true }],
  ['forum', { forum_system: forum }, { ...forum, enabled: true, boardName: '世界论坛' }],
  ['forum', {}, { enabled: true, label: '论坛', updateCadence: 'story_turn' }],
  ['time', { time_profile: calendar }, calendar],
  ['time', {}, { template: 'elapsed' }],
  ['customization', { player_customization: startSetup }, startSetup],
  ['customization', {}, { lock_protagonist_power: false, ability_presets: [] }],
] as const)('switching on "%s" in %j keeps what is there', (id, config, section) => {
  const switched = setPlaySystemEnabled(config, id, true);
  expect(isPlaySystemEnabled(id, switched)).toBe(true);
  // Looks through the values of the configuration, so a row need not say under which key its
  // section is stored.
  expect(Object.values(switched)).toContainEqual(expect.objectContaining(section));
});

// A row with undefined expects the whole section to go; the others keep theirs with enabled set to
// false.
test.each([
  ['communication', { dialogue_defaults_version: 1, enabled: false }],
  ['forum', { label: '论坛', enabled: false }],
  ['time', undefined],
  ['customization', undefined],
] as const)('"%s" can be switched off again', (id, left) => {
  const off = setPlaySystemEnabled(setPlaySystemEnabled(undefined, id, true), id, false);
  expect(isPlaySystemEnabled(id, off)).toBe(false);
  // Sets aside what is not a system's section. A key left behind with the value undefined would
  // still be listed, so an empty result proves that the key is gone.
  const { version, css, meta, ...sections } = off;
  expect(Object.values(sections)).toEqual(left ? [expect.objectContaining(left)] : []);
});

test('the device cannot be switched off', () => {
  // The request still moves the device: its id is taken out and put back at the end, so device,
  // map becomes map, device.
  expect(setPlaySystemEnabled(inDock('device', 'map'), 'device', false)).toEqual({
    device_enabled: true,
    meta: { system_module_order: ['map', 'device'] },
  });
});
