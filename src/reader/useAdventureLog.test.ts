/*
 * Runs the log hook against a fake server that pages through a growing list, covering a failed
 * page, a doubled request and a shift between pages.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fakeNetwork } from '../api/fakeNetwork';
import { wait } from './fakeStory';
import { useAdventureLog } from './useAdventureLog';

test('the log grows page by page, newest turn first, with each turn once', async () => {
  jest.useFakeTimers();
  const turns = Array.from({ length: 45 }, (_, index) => ({ index }));
  let isDown = false;
  const sent = fakeNetwork(({ path }) => {
    if (isDown) return { status: 400 };
    const offset = Number(new URLSearchParams(path.split('?')[1]).get('offset'));
    const entries = turns.toReversed().slice(offset, offset + 20);
    return { body: { entries, has_more: offset + 20 < turns.length } };
  });
  const { result } = await renderHook(() => useAdventureLog('s1'));
  // The second call finds loading already set, so the pair sends one request.
  const loadMore = async () => {
    await act(async () => {
      result.current.loadMore();
      result.current.loadMore();
    });
    await wait();
  };
  await wait();
  expect(result.current).toMatchObject({ loading: false, entries: { length: 20 } });

  isDown = true;
  await loadMore();
  expect(result.current).toMatchObject({ loading: false, entries: { length: 20 } });
  isDown = false;
  // Somebody plays on: everything moves on by one.
  turns.push({ index: 45 });
  // With 46 turns, offset 20 now gives 25 down to 6, and 25 was known already. Offset 40 gives the
  // last six, so the third call sends nothing.
  await loadMore();
  await loadMore();
  await loadMore();

  const offsets = sent.map(({ path }) => /offset=(\d+)/.exec(path)?.[1]);
  // The failed page leaves the offset alone, hence 20 twice. Turn 45 is newer than the first page
  // and stays out.
  expect(offsets).toEqual(['0', '20', '20', '40']);
  expect(result.current.entries.map(({ index }) => index)).toEqual(
    Array.from({ length: 45 }, (_, place) => 44 - place),
  );
});
