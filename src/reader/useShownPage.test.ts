/*
 * Checks what the player sees on a page whose text or picture comes later, and what choosing again
 * from an earlier page leaves behind. The tests set the server's answers, some with a delay, then
 * turn pages or let time pass and compare the screen with the requests sent. Moving away from a
 * page and back matters here, because that is what starts a new fetch for a text that failed.
 */
import {
  alertTexts,
  exampleSave,
  fakeStoryServer,
  openStory,
  pressInAlert,
  wait,
} from './fakeStory';

let server: ReturnType<typeof fakeStoryServer>;
beforeEach(() => {
  server = fakeStoryServer();
});

const [first, second] = exampleSave().turns!;
const withoutText = { ...first, segment: '', is_lightweight: true };

test('a page without its text is fetched when it shows, and keeps it when it was left', async () => {
  server.answers[''] = { body: exampleSave({ turns: [withoutText, second!] }) };
  server.answers['/turns/0'] = { body: first, afterMs: 400 };
  const { seen, perform } = await openStory();
  await perform(({ page }) => page.showPage(0));
  expect(seen()).toMatchObject({ page: 0, body: 'Loading story…', choices: [] });

  // The player leaves while the text is still 400 ms away. It must reach the save all the same:
  // the last visit shows it at once, and only one request was made.
  await perform(({ page }) => page.showPage(1));
  await wait(400);
  expect(seen()).toMatchObject({ page: 1, body: 'Someone knocks.' });
  await perform(({ page }) => page.showPage(0));
  expect(seen()).toMatchObject({ page: 0, body: 'The lantern is warm.' });
  expect(server.sent.filter(({ path }) => path.includes('/turns/'))).toHaveLength(1);
});

test('a page whose text does not come is tried again when it shows again', async () => {
  server.answers[''] = { body: exampleSave({ turns: [withoutText, second!] }) };
  server.answers['/turns/0'] = { status: 500 };
  const { seen, perform } = await openStory();
  await perform(({ page }) => page.showPage(0));
  expect(seen().body).toBe('Story failed to load. Please try again.');

  // Without the delay the loading text could not be seen. It also shows that turning the page
  // clears the earlier failure.
  server.answers['/turns/0'] = { body: first, afterMs: 400 };
  await perform(({ page }) => page.showPage(1));
  await perform(({ page }) => page.showPage(0));
  expect(seen().body).toBe('Loading story…');
  await wait(400);
  expect(seen().body).toBe('The lantern is warm.');
});

// The first question comes after 600 ms and the others 2500 ms apart, so the eighth falls at 18100
// ms, well inside the wait. Only 'pending' leads to another question.
test.each([
  ['is asked for 8 times at most', { body: { status: 'pending' } }, 8],
  ['that will not come is asked for once', { body: { status: 'failed' } }, 1],
])('an illustration %s', async (_what, answer, questions) => {
  const question = '/turns/1/illustration?ensure=0';
  server.answers[''] = { body: exampleSave({ preferred_image_model_id: 'sana' }) };
  server.answers[question] = answer;
  const { play } = await openStory();
  await wait(60000);
  expect(server.sent.filter(({ path }) => path.endsWith(question))).toHaveLength(questions);
  expect(play().look.backgroundUrl).toBe('');
});

test('an illustration that arrives stands behind its page', async () => {
  server.answers[''] = {
    body: exampleSave({ preferred_image_model_id: 'sana', cover_image_url: 'covers/ferry.webp' }),
  };
  const { play } = await openStory();
  expect(play().look.backgroundUrl).toBe('covers/ferry.webp');
  server.answers['/turns/1/illustration?ensure=0'] = {
    body: { illustration_url: 'uploads/1.webp' },
  };
  // Just long enough for the first question; until then the cover stands behind the page.
  await wait(600);
  expect(play().look.backgroundUrl).toBe('uploads/1.webp');
});

test.each([
  [
    'gives the typed action back',
    { user_input: 'I knock back', input_type: 'custom' },
    'I knock back',
  ],
  ['leaves nothing of a choice', { user_input: 'Take it', input_type: 'choice' }, ''],
])('choosing again from a page %s', async (_what, answer, typed) => {
  server.answers[''] = { body: exampleSave({ turns: [{ ...first, ...answer }, second!] }) };
  // The answer has no input for the page, so the typed text can only come from the page as it was
  // before.
  server.answers['/rollback'] = {
    body: exampleSave({ turns: [{ ...first, user_input: null }], turn_count: 1, current_page: 0 }),
  };
  const { play, seen, perform } = await openStory();
  // Both cases must replace this half-written draft, the second with nothing.
  play().draft.write('half a thou');
  await perform(({ rollbackToPage }) => rollbackToPage(0));
  expect(server.sent.some(({ path }) => path.endsWith('/rollback'))).toBe(false);
  await pressInAlert('again');
  expect(seen()).toMatchObject({ page: 0, choices: ['Take it', 'Leave it'], typed });
  expect(play().story.save?.turns).toHaveLength(1);
});

test('a rollback whose answer is lost shows what the server has made of it', async () => {
  server.answers['/rollback'] = { status: 500, body: { detail: 'Down' } };
  const { play, perform } = await openStory();
  await perform(({ rollbackToPage }) => rollbackToPage(0));
  // Changed after opening, so the single page can only be seen if the failed rollback reads the
  // save again.
  server.answers[''] = { body: exampleSave({ turns: [first!], turn_count: 1, current_page: 0 }) };
  await pressInAlert('again');
  expect(alertTexts().at(-1)).toEqual(['Rollback failed', 'Down']);
  expect(play().story.save?.turns).toHaveLength(1);
});
