/*
 * Runs the saved-stories hook against faked list answers in which lists without covers come at
 * once and those with covers come later. Each test steers the two rounds by their delays, and
 * starts a new load by rerendering with a fresh user record. Alerts are collected in one shared
 * array, emptied before each test, so that a test can tell a silent partial failure from an
 * announced one.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import { setRuntimeAppLocale } from '../locale/text';
import { normalizeAccountUser, type AccountUser } from '../model/accountUser';
import { useSavedStories } from './useSavedStories';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with `mock`. The array is touched only once an alert is shown, when it already
 * exists.
 */
const mockAlerts: string[] = [];
jest.mock('../ui/showAlert', () => ({
  showAlert: async (...words: string[]) => void mockAlerts.push(words.join(': ')),
}));

beforeEach(() => {
  setRuntimeAppLocale('en');
  // Emptied in place, because the mocked function keeps pushing to this same array.
  mockAlerts.length = 0;
});

/** A new record of the same player comes with every account check. */
const player = () => normalizeAccountUser({ user_id: 'u1' });
const openShelf = () =>
  renderHook((user: AccountUser) => useSavedStories(user), { initialProps: player() });

/** Answers the lists: saves, novels, and either of them with covers. */
function fakeLists(react: (list: 'saves' | 'novels', withCovers: boolean) => FakeReaction) {
  // Both list paths contain 'sessions', so the saves are told apart by the narrower 'my-sessions'.
  fakeNetwork(({ path }) => {
    if (!path.includes('sessions')) return undefined;
    return react(path.includes('my-sessions') ? 'saves' : 'novels', path.includes('media=true'));
  });
}

const refused = { status: 500, body: { detail: 'Closed for the night.' } };

test('the lists stand there before their covers come', async () => {
  // Spreading `false` adds nothing, so the first round has no cover field at all. The 60 ms leave
  // a moment in which the bare lists can be seen.
  fakeLists((_list, withCovers) => ({
    body: { sessions: [{ id: 'a', ...(withCovers && { cover_image_url: 'a.png' }) }] },
    afterMs: withCovers ? 60 : 0,
  }));
  const { result } = await openShelf();
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject({ awaitsCovers: true, saves: [{ id: 'a' }] });
  await waitFor(() => expect(result.current.awaitsCovers).toBe(false));
  expect(result.current.saves).toEqual([{ id: 'a', cover_image_url: 'a.png' }]);
});

test('a list that cannot be read keeps what it had; the other one is shown', async () => {
  fakeLists(() => ({ body: { sessions: [{ id: 'old' }] } }));
  const { result, rerender } = await openShelf();
  // The first load has to end here, covers included, so that 'old' is in both lists before one of
  // them fails.
  await waitFor(() => expect(result.current.awaitsCovers).toBe(false));

  fakeLists((list) => (list === 'novels' ? refused : { body: { sessions: [{ id: 'new' }] } }));
  await rerender(player());
  await waitFor(() => expect(result.current.saves).toMatchObject([{ id: 'new' }]));
  expect(result.current).toMatchObject({
    novels: [{ id: 'old' }],
    error: 'Some saves could not be loaded. Please retry.',
  });
  expect(mockAlerts).toEqual([]);

  // With both lists refused, the server's own words replace the general sentence, and this time an
  // alert is shown too.
  fakeLists(() => refused);
  await rerender(player());
  await waitFor(() => expect(result.current.error).toBe('Closed for the night.'));
  expect(result.current).toMatchObject({ saves: [{ id: 'new' }], novels: [{ id: 'old' }] });
  expect(mockAlerts).toEqual(['Load failed: Closed for the night.']);
});

test('covers that come after a newer load has begun are dropped', async () => {
  fakeLists((_list, withCovers) => ({
    body: { sessions: [{ id: 'a', ...(withCovers && { cover_image_url: 'first.png' }) }] },
    afterMs: withCovers ? 50 : 0,
  }));
  const { result, rerender } = await openShelf();
  await waitFor(() => expect(result.current.saves).toHaveLength(1));
  // The first covers are due after about 50 ms and the second after about 150. Looking at 100 ms
  // falls between them: 'first.png' would be there by now if the aborted load could still write.
  fakeLists((_list, withCovers) => ({
    body: { sessions: [{ id: 'a', ...(withCovers && { cover_image_url: 'second.png' }) }] },
    afterMs: withCovers ? 150 : 0,
  }));
  await rerender(player());
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(result.current.saves).toEqual([{ id: 'a' }]);
  await waitFor(() => expect(result.current.saves[0]?.cover_image_url).toBe('second.png'));
});
