/*
 * Measures the built app in a slowed-down browser, prints a table and ends with exit code 1 if a
 * figure is over its limit. One local server and one browser serve the whole run. Two signed-in
 * pages, one for the short save and one for the long, are used first for opening and then for
 * writing. The order matters, since writing adds pages to the saves and changes the staged faults.
 */
import type { Browser } from 'playwright-core';

import { READY_ACCOUNTS } from '../../localserver/seed/firstState';
import type { LocalServer } from '../../localserver/server';
import { launchBrowser, stageFaults, startServer } from '../openApp';
import { timeToMerge } from './creatorCss';
import { isTooSlow, median, printFigures, type Figure } from './figures';
import { timeToFirstScreen } from './firstScreen';
import { addLongSave, leaveSave, openPlayer, openSave, readyPage } from './saves';
import { busyDuring, openSlowPage, type SlowPage } from './slowPage';
import { appendPieces, catchUp, followPage } from './writtenPage';

/** Pages of the ready save, and of its copy that is played on. */
const SHORT = 5;
/**
 * openSave looks for a card with exactly this number of pages, so the copy must have been played
 * to this length before it is opened.
 */
const LONG = 500;

/**
 * How quick the built app is. Machines differ: where it can be, a figure is the ratio to something
 * else that was measured in the same run.
 */
async function main(): Promise<void> {
  // The pages run in Chinese and the helpers look for Chinese labels, hence the Chinese account.
  const server = { ...(await startServer()), account: READY_ACCOUNTS.zh };
  const browser = await launchBrowser();
  try {
    await addLongSave(server, LONG);
    const [short, long] = await Promise.all([
      openPlayer(browser, server),
      openPlayer(browser, server),
    ]);
    // Comes before the writing: each page written raises a save's count, and openSave would no
    // longer find its card by 5 or 500.
    const opening = await measureOpening(short, long);
    const figures = [
      ...(await measureWriting(browser, server, short, long)),
      opening,
      ...measureCreatorCss(),
      ...(await measureFirstScreen(browser, server)),
    ];
    printFigures(figures);
    // Sets the code instead of exiting at once, so that the finally block still closes the browser
    // and stops the server.
    process.exitCode = figures.some(isTooSlow) ? 1 : 0;
  } finally {
    await browser.close();
    await server.stop();
  }
}

async function measureOpening(short: SlowPage, long: SlowPage): Promise<Figure> {
  // Both saves are opened in every round, one after the other, so a slow spell of the machine
  // touches both medians. Medians of 200 ms and 240 ms would give 1.2, within the limit.
  const openings = await repeated(13, async () => {
    const times = { short: await openSave(short, SHORT), long: await openSave(long, LONG) };
    await Promise.all([leaveSave(short), leaveSave(long)]);
    return times;
  });
  return {
    name: 'opening a save of 500 pages, against one of 5',
    measured:
      median(openings.map((times) => times.long)) / median(openings.map((times) => times.short)),
    unit: 'times',
    limit: 1.3,
  };
}

async function measureWriting(
  browser: Browser,
  server: LocalServer,
  short: SlowPage,
  long: SlowPage,
): Promise<Figure[]> {
  await Promise.all([openSave(short, SHORT), openSave(long, LONG)]);
  const bare = await openSlowPage(browser);
  const chunks = 800;
  // Four characters for each of the 800 pieces, 3,200 in all. appendPieces adds four every 16 ms,
  // so the bare page gets as many pieces at the same pace as the stream sends.
  const text = (await readyPage(server)).repeat(chunks).slice(0, chunks * 4);
  await stageFaults(server, [{ path: '*/stream', gap: 16, chunks }]);
  // Side by side, so that all three meet the same machine.
  const rounds = await repeated(3, async () => {
    const [bareBusy, shortPage, longPage] = await Promise.all([
      busyDuring(bare, () => appendPieces(bare, text)),
      followPage(short),
      followPage(long),
    ]);
    return { bareBusy, shortPage, longPage };
  });
  // Three rounds with two pages each give six waits of a key, from which one median is taken.
  const pages = rounds.flatMap(({ shortPage, longPage }) => [shortPage, longPage]);

  // Replaces the slow stream with one that has no gaps, so it must wait until the rounds are over.
  await stageFaults(server, [{ path: '*/stream', gap: 0, chunks: 2000 }]);
  const catchUps = await repeated(5, () => catchUp(long));

  // The busy ratios are formed within each round and only then reduced to a median, because the
  // three pages of a round ran at the same time.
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
      // No longer, but for what differs between two runs of the same.
      limit: 1.15,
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
    {
      name: '2,000 pieces at once, until the page stands',
      measured: median(catchUps),
      unit: 'ms',
      limit: 1000,
    },
  ];
}

function measureCreatorCss(): Figure[] {
  const [small, middle, large] = [timeToMerge(50), timeToMerge(100), timeToMerge(200)];
  return [
    { name: "merging 100 KB of a creator's CSS", measured: middle, unit: 'ms' },
    // In proportion to the text it is about 4; with its square it would be 16.
    { name: '200 KB, against 50 KB', measured: large / small, unit: 'times', limit: 8 },
  ];
}

async function measureFirstScreen(browser: Browser, { origin }: LocalServer): Promise<Figure[]> {
  const whole = await repeated(3, () => timeToFirstScreen(browser, origin));
  // These runs differ from the ones before only in that the font files are blocked, so the gap
  // between the two medians is what the fonts cost. Neither has a limit, so neither can fail the
  // run.
  const fontless = await repeated(3, () =>
    timeToFirstScreen(browser, origin, { withFonts: false }),
  );
  return [
    { name: 'first screen', measured: median(whole), unit: 'ms' },
    { name: 'first screen without the reading fonts', measured: median(fontless), unit: 'ms' },
  ];
}

/**
 * Waits for each run before it starts the next, so that runs don't compete for the processor.
 */
async function repeated<Result>(times: number, run: () => Promise<Result>): Promise<Result[]> {
  const results: Result[] = [];
  while (results.length < times) results.push(await run());
  return results;
}

void main();
