/** Randomness that a text decides: the same picture comes out on every machine. */

export function seedFrom(text: string): number {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  }
  return hash >>> 0;
}

/** A value from 0 to 1 for each whole point. */
export function randomAt(seed: number, x: number, y = 0): number {
  let hash = Math.imul(x, 374761393) + Math.imul(y, 668265263) + seed;
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** The same, flowing softly between the points. */
export function noiseAt(seed: number, x: number, y = 0): number {
  const left = Math.floor(x);
  const top = Math.floor(y);
  const across = ease(x - left);
  const down = ease(y - top);
  const row = (line: number) =>
    mix(randomAt(seed, left, line), randomAt(seed, left + 1, line), across);
  return mix(row(top), row(top + 1), down);
}

/** Large shapes with ever finer ones on them. */
export const roughAt = (seed: number, x: number, y = 0): number =>
  [1, 2, 4, 8].reduce(
    (sum, scale) => sum + noiseAt(seed + scale, x * scale, y * scale) / (scale * 1.875),
    0,
  );

export const mix = (from: number, to: number, share: number): number => from + (to - from) * share;

const ease = (share: number): number => share * share * (3 - 2 * share);
