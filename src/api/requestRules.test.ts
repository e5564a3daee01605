/*
 * Pins down which requests may be repeated and how a time budget is split among attempts. The
 * second table plays through a plan as if no attempt ever got an answer.
 */
import { attemptTimeout, isReplaySafe, planRequest } from './requestRules';

// The query is cut off before comparing, so `?next=1` still matches; a trailing slash makes
// another path.
test.each([
  ['GET', '/auth/me', true],
  ['POST', '/auth/login?next=1', true],
  ['POST', '/auth/login/', false],
  ['POST', '/auth/register', false],
  ['PATCH', '/auth/session', false],
])('%s %s may be sent twice: %s', (method, path, safe) => {
  expect(isReplaySafe(method, path)).toBe(safe);
});

// A plain read has 30000 ms for two attempts: half would be 15000, the cap makes it 6000, and the
// last gets the remaining 24000. With 8000 ms, half is below the cap.
test.each([
  { what: 'a read', method: 'GET', path: '/x', times: [6000, 24000] },
  { what: 'a sign-in', method: 'POST', path: '/auth/login', times: [6000, 9000] },
  {
    what: 'the account check',
    method: 'GET',
    path: '/auth/me',
    wished: { timeoutMs: 8000, retryCount: 1 },
    times: [4000, 4000],
  },
  {
    what: 'a read without retry',
    method: 'GET',
    path: '/x',
    wished: { retryCount: -1 },
    times: [30000],
  },
  { what: 'no time at all', method: 'GET', path: '/x', wished: { timeoutMs: 0 }, times: [1, 1] },
  {
    what: 'a broken retry count',
    method: 'GET',
    path: '/x',
    wished: { retryCount: 1.7 },
    times: [6000, 24000],
  },
  { what: 'a write', method: 'POST', path: '/x', wished: { retryCount: 3 }, times: [undefined] },
  { what: 'an upload', method: 'POST', path: '/x', wished: { timeoutMs: 120000 }, times: [120000] },
])('$what gives its silent attempts $times ms', ({ method, path, wished, times }) => {
  const plan = planRequest(method, path, wished);
  let left = plan.budgetMs;
  const given = Array.from({ length: plan.attempts }, (_, index) => {
    const timeout = attemptTimeout(plan, index, left);
    // A silent attempt uses up its whole timeout, so the next one shares only the rest.
    if (left !== undefined && timeout !== undefined) left -= timeout;
    return timeout;
  });
  expect(given).toEqual(times);
});
