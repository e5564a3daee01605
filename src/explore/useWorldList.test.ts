/*
 * Runs useWorldList against a server whose answers the test gives by hand, so that it can look at
 * the list between question and answer. openQuestions collects the requests, showList renders the
 * hook and reads its latest state, and rerender changes key or readiness as a screen would.
 * Answers are given inside act, so the state has settled before the next check.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { AdventureWorld } from '../model/world';
import { readExploreCache, writeExploreCache } from './exploreCache';
import { useWorldList, type WorldListSource, type WorldsPage } from './useWorldList';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables whose names
 * begin with mock. The array is touched when an alert is shown, by which time it exists.
 */
const mockAlerts: string[] = [];
jest.mock('../ui/showAlert', () => ({
  showAlert: async (...words: string[]) => void mockAlerts.push(words.join(': ')),
}));

interface Question {
  offset: number;
  answer: (page: WorldsPage) => void;
  fail: () => void;
}

/** A server that answers when the test says so. */
function openQuestions() {
  const questions: Question[] = [];
  // Each call stays pending until its question is answered or failed. The signal is ignored, so an
  // aborted request can still answer late.
  const load: WorldListSource['load'] = ({ offset }) =>
    new Promise((answer, fail) => {
      questions.push({ offset, answer, fail: () => fail(new Error('offline')) });
    });
  // Waits until exactly this many requests have been made in all and returns the latest, counting
  // from 1. A surplus request makes it fail.
  const next = async (number: number) => {
    await waitFor(() => expect(questions).toHaveLength(number));
    return questions[number - 1]!;
  };
  return { load, next };
}

/**
 * Both ends are included: worlds(2, 4) gives w2, w3 and w4.
 */
const worlds = (from: number, to: number): AdventureWorld[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ id: `w${from + index}` }));

type Props = Partial<WorldListSource> & { ready?: boolean };

/**
 * The source is spread after the defaults, so a test names just what differs. A rerender replaces
 * all props: what it leaves out falls back to the default, ready to true among them.
 */
async function showList(load: WorldListSource['load'], first: Props) {
  const { result, rerender } = await renderHook(
    ({ ready = true, ...source }: Props) =>
      useWorldList({ key: 'hot', load, paged: true, ...source }, ready),
    { initialProps: first },
  );
  return {
    // Functions and not values, because result.current changes with each render.
    shown: () => result.current.worlds.map(({ id }) => id).join(' '),
    list: () => result.current,
    rerender,
  };
}

test('the last visit stands on screen until the server answers, and is then replaced', async () => {
  await writeExploreCache('hot', worlds(1, 2));
  const { load, next } = openQuestions();
  const { shown, list, rerender } = await showList(load, { cached: true, ready: false });
  // While the list is not ready even the cache is left unread, yet it already counts as loading.
  expect([shown(), list().loading]).toEqual(['', true]);

  await rerender({ cached: true });
  const question = await next(1);
  expect(shown()).toBe('w1 w2');
  await act(async () => question.answer({ worlds: worlds(3, 4), has_more: false }));
  expect([shown(), list().loading, list().hasMore]).toEqual(['w3 w4', false, false]);
  expect(await readExploreCache('hot')).toEqual(worlds(3, 4));
});

test('a list that loads anew keeps the pages that the player has opened', async () => {
  const { load, next } = openQuestions();
  const { shown, list, rerender } = await showList(load, {});
  const first = await next(1);
  await act(async () => first.answer({ worlds: worlds(1, 2), has_more: true }));
  // The promise is dropped on purpose: it settles when the page is answered, so awaiting it here
  // would block the test.
  await act(async () => void list().loadMore());
  const second = await next(2);
  // The offset is the number of worlds held, 2. The page then repeats w2, which is shown once.
  expect([second.offset, list().loadingMore]).toEqual([2, true]);
  await act(async () => second.answer({ worlds: worlds(2, 4), has_more: false }));
  expect(shown()).toBe('w1 w2 w3 w4');

  await rerender({ ready: false });
  await rerender({ ready: true });
  const again = await next(3);
  // Two worlds come back while four are held, and more are announced, so the old ones are appended
  // and the repeated w1 is dropped. hasMore stays false, as the last page opened had said.
  await act(async () => again.answer({ worlds: [{ id: 'new' }, { id: 'w1' }], has_more: true }));
  expect([shown(), list().hasMore]).toEqual(['new w1 w2 w3 w4', false]);
});

// The change of key aborts the first load. Its answer comes last here and would overwrite w5 if
// the signal were not checked after the wait.
test('an answer to the list before is dropped', async () => {
  const { load, next } = openQuestions();
  const { shown, rerender } = await showList(load, { key: 'category.urban' });
  const late = await next(1);
  await rerender({ key: 'category.romance' });
  const current = await next(2);
  await act(async () => current.answer({ worlds: worlds(5, 5), has_more: false }));
  await act(async () => late.answer({ worlds: worlds(1, 1), has_more: false }));
  expect(shown()).toBe('w5');
});

test('a chart gives way to the next one when that has come, or has failed', async () => {
  const { load, next } = openQuestions();
  const chart = (key: string) => ({ key, keepsOldWorlds: true });
  const { shown, list, rerender } = await showList(load, chart('original'));
  const original = await next(1);
  await act(async () => original.answer({ worlds: worlds(1, 1), has_more: false }));
  await rerender(chart('fanfic'));
  const fanfic = await next(2);
  // The old chart stays visible while the new one loads. The failure then empties the list, so
  // that w1 does not pass for a result of fanfic.
  expect([shown(), list().loading]).toEqual(['w1', true]);
  await act(async () => fanfic.fail());
  expect([shown(), list().failed]).toEqual(['', true]);
});

test('a failure is told once, not at every new try', async () => {
  const { load, next } = openQuestions();
  const failure = (): [string, string] => ['Load failed', 'Could not load explore.'];
  const { rerender } = await showList(load, { failure });
  // Turning ready off and on starts the load again with the same key. That key is remembered from
  // the first failure, so the second stays silent.
  for (const attempt of [1, 2]) {
    const question = await next(attempt);
    await act(async () => question.fail());
    await rerender({ failure, ready: false });
    await rerender({ failure });
  }
  // The error's own message is shown, and the text from failure is not needed.
  expect(mockAlerts).toEqual(['Load failed: offline']);
});
