import type { Browser } from 'playwright-core';

import { openSlowPage } from './slowPage';

/** Milliseconds from opening the address, with nothing in the cache, to the first screen. */
export async function timeToFirstScreen(
  browser: Browser,
  address: string,
  { withFonts = true } = {},
): Promise<number> {
  const { page, devTools } = await openSlowPage(browser);
  if (!withFonts) {
    await devTools.send('Network.enable');
    await devTools.send('Network.setBlockedURLs', { urls: ['*.woff2'] });
  }
  await page.goto(address);
  const shown = await page.waitForFunction(
    () => document.querySelector('[role=tab]') && performance.now(),
  );
  const time = Number(await shown.jsonValue());
  await page.context().close();
  return time;
}
