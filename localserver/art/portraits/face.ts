/*
 * Paints neck, ears, head and features in one fixed place, with turn as the only movement.
 * Features are drawn around a point between the eyes, (200 + turn, 237), which is why the paths in
 * the looks table have small and negative coordinates. The shadow half moves by the same turn, so
 * the nose line stays with the eyes.
 */
import type { Drawing } from '../svg';

/**
 * Light first, shadow second: face takes the pair apart by position.
 */
export const skins = {
  pale: ['#f4d6c4', '#c48a7e'],
  fair: ['#f0c4a2', '#b8755a'],
  warm: ['#e3ab7f', '#a3603f'],
  tan: ['#cf9062', '#8a4c30'],
  brown: ['#a4683f', '#643722'],
  dark: ['#7c4a30', '#452417'],
} as const;

/**
 * Lids first, then brows, both measured from the point between the eyes.
 */
const looks = {
  calm: ['M-40 2q13-11 27-1M13 1q14-10 27 1', 'M-44-16q16-12 32-4M12-20q16-8 32 4'],
  stern: ['M-40 2q13-8 27 0M13 2q14-8 27 0', 'M-45-20l33 8M12-12l33-8'],
  kind: ['M-40 4q13-13 27 0M13 4q14-13 27 0', 'M-44-14q16-14 32-8M12-22q16-6 32 8'],
  asleep: ['M-40 0q14 10 27 0M13 0q14 10 27 0', 'M-44-18q16-8 32-2M12-20q16-6 32 2'],
  sly: ['M-40 3q13-6 27-2M13 1q14-4 27 2', 'M-44-12q16-8 32-6M12-26q18-8 32 2'],
  worried: ['M-40 2q13-12 27-1M13 1q14-11 27 1', 'M-44-12q14-14 32-12M12-24q18-2 32 12'],
} as const;

export type LookName = keyof typeof looks;

interface Face {
  skin: keyof typeof skins;
  look: LookName;
  /** How far it looks to one side: -14 to 14. */
  turn: number;
  brow: string;
  isOld: boolean;
}

const OUTLINE =
  'M137 222C136 166 164 143 200 143S264 166 263 222C263 262 246 292 226 308C214 317 186 317 174 308C154 292 137 262 137 222Z';
const INK = '#2a1a20';

/** Half light, half shadow: the line between them draws the nose. */
export function face({ skin, look, turn, brow, isOld }: Face): Drawing {
  const [light, shadow] = skins[skin];
  const [lids, brows] = looks[look];
  // Closed lids must not have pupils showing beneath them.
  const eyes =
    look === 'asleep'
      ? ''
      : '<ellipse cx="-26" cy="3" rx="5.5" ry="6"/><ellipse cx="27" cy="3" rx="5.5" ry="6"/>';
  const years = isOld
    ? `<path d="M-42 16q14 8 26 2M16 18q14 6 26-2M-28 34q-8 10-10 22M32 34q8 10 9 22" stroke="${shadow}" stroke-width="3"/>`
    : '';
  // The mouth is a curve whose middle lies at half the control offset, and y grows downwards: 7
  // gives a smile 3.5 deep, 0 a straight line for stern, and -4 raises the middle by 2 for
  // worried.
  return `
    <path d="M172 285V352C172 372 228 372 228 352V285Z" fill="${light}"/>
    <path d="M172 298C184 326 216 326 228 298V352C228 372 172 372 172 340Z" fill="${shadow}" opacity="0.6"/>
    <ellipse cx="137" cy="236" rx="11" ry="17" fill="${light}"/><ellipse cx="263" cy="236" rx="11" ry="17" fill="${shadow}"/>
    <clipPath id="face"><path d="${OUTLINE}"/></clipPath><path d="${OUTLINE}" fill="${light}"/>
    <path clip-path="url(#face)" transform="translate(${turn} 0)" d="M202 130C206 180 202 200 202 214C202 236 212 254 214 266C214 274 204 276 202 278C208 286 204 290 206 296C202 304 206 312 200 330H300V130Z" fill="${shadow}" opacity="0.45"/>
    <g transform="translate(${200 + turn} 237)" fill="none" stroke-linecap="round">
      ${years}<g fill="${INK}">${eyes}</g>
      <path d="${lids}" stroke="${INK}" stroke-width="4.5"/><path d="${brows}" stroke="${brow}" stroke-width="6"/>
      <path d="M-12 53q12 ${look === 'stern' ? 0 : look === 'worried' ? -4 : 7} 24 0" stroke="${shadow}" stroke-width="5"/>
    </g>`;
}
