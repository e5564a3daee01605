/*
 * Draws a row of beehives under a honeycomb sun for the cover, and three hives as the world's
 * landmark. Both use the same `hive`, whose foot is at its own origin, so it can be set anywhere
 * and scaled from the ground up. The comb is a plain grid cut to a disc, while ridges and bees
 * depend on a fixed seed and come out alike at each call if the brushes do.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { bee, envelope } from '../brushes/smallThings';
import type { Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 5;
  // The envelope at y = 780 rests on the large hive, whose top is at 930 - 92 × 1.6, about 783.
  // Move or scale that hive, and the envelope and the stone on it have to follow.
  return `
    <rect width="800" height="1200" fill="down(#c9812a #f0b850@34 #fbe3a8@62 #f4d48a)"/>
    ${comb()}
    ${glow(400, 380, 380, '#fffbe0', 0.7)}
    ${ridge(seed, { y: 640, rise: 90, count: 1.8, fill: 'down(#d9a04a #f0cf86)' })}
    ${ridge(seed + 2, { y: 740, rise: 60, count: 2.2, fill: 'down(#a87430 #d9a653)' })}
    ${mist(400, 790, 1000, 80, '#fff0c4', 0.7)}
    <path d="M0 1200V830C220 780 520 800 800 850V1200Z" fill="down(#7c5520 #3d260f@46 #1f1208)"/>
    ${[70, 168, 266, 364].map((x, index) => hive(x, 850 - index * 4, 0.72, '#e9b85a')).join('')}
    ${hive(600, 930, 1.6, '#fff0c0')}
    ${envelope(602, 780, -7, 0.62)}<path d="M586 752c0-14 34-16 36 0z" fill="#6b5a48"/>
    ${person({ x: 430, y: 930, height: 196, fill: '#3d260f', outfit: 'dress', hat: 'straw', holding: '<path d="M15-50h17v22H15z" fill="#a8432c"/>' })}
    ${scatter(seed, 15, (chance) => bee(chance(180, 700), chance(250, 780), chance(-40, 40), chance(0.7, 1.5)))}
    ${titleGround('#1f1208', 930)}`;
}

/** The sun, as bees see it. */
const comb = (): Drawing => {
  const cells: Drawing[] = [];
  for (let row = -4; row <= 4; row++) {
    for (let column = -4; column <= 4; column++) {
      // For negative odd rows `row % 2` is -1, which also counts as true, so they are shifted by
      // half a cell like the positive ones. With 74 across and 64 down, neighbours in all
      // directions are about 74 apart.
      const x = 400 + (column + (row % 2 ? 0.5 : 0)) * 74;
      const y = 380 + row * 64;
      const far = Math.hypot(x - 400, y - 380);
      if (far > 262) continue;
      // Dividing by 330 and not by the limit of 262 keeps the rim visible: the middle has 1.00 and
      // a cell 256 away still has 0.22.
      const strength = (1 - far / 330).toFixed(2);
      cells.push(
        `<path transform="translate(${x} ${y})" d="M0-38L33-19V19L0 38L-33 19V-19Z" fill="${far < 90 ? '#fffdf0' : '#fff1bd'}" opacity="${strength}"/>`,
      );
    }
  }
  return cells.join('');
};

/**
 * `light` becomes the middle stop of an `across(…)` paint, so it has to be a bare colour without
 * spaces or an `@`.
 */
const hive = (x: number, y: number, size: number, light: string): Drawing => `
  <g transform="translate(${x} ${y}) scale(${size})">
    <path d="M-46 0C-52-40-40-84 0-92C40-84 52-40 46 0Z" fill="across(#8a5a1c ${light}@62 #b07a34)"/>
    <path d="M-49-18H49M-49-36H49M-44-54H44M-34-71H34" stroke="#6b4212" stroke-width="3.5" opacity="0.5"/>
    <path d="M-10 0v-9a10 10 0 0 1 20 0v9z" fill="#2c1a08"/><path d="M-56 0H56V9H-56z" fill="#4a2d12"/>
  </g>`;

/** Twelve hives with names, and the thirteenth, which has had a letter. */
export const beeLedger: Scenery = {
  sky: ['#b87424', '#eab14c', '#fbe3a8'],
  land: '#4d3212',
  light: '#fffbe0',
  cover,
  landmarks: [
    hive(-150, 0, 1.3, '#e9b85a') + hive(0, 14, 2, '#fff0c0') + hive(160, 4, 1.5, '#e9b85a'),
  ],
  far: 'hills',
  ground: 'land',
  folk: 'dress',
};
