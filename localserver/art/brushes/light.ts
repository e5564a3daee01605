import type { Drawing } from '../svg';
import { round, scatter } from './scatter';

/** A light and what it does to the air around it. */
export const glow = (x: number, y: number, radius: number, colour: string, strength = 1): Drawing =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="glow(${colour})" opacity="${strength}"/>`;

/** The calm lower part of a cover, where its title and figures stand. */
export const titleGround = (colour: string, y = 900): Drawing =>
  `<rect y="${y}" width="800" height="${1200 - y}" fill="down(${colour}00 ${colour}d4)"/>`;

/** Rises along a line. Strokes on strokes look soft and cost far less than a blur. */
export const smoke = (path: string, width: number, colour = '#fff8e8'): Drawing =>
  [1, 0.7, 0.45, 0.2]
    .map(
      (share) =>
        `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width * share}" stroke-linecap="round" opacity="0.13"/>`,
    )
    .join('');

/** A soft band of haze, thickest in its middle. */
export const mist = (
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  strength = 1,
): Drawing =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="glow(${colour})" opacity="${strength}"/>`;

interface Reflection {
  x: number;
  /** Where the water begins, and how far down the light reaches. */
  y: number;
  depth: number;
  /** Width near the source; it grows towards the viewer. */
  width: number;
  colour: string;
  strength?: number;
  /** From 0 to 1 and round again, for water that moves. */
  time?: number;
}

/** A light on water: broken strokes that grow wider and fainter towards the viewer. */
export function reflection(
  seed: number,
  { x, y, depth, width, colour, strength = 0.8, time = 0 }: Reflection,
): Drawing {
  return scatter(seed, Math.round(depth / 9), (chance, index) => {
    const near = (index * 9) / depth;
    const phase = chance(0, Math.PI * 2) + time * Math.PI * 2;
    const half = (width / 2) * (0.5 + near * 1.3) * chance(0.35, 1) * (1 + Math.sin(phase) * 0.3);
    const middle = x + chance(-0.3, 0.3) * width * (0.4 + near) + Math.cos(phase) * 4;
    const thick = 1.4 + near * 4.2;
    const top = y + index * 9 + chance(-3, 3);
    const [left, right] = [round(middle - half), round(middle + half)];
    return (
      `<path d="M${left} ${round(top)}Q${round(middle)} ${round(top - thick)} ${right} ${round(top)}` +
      `Q${round(middle)} ${round(top + thick)} ${left} ${round(top)}" fill="${colour}" ` +
      `opacity="${(strength * (1 - near) ** 0.8 * chance(0.5, 1)).toFixed(2)}"/>`
    );
  });
}
