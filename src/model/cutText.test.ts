/*
 * Checks cuts in UTF-16 units, where the emoji counts as two and goes whole or not at all.
 */
import { cutText } from './cutText';

test.each([
  ['short', 10, 'short'],
  ['abcdef', 3, 'abc'],
  ['ab😀c', 3, 'ab'],
  ['ab😀c', 4, 'ab😀'],
  ['😀', 0, ''],
])('%s cut at %d is %s, never half an emoji', (text, limit, expected) => {
  expect(cutText(text, limit)).toBe(expected);
  expect(() => encodeURIComponent(cutText(text, limit))).not.toThrow();
});
