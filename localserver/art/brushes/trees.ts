/*
 * Draws bare trees by recursion and firs from stacked tiers, both standing on the point (x, y) and
 * growing upwards.
 */
import { randomAt } from '../noise';
import type { Drawing } from '../svg';
import { round } from './scatter';

interface Bough {
  x: number;
  y: number;
  height: number;
  /** In degrees from straight up. */
  lean?: number;
  stroke: string;
}

/** A leafless tree: every bough ends in two or three thinner ones. */
export function bareTree(seed: number, { x, y, height, lean = 0, stroke }: Bough): Drawing {
  // Boughs of one depth share a path, because they share a stroke width; the whole tree needs just
  // seven paths.
  const byDepth: string[] = [];
  let grown = 0;
  const grow = (fromX: number, fromY: number, length: number, angle: number, depth: number) => {
    // The counter runs on through the whole recursion, so one added or removed draw changes every
    // bough grown after it.
    const chance = () => randomAt(seed, grown++);
    const turn = (angle * Math.PI) / 180;
    const toX = fromX + Math.sin(turn) * length;
    const toY = fromY - Math.cos(turn) * length;
    const bend = (chance() - 0.5) * length * 0.3;
    byDepth[depth] =
      (byDepth[depth] ?? '') +
      `M${round(fromX)} ${round(fromY)}Q${round((fromX + toX) / 2 + bend)} ${round((fromY + toY) / 2)} ${round(toX)} ${round(toY)}`;
    if (depth === 6) return;
    const boughs = depth > 0 && chance() > 0.7 ? 3 : 2;
    for (let bough = 0; bough < boughs; bough++) {
      // Two boughs start at -31 and 31 degrees, three at -31, 0 and 31, each shifted by up to 13.
      // The division needs at least two boughs.
      const spread = (bough / (boughs - 1) - 0.5) * 62 + (chance() - 0.5) * 26;
      grow(toX, toY, length * (0.66 + chance() * 0.2), angle * 0.85 + spread, depth + 1);
    }
  };
  grow(x, y, height * 0.3, lean, 0);
  return byDepth
    .map((boughs, depth) => {
      // A tree 400 high has a trunk 18 wide; its last twigs would come to about 1.02 and are held
      // at 1.2.
      const width = round(Math.max(1.2, height * 0.045 * 0.62 ** depth));
      return `<path d="${boughs}" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" fill="none"/>`;
    })
    .join('');
}

/** A fir, as tall as wanted, with its foot at (x, y). */
export function fir(x: number, y: number, height: number, fill: string): Drawing {
  // Each tier starts 0.19 of the height below the last but is 0.34 tall, so they overlap without
  // gaps.
  const tiers = [0, 1, 2, 3].map((tier) => {
    const top = y - height + tier * height * 0.19;
    const half = height * (0.1 + tier * 0.05);
    const foot = top + height * 0.34;
    return `M${x} ${round(top)}L${round(x + half)} ${round(foot)}Q${x} ${round(foot - height * 0.05)} ${round(x - half)} ${round(foot)}Z`;
  });
  return `<path d="${tiers.join('')}M${x - 3} ${y - height * 0.2}h6V${y}h-6Z" fill="${fill}"/>`;
}
