/*
 * Holds the portrait library calls against a fake network. The first test compares only the
 * address that each listing asks for; the second follows the pools of a world out as rules and
 * back as entries, with and without an answer.
 */
import { fakeNetwork } from './fakeNetwork';
import {
  listCreatorPortraitAssets,
  listSystemAvatarLibrary,
  listWorldPlayerPoolAssets,
  saveWorldPortraitPools,
} from './portraitLibrary';

const LIBRARY = '/v2/creator-portrait-library';

test.each<[() => Promise<unknown>, string]>([
  [() => listSystemAvatarLibrary(), '/v2/avatar-library?limit=500'],
  [() => listSystemAvatarLibrary('old town'), '/v2/avatar-library?limit=500&category=old+town'],
  [() => listCreatorPortraitAssets(), `${LIBRARY}/assets`],
  [() => listCreatorPortraitAssets({ search: 'sailor' }), `${LIBRARY}/assets?search=sailor`],
  [() => listWorldPlayerPoolAssets('b/1 2'), `${LIBRARY}/worlds/b%2F1%202/player-pool-assets`],
])('portraits are asked for under their address: %s', async (call, path) => {
  const sent = fakeNetwork(() => ({ body: {} }));
  // The body holds no list, and the call must still settle.
  await call();
  expect(sent.map((request) => request.path)).toEqual([path]);
});

test('the pools of a world are sent as rules; without an answer what was sent holds', async () => {
  const entries = [{ id: 'c1', name: 'Sailors', count: 3, enabled: true }, { enabled: false }];
  const sent = fakeNetwork(() => ({ body: {} }));
  // `toBe` asks for the very same array: without `pools` in the answer the entries come back
  // uncopied.
  expect(await saveWorldPortraitPools('w1', entries)).toBe(entries);
  // Name and count stay behind, a missing id becomes an empty text, and undefined flags vanish in
  // the JSON.
  expect(JSON.parse(String(sent[0]?.body))).toEqual({
    pools: [
      { category_id: 'c1', enabled: true },
      { category_id: '', enabled: false },
    ],
  });
  fakeNetwork(() => ({ body: { pools: [{ id: 'c1' }] } }));
  expect(await saveWorldPortraitPools('w1', entries)).toEqual([{ id: 'c1' }]);
});
