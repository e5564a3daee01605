/*
 * Exercises the player's own model profiles through the public functions, then looks into both
 * stores to see where the keys ended up. The plain store may hold the list, the secure store the
 * keys. Several tests make one secure store operation fail and check that the key outlives it.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { modelKeySecrets } from '../platform/secureStore';
import {
  activeByokProfile,
  createLocalByokProfile,
  listLocalByokProfiles,
  saveLocalByokProfiles,
  setActiveByokCredentialId,
} from './ownModels';

/**
 * Must equal the key that the module uses. With another one storedList would give an empty text,
 * and the checks that no secret is in it would pass without proving anything.
 */
const LIST = 'sorbix:byok_profiles:v1';

const profile = (id: string, api_key = '') => ({
  id,
  label: id,
  protocol: 'openai' as const,
  base_url: 'https://models.test/v1',
  model: 'm1',
  api_key,
});
const storedList = async () => (await keyValueStore.getItem(LIST)) ?? '';
/**
 * Only the next call rejects; later ones reach the store again.
 */
const failOnce = (operation: 'getItem' | 'setItem') =>
  jest.spyOn(modelKeySecrets, operation).mockRejectedValueOnce(new Error('locked'));

test('profiles keep their order and keys, and no key stands in the plain store', async () => {
  // Six drafts against a limit of five, so p6 is cut off. The second has no key and must come back
  // with an empty one.
  const drafts = [1, 2, 3, 4, 5, 6].map((n) => profile(`p${n}`, n === 2 ? '' : `secret${n}`));
  await saveLocalByokProfiles(drafts);
  expect(await listLocalByokProfiles()).toEqual(drafts.slice(0, 5));
  expect(await storedList()).not.toMatch(/secret|api_key/);
});

test('the key of a deleted profile goes with it, and nobody writes the stories any more', async () => {
  const one = createLocalByokProfile(profile('', 'secret'));
  expect(one.id).toMatch(/^local-\d+-[0-9a-z]{1,6}$/);
  await saveLocalByokProfiles([one, profile('p2', 'other')]);
  await setActiveByokCredentialId(one.id);
  expect(await activeByokProfile()).toEqual(one);

  // Saving a list without the first profile removes its key. The active id stays stored but
  // matches no profile, hence undefined.
  await saveLocalByokProfiles([profile('p2', 'other')]);
  expect(await activeByokProfile()).toBeUndefined();
  expect(await modelKeySecrets.getItem(`sorbix.byok_key.${one.id}`)).toBeNull();
});

test('a key in the list of an older install leaves it once the secure store has it', async () => {
  await keyValueStore.setItem(LIST, JSON.stringify([profile('p1', 'secret')]));
  // Keys are written before the list, so this failure stops the move early and the plain list
  // keeps its secret for the next read to try again.
  failOnce('setItem');
  expect(await listLocalByokProfiles()).toEqual([profile('p1', 'secret')]);
  expect(await storedList()).toContain('secret');

  await listLocalByokProfiles();
  expect(await storedList()).not.toContain('secret');
  expect(await listLocalByokProfiles()).toEqual([profile('p1', 'secret')]);
});

test('a key that cannot be read for a moment is not lost by saving', async () => {
  await saveLocalByokProfiles([profile('p1', 'secret')]);
  // The list now reads p1 with an empty key, and that is what gets saved. Since saving skips empty
  // keys, the secret stays in the secure store and the last read finds it.
  failOnce('getItem');
  await saveLocalByokProfiles([...(await listLocalByokProfiles()), profile('p2')]);
  expect(await listLocalByokProfiles()).toEqual([profile('p1', 'secret'), profile('p2')]);
});

test.each([
  ['a damaged list', '[{"id":'],
  ['no list', '{"id":"p1"}'],
  ['foreign entries', '[null, {"id":1,"protocol":"openai"}, {"id":"p1","protocol":"other"}]'],
])('%s reads as empty', async (_, stored) => {
  // Written past the module, because saving through it could not produce such content.
  await keyValueStore.setItem(LIST, stored);
  expect(await listLocalByokProfiles()).toEqual([]);
});
