import type { Browser, Locator, Page } from 'playwright-core';

import { ask, hear, signIn as signInToServer } from '../../localserver/askServer';
import type { LocalServer } from '../../localserver/server';
import { askServer, signIn, stageFaults } from '../openApp';
import { openSlowPage, type SlowPage } from './slowPage';

const READY_SAVE = '/v2/adventure/sessions/s_ferry_zh';

/** The text of a page. */
export async function readyPage(server: LocalServer): Promise<string> {
  const token = await signInToServer(server);
  const { answer } = await ask(`${server.origin}${READY_SAVE}/turns/3`, { token });
  return answer.segment;
}

/** Plays a copy of the ready save on, without a pause, until it has so many pages. */
export async function addLongSave(server: LocalServer, pages: number): Promise<void> {
  const { email } = server.account;
  await askServer(server, 'POST', '/__local/state', { balance: 100_000, account: email });
  const token = await signInToServer(server);
  const saves = `${server.origin}/v2/adventure/sessions`;
  const { answer: copy } = await ask(`${saves}/s_ferry_zh/copy`, { method: 'POST', token });
  const { answer: save } = await ask(`${saves}/${copy.session_id}`, { token });
  const body = { user_input: '继续', input_type: 'custom' };
  await stageFaults(server, [{ path: '*/stream', gap: 0 }]);
  for (let page = save.turns.length; page < pages; page += 1) {
    await hear(`${saves}/${copy.session_id}/next/stream`, { token, body });
  }
  await stageFaults(server, []);
}

/** The app, signed in. */
export async function openPlayer(browser: Browser, server: LocalServer): Promise<SlowPage> {
  const player = await openSlowPage(browser);
  await player.page.goto(server.origin);
  await signIn(player.page, server);
  return player;
}

/** Opens the save with so many pages. Gives the milliseconds until it can be played. */
export async function openSave({ page }: SlowPage, pages: number): Promise<number> {
  await page.getByRole('tab', { name: '存档' }).click();
  const badge = page.getByText(`${pages} 页`, { exact: true });
  const card = page.getByRole('button').filter({ has: badge });
  await card.waitFor();
  // The covers come a little later.
  await page.waitForTimeout(300);
  return timeToPlay(page, card);
}

export const leaveSave = ({ page }: SlowPage): Promise<void> =>
  page.getByRole('button', { name: '返回' }).click();

/** Milliseconds from a press until a page of the story stands on screen and takes an action. */
export async function timeToPlay(page: Page, button: Locator): Promise<number> {
  await page.evaluate(() => document.querySelector('textarea')?.setAttribute('data-old', ''));
  const shown = page.waitForFunction(
    () =>
      document.querySelector('textarea:not([data-old])') &&
      new Promise((painted) => requestAnimationFrame(painted)),
  );
  const pressed = await button.evaluate((node: HTMLElement) => {
    const time = performance.now();
    node.click();
    return time;
  });
  return Number(await (await shown).jsonValue()) - pressed;
}
