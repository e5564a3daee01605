/*
 * Runs saves and novels in several shapes through the reader's normalizers and checks the page,
 * text, choices and chapter line that come out. Saves pass through normalizeOpenSave first, so
 * these cases cover both steps together. The check for a resumable pending task works on the raw
 * save instead.
 */
import { normalizeOpenSave } from './openSave';
import { getResumableAdventurePendingTask } from './pendingTurnTask';
import { normalizeAdventureReader, normalizeNovelReader } from './readerView';

const view = (save: object) => normalizeAdventureReader(normalizeOpenSave(save), {});
/**
 * Each turn keeps its text in a different field. The blank segment of the second one must not hide
 * its prose.
 */
const turns = [{ segment: 'One.' }, { segment: ' ', prose: 'Two.' }, { text: 'Three.' }];

// Pages count from 0, so page 1 is the second turn; 7 and -2 are pulled back to the nearest
// existing page.
test.each([
  ['without a page the newest one', undefined, 'Three.'],
  ['a text is no page', '1', 'Three.'],
  ['beyond the last page the last', 7, 'Three.'],
  ['before the first page the first', -2, 'One.'],
  ['the page that it was left on', 1, 'Two.'],
])('a save opens on its page: %s', (_what, current_page, body) => {
  expect(view({ turns, current_page }).body).toBe(body);
});

test.each([
  [{ turns: [{}], opening: 'The lamp is lit.' }, 'The lamp is lit.'],
  [{ turns: 'none', opening_scene: { situation: 'Low tide.' } }, 'Low tide.'],
  [{}, 'Story content is temporarily unavailable. Please try again.'],
])('a page without text has another to show', (save, body) => {
  expect(view(save).body).toBe(body);
});

// An empty list is an answer of its own and must not bring back the choices of the save.
test.each([
  ['its own', [' Row ', '', 5, null], [' Row ']],
  ['none, if it says so', [], []],
  ['those of the save, if it says nothing', undefined, ['Wait']],
])('a page offers choices: %s', (_what, choices, offered) => {
  expect(view({ turns: [{ choices }], choices: ['Wait'] }).choices).toEqual(offered);
});

// With two turns, pages 0 and 1 exist: a new page must be number 2, and a rewrite must be number
// 1.
test.each([
  ['the next page', { task_id: 't', chapter_num: 2 }, {}, true],
  ['a running one', { task_id: 't', chapter_num: 2, status: 'running' }, {}, true],
  ['one that has failed', { task_id: 't', chapter_num: 2, status: 'failed' }, {}, false],
  ['another page', { task_id: 't', chapter_num: 3 }, {}, false],
  ['a number as text', { task_id: 't', chapter_num: '2' }, {}, false],
  ['without a task id', { task_id: '', chapter_num: 2 }, {}, false],
  [
    'a rewrite of the newest page',
    { task_id: 't', chapter_num: 1, rewrite_latest: true },
    {},
    true,
  ],
  [
    'a rewrite of nothing',
    { task_id: 't', chapter_num: -1, rewrite_latest: true },
    { turn_count: 0 },
    false,
  ],
  ['a page count that is none', { task_id: 't', chapter_num: 2 }, { turn_count: 4.5 }, true],
])('a pending task: %s', (_what, task, save, joinable) => {
  const pending_task = task as { task_id: string };
  // The case's save is spread last, so its turn_count joins the two turns. A count of 4.5 is
  // ignored and the number of turns decides.
  const found = getResumableAdventurePendingTask({ turns: [{}, {}], pending_task, ...save });
  expect(found).toBe(joinable ? pending_task : undefined);
});

test('a novel shows its chapter, and what it has before the first one', () => {
  const novel = { title: 'Tides', opening: 'It rains.', chapters: [{ chapter_num: 3 }] };
  const chapter = { chapter_num: 3, title: 'Ebb', content: 'Low.', word_count: 950 };
  expect(normalizeNovelReader(novel, chapter, {})).toEqual({
    title: 'Ebb',
    body: 'Low.',
    imageUrl: '',
    meta: 'Chapter 3 - 950 chars',
  });
  // Without any chapter the number falls back to 1 and the body becomes the hint.
  expect(normalizeNovelReader({ title: 'Tides', chapters: [] }, undefined, {})).toMatchObject({
    title: 'Tides',
    body: 'No chapter text yet. Tap Write next chapter.',
    meta: 'Chapter 1',
  });
});
