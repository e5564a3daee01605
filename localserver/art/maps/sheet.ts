import { noiseAt } from '../noise';
import type { Drawing } from '../svg';

/** Old paper, washed with the colour of the sea, inside a ruled border. 1280 × 800, like every map. */
export const sheet = (paper: string, shallow: string, deep: string): Drawing => `
  <rect width="1280" height="800" fill="${paper}"/>
  <rect x="22" y="22" width="1236" height="756" fill="round(${shallow} ${shallow}@50 ${deep})"/>
  <g fill="none" stroke="#3b2f45"><rect x="22" y="22" width="1236" height="756" stroke-width="4"/><rect x="11" y="11" width="1258" height="778" stroke-width="2"/></g>`;

export const compass = (x: number, y: number, ink: string): Drawing => `
  <g transform="translate(${x} ${y})"><circle r="46" fill="#efe0bd" opacity="0.75"/><circle r="46" fill="none" stroke="${ink}" stroke-width="2"/>
    <path d="M0-58L10-10L58 0L10 10L0 58L-10 10L-58 0L-10-10Z" fill="${ink}"/><path d="M0-58L0 0L10-10ZM58 0L0 0L10 10ZM0 58L0 0L-10 10ZM-58 0L0 0L-10-10Z" fill="#e8c77a"/></g>`;

/** The coast of an island, drawn around a point. */
export function coast(seed: number, x: number, y: number, across: number, down: number): string {
  const steps = 72;
  const points = Array.from({ length: steps }, (_, step) => {
    const turn = (step / steps) * Math.PI * 2;
    // Round the circle in noise, too, so that its ends meet.
    const rough = noiseAt(seed, Math.cos(turn) * 1.6 + 9, Math.sin(turn) * 1.6 + 9);
    const fine = noiseAt(seed + 1, Math.cos(turn) * 7 + 9, Math.sin(turn) * 7 + 9);
    const far = 0.5 + rough * 0.8 + fine * 0.14;
    return `${(x + Math.cos(turn) * across * far).toFixed(0)} ${(y + Math.sin(turn) * down * far).toFixed(0)}`;
  });
  return `M${points.join('L')}Z`;
}
