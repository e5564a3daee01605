import type { Browser, CDPSession, Page } from 'playwright-core';

/** A page of a phone's size on a processor as slow as a cheap phone's. */
export interface SlowPage {
  page: Page;
  devTools: CDPSession;
}

export async function openSlowPage(browser: Browser): Promise<SlowPage> {
  // With a context of its own the page has a process of its own: two of them do not wait in line.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
  });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // Processor time, whatever else the machine has to do.
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return { page, devTools };
}

/** Seconds that the page's main thread works while something happens. */
export async function busyDuring(
  { devTools }: SlowPage,
  happening: () => Promise<unknown>,
): Promise<number> {
  const before = await busySoFar(devTools);
  await happening();
  return (await busySoFar(devTools)) - before;
}

async function busySoFar(devTools: CDPSession): Promise<number> {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')!.value;
}

/** Gives the longest time from a key to the frame that shows its effect, since it was last asked. */
export async function watchKeys(page: Page): Promise<() => Promise<number>> {
  const waits = await page.evaluateHandle(() => {
    const times: number[] = [];
    const observer = new PerformanceObserver((list) => {
      const keys = list.getEntries().filter(({ name }) => name.startsWith('key'));
      times.push(...keys.map(({ duration }) => duration));
    });
    const whatTakesAFrame = { type: 'event', durationThreshold: 16 };
    observer.observe(whatTakesAFrame);
    return times;
  });
  return () => waits.evaluate((times) => Math.max(0, ...times.splice(0)));
}
