/*
 * Runs the novel hook against a fake network, to pin down which chapter is shown and what is
 * charged when chapters are missing, lost, refused or too dear. Requests are answered from
 * `answers` by the path after the novel's own, the empty key being the novel itself. Tests change
 * that table between opening and acting, so that one path can answer differently later on.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fakeNetwork, type FakeReaction } from '../api/fakeNetwork';
import type { AccountUser } from '../model/accountUser';
import { alertTexts, exampleUser, wait } from './fakeStory';
import { useNovel } from './useNovel';

const novel = { title: 'Tides', opening: 'It rains.', chapters: [{ chapter_num: 1 }] };
const longer = { ...novel, chapters: [{ chapter_num: 1 }, { chapter_num: 2 }] };

let answers: Record<string, FakeReaction>;
let sent: ReturnType<typeof fakeNetwork>;

beforeEach(() => {
  jest.useFakeTimers();
  answers = {
    '': { body: novel },
    '/chapters/1': { body: { chapter_num: 1, title: 'Flood', prose: 'High water.' } },
    '/chapters/2': { body: { chapter_num: 2, title: 'Ebb', prose: 'Low water.' } },
  };
  // The table is looked up at the time of the request, which lets a test replace an entry after
  // opening.
  sent = fakeNetwork(({ path }) => answers[path.replace('/v2/sessions/n1', '')]);
});

async function openNovel(user = exampleUser(), chapterNum?: number) {
  const target = { kind: 'novel', sessionId: 'n1', chapterNum } as const;
  const { result, rerender } = renderHook((account: AccountUser) => useNovel(target, account), {
    initialProps: user,
  });
  await wait();
  return {
    reading: () => result.current,
    writeNext: async () => {
      // Writing is started but not awaited here; `wait` then lets its answers and timers run.
      await act(async () => void result.current.writeNextChapter());
      await wait();
    },
    comeBack: async () => {
      // A new record object, even with the same contents, is what makes the hook load again.
      rerender(exampleUser());
      await wait();
    },
  };
}

test.each([
  ['a missing chapter is one still to be written', { status: 404 }, 'It rains.', []],
  ['a failure is no missing chapter', { status: 500 }, undefined, ['Load failed']],
])('%s', async (_what, answer, body, told) => {
  answers['/chapters/1'] = answer;
  const { reading } = await openNovel();
  expect(reading().view?.body).toBe(body);
  expect(alertTexts().map(([title]) => title)).toEqual(told);
});

// The account starts with 100 and a chapter costs 10. A lost answer still ends at 90, because
// chapter 2 turns up in the novel; a refusal leaves 100 and is the one case with an alert.
test.each<[string, FakeReaction, object, object, number]>([
  [
    'stands under its own title',
    { body: { chapter: { chapter_num: 2, title: 'Slack' }, prose: 'Still.' } },
    novel,
    { title: 'Slack', body: 'Still.', meta: 'Chapter 2' },
    90,
  ],
  [
    'whose answer is lost is found in the novel',
    'drop',
    longer,
    { title: 'Ebb', body: 'Low water.', meta: 'Chapter 2' },
    90,
  ],
  [
    'that was refused leaves the old one',
    { status: 402, body: { detail: 'No Echo' } },
    novel,
    { title: 'Flood', body: 'High water.' },
    100,
  ],
])('a next chapter %s', async (_what, answer, then, view, balance) => {
  const { reading, writeNext } = await openNovel();
  answers['/write'] = answer;
  answers[''] = { body: then };
  await writeNext();
  expect(reading().view).toMatchObject(view);
  expect(reading().echo.balance).toBe(balance);
  expect(alertTexts()).toHaveLength(balance === 100 ? 1 : 0);
});

test('a chapter is never asked for without the Echo for it', async () => {
  const { writeNext } = await openNovel(exampleUser(9));
  await writeNext();
  expect(sent.some(({ path }) => path.endsWith('/write'))).toBe(false);
  expect(alertTexts()).toEqual([['Not enough Echo', 'Need 10 Echo, balance 9.']]);
});

// Opened at chapter 1 on purpose: though the novel has grown to two chapters, neither coming back
// nor an asked-for reload may move the reader on.
test('coming back to the app leaves the chapter that is being read', async () => {
  const { reading, comeBack } = await openNovel(exampleUser(), 1);
  answers[''] = { body: longer };
  await comeBack();
  expect(reading().view?.title).toBe('Flood');
  await act(() => reading().reload());
  expect(reading().view?.title).toBe('Flood');
});
