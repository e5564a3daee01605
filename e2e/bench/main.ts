import type { Browser } from 'playwright-core';

import { READY_ACCOUNTS } from '../../localserver/seed/firstState';
import type { LocalServer } from '../../localserver/server';
import { launchBrowser, stageFaults, startServer } from '../openApp';
import { timeToMerge } from './creatorCss';
import { isTooSlow, median, printFigures, type Figure } from './figures';
import { timeToFirstScreen } from './firstScreen';
import { addLongSave, leaveSave, openPlayer, openSave, readyPage } from './saves';
import { busyDuring, openSlowPage } from './slowPage';
import { appendPieces, catchUp, followPage } from './writtenPage';

/**
 * How quick the built app is. Machines differ: where it can be, a figure is the ratio to something
 * else that was measured in the same run.
 */
async function main(): Promise<void> {
  const server = { ...(await startServer()), account: READY_ACCOUNTS.zh };
  const browser = await launchBrowser();
  try {
    await addLongSave(server, LONG);
    const figures = [
      ...(await measureReader(browser, server)),
      ...measureCreatorCss(),
      ...(await measureFirstScreen(browser, server)),
    ];
    printFigures(figures);
    process.exitCode = figures.some(isTooSlow) ? 1 : 0;
  } finally {
    await browser.close();
    await server.stop();
  }
}

/** Pages of the ready save, and of the one that is played on from it. */
const SHORT = 5;
const LONG = 500;

async function measureReader(browser: Browser, server: LocalServer): Promise<Figure[]> {
  const [short, long, bare] = await Promise.all([
    openPlayer(browser, server),
    openPlayer(browser, server),
    openSlowPage(browser),
  ]);

  const openings = await repeated(13, async () => {
    const shortOpening = await openSave(short, SHORT);
    const longOpening = await openSave(long, LONG);
    await Promise.all([leaveSave(short), leaveSave(long)]);
    return { short: shortOpening, long: longOpening };
  });
  await Promise.all([openSave(short, SHORT), openSave(long, LONG)]);

  const PIECES = 800;
  const text = (await readyPage(server)).repeat(PIECES).slice(0, PIECES * 4);
  await stageFaults(server, [{ path: '*/stream', gap: 16, chunks: PIECES }]);
  const rounds = await repeated(3, async () => {
    const [bareBusy, shortPage, longPage] = await Promise.all([
      busyDuring(bare, () => appendPieces(bare, text)),
      followPage(short),
      followPage(long),
    ]);
    return { bareBusy, shortPage, longPage };
  });

  await stageFaults(server, [{ path: '*/stream', gap: 0, chunks: 2000 }]);
  const catchUps = await repeated(5, () => catchUp(long));

  const pages = rounds.flatMap(({ shortPage, longPage }) => [shortPage, longPage]);
  return [
    {
      name: '800 pieces, one every 16 ms: main thread busy, against a bare page',
      measured: median(rounds.map(({ bareBusy, shortPage }) => shortPage.busy / bareBusy)),
      unit: 'times',
      limit: 1.5,
    },
    {
      name: 'the same in a save of 500 pages, against one of 5',
      measured: median(rounds.map(({ shortPage, longPage }) => longPage.busy / shortPage.busy)),
      unit: 'times',
      limit: 1.1,
    },
    {
      name: 'longest wait of a key while text streams',
      measured: median(pages.map(({ writing }) => writing)),
      unit: 'ms',
      limit: 50,
    },
    {
      name: 'longest wait of a key in the action field',
      measured: median(pages.map(({ typing }) => typing)),
      unit: 'ms',
      limit: 50,
    },
    { name: '2,000 pieces at once', measured: median(catchUps), unit: 'ms', limit: 1000 },
    {
      name: 'opening a save of 500 pages, against one of 5',
      measured:
        median(openings.map((opening) => opening.long)) /
        median(openings.map((opening) => opening.short)),
      unit: 'times',
      limit: 1.3,
    },
  ];
}

function measureCreatorCss(): Figure[] {
  const [small, middle, large] = [50, 100, 200].map(timeToMerge) as [number, number, number];
  return [
    { name: "merging 100 KB of a creator's CSS", measured: middle, unit: 'ms' },
    { name: '200 KB, against 50 KB', measured: large / small, unit: 'times', limit: 5 },
  ];
}

async function measureFirstScreen(browser: Browser, { origin }: LocalServer): Promise<Figure[]> {
  const starts = await repeated(3, async () => ({
    whole: await timeToFirstScreen(browser, origin),
    fontless: await timeToFirstScreen(browser, origin, { withFonts: false }),
  }));
  return [
    { name: 'first screen', measured: median(starts.map(({ whole }) => whole)), unit: 'ms' },
    {
      name: 'first screen without the reading fonts',
      measured: median(starts.map(({ fontless }) => fontless)),
      unit: 'ms',
    },
  ];
}

async function repeated<Result>(times: number, run: () => Promise<Result>): Promise<Result[]> {
  const results: Result[] = [];
  while (results.length < times) results.push(await run());
  return results;
}

void main();
