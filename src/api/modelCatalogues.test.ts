/*
 * Checks the pure rules behind model choice: which id stands for a stored one, what a turn costs,
 * when a price counts as an offer, and how a settings answer merges into a save. Plain values go
 * in and come out, with no network or store between. Cases lean on the edges, where blank text, a
 * price of zero and a missing value must not be mistaken for one another.
 */
import type { PlatformModel } from '../model/modelCatalogue';
import {
  adventureModelDisplayName,
  adventureModelPromoListCost,
  mergeAdventureSettingsResponse,
  normalizeAdventureImageModelId,
  resolveAdventureTurnCost,
  shouldQueueAdventurePlatformModelUpdate,
} from './modelCatalogues';

const model: PlatformModel = { id: 'm1', name: '轻舟', name_en: 'Skiff', cost_credits: 8 };

test('image models that are gone are drawn by another', () => {
  // Blank and missing ids mean no pictures. The retired name matches in any letter case, and a
  // live id only loses its outer spaces.
  const ids = ['', ' ', undefined, 'DreamShaper', 'gpt-image-2', ' sana-2 '];
  expect(ids.map(normalizeAdventureImageModelId)).toEqual([
    'none',
    'none',
    'none',
    'sana',
    'sana',
    'sana-2',
  ]);
});

test('a turn costs the first price that is a number, free included', () => {
  const catalog = { catalogCost: 12, defaultCost: 5 };
  expect(resolveAdventureTurnCost({ persistedCost: 0, ...catalog })).toBe(0);
  // The persisted 8 is a text, so it is passed over and the catalogue's 12 counts.
  expect(resolveAdventureTurnCost({ persistedCost: '8', ...catalog })).toBe(12);
  expect(resolveAdventureTurnCost({ persistedCost: -1, catalogCost: NaN })).toBeUndefined();
});

test('only a higher regular price makes an offer', () => {
  // Against the cost of 8, only 12 is higher; an equal price is no offer.
  const listCosts = [12, 8, undefined];
  const offers = listCosts.map((list_cost_credits) =>
    adventureModelPromoListCost({ ...model, list_cost_credits }),
  );
  expect(offers).toEqual([12, undefined, undefined]);
});

test('a model goes by its name in the language of the app, else by its id', () => {
  const english = (_: string, en: string) => en;
  expect(adventureModelDisplayName(model, english)).toBe('Skiff');
  expect(adventureModelDisplayName({ ...model, name_en: ' ' }, english)).toBe('轻舟');
  // An empty name goes straight to the id, although name_en still holds Skiff.
  expect(adventureModelDisplayName({ ...model, name: '' }, english)).toBe('m1');
});

test.each([
  { requestedModelId: '', currentModelId: 'a', sends: false },
  { requestedModelId: 'a', currentModelId: 'a', sends: false },
  { requestedModelId: 'b', currentModelId: 'a', sends: true },
  { requestedModelId: 'b', currentModelId: 'a', pendingModelId: 'b', sends: false },
  { requestedModelId: 'a', currentModelId: 'a', pendingModelId: 'b', sends: true },
])('choosing a model: %j', ({ sends, ...ids }) => {
  // A pending id takes the place of the current one in the comparison. Hence the last row sends:
  // choosing "a" again has to undo the "b" still on its way.
  expect(shouldQueueAdventurePlatformModelUpdate(ids)).toBe(sends);
});

test('an answer about other settings leaves the model alone, one about the model the rest', () => {
  const save = { platform_model_id: 'a', platform_model_cost: 0, player_note: 'mine' };
  const answer = { platform_model_id: 'b', platform_model_cost: 9, player_note: 'theirs' };
  // The save's cost of 0 must survive the answer's 9, so a free model may not be treated as having
  // no cost.
  expect(mergeAdventureSettingsResponse(save, answer)).toEqual({ ...save, player_note: 'theirs' });
  expect(mergeAdventureSettingsResponse(save, answer, 'b')).toEqual({
    ...answer,
    player_note: 'mine',
  });
  // With nothing in the answer, the requested id is taken and the old cost stays.
  expect(mergeAdventureSettingsResponse(save, {}, 'c')).toEqual({
    ...save,
    platform_model_id: 'c',
  });
});
