/*
 * Fills an area with stars, snow or rain through scatter. Each item draws its chances from the
 * seed and its own index, so a picture repeats exactly and a higher count adds items without
 * moving the earlier ones.
 */
import type { Drawing } from '../svg';
import { scatter } from './scatter';

interface Area {
  width?: number;
  top?: number;
  bottom: number;
}

export const stars = (
  seed: number,
  count: number,
  { width = 800, top = 0, bottom }: Area,
  colour = '#fff6e0',
): Drawing =>
  scatter(seed, count, (chance) => {
    // The fourth power keeps most stars small: a draw of 0.5 gives a radius near 1.05, while 1
    // gives 3.3.
    const size = chance(0, 1) ** 4 * 2.4 + 0.9;
    const place = `cx="${chance(0, width)}" cy="${chance(top, bottom)}"`;
    return `<circle ${place} r="${size.toFixed(1)}" fill="${colour}" opacity="${chance(0.25, 0.9)}"/>`;
  });

export const snow = (
  seed: number,
  count: number,
  { width = 800, top = 0, bottom }: Area,
  colour = '#ffffff',
): Drawing =>
  scatter(seed, count, (chance) => {
    const size = chance(0, 1) ** 3 * 6 + 1.4;
    const place = `cx="${chance(0, width)}" cy="${chance(top, bottom)}"`;
    return `<circle ${place} r="${size.toFixed(1)}" fill="${colour}" opacity="${chance(0.25, 0.85)}"/>`;
  });

export const rain = (
  seed: number,
  count: number,
  { width = 800, top = 0, bottom }: Area,
  colour = '#ffffff',
): Drawing => {
  // Drops are bare path commands, joined into one element below. A drop 100 long drifts 12 to the
  // left.
  const drops = scatter(seed, count, (chance) => {
    const length = chance(30, 110);
    return `M${chance(0, width)} ${chance(top, bottom)}l${-length * 0.12} ${length}`;
  });
  return `<path d="${drops}" stroke="${colour}" stroke-width="1.6" opacity="0.3" fill="none"/>`;
};
