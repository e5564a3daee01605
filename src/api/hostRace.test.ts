/*
 * Runs two hosts against each other on a fake clock and checks which one `firstHealthy` picks and
 * at which millisecond.
 */
import { firstHealthy } from './hostRace';

beforeEach(() => jest.useFakeTimers());

const NEVER = Infinity;

test.each([
  { a: 100, b: 50, winner: 'a', at: 100, why: 'the preferred host has a head start' },
  { a: 3000, b: 200, winner: 'b', at: 1500, why: 'the head start ends' },
  { a: 3000, b: 4000, winner: 'a', at: 3000, why: 'it wins later too when nobody was quicker' },
  { a: NEVER, b: 2000, winner: 'b', at: 2000, why: 'a late other host wins at once' },
  { a: NEVER, b: NEVER, winner: null, at: 10000, why: 'nobody is healthy' },
  { a: 8000, b: 7000, winner: 'a', at: 8000, why: 'other hosts get six seconds, it gets ten' },
])('$winner wins after $at ms: $why', async ({ a, b, winner, at }) => {
  const start = Date.now();
  const probe = (base: string, timeoutMs: number) =>
    new Promise<boolean>((resolve) => {
      const answersAfter = base === 'a' ? a : b;
      // The answer or the time limit ends the probe, whichever is sooner. With b at 7000 and a
      // limit of 6000 it resolves false at 6000, so a still wins at 8000.
      setTimeout(() => resolve(answersAfter <= timeoutMs), Math.min(answersAfter, timeoutMs));
    });
  const race = firstHealthy(['a', 'b'], probe).then((base) => [base, Date.now() - start]);
  // Longer than the longest probe of 10000 ms, so the race is over by then.
  await jest.advanceTimersByTimeAsync(20000);
  expect(await race).toEqual([winner, at]);
});

test('a race without hosts has no winner', async () => {
  expect(await firstHealthy([], async () => true)).toBeNull();
});
