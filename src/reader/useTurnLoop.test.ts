/*
 * These tests play whole turns in an opened story against a fake server. A test stages the page
 * that the server will stream, opens the story, calls `continueStory` inside `perform`, and then
 * sends the stream events one by one. After each step it compares what the reader sees, the
 * request bodies the server received, and the alerts. What the server answers when the save is
 * read can be swapped in the middle of a test, which is how lost connections and late results are
 * played.
 */
import { saveLocalByokProfiles, setActiveByokCredentialId } from '../api/ownModels';
import type { StreamEvent } from '../api/turnFrames';
import { keyValueStore } from '../platform/keyValueStore';
import {
  alertTexts,
  exampleSave,
  exampleUser,
  fakeStoryServer,
  openStory,
  wait,
} from './fakeStory';

/**
 * Where the point to resume a stream from is kept for this save. The rewrite test fills it with a
 * point from another task.
 */
const STORED_POINT = 'sorbix.adv_stream:s1';
/**
 * The opening frames of a page. The first empties the bag, so `items` drops from 1 to 0 while the
 * page is written. The chunks join to "The door creaks." and leave 2 as the last `seq` received.
 */
const OPEN_DOOR: StreamEvent[] = [
  { type: 'state_done', player_ui: { inventory: [] } },
  { type: 'chunk', seq: 1, text: 'The door ' },
  { type: 'chunk', seq: 2, text: 'creaks.' },
];
/**
 * The finished segment is longer than the streamed text by " Rain.", so an assertion can tell the
 * final page from the chunks.
 */
const nextTurn = { turn_index: 2, segment: 'The door creaks. Rain.', choices: ['Step out'] };
const DONE: StreamEvent = { type: 'done', turn: nextTurn, turn_count: 3 };

let server: ReturnType<typeof fakeStoryServer>;
// A new server for each test: its answers and recorded requests must not leak into the next one.
beforeEach(() => {
  server = fakeStoryServer();
});

test('a page grows under its answer and ends as the newest page of the save', async () => {
  const page = server.stagePage();
  const { play, seen, perform } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  await page.send(...OPEN_DOOR);
  expect(seen()).toMatchObject({ page: 2, body: 'The door creaks.', choices: [], items: 0 });

  const milestone_state = { newly_completed: [{ id: 'm1' }, { id: 'm2' }] };
  await page.send({ ...DONE, milestone_state });
  expect(seen()).toMatchObject({ page: 2, body: 'The door creaks. Rain.', choices: ['Step out'] });
  // The answer is written on page 1, the page it was given on, not on the new page 2. No input
  // type was passed; "Open" is one of the offered choices and so counts as a choice.
  expect(play().story.save?.turns[1]).toMatchObject({ user_input: 'Open', input_type: 'choice' });
  expect(play().turn.milestoneQueue.map(({ id }) => id)).toEqual(['m1', 'm2']);
  expect(play().echo.balance).toBe(95);
  expect(alertTexts()).toEqual([]);
});

test('a double tap plays once, and an answered page is not answered again', async () => {
  server.stagePage();
  const { perform } = await openStory();
  // Page 0 has its answer already, so an input given while it is shown must send nothing.
  await perform(({ page }) => page.showPage(0));
  await perform(({ turn }) => turn.continueStory('Leave it'));
  expect(server.turnBodies()).toHaveLength(0);

  await perform(({ page }) => page.showPage(1));
  // Both calls are made in one go and neither is awaited, so the second arrives while the first is
  // still at work. It must be dropped, not queued.
  await perform(({ turn }) => {
    void turn.continueStory('Open');
    void turn.continueStory('Open');
  });
  expect(server.turnBodies()).toEqual([expect.objectContaining({ user_input: 'Open' })]);
});

test('a page cut in the middle goes on without a missing word', async () => {
  const page = server.stagePage();
  const { seen, perform } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  await page.send(...OPEN_DOOR);
  await page.cut();
  await wait(1000);
  // The server repeats chunk 2, which the page already has. It must be skipped by its `seq`, or
  // the text would read "creaks.creaks. Rain."
  await page.send(
    { type: 'chunk', seq: 2, text: 'creaks.' },
    { type: 'chunk', seq: 3, text: ' Rain.' },
  );
  expect(seen()).toMatchObject({ body: 'The door creaks. Rain.' });
  expect(server.turnBodies()[1]).toMatchObject({ task_id: 't7', after_seq: 2 });
});

test('a revised page keeps its text until the final one takes its place', async () => {
  const page = server.stagePage();
  const { play, seen, perform } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  // After the reset new chunks still arrive, but "A cat." must not show: the old text stands until
  // the `done` event brings the finished segment.
  await page.send(...OPEN_DOOR, { type: 'stream_reset', seq: 2 });
  await page.send({ type: 'chunk', seq: 3, text: 'A cat.' });
  expect(play().turn.refining).toBe(true);
  expect(seen().body).toBe('The door creaks.');
  await page.send(DONE);
  expect([play().turn.refining, seen().body]).toEqual([false, nextTurn.segment]);
});

const finished = exampleSave({
  turns: [...exampleSave().turns!, nextTurn],
  turn_count: 3,
  current_page: 2,
});
/**
 * The server still holds a running task for page 2, so the turn has neither failed for good nor
 * produced a page.
 */
const stillWriting = exampleSave({
  pending_task: { task_id: 't7', chapter_num: 2, status: 'running' },
});
/**
 * Differs from `finished` only in the answer on page 1: "Wait" instead of what this player sent.
 * That alone decides whether the new page counts as the result of this turn.
 */
const notMine = {
  ...finished,
  turns: finished.turns!.map((turn) =>
    turn.turn_index === 1 ? { ...turn, user_input: 'Wait' } : turn,
  ),
};
const quota = { type: 'error', message: 'quota' };
const [body, choices] = ['Someone knocks.', ['Open', 'Wait']];
const asBefore = { page: 1, body, choices, items: 1, typed: 'I hide' };

// Each row gives the last event of the stream, the copy of the save that the server then hands
// out, and what the reader must see. A row without `told` expects no alert.
test.each([
  {
    what: 'an error: page, choices, bag and typed text are back',
    ending: quota,
    copy: { body: exampleSave() },
    seen: asBefore,
    told: 'quota',
  },
  {
    what: 'an error while the server cannot be read: all is as before the turn',
    ending: quota,
    copy: { status: 500 },
    seen: asBefore,
    told: 'quota',
  },
  {
    what: 'a lost final event: the page is in the save',
    ending: quota,
    copy: { body: finished },
    seen: { page: 2, body: nextTurn.segment, typed: '' },
  },
  {
    what: 'a final event without a page that the server still writes',
    ending: { type: 'done' },
    copy: { body: stillWriting },
    seen: { page: 1, choices: ['Open', 'Wait'], typed: 'I hide' },
    told: 'The server is still finalizing this turn.',
  },
  {
    what: 'an error after somebody has answered elsewhere',
    ending: quota,
    copy: { body: notMine },
    seen: { page: 2, body: nextTurn.segment, typed: 'I hide' },
    told: 'quota',
  },
])('a turn ends with $what', async ({ ending, copy, seen: expected, told }) => {
  const page = server.stagePage();
  const { play, seen, perform } = await openStory();
  play().draft.write('I hide');
  await perform(({ turn }) => turn.continueStory(undefined, 'custom'));
  expect(server.turnBodies()).toMatchObject([{ user_input: 'I hide', input_type: 'custom' }]);
  // Swapped only after the turn has begun, so the story opens from the ordinary save and just the
  // reading after the ending meets this copy.
  server.answers[''] = copy;
  await page.send(...OPEN_DOOR, ending);
  await wait();
  expect(seen()).toMatchObject(expected);
  expect(alertTexts()).toEqual(told ? [['Generation failed', told]] : []);
});

test('a turn lost in a tunnel is joined by the next one, which keeps what was typed', async () => {
  const page = server.stagePage();
  const { play, seen, perform } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  // With the save out of reach too, the loop cannot learn whether the page was written, and shows
  // the old page again.
  server.answers[''] = 'drop';
  await page.send(...OPEN_DOOR, quota);
  expect(seen()).toMatchObject({ page: 1, body, choices });

  play().draft.write('I hide');
  await perform(({ turn }) => turn.continueStory(undefined, 'custom'));
  expect(server.turnBodies()[1]).toMatchObject({ task_id: 't7', after_seq: 0 });
  await page.send({ ...DONE, choice_turn: { turn_index: 1, user_input: 'Open' } });
  expect(seen()).toMatchObject({ page: 2, body: nextTurn.segment, typed: 'I hide' });
});

// Without a final event only the text of the newest page tells whether the rewrite took place. The
// same text means failure and an alert; another text means success, even though the stream ended
// in an error.
test.each([
  ['leaves the old page and is told', exampleSave(), 'Someone knocks.', ['quota']],
  [
    'has worked when the page reads otherwise',
    exampleSave({ turns: [{ turn_index: 0 }, { turn_index: 1, segment: 'Nobody knocks.' }] }),
    'Nobody knocks.',
    [],
  ],
])('a rewrite without its final event %s', async (_what, copy, body, told) => {
  await keyValueStore.setItem(STORED_POINT, '{"task_id":"t6","after_seq":9}');
  const page = server.stagePage();
  const { play, seen, perform } = await openStory();
  await perform(({ turn }) => turn.continueStory('', 'rewrite'));
  // Neither t6 nor 9 from the stored point is sent: a rewrite begins a task of its own at 0.
  expect(server.turnBodies()).toEqual([
    { user_input: '', input_type: 'rewrite', locale: 'en', after_seq: 0 },
  ]);
  await page.send(...OPEN_DOOR);
  expect(seen()).toMatchObject({ page: 1, body: 'The door creaks.' });
  server.answers[''] = { body: copy };
  await page.send(quota);
  expect(seen()).toMatchObject({ page: 1, body });
  expect(play().story.save?.turns).toHaveLength(2);
  expect(alertTexts().map(([, message]) => message)).toEqual(told);
});

// `rewrite_latest` decides the road and the page: a new page is written as page 2, a rewrite takes
// the place of page 1.
test.each([
  ['a new page', { task_id: 't7', chapter_num: 2 }, 'next', 2],
  ['a rewrite', { task_id: 't7', chapter_num: 1, rewrite_latest: true }, 'rewrite-latest', 1],
])('%s that is under way is joined from its first word, without Echo', async (...task) => {
  const [, pending_task, road, index] = task;
  server.answers[''] = { body: exampleSave({ pending_task }) };
  const page = server.stagePage();
  // A balance of 0 is enough, because joining a task costs nothing. No turn is started by hand
  // here; opening the story does it.
  const { seen } = await openStory(exampleUser(0));
  expect(server.turnPaths()).toEqual([`/${road}/stream`]);
  expect(server.turnBodies()).toMatchObject([{ user_input: '', task_id: 't7', after_seq: 0 }]);
  await page.send(...OPEN_DOOR);
  expect(seen()).toMatchObject({ page: index, body: 'The door creaks.' });
  expect(alertTexts()).toEqual([]);
});

test('a new save asks for its first page by itself, once', async () => {
  server.answers[''] = { body: exampleSave({ turns: [], turn_count: 0, current_page: 0 }) };
  const { play } = await openStory();
  expect(server.turnBodies()).toMatchObject([{ user_input: '', input_type: 'custom' }]);
  // The second count comes after a long wait, to show that the automatic request is not repeated.
  await wait(10000);
  expect(server.turnBodies()).toHaveLength(1);
  expect(play().page.view).toMatchObject({ isPending: true });
});

test('4 Echo against a cost of 5 ask nothing of the server, unless an own model writes', async () => {
  const { perform } = await openStory(exampleUser(4));
  await perform(({ turn }) => turn.continueStory('Open'));
  expect(server.turnBodies()).toHaveLength(0);
  expect(alertTexts()).toEqual([['Not enough Echo', 'Need 5 Echo, balance 4.']]);

  const [label, base_url, api_key] = ['Mine', 'https://models.test', ''];
  const own = { id: 'own', protocol: 'openai', model: 'mine', label, base_url, api_key } as const;
  // The profile is stored while the story is open. Each new turn refreshes its price first, so
  // this one costs 0 and passes with a balance of 4.
  await saveLocalByokProfiles([own]);
  await setActiveByokCredentialId('own');
  await perform(({ turn }) => turn.continueStory('Open'));
  expect(server.turnBodies()).toMatchObject([{ byok: { model: 'mine' } }]);
});
