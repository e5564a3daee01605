/*
 * Holds the address check to its limits with pairs on either side of a rule, such as 64 and 65
 * characters before the @.
 */
import { isValidEmailFormat } from './emailAddress';

const label63 = 'a'.repeat(63);
/** Four labels of 63 letters make it long enough, whatever stands before them. */
const ofLength = (length: number) => {
  // The domain has 3 × 63 + 3 dots + 3 letters = 195 characters. Length 254 therefore leaves 58
  // before the @ and 255 leaves 59, both under 64, so only the total length decides.
  const domain = `${label63}.${label63}.${label63}.com`;
  return `${'a'.repeat(length - domain.length - 1)}@${domain}`;
};

test.each([
  'li.lei@example.com',
  ' \u00a0li@example.com\n',
  "o'neil+tag_{1}@a-b.EXAMPLE.Com",
  `${'a'.repeat(64)}@example.com`,
  `li@${label63}.com`,
  'li@example.xn--fiqs8s',
  ofLength(254),
])('%j is worth sending', (address) => {
  expect(isValidEmailFormat(address)).toBe(true);
});

test.each([
  '',
  '@example.com',
  'li@',
  'li@lei@example.com',
  '.li@example.com',
  'li.@example.com',
  'li..lei@example.com',
  'li lei@example.com',
  '李@example.com',
  `${'a'.repeat(65)}@example.com`,
  'li@example',
  'li@example.c',
  'li@example.notatld',
  'li@example..com',
  'li@example.com.',
  'li@-example.com',
  'li@example-.com',
  `li@${label63}a.com`,
  'li@example.中国',
  'li@[127.0.0.1]',
  ofLength(255),
])('%j is not', (address) => {
  expect(isValidEmailFormat(address)).toBe(false);
});
