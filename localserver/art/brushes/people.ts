/*
 * Draws a person as a one-colour silhouette for use inside a larger picture. Outfit, hat and head
 * are fixed shapes in one coordinate system, so any pairing lines up, and person joins them in a
 * group that moves, scales and colours them together.
 */
import type { Drawing } from '../svg';

export type Outfit = 'coat' | 'robe' | 'cloak' | 'dress';

/** Small figures, a hundred units tall, with their feet at the origin. */
const outfits: Record<Outfit, Drawing> = {
  coat: `<path d="M-4-86C-13-84-18-80-19-71L-23-45L-18-43L-14-58L-16-24H-11L-9 0H-2L-1-24H2L3 0H10L11-24H16L14-58L18-43L23-45L19-71C18-80 13-84 4-86Z"/>`,
  robe: `<path d="M-4-86C-14-84-19-78-21-70L-32-42L-17-37L-12-50L-19-2C-8 1 8 1 19-2L12-50L17-37L32-42L21-70C19-78 14-84 4-86Z"/>`,
  cloak: `<path d="M0-102C-11-102-14-92-12-84C-22-76-25-40-26 0H26C25-40 22-76 12-84C14-92 11-102 0-102Z"/>`,
  dress: `<path d="M-4-86C-11-85-14-80-15-72L-19-46L-15-45L-10-60L-9-52L-22-12C-8-8 8-8 22-12L9-52L10-60L15-45L19-46L15-72C14-80 11-85 4-86ZM-9-10L-8 0H-3L-2-10ZM2-10L3 0H8L9-10Z"/>`,
};

const hats = {
  none: '',
  /** Hair in a knot on top. */
  knot: '<circle cy="-105" r="4.5"/>',
  brim: '<path d="M-16-96Q0-92 16-96L9-98L8-108Q0-112-8-108L-9-98Z"/>',
  straw: '<path d="M-22-92L0-109L22-92Q0-88-22-92Z"/>',
};

interface Person {
  x: number;
  y: number;
  height: number;
  fill: string;
  outfit?: Outfit;
  hat?: keyof typeof hats;
  /** What the figure carries, drawn at the same size. */
  holding?: Drawing;
}

export function person({
  x,
  y,
  height,
  fill,
  outfit = 'coat',
  hat = 'none',
  holding = '',
}: Person): Drawing {
  // The cloak's outline already closes over the top of the head.
  const head = outfit === 'cloak' ? '' : '<ellipse cy="-93" rx="7.6" ry="9"/>';
  // Feet stay at (x, y) while the figure grows upwards: at y 900 and height 150 the scale is 1.5,
  // and the head's top, 102 units up, lands at 747.
  const size = height / 100;
  return `<g transform="translate(${x} ${y}) scale(${size})" fill="${fill}">${head}${outfits[outfit]}${hats[hat]}${holding}</g>`;
}
