/*
 * Draws an open book before pale hills and a low sun, both as a cover and, cut out by itself, as a
 * landmark. The cover paints the book over ridges and mist, and `standing` moves the same drawing
 * by (400, 1010), the lowest point of its pages, to the origin.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 14;
  return `
    <rect width="800" height="1200" fill="down(#d9c3a0 #efdfc2@40 #faf1e0@62 #ead5b2)"/>
    ${glow(400, 400, 380, '#fffdf4', 0.9)}
    <circle cx="400" cy="400" r="128" fill="#fffaf0"/>
    ${ridge(seed, { y: 560, rise: 90, count: 1.6, fill: 'down(#d9bf97 #f0dfc0)' })}
    ${ridge(seed + 1, { y: 650, rise: 70, count: 2, fill: 'down(#c7a577 #e6cda4)' })}
    ${mist(400, 720, 900, 110, '#fdf4e2', 0.9)}
    ${book()}
    ${titleGround('#7a5834', 960)}`;
}

/**
 * The second path shades the left page alone, from clear to brown towards the spine at x = 400.
 * The way is a line with dashes of 2 and gaps of 25, which round ends 13 wide turn into dots. The
 * star comes last and covers its upper end.
 */
const book = (): Drawing => `
  <path d="M400 792C330 730 220 720 96 742V960C220 938 330 950 400 1010C470 950 580 938 704 960V742C580 720 470 730 400 792Z" fill="down(#fffaf0 #f0dfc2)"/>
  <path d="M400 792C330 730 220 720 96 742V960C220 938 330 950 400 1010Z" fill="across(#fffaf000 #b9946033@80 #8f6a4066)"/>
  <path d="M96 960C220 938 330 950 400 1010C470 950 580 938 704 960V984C580 962 470 974 400 1034C330 974 220 962 96 984Z" fill="#b8713f"/>
  <path d="M404 960C380 900 460 880 430 820C410 780 330 770 352 720C368 690 410 680 404 640" fill="none" stroke="#c98a52" stroke-width="13" stroke-linecap="round" stroke-dasharray="2 25"/>
  <path d="M404 590l11 30l30 11l-30 11l-11 30l-11-30l-30-11l30-11z" fill="#c4582a"/>`;

/** For stories without a cover: an open book from which a way leads on. */
export const defaultCover: Scenery = {
  sky: ['#d9c3a0', '#efdfc2', '#faf1e0'],
  land: '#a5835a',
  light: '#fffdf4',
  cover,
  landmarks: [standing(400, 1010, book())],
  far: 'hills',
  ground: 'land',
  folk: 'coat',
};
