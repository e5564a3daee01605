/*
 * Follows a player from a world's cover to a new save, and checks that the creator's page stays
 * locked in its frames. That page sits in an iframe within an iframe, so both tests reach it
 * through two frame locators. The first test also makes the form fail twice, once through bad
 * input and once through the server.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, stageFaults } from './openApp';

test('from a cover through the opening page and the form to a save, in spite of a failure', async (t) => {
  const { page, server } = await openApp(t, { signedIn: true });
  await page.getByRole('button', { name: 'The Night Ferry' }).first().click();
  await page.getByRole('button', { name: 'Start a new save' }).click();

  // The creator's page is a program of its own; what is chosen there stands in the form.
  const opening = page.frameLocator('iframe').frameLocator('iframe');
  // The event goes straight to the button, without the checks for visibility and position that a
  // click would make.
  await opening.locator('#origins button').first().dispatchEvent('click');
  await opening.locator('#nerve').fill('55');
  await opening.locator('#enter').dispatchEvent('click');
  await page.getByText('Female', { exact: true }).click();
  await page.getByText('Shelter a flame', { exact: true }).click();
  const coppers = page.getByRole('textbox', { name: 'Coppers' });
  await coppers.fill('many');
  const confirm = page.getByRole('button', { name: 'Confirm and start new save' });
  await confirm.click();
  await page.getByRole('alert').filter({ hasText: 'Coppers' }).waitFor();

  await coppers.fill('12');
  // Fails one POST only, so the second press on the same button gets through.
  await stageFaults(server, [
    { path: '/v2/adventure/sessions', method: 'POST', status: 500, times: 1 },
  ]);
  await confirm.click();
  await page.getByText('Staged fault 500').waitFor();
  assert.equal(await coppers.inputValue(), '12', 'what was typed survives');
  await confirm.click();

  await page
    .getByText(/Writing|写/)
    .first()
    .waitFor();
  await page.getByRole('button', { name: /Back/ }).click();
  await page.getByRole('tab', { name: 'Saves', exact: true }).click();
  await page
    .getByRole('button', { name: /The Night Ferry/ })
    .nth(1)
    .waitFor();
});

test('a creator page can neither read the app nor lead it away', async (t) => {
  const { page, server } = await openApp(t, { signedIn: true });
  await page.getByRole('button', { name: 'The Night Ferry' }).first().click();
  await page.getByRole('button', { name: 'Start a new save' }).click();
  const enter = page.frameLocator('iframe').frameLocator('iframe').locator('#enter');
  await enter.waitFor({ state: 'attached' });
  // Runs inside the inner frame, so parent and top mean the frames around the creator's page.
  const reached = await enter.evaluate(() => {
    const doors = [
      'parent.document.title',
      'localStorage.length',
      'top.location.href = "about:blank"',
    ];
    return doors.filter((door) => {
      try {
        // The added true counts a door as open even if its value is 0 or empty, as
        // localStorage.length may be. Only a throw means that it is locked.
        return window.eval(`${door}; true`);
      } catch {
        return false;
      }
    });
  });
  assert.deepEqual(reached, [], 'every door is locked');
  // Also catches a page that was led away without an error.
  assert.ok(page.url().startsWith(server.origin));
});
