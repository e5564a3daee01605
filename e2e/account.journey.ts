/*
 * Walks through an account's life in the browser: registering, signing in again, surviving server
 * trouble and returning from a payment. Each test gets a server and a browser of its own from
 * openApp, so nothing carries over between them. Troubles are staged on that server, and the page
 * is then reloaded to make the app meet them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { askServer, openApp, signIn, stageFaults } from './openApp';

test('register by e-mail, change the language, log out, sign in, reload: still signed in', async (t) => {
  const { page, server } = await openApp(t);
  await page.getByRole('tab', { name: 'Sign in', exact: true }).click();
  await page.getByRole('radio', { name: 'Sign up' }).click();
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('nora@example.com');
  await page.getByLabel('Password', { exact: true }).fill('a-long-password');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'OK' }).click();

  // The answer is taken as raw text, and the first six digits in quotes are the code.
  const sent = await askServer(server, 'POST', '/__local/state', { codes: true });
  const code = /"(\d{6})"/.exec(sent)?.[1];
  assert.ok(code, 'the local server tells the code');
  await page.getByRole('textbox', { name: 'Email verification code' }).fill(code);
  await page.keyboard.press('Enter');

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await page.getByRole('button', { name: /^Settings/ }).click();
  await page.getByRole('radio', { name: '中文' }).click();
  await page.getByRole('button', { name: /^设置/ }).click();
  await page.getByRole('button', { name: '退出登录' }).click();
  await page.getByRole('tab', { name: '登录' }).waitFor();

  // signIn fills in whatever account the server object carries, so the new one takes the place of
  // the ready one. It works in Chinese too, as it finds the fields by type.
  await signIn(page, {
    ...server,
    account: { email: 'nora@example.com', password: 'a-long-password' },
  });
  await page.reload();
  await page.getByRole('tab', { name: '我', exact: true }).waitFor();
});

test('a server in trouble signs nobody out, a refused token does; a dead host is replaced', async (t) => {
  const { page, server } = await openApp(t, { signedIn: true });
  const me = page.getByRole('tab', { name: 'Me', exact: true });

  await stageFaults(server, [{ path: '/auth/me', status: 503 }]);
  await page.reload();
  await page.getByRole('tab', { name: 'Sign in', exact: true }).click();
  await page.getByText('Your saved sign-in is retained').waitFor();

  const deadHost = { host: 'A', drop: 'before' } as const;
  // These rules replace the 503. Only host A drops its requests, so the retry can succeed only by
  // way of another host.
  await stageFaults(server, [
    { path: '/auth/*', ...deadHost },
    { path: '/health', ...deadHost },
  ]);
  await page.getByRole('button', { name: 'Retry recovery' }).click();
  await me.waitFor();

  // Unlike the 503 above, a 401 must also wipe the stored token.
  await stageFaults(server, [{ path: '/auth/me', status: 401 }]);
  await page.reload();
  await page.getByRole('tab', { name: 'Sign in', exact: true }).waitFor();
  assert.equal(await page.evaluate(() => sessionStorage.getItem('sorbix.authToken')), null);
});

test('coming back from the payment page opens the Profile and tells the outcome', async (t) => {
  const { page, server } = await openApp(t, { signedIn: true });
  // Going straight to the same origin with another hash would not load the page anew; the blank
  // page in between forces a real start.
  await page.goto('about:blank');
  await page.goto(`${server.origin}/#sorbix://payment?status=cancel`);
  await page.getByRole('alertdialog').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('tab', { name: 'Me', exact: true, selected: true }).waitFor();
});
