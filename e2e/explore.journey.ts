/*
 * Tries out what a reader does around the worlds: searching, following a writer, commenting, and
 * finding the lists again when the server is gone. Every test starts with a fresh server, so the
 * changes it makes are its own. Where the requests matter, the test listens to them before it
 * acts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, stageFaults } from './openApp';

test('a world is found while one types, and its writer is followed', async (t) => {
  const { page } = await openApp(t, { signedIn: true });
  const searches: string[] = [];
  // Must listen before the field is filled, or the first request could be missed. An empty search
  // is not noted.
  page.on('request', (request) => {
    const search = new URL(request.url()).searchParams.get('search');
    if (search && request.method() === 'GET') searches.push(search);
  });
  // The waiting starts before the typing, as a quick answer could otherwise pass unseen.
  const answer = page.waitForResponse(/search=/);
  await page.getByRole('searchbox').fill('greenhouse');
  await answer;
  await page.getByRole('button', { name: 'Greenhouse Nine' }).first().click();
  // Exactly one request: neither the typing nor the opening of the world may send a second.
  assert.deepEqual(searches, ['greenhouse']);

  await page.getByRole('button').filter({ hasText: 'Creator' }).click();
  await page.getByRole('button', { name: 'Follow', exact: true }).click();
  await page.getByRole('button', { name: /^(Following|Unfollow)/ }).waitFor();
  await page.getByRole('button', { name: '← Back' }).click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // Empties the search so that it can't narrow the list of followed writers.
  await page.getByRole('searchbox').fill('');
  await page.getByRole('tab', { name: 'Following' }).click();
  await page.getByRole('button', { name: 'Greenhouse Nine' }).first().waitFor();
});

test('a comment is written, answered, liked and deleted', async (t) => {
  const { page } = await openApp(t, { signedIn: true });
  await page.getByRole('button', { name: 'The Night Ferry' }).first().click();
  await page.getByText(/^Comments \d+/).click();
  await page.getByRole('textbox').first().fill('The lantern scene kept me up.');
  await page.getByRole('button', { name: /^Post/ }).click();

  // The locator is looked up anew at each use, so it means whichever comment by Mira comes first
  // at that moment.
  const mine = page.getByRole('article', { name: 'Mira' }).first();
  await mine.getByText('The lantern scene kept me up.').waitFor();
  await mine.getByRole('button', { name: 'Like (0)' }).click();
  await mine.getByRole('button', { name: 'Unlike (1)' }).waitFor();
  await mine.getByRole('button', { name: 'Delete' }).click();
  await page.getByText('The lantern scene kept me up.').waitFor({ state: 'detached' });
});

test('without a server the lists of the last visit are there', async (t) => {
  const { page, server } = await openApp(t);
  await page.getByRole('button', { name: 'Letters to the Lighthouse' }).first().waitFor();
  // The list has to be on screen before the faults begin, since it is what the app must show
  // again. The rules leave the app's own files alone, so the reload still loads the app.
  await stageFaults(server, [
    { path: '/v2/*', drop: 'before' },
    { path: '/auth/*', drop: 'before' },
    { path: '/health', drop: 'before' },
  ]);
  await page.reload();
  await page.getByRole('button', { name: 'Letters to the Lighthouse' }).first().waitFor();
});
