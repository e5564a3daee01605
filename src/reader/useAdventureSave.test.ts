/*
 * Plays the story against a staged server, to pin down how new reads of the save mix with turns,
 * page turning and leaving. A test sets what the server will answer, opens the story, acts as the
 * player would, and then checks what is seen, sent, stored or told. In `server.answers` the empty
 * key stands for the save itself, and `comeBack` brings a new account record, which sets off a
 * read.
 */
import { keyValueStore } from '../platform/keyValueStore';
import {
  alertTexts,
  exampleSave,
  exampleUser,
  fakeStoryServer,
  openStory,
  wait,
} from './fakeStory';

const STORED_POINT = 'sorbix.adv_stream:s1';
const [first, second] = exampleSave().turns!;
const third = { turn_index: 2, segment: 'The door creaks.', choices: ['Step out'] };
/** The story has gone on; earlier pages come without their text. */
const further = exampleSave({
  turns: [{ ...first, segment: '' }, { ...second, user_input: 'Open' }, third],
  turn_count: 3,
  current_page: 2,
});

let server: ReturnType<typeof fakeStoryServer>;
beforeEach(() => {
  server = fakeStoryServer();
});

test('coming back to the app in mid-turn waits for the page, and then reads the save', async () => {
  const page = server.stagePage();
  const { play, seen, perform, comeBack } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  // The new record comes while the page is still being written. Its 95 must stand at the end: the
  // page's price may not be taken off it as well.
  await comeBack(exampleUser(95));
  await page.send({ type: 'chunk', seq: 1, text: 'The door' });
  expect(seen()).toMatchObject({ page: 2, body: 'The door' });

  // Set only now, so 'Dawn' can come from nowhere but a read made after this point.
  server.answers[''] = { body: { ...further, story_time: 'Dawn' } };
  await page.send({ type: 'done', turn: third });
  expect(play().story.save).toMatchObject({ current_page: 2, story_time: 'Dawn' });
  expect(play().echo.balance).toBe(95);
});

test('an answer from before a turn does not undo the turn', async () => {
  const page = server.stagePage();
  const { seen, perform, comeBack } = await openStory();
  // This answer holds two pages and is on its way for 500 ms. The turn starts in between, so when
  // it lands it is older than the story on screen and must not bring page 1 back.
  server.answers[''] = { body: exampleSave(), afterMs: 500 };
  await comeBack();
  await perform(({ turn }) => turn.continueStory('Open'));
  await wait(500);
  await page.send({ type: 'chunk', seq: 1, text: 'The door' });
  expect(seen()).toMatchObject({ page: 2, body: 'The door' });
});

// `further` has three pages, the first with an empty segment. From page 0 the player stays there
// and keeps the text read before; from page 1, the newest of two, they move on to page 2.
test.each([
  ['who reads back stays on that page, with its text', 0, 0, 'The lantern is warm.'],
  ['on the newest page goes along with the story', 1, 2, 'The door creaks.'],
])('a player %s when the app comes back', async (_what, before, after, body) => {
  const { seen, perform, comeBack } = await openStory();
  await perform(({ page }) => page.showPage(before));
  server.answers[''] = { body: further };
  await comeBack();
  expect(seen()).toMatchObject({ page: after, body });
});

test('a page under way does not call back a player who reads an earlier one', async () => {
  const { seen, perform, comeBack } = await openStory();
  await perform(({ page }) => page.showPage(0));
  const pending_task = { task_id: 't7', chapter_num: 2 };
  server.answers[''] = { body: exampleSave({ pending_task }) };
  await comeBack();
  expect(server.turnBodies()).toEqual([]);
  expect(seen().page).toBe(0);
});

test('only a save that could not be opened is told of', async () => {
  server.answers[''] = { status: 500, body: { detail: 'Down' } };
  const { play, comeBack } = await openStory();
  expect(alertTexts()).toEqual([['Load failed', 'Down']]);
  expect(play().story.hasFailed).toBe(true);

  server.answers[''] = { body: exampleSave() };
  await comeBack();
  // A failed read does not count: after one failure and one success `readings` is 1.
  expect(play().story).toMatchObject({ hasFailed: false, readings: 1 });
  server.answers[''] = { status: 500 };
  await comeBack();
  expect(alertTexts()).toHaveLength(1);
  expect(play().page.view?.body).toBe('Someone knocks.');
});

test('a player who has left hears nothing more of the save', async () => {
  server.answers[''] = { status: 500, afterMs: 300 };
  (await openStory()).leave();
  await wait(300);

  server.answers[''] = { body: exampleSave() };
  const page = server.stagePage();
  const { perform, leave } = await openStory();
  await perform(({ turn }) => turn.continueStory('Open'));
  await page.send({ type: 'chunk', seq: 1, text: 'The door' });
  // Counted before leaving: neither the cut stream nor the long wait after it may add a request.
  const asked = server.sent.length;
  leave();
  await page.cut();
  await wait(60000);
  expect(server.sent).toHaveLength(asked);
  expect(alertTexts()).toEqual([]);
  // The page goes on without them, and can be joined at the next opening.
  expect(await keyValueStore.getItem(STORED_POINT)).toContain('"t7"');
});

test('a task that the save no longer names is forgotten', async () => {
  await keyValueStore.setItem(STORED_POINT, '{"task_id":"t6","after_seq":9}');
  await openStory();
  expect(await keyValueStore.getItem(STORED_POINT)).toBeNull();
});
