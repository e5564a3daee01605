/*
 * Builds a map from a world's colours and a number: the colours tint it, the number decides its
 * shapes. The coasts are made first, as path text that several layers share; the river, mountains,
 * trees and houses are then painted over them in that order.
 */
import { round, scatter } from '../brushes/scatter';
import { fir } from '../brushes/trees';
import { randomAt } from '../noise';
import type { Scenery } from '../scenery';
import type { Drawing } from '../svg';
import { coast, compass, sheet } from './sheet';

const INK = '#4a3a34';

/** A map of a land that a player has asked for, tinted with the colours of a world. */
export function inventedMap({ sky, land }: Scenery, seed: number): Drawing {
  const [, middle, low] = sky;
  const island = coast(seed, 600, 410, 410, 270);
  const islet = coast(seed + 9, 1120, 170, 84, 62);
  // A plain ellipse is tested, not the jagged coast: (300, 400) gives 0.97 and counts as land,
  // (300, 220) gives 1.34 and does not.
  const isLand = (x: number, y: number) => Math.hypot((x - 620) / 330, (y - 400) / 195) < 1;
  const placed = (count: number, offset: number, draw: (x: number, y: number) => Drawing) =>
    scatter(seed + offset, count, (chance) => {
      const [x, y] = [chance(300, 940), chance(220, 590)];
      // A point off the land is dropped and not tried again, so each count is an upper limit.
      return isLand(x, y) ? draw(x, y) : '';
    });
  // The pale rings straddle the coast, and the land painted after them hides their inner half: a
  // stroke of 68 shows 34.
  return `
    ${sheet('#e9dcc0', '#b9c9c0', middle)}<rect x="22" y="22" width="1236" height="756" fill="#e9dcc0" opacity="0.4"/>
    ${[34, 22, 11].map((width, ring) => `<path d="${island}${islet}" fill="none" stroke="#fff8e4" stroke-width="${width * 2}" stroke-linejoin="round" opacity="${0.12 + ring * 0.1}"/>`).join('')}
    <path d="${island}${islet}" fill="#f2e6c9" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/>
    <path d="${island}${islet}" fill="${low}" opacity="0.35"/>
    ${river(seed)}
    ${placed(26, 3, (x, y) => `<g fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round"><path d="M${x - 26} ${y}L${x} ${y - 40}L${x + 28} ${y}" fill="#f7eed8"/><path d="M${x} ${y - 40}L${x + 6} ${y - 14}L${x + 14} ${y - 4}"/></g>`)}
    ${placed(50, 5, (x, y) => fir(x, y, 34, land))}
    ${placed(9, 7, (x, y) => `<g stroke="${INK}" stroke-width="2"><path d="M${x - 16} ${y}v-16h32v16z" fill="#fffaf0"/><path d="M${x - 20} ${y - 16}L${x} ${y - 34}L${x + 20} ${y - 16}Z" fill="#b8503c"/></g>`)}
    ${compass(1160, 660, INK)}`;
}

function river(seed: number): Drawing {
  // Stays between 290 and 510; a random 0.75 gives 455.
  const bend = (place: number) => round(400 + (randomAt(seed, place) - 0.5) * 220);
  return `<path d="M480 ${bend(1)}C560 ${bend(2)} 660 ${bend(3)} 760 ${bend(4)}S900 ${bend(5)} 1000 ${bend(6)}" fill="none" stroke="#7fa6ad" stroke-width="9" stroke-linecap="round"/>`;
}
