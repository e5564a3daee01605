import type { Drawing } from '../svg';
import { round, scatter } from './scatter';

interface HouseRow {
  /** Where they stand, and how high the highest reach. */
  y: number;
  tall: number;
  wide: number;
  fill: string;
  /** The share of houses with a light on. */
  lit?: number;
  /** Blocks instead of gables. */
  isFlat?: boolean;
  width?: number;
}

/** A town far off, from edge to edge. */
export const houses = (
  seed: number,
  { y, tall, wide, fill, lit = 0, isFlat = false, width = 800 }: HouseRow,
): Drawing =>
  scatter(seed, Math.ceil((width + 200) / wide), (chance, index) => {
    const left = round(index * wide - 60 + chance(-12, 12));
    const right = round(left + wide * chance(0.9, 1.35));
    const eaves = round(y - tall * chance(0.25, 0.6) - (isFlat ? tall * 0.4 : 0));
    const top = round(eaves - tall * chance(0.35, 0.6));
    const ridge = round(left + (right - left) * chance(0.4, 0.6));
    const chimney = chance(0, 1) > 0.5 ? `M${ridge + 9} ${eaves}V${top - 4}h11V${eaves}Z` : '';
    const roof = isFlat ? `V${eaves}H${right}` : `V${eaves}L${ridge} ${top}L${right} ${eaves}`;
    const pane = `<rect x="${ridge - 6}" y="${eaves - 16}" width="11" height="16" fill="#ffc773"/>`;
    return `<path d="M${left} ${y + 4}${roof}V${y + 4}Z${isFlat ? '' : chimney}" fill="${fill}"/>${
      chance(0, 1) < lit ? pane : ''
    }`;
  });
