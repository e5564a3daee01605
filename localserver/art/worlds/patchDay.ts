/*
 * Paints a floating village of blocks that breaks up at one corner, as SVG text, and offers it as
 * a Scenery. Blocks are kept as grid positions with three face colours, and one function projects
 * them onto the picture, for the village and for the pieces drifting away alike. The village
 * collects its blocks in any order and sorts them before drawing. Door, windows and baker are
 * added afterwards at fixed picture coordinates. The landmark uses the village without the
 * drifting pieces.
 */
import { glow, mist, titleGround } from '../brushes/light';
import { scatter } from '../brushes/scatter';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

const SIZE = 40;

/**
 * The sets below go from the lightest face on top to the darkest on the right, which agrees with
 * the sun at the upper left of the cover.
 */
type Faces = readonly [top: string, left: string, right: string];
const GRASS: Faces = ['#8fd45a', '#5a9e46', '#3f8244'];
const EARTH: Faces = ['#b98356', '#9a6238', '#74472c'];
const ROCK: Faces = ['#9c8fa8', '#7c6c8c', '#5a4c70'];
const WALL: Faces = ['#fff3d8', '#f7dcb0', '#dbb184'];
const ROOF: Faces = ['#ff7d5c', '#e2503f', '#b63a3a'];
const LEAF: Faces = ['#5fc46a', '#37924f', '#256f47'];
const PATH: Faces = ['#f2dfae', '#c9a877', '#a8845c'];

function cover(): Drawing {
  const seed = 5;
  return `
    <rect width="800" height="1200" fill="down(#2f6fe0 #6fb4f7@36 #ffd9ec@66 #8f7fd9@86 #4a3f96)"/>
    <circle cx="190" cy="220" r="74" fill="#fffbe0"/>${glow(190, 220, 260, '#fffbe0', 0.8)}
    ${cloud(560, 190)}${cloud(60, 420)}${cloud(640, 860)}
    ${mist(400, 900, 800, 120, '#ffffff', 0.5)}
    ${village()}
    ${leaving(seed)}
    ${titleGround('#332a75', 930)}`;
}

/**
 * One step in x goes 40 right and 20 down, one in y 40 left and 20 down, one in z 40 up. Position
 * 2, 1, 0 therefore lands at 372 + 40 = 412 and 612 + 60 = 672, the centre of the top face. The
 * size changes only the drawn block, not the grid it sits on, and fractions of a step are allowed.
 */
function cube(x: number, y: number, z: number, [top, left, right]: Faces, size = SIZE): Drawing {
  const across = 372 + (x - y) * SIZE;
  const down = 612 + (x + y) * SIZE * 0.5 - z * SIZE;
  const half = size / 2;
  return `<path d="M${across} ${down - half}l${size} ${half}l${-size} ${half}l${-size} ${-half}z" fill="${top}"/>
    <path d="M${across - size} ${down}l${size} ${half}v${size}l${-size} ${-half}z" fill="${left}"/>
    <path d="M${across + size} ${down}l${-size} ${half}v${size}l${size} ${-half}z" fill="${right}"/>`;
}

/** From the back to the front, so that near blocks hide far ones. */
function village(): Drawing {
  const blocks: [x: number, y: number, z: number, faces: Faces][] = [];
  for (let x = 0; x < 7; x++) {
    for (let y = 0; y < 7; y++) {
      // The corner that is already gone.
      if (x - y > 3 + ((x * 3 + y) % 2)) continue;
      // Steps to the nearest rim, 0 to 3, which sets how deep the ground goes. A rim column gets
      // one block of earth under its top; the middle one at 3, 3 gets four, down to z -5, so the
      // underside narrows to a point.
      const edge = Math.min(x, y, 6 - x, 6 - y);
      for (let depth = 1; depth <= edge + 1; depth++) {
        blocks.push([x, y, -depth - 1, depth > 1 ? ROCK : EARTH]);
      }
      // The surface is at z -1, so whatever stands on it begins at z 0.
      blocks.push([x, y, -1, y === 4 || x === 4 ? PATH : GRASS]);
    }
  }
  for (let x = 1; x < 4; x++) {
    for (let y = 1; y < 4; y++) {
      for (let z = 0; z < 2; z++) blocks.push([x, y, z, WALL]);
      blocks.push([x, y, 2, ROOF]);
    }
  }
  // A roof ridge one block higher along the middle row, and a chimney of two blocks at the back
  // corner.
  blocks.push([2, 2, 3, ROOF], [1, 2, 3, ROOF], [3, 2, 3, ROOF], [1, 1, 3, WALL], [1, 1, 4, WALL]);
  for (const [x, y] of [
    [0, 5],
    [2, 6],
  ] as const) {
    blocks.push([x, y, 0, EARTH], [x, y, 1, LEAF], [x, y, 2, LEAF]);
  }
  // A larger x + y is nearer to the viewer. Here z runs from -5 to 4 and adds at most 0.05 either
  // way, too little to outweigh a whole step, so it only orders blocks of equal x + y from the
  // bottom up.
  blocks.sort((a, b) => a[0] + a[1] + a[2] * 0.01 - (b[0] + b[1] + b[2] * 0.01));
  // The front and the baker do not go through the projection. If the house moves on the grid,
  // their coordinates have to be moved by hand.
  return `${blocks.map(([x, y, z, faces]) => cube(x, y, z, faces)).join('')}${front()}${baker()}`;
}

/** Door and window of the bakery, on its two visible walls. */
const front = (): Drawing => `
  <path d="M298 688l32 16v62l-32-16z" fill="#7c3f2c"/><path d="M262 672l24 12v28l-24-12z" fill="#ffe27a"/>
  <path d="M424 704l54-27v32l-54 27z" fill="#ffe27a"/><path d="M451 690v32M424 720l54-27" stroke="#b5764a" stroke-width="3"/>
  <path d="M414 700l72-36l12 13l-72 36z" fill="#ff9d7c"/>`;

/** Apron, cap, one loaf, and a light as over everything that can still be had. */
const baker = (): Drawing => `
  ${glow(366, 786, 90, '#fff3b0', 0.9)}
  <g transform="translate(366 846)">
    <ellipse cy="2" rx="30" ry="10" fill="#7a9e4a" opacity="0.6"/>
    <path d="M-17 0v-22h14V0zM3 0v-22h14V0z" fill="#5b4a7c"/><path d="M-21-20v-44h42v44z" fill="#e2503f"/><path d="M-14-18v-40h28v40z" fill="#fffaf0"/>
    <path d="M-18-64v-34h36v34z" fill="#ffd2a8"/><path d="M-18-92v-8h36v8z" fill="#7c3f2c"/><path d="M-22-98v-24h44v24z" fill="#ffffff"/>
    <path d="M-9-84v8M9-84v8" stroke="#4a2c2c" stroke-width="5"/>
    <path d="M20-56h16v10H20z" fill="#ffd2a8"/>
    <path d="M26-66c0-14 44-14 44 0v12H26z" fill="#f0a040"/><path d="M36-74l6 10M48-76l6 10M58-73l5 9" stroke="#b8691f" stroke-width="3.5"/>
  </g>`;

/** Blocks that the update has taken. */
const leaving = (seed: number): Drawing =>
  scatter(seed, 30, (chance, index) => {
    // Runs from 0 to 1 over the thirty pieces. Before the random shifts, the first sits at about
    // 564, 732 with size 30, and the last at 716, 424 with size 6 and opacity 0.4, so the trail
    // rises to the right as it shrinks and fades.
    const gone = index / 29;
    const size = SIZE * (0.75 - gone * 0.6);
    const x = 5.4 + gone * 2.2 + chance(-0.8, 1.4);
    const y = 0.6 - gone * 1.6 + chance(-0.8, 1);
    const faces = [GRASS, EARTH, PATH, ROOF][index % 4]!;
    return `<g opacity="${(1 - gone * 0.6).toFixed(2)}">${cube(x, y, gone * 8 + chance(-1, 0.6), faces, Math.round(size))}</g>`;
  });

/**
 * The rises cancel out, -30 - 24 + 30 + 24 = 0, so the outline is back at y before the flat base
 * of 34 is added. It spans from x - 20 to x + 214.
 */
const cloud = (x: number, y: number): Drawing =>
  `<path d="M${x} ${y}h30v-30h40v-24h70v30h34v24h40v34H${x - 20}v-34z" fill="#ffffff" opacity="0.85"/>`;

/** A village made of blocks. The update has reached its far corner. */
export const patchDay: Scenery = {
  sky: ['#2f6fe0', '#7fb9f7', '#ffd9ec'],
  land: '#3a3080',
  light: '#ffffff',
  cover,
  landmarks: [standing(372, 880, village())],
  far: 'hills',
  ground: 'land',
  folk: 'coat',
};
