import { randomAt } from '../noise';
import type { Drawing } from '../svg';

/** Gives a number between two others: the same ones whenever the same picture is drawn. */
export type Chance = (from: number, to: number) => number;

export function chanceOf(seed: number, thing = 0): Chance {
  let drawn = 0;
  return (from, to) => round(from + (to - from) * randomAt(seed, thing, drawn++));
}

/** Draws a thing many times, each with chances of its own. */
export const scatter = (
  seed: number,
  count: number,
  drawOne: (chance: Chance, index: number) => Drawing,
): Drawing =>
  Array.from({ length: count }, (_, index) => drawOne(chanceOf(seed, index), index)).join('');

/** More digits than anybody can see only make the text longer. */
export const round = (value: number): number => Math.round(value * 10) / 10;
