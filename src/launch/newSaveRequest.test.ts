/*
 * Checks the way from a world to the request that starts a save, running the real form and request
 * code together. Most cases go through the request helper, which prepares a form from a world,
 * lays the player's changes over it and builds the request. The later cases call the form's own
 * functions for the roster editor and the creator's page, whose results are partial changes to be
 * merged into a form.
 */
import { exampleCatalog, exampleCategory, exampleOption } from '../model/abilityCatalogExamples';
import type { AdventureWorld } from '../model/world';
import {
  changesFromPicks,
  changesFromRoster,
  changesFromWelcomePage,
  newSaveForm,
  rosterToEdit,
  type NewSaveForm,
} from './newSaveForm';
import { newSaveRequest } from './newSaveRequest';

const hero = { entity_id: 'h', type: 'character', is_protagonist: true, name: 'Wren' };

/**
 * The two options cover both ways to name a gender: “f” has a profile value, “x” is told by its
 * name. allow_custom admits an entry of the player's own.
 */
const gender = exampleCategory('sex', {
  kind: 'gender',
  allow_custom: true,
  options: [exampleOption('f', { profile_value: 'female' }), exampleOption('x', { name: 'Tide' })],
});

/**
 * The hero is in the roster unless the world brings its own entities, which replace him. The empty
 * default text model makes the form fall back to its usual one, which the first test expects by
 * name.
 */
function request(world: AdventureWorld, changes: Partial<NewSaveForm> = {}) {
  const whole = { entities: [hero], ...world };
  const setup = { world: whole, textModels: [], defaultTextModel: '', imageModels: [] };
  return newSaveRequest('w1', whole, { ...newSaveForm(setup), ...changes });
}

// The round trip through JSON drops undefined fields, so the comparison shows what a JSON body
// would hold.
test('an untouched form sends what the world says, and leaves out what nobody chose', () => {
  const sent = request({ pov: '第三人称', narrative_pacing: 'slow burn' });
  expect(JSON.parse(JSON.stringify(sent))).toEqual({
    world_id: 'w1',
    pov: '第三人称',
    narrative_pacing: 'slow burn',
    output_length: 'slow burn',
    platform_model_id: 'deepseek/deepseek-v4-flash-0731',
    preferred_image_model_id: 'none',
    device_enabled: true,
    initial_player_vars: {},
    protagonist_overrides: { name: 'Wren' },
    initial_entities: [hero],
  });
});

test('starting values are sent as numbers within their limits; locked ones are not sent', () => {
  const vars = {
    gold: { type: 'number', max: 100 },
    fame: { type: 'number' },
    luck: { type: 'number', min: 5 },
    oil: { type: 'number', default: 3, opening_editable: false },
    omen: { type: 'string', default: 'fog' },
  } as const;
  // Gold is typed with spaces and stops at its max of 100; fame has no max and stops at 10 ** 12.
  // Empty luck rises to its min of 5. Oil is locked and “what” is not declared by the world, so
  // both are dropped.
  const startingValues = { gold: ' 1e20 ', fame: '1e20', luck: '', oil: 9, omen: 'tide', what: 1 };
  const { initial_player_vars } = request(
    { initial_player_variables: { vars } },
    { startingValues },
  );
  expect(initial_player_vars).toEqual({ gold: 100, fame: 10 ** 12, luck: 5, omen: 'tide' });
});

// Each row is named by the message it must raise, followed by the world and the form changes that
// lead to it.
test.each<[string, AdventureWorld, Partial<NewSaveForm>]>([
  ['Please enter a protagonist name.', {}, { name: '  ' }],
  [
    'Check the starting value for “Gold”.',
    { initial_player_variables: { vars: { g: { type: 'number', label: 'Gold' } } } },
    { startingValues: { g: 'much' } },
  ],
  [
    'Gender: select 1-1 (got 0)',
    { ability_catalog: exampleCatalog({ ...gender, selection: { mode: 'pick', min: 1, max: 1 } }) },
    {},
  ],
  [
    'Starting choices changed; please select again.',
    { ability_catalog: exampleCatalog(gender) },
    { picks: [{ category: 'gone', option_id: 'o' }] },
  ],
])('%s', (reason, world, changes) => {
  expect(() => request(world, changes)).toThrow(reason);
});

// The pick goes through changesFromPicks first, as in the form, which can hold only male, female
// or nothing. “Tide” and “Captain” must therefore be recovered from the pick when the request is
// built.
test.each([
  ['an option that means one', { category: 'sex', option_id: 'f' }, 'female'],
  ['an option by its name', { category: 'sex', option_id: 'x' }, 'Tide'],
  ['an own entry', { category: 'sex', name: 'Captain' }, 'Captain'],
])('the gender is %s', (_case, pick, expected) => {
  const world = { ability_catalog: exampleCatalog(gender) };
  const sent = request(world, changesFromPicks(world, [pick]));
  expect(sent).toMatchObject({
    protagonist_overrides: { gender: expected },
    ability_picks: [pick],
  });
});

const lamp = { name: 'Lamp', quantity: 3, notes: 'Lit' };
// Six names are typed in the first row and “bell” falls to the limit of five. In the second, Lamp
// with quantity 1 would replace a quantity of 3 and a note, so no override is sent. The third
// loses nothing, since a missing quantity counts as 1.
test.each([
  [
    'written anew',
    [lamp],
    'Lamp, oil，rope\n\nkey\nmap\nbell',
    ['Lamp', 'oil', 'rope', 'key', 'map'],
  ],
  ['untouched, with a number that would be lost', [lamp], 'Lamp', undefined],
  ['untouched, and nothing would be lost', [{ name: 'Lamp' }, 'Oil'], 'Lamp\nOil', ['Lamp', 'Oil']],
])('starting items %s', (_case, starting_items, startingItems, names) => {
  const sent = request({ entities: [{ ...hero, starting_items }] }, { startingItems });
  expect(sent.protagonist_overrides?.starting_items).toEqual(
    names?.map((name) => ({ name, quantity: 1 })),
  );
  // Whatever becomes of the override, the roster keeps the creator's items as they were.
  expect(sent.initial_entities?.[0]?.starting_items).toEqual(starting_items);
});

test('what the player deletes from the protagonist is gone from the roster too', () => {
  const written = { ...hero, goal: 'Leave', starting_items: [lamp] };
  const { protagonist_overrides, initial_entities } = request(
    { entities: [written] },
    { goal: '', startingItems: ' ' },
  );
  // expect.anything() does not match undefined, so this holds whether the goal is absent or merely
  // undefined.
  expect(protagonist_overrides).not.toMatchObject({ goal: expect.anything() });
  expect(initial_entities?.[0]).toMatchObject({ name: 'Wren', goal: '', starting_items: [] });
});

test('the roster editor takes over what the form says, and gives back what it changed', () => {
  const rival = { entity_id: 'r', name: 'Rook', goal: 'Win' };
  const marked = { entity_id: 'h', name: 'Wren', role: '主角', goal: 'Leave' };
  const world = { entities: [rival, marked] };
  const setup = { world, textModels: [], defaultTextModel: '', imageModels: [] };
  const form = { ...newSaveForm(setup), name: 'Ash', goal: 'Stay' };
  // Only the goal reaches the roster: “Ash” stays in the form, because the name is not among the
  // fields of protagonistProfile.
  const [first, hero] = rosterToEdit(form);
  expect([first, hero]).toEqual([rival, { ...marked, goal: 'Stay' }]);

  const edited = [rival, { ...marked, goal: 'Stay', appearance: 'Tall' }];
  const changes = changesFromRoster(form, edited);
  expect({ ...form, ...changes }).toMatchObject({ name: 'Ash', goal: 'Stay', appearance: 'Tall' });
  // The roster's name now differs from the earlier “Wren”, so it wins over the typed “Ash”. In the
  // edit above it was unchanged, and “Ash” stayed.
  const renamed = [rival, { ...marked, name: 'Wren Ashdown' }];
  expect(changesFromRoster(form, renamed)).toMatchObject({ name: 'Wren Ashdown', goal: 'Leave' });
});

// Guards the second lookup in protagonistOf, by is_protagonist. Without a hero found, name and
// goal would start out empty.
test('a marked hero who is no character by the other rules still fills the form', () => {
  const minor = { ...hero, tier: 'minor', goal: 'Stay afloat' };
  const setup = { world: { entities: [minor] }, textModels: [], defaultTextModel: '' };
  const form = newSaveForm({ ...setup, imageModels: [] });
  expect(form).toMatchObject({ name: 'Wren', goal: 'Stay afloat' });
  expect(changesFromRoster(form, [{ ...minor, goal: 'Leave' }])).toMatchObject({ goal: 'Leave' });
});

test('the creator’s page sets plain values and, when it names any, the choices', () => {
  const setup = { world: {}, textModels: [], defaultTextModel: '', imageModels: [] };
  const form = { ...newSaveForm(setup), startingValues: { gold: 1, omen: 'fog' } };
  // The object for omen is no plain value, so “fog” stays while gold goes from 1 to 5. The empty
  // selection list must yield no picks key at all, or merging would wipe earlier picks.
  const initialVariables = { gold: 5, omen: { deep: true } };
  expect(changesFromWelcomePage(form, { initialVariables, abilitySelections: [] })).toEqual({
    startingValues: { gold: 5, omen: 'fog' },
  });
  const abilitySelections = [{ categoryId: 'c', optionId: 'o' }, 'x'];
  expect(changesFromWelcomePage(form, { abilitySelections }).picks).toEqual([
    { category: 'c', option_id: 'o' },
  ]);
});
