/*
 * Drives the app in a browser through its visible roles and texts. Each test opens the app through
 * openApp, acts on the page and checks what it then shows.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './openApp';

test('the tabs switch, and a new look changes every colour at once and survives a reload', async (t) => {
  const { page } = await openApp(t);
  // Takes the first element in document order whose computed background is not fully transparent,
  // as outer wrappers may paint nothing themselves.
  const background = () =>
    page.locator('#root > div').evaluate((root) => {
      const painted = [...root.querySelectorAll('*')].map((node) => getComputedStyle(node));
      return painted.find((style) => style.backgroundColor !== 'rgba(0, 0, 0, 0)')?.backgroundColor;
    });

  assert.equal(await background(), 'rgb(250, 246, 239)');
  await page.getByRole('tab', { name: 'Saves', exact: true }).click();
  await page.getByText('Sign in to view saves').waitFor();
  await page.getByRole('tab', { name: 'Sign in', exact: true }).click();
  await page.getByRole('radio', { name: 'Dark' }).click();
  await page.getByRole('radio', { name: 'Ocean' }).click();
  // The choice has to be stored before the reload below, or the page could come back in the old
  // look.
  await page.waitForFunction(() => localStorage.getItem('sorbix.app_palette') === 'ocean');
  assert.equal(await background(), 'rgb(13, 19, 25)');

  await page.reload();
  await page.getByRole('tab', { name: 'Explore', exact: true }).waitFor();
  assert.equal(await background(), 'rgb(13, 19, 25)');
});

test('the device decides the language, and fonts that do not come leave the app usable', async (t) => {
  const { page, context, server } = await openApp(t, { locale: 'zh-TW' });
  await page.getByRole('tab', { name: '探索' }).waitFor();

  // Blocking begins after the first load, so the page is opened again to meet it.
  await context.route(/\.woff2/, (route) => route.abort());
  await page.goto(server.origin);
  await page.getByRole('tab', { name: '存档' }).click();
  await page.getByText('登录后查看存档').waitFor();
});
