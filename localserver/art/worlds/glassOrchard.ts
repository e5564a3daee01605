/*
 * Paints an orchard whose fruit are see-through glass globes, with one already broken in front of
 * the trunk. The cover lays ridge, pale far trees, mist and ground behind the main tree, then adds
 * the shards and a listener. The tree walks a fixed table of fruit and turns each row into a
 * globe, and the same tree, without shards, becomes the landmark at load.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  // Feeds both the ridge and the scattered shards, so changing it redraws the two together; tree
  // and fruit keep their fixed places.
  const seed = 3;
  // The far trees alternate between y 770 and 754 by the parity of their index. Mist centred on
  // 770 and then the ground follow them, which softens and covers their feet.
  return `
    <rect width="800" height="1200" fill="down(#1f4f5c #5ca39c@34 #cfe3c6@60 #f6dfbf@72)"/>
    ${glow(520, 470, 420, '#fff3d6', 0.8)}
    ${ridge(seed, { y: 700, rise: 60, count: 2, fill: 'down(#7fb5a4 #b9cfae)' })}
    ${[70, 180, 640, 740].map((x, index) => farTree(x, 770 - (index % 2) * 16)).join('')}
    ${mist(400, 770, 1000, 110, '#f9ecd0', 0.85)}
    <path d="M0 1200V820C180 770 560 770 800 830V1200Z" fill="down(#5f9a82 #24544f@36 #0e2c30)"/>
    ${tree()}
    ${shards(seed)}
    ${person({ x: 560, y: 868, height: 150, fill: '#12343a', outfit: 'dress', hat: 'straw' })}
    ${titleGround('#0b252a', 930)}`;
}

/**
 * The trunk narrows from 9 at the foot to 5 at the top. It ends at y - 70, inside the crown, whose
 * lower edge is at y - 54, so no gap opens between them.
 */
const farTree = (x: number, y: number): Drawing =>
  `<path d="M${x - 4} ${y}l2-70h5l2 70z" fill="#5c8f86"/><circle cx="${x}" cy="${y - 100}" r="46" fill="#8fc0ad" opacity="0.75"/>
   <g fill="#f4fff4" opacity="0.8"><circle cx="${x - 18}" cy="${y - 88}" r="5"/><circle cx="${x + 14}" cy="${y - 110}" r="6"/><circle cx="${x + 20}" cy="${y - 78}" r="4"/></g>`;

/**
 * Reads fruit and bulb, which are declared further down. That works because the first call comes
 * from the exported object at the end; moving either below it would throw at load.
 */
const tree = (): Drawing => `
  <path d="M330 880C366 800 356 700 350 620C300 590 240 560 190 486M352 640C350 560 330 470 280 380M352 620C380 540 380 440 372 320M356 600C420 540 470 460 484 372M358 650C440 610 540 570 600 490" fill="none" stroke="#173f42" stroke-width="15" stroke-linecap="round"/>
  <path d="M312 890C352 830 344 720 342 610H366C368 720 380 830 426 890Z" fill="across(#0f2f33 #2c6562)"/>
  <path d="M350 420C300 400 280 330 300 280M378 420C420 380 430 320 420 260M250 540C200 540 160 560 140 600M540 540C600 540 640 570 650 620M440 500C500 500 540 450 560 400" fill="none" stroke="#173f42" stroke-width="6" stroke-linecap="round"/>
  ${fruit.map(([x, y, size], index) => bulb(x, y, size, index)).join('')}`;

/**
 * Order matters twice: later globes paint over earlier ones, and the position picks the tint, so a
 * row inserted in the middle recolours those after it. The shards lie at x 604, straight below the
 * globe at 604 540.
 */
const fruit: [x: number, y: number, size: number][] = [
  [300, 310, 50],
  [418, 292, 58],
  [186, 530, 56],
  [262, 436, 46],
  [366, 430, 62],
  [486, 420, 52],
  [566, 440, 44],
  [140, 640, 42],
  [300, 560, 44],
  [604, 540, 54],
  [446, 560, 46],
];

const bulb = (x: number, y: number, size: number, index: number): Drawing => {
  // The remainder is 0, 1 or 2 for the indexes that map supplies, which is why the assertion below
  // holds. Index 9 gives 0, the amber tint.
  const tint = ['#ffd9a0', '#a6f0e0', '#ffc0c8'][index % 3];
  // The tint must be a six-digit hex colour, because 59 is appended to it as alpha, about 35
  // percent. The centre stays nearly clear so that branches show through, and the rim is
  // brightest. Highlights scale with size: a globe of 50 gets a glow of 85.
  return `
    ${glow(x, y, size * 1.7, tint!, 0.55)}
    <circle cx="${x}" cy="${y}" r="${size}" fill="round(#ffffff26 ${tint}59@70 #ffffffb0@96 #ffffff)"/>
    <path d="M${x - size * 0.62} ${y - size * 0.1}a${size * 0.64} ${size * 0.64} 0 0 1 ${size * 0.42}-${size * 0.5}" fill="none" stroke="#ffffff" stroke-width="${size / 9}" stroke-linecap="round"/>
    <path d="M${x - size * 0.3} ${y + size * 0.22}q${size * 0.15}-${size * 0.4} ${size * 0.3} 0t${size * 0.3} 0" fill="none" stroke="#ffffff" stroke-width="3" opacity="0.8"/>`;
};

/** What is left of the ripe one, and its sound going out. */
const shards = (seed: number): Drawing => `
  ${glow(604, 690, 130, '#fff8dc', 0.9)}
  ${[34, 62, 96].map((radius, ring) => `<circle cx="604" cy="690" r="${radius}" fill="none" stroke="#ffffff" stroke-width="${4 - ring}" opacity="${0.8 - ring * 0.24}"/>`).join('')}
  ${scatter(seed, 16, (chance) => {
    const turn = chance(0, 360);
    return `<path transform="translate(604 690) rotate(${turn}) translate(${chance(14, 100)} 0) rotate(${chance(0, 180)})" d="M-9-5L8-8L3 9Z" fill="#ffffff" opacity="${chance(0.6, 1)}"/>`;
  })}`;

/** Fruit of glass, each with a sound inside. One of them is ripe. */
export const glassOrchard: Scenery = {
  sky: ['#1f4f5c', '#6fb0a6', '#f0dfc0'],
  land: '#14383c',
  light: '#f4fff4',
  cover,
  landmarks: [standing(370, 888, tree())],
  far: 'hills',
  ground: 'land',
  folk: 'dress',
};
