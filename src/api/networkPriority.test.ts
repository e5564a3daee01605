/*
 * Runs foreground and background operations against each other on a fake clock, so that starts,
 * interruptions and restarts fall on exact milliseconds. Operations are timers that resolve with a
 * value, and logs, counters or signal reasons show what ran and when. Time moves only when a test
 * advances it, so promises are created first and awaited after the clock has passed their end.
 */
import { withBackgroundNetworkPriority, withForegroundNetworkPriority } from './networkPriority';

beforeEach(() => jest.useFakeTimers());

const after = <Value>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(() => resolve(value), ms));

test('background work runs one by one, also after a failure', async () => {
  const log: string[] = [];
  const work = (name: string, fails = false) =>
    withBackgroundNetworkPriority(async () => {
      log.push(`${name} begins`);
      await after(100, null);
      log.push(`${name} ends`);
      if (fails) throw new Error(name);
    });
  // The expectation is attached before the clock moves; otherwise the rejection at 100 ms would
  // have no handler yet.
  const first = expect(work('first', true)).rejects.toThrow('first');
  const second = work('second');
  await jest.advanceTimersByTimeAsync(200);
  await Promise.all([first, second]);
  expect(log).toEqual(['first begins', 'first ends', 'second begins', 'second ends']);
});

test('an interrupted run does not count, even when it succeeds', async () => {
  let runs = 0;
  const reasons: unknown[] = [];
  const background = withBackgroundNetworkPriority(async (signal) => {
    runs += 1;
    const run = await after(100, runs);
    reasons.push(signal.reason);
    return run;
  });
  await jest.advanceTimersByTimeAsync(50);
  // Both start at 50 ms and so end at 350 and 450. The next advance stops at 449, when one of them
  // still holds the background back.
  const urgent = [300, 400].map((ms) => withForegroundNetworkPriority(() => after(ms, 'urgent')));
  await jest.advanceTimersByTimeAsync(399);
  expect(runs).toBe(1);
  await jest.advanceTimersByTimeAsync(200);
  // The first run ignores its signal and resolves with 1 at 100 ms, but that is dropped. The
  // second runs from 450 to 550 and gives the 2.
  expect(await Promise.all([...urgent, background])).toEqual(['urgent', 'urgent', 2]);
  expect(reasons).toEqual(['foreground_request_started', undefined]);
});

test('a caller who leaves while it waits is told at once, and its work never starts', async () => {
  const urgent = withForegroundNetworkPriority(() => after(1000, null));
  const caller = new AbortController();
  const work = jest.fn();
  // Turning the rejection into a value lets the test compare the reason itself.
  const background = withBackgroundNetworkPriority(work, caller.signal).catch((reason) => reason);
  await jest.advanceTimersByTimeAsync(10);
  caller.abort('left');
  expect(await background).toBe('left');
  // Brings the clock past the end of the urgent request, the moment at which the work would have
  // begun had it still been waiting.
  await jest.advanceTimersByTimeAsync(1000);
  await urgent;
  expect(work).not.toHaveBeenCalled();
});

test('work in the background does not slip in between two requests of the foreground', async () => {
  let urgentRuns = false;
  const urgent = async () => {
    urgentRuns = true;
    await after(100, null);
    urgentRuns = false;
  };
  const both = (async () => {
    await withForegroundNetworkPriority(urgent);
    await withForegroundNetworkPriority(urgent);
  })();
  // Asked for while the first request runs. That one's end wakes the background, which must count
  // the foreground again and wait for the second; otherwise it would see urgentRuns as true.
  const background = withBackgroundNetworkPriority(async () => urgentRuns);
  await jest.advanceTimersByTimeAsync(300);
  await both;
  expect(await background).toBe(false);
});
