/*
 * Draws two fixed maps, a city whose places are given in per cent and a ship drawn straight in
 * sheet units. In the city, small drawings made around their own zero point are moved into place
 * by one helper; houses are laid over the bridges, landmarks over the houses, then water marks and
 * the compass. Scattered parts take constant seeds, so neither map needs an argument.
 */
import { glow } from '../brushes/light';
import { round, scatter } from '../brushes/scatter';
import type { Drawing } from '../svg';
import { compass, sheet } from './sheet';

/**
 * The border in sheet and the roof of the tower have this colour written out, so a change here
 * does not reach them.
 */
const INK = '#3b2f45';

/** The roofs that are left of the city. Places stand where the world's pins are, in per cent. */
export const roofsMap = (): Drawing => `
  ${sheet('#d8c9a6', '#7fa0a2', '#3f6a78')}
  ${bridges()}
  ${block(24, 62, 5, 3)}${block(55, 38, 13, 7)}${block(76, 66, 8, 11)}${block(86, 30, 4, 21)}${block(14, 28, 4, 17)}${block(48, 82, 5, 9)}
  ${customs(24, 62)}${market(55, 38)}${dovecote(76, 66)}${tower(44, 18)}
  ${soundings()}
  ${compass(1180, 690, INK)}`;

/**
 * Turns per cent of a 1280 × 800 sheet into units: 24 and 62 become about 307 and 496. The size
 * scales around the place itself, so a larger drawing stays put.
 */
const at = (x: number, y: number, drawing: Drawing, size = 1): Drawing =>
  `<g transform="translate(${round(x * 12.8)} ${round(y * 8)}) scale(${size})">${drawing}</g>`;

/**
 * The point is the middle of the eaves: the roof rises 26 above it and the wall falls 16 below.
 * The width is counted from the middle, so 62 makes a house 124 across.
 */
const roof = (x: number, y: number, wide: number, fill: string): Drawing => `
  <g transform="translate(${x} ${y})" stroke="${INK}" stroke-width="2" stroke-linejoin="round">
    <path d="M${-wide} 0L${-wide * 0.6}-26H${wide * 0.7}L${wide} 0Z" fill="${fill}"/><path d="M${-wide} 0H${wide}V16H${-wide}Z" fill="#efe0bd"/>
  </g>`;

/** Nameless houses around a place. */
const block = (x: number, y: number, count: number, seed: number): Drawing =>
  at(
    x,
    y,
    scatter(seed, count, (chance, index) => {
      // Houses share the circle evenly, then each is pushed on by up to 0.8 radians. Of 4 houses
      // each has 1.57 to itself; of 13 only 0.48, so there neighbours can overlap or change
      // places.
      const turn = (index / count) * Math.PI * 2 + chance(0, 0.8);
      // The lower limit keeps house centres off the middle, where some blocks get a landmark.
      // Heights are multiplied by 0.6 below, so the ring looks seen at a slant.
      const far = chance(72, 128);
      const fill = ['#b5694c', '#9c5a52', '#7c5a6a'][index % 3]!;
      return `<ellipse cx="${round(Math.cos(turn) * far)}" cy="${round(Math.sin(turn) * far * 0.6 + 16)}" rx="46" ry="14" fill="#e8dcc0" opacity="0.5"/>${roof(round(Math.cos(turn) * far), round(Math.sin(turn) * far * 0.6), chance(20, 34), fill)}`;
    }),
  );

/**
 * These are sheet units, not per cent: 307 496 is the customs house at 24, 62, and 704 304 the
 * market at 55, 38. Whoever moves a place must move the ends of its lines here too.
 */
const bridges = (): Drawing => `
  <g fill="none" stroke="${INK}" stroke-width="4" stroke-dasharray="3 7"><path d="M307 496Q520 470 704 304M704 304Q860 360 973 528M307 496Q460 640 614 656Q800 650 973 528M704 304Q920 200 1126 240M154 224Q200 380 307 496"/></g>
  <path d="M704 304Q640 190 563 176" fill="none" stroke="#a8402f" stroke-width="4" stroke-dasharray="12 9"/>`;

const customs = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `${roof(0, -6, 62, '#a8503c')}<path d="M-16-32V-62H16V-32Z" fill="#efe0bd" stroke="${INK}" stroke-width="2"/><path d="M-22-62L0-82L22-62Z" fill="#a8503c" stroke="${INK}" stroke-width="2"/>
    <path d="M0-82V-112" stroke="${INK}" stroke-width="3"/><path d="M0-112h30l-8 9l8 9H0z" fill="#d9a13c"/>
    <path d="M40 46C60 56 96 56 116 44C108 62 52 62 40 46Z" fill="${INK}"/><circle cx="112" cy="30" r="6" fill="#ffc25e"/><path d="M112 34V46" stroke="${INK}" stroke-width="3"/>`,
  );

/**
 * Stalls stand 38 apart but their awnings are 52 wide, so each covers 14 of the one before;
 * heights of -8 and 10 in turn keep them distinct. A fifth position would need a fifth colour.
 */
const market = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    [-56, -18, 20, 58]
      .map(
        (left, stall) =>
          `<g transform="translate(${left} ${(stall % 2) * 18 - 8})" stroke="${INK}" stroke-width="2"><path d="M-20 0V22H20V0" fill="#efe0bd"/><path d="M-26 2L-18-20H18L26 2Z" fill="${['#c8502f', '#3f7a7c', '#d9a13c', '#7c5a8c'][stall]}"/><path d="M-9-20L-12 2M9-20L12 2" stroke="#fff3d6" stroke-width="5"/></g>`,
      )
      .join(''),
  );

const dovecote = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-24 20V-50H24V20Z" fill="#efe0bd" stroke="${INK}" stroke-width="2"/><path d="M-32-50L0-92L32-50Z" fill="#4f7f88" stroke="${INK}" stroke-width="2"/>
    <g fill="${INK}"><circle cx="-9" cy="-34" r="4"/><circle cx="9" cy="-34" r="4"/><circle cx="-9" cy="-18" r="4"/><circle cx="9" cy="-18" r="4"/></g>
    <path d="M44-70q8-9 14 0q6-9 14 0M62-96q8-9 14 0q6-9 14 0M-70-84q8-9 14 0q6-9 14 0" fill="none" stroke="${INK}" stroke-width="3"/>`,
  );

/**
 * The rings come before the walls, which hide their far side, so they seem to run around the foot.
 * The tip reaches 92 above the place, to 52 on the sheet, not far below the border at 22.
 */
const tower = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `${glow(0, 0, 110, '#fff0c4', 0.7)}<g fill="none" stroke="#f4ead0" stroke-width="3" opacity="0.8"><ellipse cy="44" rx="54" ry="14"/><ellipse cy="44" rx="80" ry="22"/></g>
    <path d="M-20 44V-34H20V44Z" fill="#5b4a68" stroke="${INK}" stroke-width="2"/><path d="M-28-34L0-92L28-34Z" fill="#3b2f45"/><path d="M-10 4V-16a10 11 0 0 1 20 0V4Z" fill="#ffd98a"/>`,
  );

/** How deep it is, as small figures would say it: rows of dots. */
const soundings = (): Drawing =>
  scatter(31, 60, (chance) => {
    const x = chance(40, 1240);
    const y = chance(40, 760);
    // A wave 36 long: t mirrors the bend of q, so the first half rises and the second dips.
    return `<path d="M${x} ${y}q9-7 18 0t18 0" fill="none" stroke="#2f5563" stroke-width="2" opacity="0.35"/>`;
  });

/** The ferry from above; her lantern hangs where the pin is. */
export const heronMap = (): Drawing => `
  ${sheet('#d8c9a6', '#5f8c96', '#2f5563')}
  <path d="M120 400C220 236 520 214 800 250C960 272 1080 330 1150 388C1080 452 960 520 800 546C520 584 220 566 120 400Z" fill="#2f2230" opacity="0.25" transform="translate(10 16)"/>
  <path d="M120 400C220 236 520 214 800 250C960 272 1080 330 1150 388C1080 452 960 520 800 546C520 584 220 566 120 400Z" fill="#8a5a3c" stroke="${INK}" stroke-width="5"/>
  <path d="M160 400C250 268 530 248 794 278C930 298 1030 340 1090 388C1030 440 930 490 794 516C530 548 250 534 160 400Z" fill="#c99a6a" stroke="${INK}" stroke-width="3"/>
  <path d="M178 366H1050M168 400H1086M178 434H1050M220 332H980M220 468H980" stroke="#8a5a3c" stroke-width="3" opacity="0.6"/>
  ${[300, 470, 650, 830].map((x) => `<path d="M${x} 270H${x + 46}V528H${x}Z" fill="#a8703f" stroke="${INK}" stroke-width="3"/><path d="M${x + 12} 282V516" stroke="#d9b07c" stroke-width="4"/>`).join('')}
  <path d="M560 300L380 90M574 500L400 716" stroke="#6b4226" stroke-width="13" stroke-linecap="round"/><path d="M396 110L350 52L372 40L414 98ZM416 696L372 756L394 768L434 706Z" fill="#6b4226"/>
  <g fill="none" stroke="#e8d0a0" stroke-width="9"><circle cx="228" cy="400" r="34"/><circle cx="228" cy="400" r="18"/></g>
  <path d="M700 350h70v54h-70z" fill="#9c3d34" stroke="${INK}" stroke-width="3"/><path d="M708 358h54v38h-54z" fill="#efe0bd"/>
  ${glow(998, 384, 190, '#ffc25e', 0.9)}<circle cx="998" cy="384" r="30" fill="#7a4a1c" stroke="${INK}" stroke-width="3"/><circle cx="998" cy="384" r="17" fill="#fff6d6"/>
  ${compass(120, 680, INK)}`;
