/*
 * Drives the search hook with fake timers and a fake network, checking the listed ids and the
 * loading flag before and after the server answers. Each test starts through search and then moves
 * the clock itself, since the hook asks nothing until its typing pause has run out.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import { useWorldSearch } from './useWorldSearch';

const loaded = [
  { id: 'ferry', title: 'The Night Ferry' },
  { id: 'inn', title: 'The Inn' },
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function search(text: string, reaction: FakeReaction) {
  const sent = fakeNetwork(({ path }) => (path.startsWith('/v2/') ? reaction : undefined));
  const { result, rerender } = await renderHook(
    (typed: string) => useWorldSearch(typed, '', loaded, true),
    { initialProps: text },
  );
  return {
    sent,
    type: rerender,
    wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    found: () => result.current.worlds.map(({ id }) => id),
    loading: () => result.current.loading,
  };
}

test('worlds at hand show while typing; the server is asked once, after the last key', async () => {
  const answer = { body: { worlds: [{ id: 'new' }, { id: 'ferry' }] } };
  const { sent, type, wait, found, loading } = await search('f', answer);
  await wait(300);
  await type('Ferry ');
  expect([found(), loading()]).toEqual([['ferry'], true]);
  // The second text cleared the first timer at 300 ms and began a new pause of 320, so at 319 no
  // request may have gone out.
  await wait(319);
  expect(sent).toHaveLength(0);
  await wait(50);
  expect(sent.map(({ path }) => path)).toEqual([
    '/v2/adventure/worlds?limit=30&offset=0&sort=hot&locale=en&search=Ferry',
  ]);
  // The server's list replaces the one at hand and is not added to it, so ferry appears once,
  // after new.
  expect([found(), loading()]).toEqual([['new', 'ferry'], false]);
});

test('without a network the worlds at hand stay', async () => {
  const { wait, found, loading } = await search('inn', { status: 500 });
  // The failed call still counts as an answer, only without worlds, so loading ends and the local
  // match remains.
  await wait(1000);
  expect([found(), loading()]).toEqual([['inn'], false]);
});
