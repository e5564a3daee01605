/*
 * Plays the ready saves while the stream is cut, refused or lost, and checks that the story
 * neither loses nor doubles a page. openFerry signs in with the account of one language, opens the
 * save on its fifth page and hands back a way to read the stored pages. storedPages asks the
 * server directly, and waitForProse compares that with what stands on screen, so the two can
 * disagree only if the app is wrong. Faults are staged just before the action they are meant for,
 * and each staging replaces the last.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';

import { ask, signIn as signInToServer } from '../localserver/askServer';
import { READY_ACCOUNTS } from '../localserver/seed/firstState';
import { adventureTurnProse } from '../src/model/adventureProse';
import type { AdventureTurn } from '../src/model/adventureSession';
import { askServer, openApp, signIn, stageFaults } from './openApp';

test('a double tap plays once, and its page comes whole through two cuts', async (t) => {
  const { page, server, storedPages } = await openFerry(t, 'en');
  // Each rule serves one request. The first connection breaks in the middle of a character, the
  // next one breaks just before the end, and the third runs freely.
  await stageFaults(server, [
    { path: '*/next/stream', gap: 8, at: 40, then: 'cut-inside-character', times: 1 },
    // All is told by then but the end.
    { path: '*/next/stream', repeat: 5, at: 9999, then: 'cut', times: 1 },
  ]);
  await page.getByRole('button', { name: 'Tell Seventeen what you heard' }).dblclick();
  await page.getByText('I am going to go and ask.”').waitFor();
  await page.getByText('Writing…').waitFor();
  // Skips five pages and takes the sixth, the one being written. It is compared once while the app
  // still says Writing and once after the end has come.
  const [, , , , , told] = await storedPages();
  await waitForProse(page, told);
  await page.getByRole('button', { name: 'Say that you are coming' }).waitFor();
  await waitForProse(page, told);
  await page.getByLabel('Remaining Echoes 495').waitFor();
  // A page costs 5 Echo, so a second play would have left 490 Echo and a seventh page.
  assert.equal((await storedPages()).length, 6);
});

test('a reload in mid-turn goes on by itself, and whoever reads back stays there', async (t) => {
  const { page, server, storedPages, openSave } = await openFerry(t, 'en');
  // The gap between pieces keeps the turn running long enough for the reload to fall in the middle
  // of it.
  await stageFaults(server, [{ path: '*/next/stream', gap: 45 }]);
  await page.getByRole('button', { name: 'Follow the footprints' }).click();
  await page.getByText('toes to the water').waitFor();
  await page.reload();
  await openSave();
  await page.getByText('Writing…').waitFor();
  await page.getByRole('button', { name: 'Put out the lantern' }).waitFor();

  const pages = await storedPages();
  await waitForProse(page, pages[5]);
  // Delays the second page, which the way back passes through. Its answer comes when the first
  // page is already shown, and must not take its place.
  await stageFaults(server, [{ path: '*/turns/1', delay: 700 }]);
  const late = page.waitForResponse(/turns\/1$/);
  const back = page.getByRole('button', { name: 'Previous page' });
  // Five presses lead from the sixth page, index 5, to the first, index 0.
  for (let shown = 5; shown > 0; shown -= 1) await back.click();
  await waitForProse(page, pages[0]);
  await late;
  // Returning to the app reads the save again; the reader must not be thrown forward to the newest
  // page by that.
  const reread = page.waitForResponse(/s_ferry_en$/);
  await comeBack(page);
  await reread;
  await page.getByRole('button', { name: 'Jump to page 1/6' }).waitFor();
  await waitForProse(page, pages[0]);
});

test('what was typed comes back after a failure and with a rollback, and 4 Echo buy nothing', async (t) => {
  const { page, server, storedPages, openSave } = await openFerry(t, 'zh');
  const field = page.getByRole('textbox', { name: '或者输入自定义行动…' });
  const go = page.getByRole('button', { name: /^确认/ });
  const choice = page.getByRole('button', { name: '把听见的话告诉贝十七' });
  // The first rule spends itself on the first attempt, and the second lets the next one through.
  await stageFaults(server, [
    { path: '*/next/stream', gap: 5, at: 20, then: 'error', body: '墨水用完了。', times: 1 },
    { path: '*/next/stream', gap: 5 },
  ]);
  await field.fill('我对着鳗鱼吹口哨');
  await go.click();
  await page.getByRole('alertdialog').getByText('墨水用完了。').waitFor();
  await page.getByRole('button', { name: '好的' }).click();
  await choice.waitFor();
  assert.equal(await field.inputValue(), '我对着鳗鱼吹口哨');

  await go.click();
  await page.getByText('你对着鳗鱼吹口哨。').waitFor();
  await choice.waitFor();
  assert.equal(await field.inputValue(), '');
  await page.getByRole('button', { name: '上一页' }).click();
  await page.getByRole('button', { name: '从这里重新选择' }).click();
  await page.getByRole('button', { name: '重新选择', exact: true }).click();
  await choice.waitFor();
  // Choosing again from the page before takes the written page back and puts the typed words into
  // the field once more.
  assert.equal(await field.inputValue(), '我对着鳗鱼吹口哨');

  // One Echo less than a page costs. The reload makes the app read the new balance.
  const wish = { balance: 4, account: READY_ACCOUNTS.zh.email };
  await askServer(server, 'POST', '/__local/state', wish);
  await page.reload();
  await openSave();
  await choice.click();
  await page.getByText('需要 5 回响，当前余额 4。').waitFor();
  const pages = await storedPages();
  // Still five pages, and the last holds no input: neither the action taken back nor the choice
  // that could not be paid has left a trace.
  assert.deepEqual([pages.length, pages[4]?.user_input], [5, null]);
});

test('a failed rewrite leaves the page, and a page whose end was lost is found in the save', async (t) => {
  const { page, server, storedPages } = await openFerry(t, 'zh');
  // Taken before the rewrite fails, as the text that must still be there afterwards.
  const [, , , , old] = await storedPages();
  await stageFaults(server, [{ path: '*/rewrite-latest/stream', gap: 5, at: 20, then: 'error' }]);
  await page.getByRole('button', { name: '重写本章' }).click();
  await page.getByRole('button', { name: '重新生成' }).click();
  await page.getByRole('alertdialog').getByText('quota').waitFor();
  await page.getByRole('button', { name: '好的' }).click();
  await waitForProse(page, old);

  const gone = { status: 404, body: { detail: 'generation task not found' } };
  // The stream is cut near its end, and the attempt to take it up again finds no task. The app
  // then has to find the finished page in the save, without an alert.
  await stageFaults(server, [
    { path: '*/next/stream', gap: 5, at: 9999, then: 'cut', times: 1 },
    { path: '*/next/stream', ...gone, times: 1 },
  ]);
  await page.getByRole('button', { name: '沿着脚印走到屋檐边' }).click();
  const next = page.getByRole('button', { name: '把灯灭掉' });
  await next.waitFor();
  await waitForProse(page, (await storedPages())[5]);
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  const request = page.waitForRequest(/next\/stream$/);
  await next.click();
  // The next turn must not carry the number of the lost task, or it would ask for that one again.
  assert.equal((await request).postDataJSON().task_id, undefined);
});

test('a chapter whose answer was lost opens at its first line, and is in the exported file', async (t) => {
  const { page, server } = await openApp(t, { signedIn: true });
  await page.getByRole('tab', { name: 'Saves' }).click();
  await page.getByText('Novel', { exact: true }).click();
  await page.getByRole('button', { name: 'The Beekeeper’s Second Ledger' }).click();
  await page.getByText('flew off towards the north slope.').scrollIntoViewIfNeeded();
  // The request reaches the server and the chapter is written, but the answer is dropped. Asking
  // again blindly would write it twice.
  await stageFaults(server, [{ path: '*/write', drop: 'after' }]);
  await page.getByRole('button', { name: 'Write next chapter' }).click();
  const title = page.getByRole('heading', { name: 'A Line for Bees' });
  await title.waitFor();
  // y is counted from the top of the window, so a title scrolled off above has a negative one. A
  // title without a box gets -1 and fails too.
  const { y = -1 } = (await title.boundingBox()) ?? {};
  assert.ok(y > 0, 'the title is in sight');

  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Export text' }).click();
  assert.equal((await file).suggestedFilename(), 'A Line for Bees-full-text.txt');
  const text = await readFile(await (await file).path(), 'utf8');
  // One occurrence splits the text into 2 parts, two would make 3.
  assert.equal(text.split('A Line for Bees').length, 2, 'the chapter was written once');
});

/** The Night Ferry on its fifth page, as the ready account has left it. */
async function openFerry(t: TestContext, language: 'en' | 'zh') {
  const { page, ...app } = await openApp(t, { locale: language === 'en' ? 'en-US' : 'zh-CN' });
  // The account is exchanged before signing in, which is why openApp is not asked to sign in
  // itself.
  const server = { ...app.server, account: READY_ACCOUNTS[language] };
  await signIn(page, server);

  const openSave = async () => {
    await page.getByRole('tab', { name: /^(Saves|存档)$/ }).click();
    await page.getByRole('button', { name: /The Night Ferry|夜渡/ }).click();
  };
  const token = await signInToServer(server);
  const storedPages = async (): Promise<AdventureTurn[]> => {
    const save = `${server.origin}/v2/adventure/sessions/s_ferry_${language}`;
    const { answer } = await ask(save, { token });
    // The save only tells how many pages there are; each is then fetched by its index. Promise.all
    // keeps them in order, whichever answer comes first.
    const pages = answer.turns.map(async (_turn: unknown, index: number) => {
      return (await ask(`${save}/turns/${index}`, { token })).answer;
    });
    return Promise.all(pages);
  };
  await openSave();
  return { page, server, openSave, storedPages };
}

/** Until a page stands on screen from its first word to its last, as the server has it. */
async function waitForProse(page: Page, turn: AdventureTurn | undefined): Promise<void> {
  assert.ok(turn);
  // White space is taken out on both sides, as line breaks on screen differ from those in the
  // stored text.
  await page.waitForFunction(
    (prose) => document.body.innerText.replace(/\s+/g, '').includes(prose),
    adventureTurnProse(turn).replace(/\s+/g, ''),
  );
}

/** The player has looked at another app and returns. */
const comeBack = (page: Page): Promise<void> =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      // The browser's own property can't be assigned, so one on the document covers it. It has to
      // be configurable, or the second round would throw.
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
