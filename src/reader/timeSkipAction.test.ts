/*
 * Pins the action text: 45.9 is floored to 45, 250 years are cut to 100, and 0.5 or NaN give
 * undefined.
 */
import { buildTimeSkipAction } from './timeSkipAction';

test.each([
  [1, 'day', '[跳时间] days=1'],
  [99999, 'day', '[跳时间] days=3650'],
  [45.9, 'month', '[跳时间] months=45'],
  [500, 'month', '[跳时间] months=120'],
  [250, 'year', '[跳时间] years=100'],
  [0.5, 'day', undefined],
  [NaN, 'year', undefined],
] as const)('a skip of %s %ss is sent as %s', (amount, unit, action) => {
  expect(buildTimeSkipAction(amount, unit)).toBe(action);
});
