import type { Page } from 'playwright-core';

import { timeToPlay } from './saves';
import { busyDuring, watchKeys, type SlowPage } from './slowPage';

interface WrittenPage {
  /** Seconds that the main thread worked. */
  busy: number;
  /** The longest wait of a key in milliseconds, in the action field and while the text came. */
  typing: number;
  writing: number;
}

const actionField = (page: Page) => page.getByRole('textbox', { name: '自定义行动' });
const sendButton = (page: Page) => page.getByRole('button', { name: '确认' });

/** Types an action and follows the page that answers it to its end. */
export async function followPage(player: SlowPage): Promise<WrittenPage> {
  const { page } = player;
  const longestWait = await watchKeys(page);
  await actionField(page).pressSequentially('Listen to the watch', { delay: 80 });
  const typing = await longestWait();

  let writing = 0;
  const busy = await busyDuring(player, async () => {
    await sendButton(page).click();
    await actionField(page).waitFor({ state: 'detached' });
    // The action field is away by now. A key that goes to the page waits just as long.
    await page.keyboard.type('k'.repeat(90), { delay: 100 });
    writing = await longestWait();
    await actionField(page).waitFor();
  });
  return { busy, typing, writing };
}

/** Milliseconds until a page that comes all at once stands on screen. */
export async function catchUp({ page }: SlowPage): Promise<number> {
  await actionField(page).fill('继续');
  return timeToPlay(page, sendButton(page));
}

/** What the browser itself needs: four characters every 16 ms, in one text node. */
export const appendPieces = ({ page }: SlowPage, text: string): Promise<void> =>
  page.evaluate(
    (whole) =>
      new Promise<void>((resolve) => {
        const node = document.body.appendChild(document.createTextNode(''));
        const timer = setInterval(() => {
          node.appendData(whole.slice(node.length, node.length + 4));
          if (node.length < whole.length) return;
          clearInterval(timer);
          node.remove();
          resolve();
        }, 16);
      }),
    text,
  );
