/*
 * Checks which requests a staged fault meets, how its counters run down, and how a patch changes
 * an answer. takeFault hands back the remaining rules instead of changing those it was given, so a
 * test that spans several requests must pass each result on to the next call.
 */
import { patched, takeFault, type FaultRule } from './faultRules';

const target = { path: '/v2/adventure/worlds', method: 'GET', host: 'A' } as const;

describe('which requests a fault meets', () => {
  const cases: [name: string, rule: FaultRule, meets: boolean][] = [
    ['the very path', { path: '/v2/adventure/worlds' }, true],
    ['any text for a star', { path: '/v2/*/worlds' }, true],
    ['no longer path', { path: '/v2/adventure' }, false],
    ['a dot only for a dot', { path: '/v2/adventure/worl.s' }, false],
    ['another method', { path: '*', method: 'POST' }, false],
    ['another host', { path: '*', host: 'B' }, false],
  ];
  test.each(cases)('%s', (_name, rule, meets) => {
    expect(takeFault([rule], target).fault !== undefined).toBe(meets);
  });

  test('the browser’s question before a call is answered, so the fault is left for the call', () => {
    // With times at 1, an OPTIONS request that counted would leave no rule for the GET after it.
    const rules = [{ path: '*', times: 1, status: 503 }];
    const asked = takeFault(rules, { ...target, method: 'OPTIONS' });
    expect(asked.fault).toBeUndefined();
    expect(takeFault(asked.rules, target).fault).toEqual(rules[0]);
  });
});

test('a fault lets requests through first, acts as often as it should, and is then spent', () => {
  // The first request uses up the skip and falls through to the 500 rule. The second and third get
  // 503, which spends the first rule, so the fourth gets 500 again.
  let rules: FaultRule[] = [
    { path: '*', skip: 1, times: 2, status: 503 },
    { path: '*', status: 500 },
  ];
  const met = [1, 2, 3, 4].map(() => {
    const taken = takeFault(rules, target);
    rules = taken.rules;
    return taken.fault?.status;
  });
  expect(met).toEqual([500, 503, 503, 500]);
});

test('a patch replaces and removes fields of the true answer', () => {
  const answer = { session_id: 's1', title: 'Ferry', turns: [] };
  expect(patched(answer, { session_id: null, title: 'Changed' })).toEqual({
    title: 'Changed',
    turns: [],
  });
});
