import { noiseAt, roughAt } from '../noise';
import type { Drawing } from '../svg';
import { round } from './scatter';

interface Ridge {
  /** Its middle height, and how far it strays from it. */
  y: number;
  rise: number;
  fill: string;
  /** Hills or summits from one edge to the other. */
  count?: number;
  /** Summits instead of soft hills. */
  isSteep?: boolean;
  width?: number;
  bottom?: number;
}

/** Land from edge to edge, filled down to the bottom. */
export function ridge(
  seed: number,
  { y, rise, fill, count = 3, isSteep = false, width = 800, bottom = 1200 }: Ridge,
): Drawing {
  const steps = 90;
  const outline = Array.from({ length: steps + 1 }, (_, step) => {
    const place = (step / steps) * count;
    const soft = noiseAt(seed, place) * 0.85 + noiseAt(seed + 5, place * 4) * 0.15;
    const steep = 1 - Math.abs(2 * roughAt(seed, place) - 1);
    const height = isSteep ? steep * steep * 1.1 + noiseAt(seed + 9, place * 14) * 0.06 : soft;
    return `${round((step / steps) * width)} ${round(y + rise * (1 - 2 * height))}`;
  });
  return `<path d="M0 ${bottom}L${outline.join('L')}L${width} ${bottom}Z" fill="${fill}"/>`;
}
