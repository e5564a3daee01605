/*
 * Checks the price estimate from bytes to tokens to Echo, and how amounts are worded. At 3.5 bytes
 * a token, the 12,000 included tokens are 42,000 one-byte letters, and each further step is
 * 21,000.
 */
import {
  beautificationAiEchoCost,
  COST_WELCOME_AI,
  estimateBeautificationCodeTokens,
  formatEchoAmount,
} from './echoCosts';

test.each([
  ['nothing', [], 0],
  ['a missing text', [undefined, null], 0],
  ['letters', ['seven b'], 2],
  ['Chinese characters, three bytes each', ['回响币'], 3],
  ['emoji, four bytes each', ['🧪🧪'], 3],
])('code is measured in tokens of its bytes: %s', (_kind, texts, tokens) => {
  // Parts of a token round up: nine bytes make 2.57 and eight make 2.29, so both count as 3.
  expect(estimateBeautificationCodeTokens(texts)).toBe(tokens);
});

test.each([
  [42_000, false, 2],
  [42_001, false, 3],
  [63_000, false, 3],
  [63_001, false, 4],
  [63_001, true, 2],
])('a page of %i letters (from scratch: %s) costs %i Echo', (letters, fromScratch, cost) => {
  const page = ['<'.repeat(1_000), '.'.repeat(letters - 1_000)];
  expect(beautificationAiEchoCost(COST_WELCOME_AI, page, fromScratch)).toBe(cost);
});

test.each([
  [1234.5, '1,234.5'],
  [12, '12'],
  ['12.50', '12.5'],
  [3.14159, '3.14'],
  [-0.001, '0'],
  ['many', '0'],
  [Infinity, '0'],
  [undefined, '0'],
])('an amount of %p reads %s', (amount, text) => {
  // The grouping follows the default locale of the machine, so the first row needs one that writes
  // 1,234.5.
  expect(formatEchoAmount(amount)).toBe(text);
});
