/*
 * Checks that the last story is kept per language and that unusable records read as null.
 */
import { keyValueStore } from '../platform/keyValueStore';
import { getLastPlayed, setLastPlayed } from './lastPlayed';

test('each language remembers its own last story', async () => {
  await setLastPlayed('zh', { kind: 'novel', id: 'n1', at: 5 });
  expect(await getLastPlayed('zh')).toEqual({ kind: 'novel', id: 'n1', at: 5 });
  expect(await getLastPlayed('en')).toBeNull();
});

test.each(['{', 'null', '[]', '{"kind":"film","id":"a"}', '{"kind":"novel","id":""}'])(
  'a record like %s reads as none',
  async (stored) => {
    // Written straight to the store to get past setLastPlayed, so the key must match the one
    // lastPlayed.ts builds.
    await keyValueStore.setItem('sorbix.last_played.en', stored);
    expect(await getLastPlayed('en')).toBeNull();
  },
);
