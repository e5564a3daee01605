/*
 * Checks how var() references in a CSS value are replaced: chains, fallbacks, unknown names and
 * circles, and values that cost too much to follow. In the last case the caller must get the value
 * back exactly as it was written.
 */
import { resolveCSSValue } from './cssReferences';

/**
 * "--qx-ping" and "--qx-pong" name each other. Following stops at depth 11, and odd depths hold
 * "var(--qx-pong)", which is why the last row below expects that text.
 */
const variables = new Map([
  ['--qx-red', '#f00'],
  ['--qx-accent', 'var(--qx-red)'],
  ['--qx-empty', ''],
  ['--qx-ping', 'var(--qx-pong)'],
  ['--qx-pong', 'var(--qx-ping)'],
]);

test.each([
  ['a chain is followed to its end', 'var(--qx-accent)', '#f00'],
  ['text around a reference stays', '1px solid var( --qx-accent )', '1px solid #f00'],
  ['an unknown name takes its fallback', 'var(--qx-none, #fff)', '#fff'],
  ['an empty variable takes its fallback', 'var(--qx-empty, #fff)', '#fff'],
  ['a fallback may hold commas', 'var(--qx-none, rgba(0, 0, 0, 0.5))', 'rgba(0, 0, 0, 0.5)'],
  ['a fallback may be a reference', 'var(--qx-none, var(--qx-red))', '#f00'],
  ['an unknown name alone stays as written', 'var(--qx-none)', 'var(--qx-none)'],
  ['an unknown name among others is left out', '1px solid var(--qx-none)', '1px solid'],
  ['an inherited name of the language is no variable', 'var(constructor, red)', 'red'],
  ['an unclosed reference stays, a later one is followed', 'var(a var(--qx-red)', 'var(a #f00'],
  ['a circle ends', 'var(--qx-ping)', 'var(--qx-pong)'],
])('references: %s', (_promise, value, resolved) => {
  expect(resolveCSSValue(value, variables)).toBe(resolved);
});

/** Ten variables that each name the next one seven times: 300 million references in all. */
const steps = (last: string) =>
  new Map(
    Array.from({ length: 10 }, (_, step) => [
      `--qx-${step}`,
      step === 9 ? last : `var(--qx-${step + 1})`.repeat(7),
    ]),
  );

// The limit is 4000. The huge text costs 1 + 4000, just over it; the 4000 references side by side
// cost 2 each, 8000 in all.
test.each([
  ['that grow', steps('red'), 'var(--qx-0)'],
  ['that end in nothing', steps(''), 'var(--qx-0)'],
  ['that bring in a huge text', new Map([['--qx-a', 'a'.repeat(4000)]]), 'var(--qx-a)'],
  ['side by side in one value', new Map([['--qx-a', 'a']]), 'var(--qx-a)'.repeat(4000)],
])('a value with references %s stays as written', (_kind, costly, value) => {
  expect(resolveCSSValue(value, costly)).toBe(value);
});
