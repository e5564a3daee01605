/*
 * Paints a tomato plant in a glass globe among the stars, as SVG text, and offers it as a Scenery.
 * The globe is a stack of three layers, the lit ball, the plant and the glass, and serves both the
 * cover and the landmark. The cover goes from far to near, ending with the hull, which hides the
 * feet of both greenhouses. Nothing here depends on time. The landmark is built while the module
 * loads, so the constants the globe is drawn with must stand above the exported scenery.
 */
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { bee } from '../brushes/smallThings';
import { stars } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 9;
  // The globe ends at 540 + 282 = 822 and the hull's pale band reaches up to about 807 in the
  // middle, so the globe looks set into the ship only because the hull is painted after it.
  return `
    <rect width="800" height="1200" fill="down(#03050f #0a1230@40 #0d2a35 #04110f)"/>
    ${mist(620, 260, 900, 260, '#3b5fa8', 0.35)}${mist(180, 170, 700, 160, '#5a3f8c', 0.35)}
    ${stars(seed, 190, { bottom: 900 })}
    ${sealedGreenhouse()}
    ${glow(400, 560, 430, '#5fe0a8', 0.45)}
    ${greenhouse()}
    ${hull()}
    ${titleGround('#03080c')}`;
}

/**
 * The glass comes last because its lines run across the leaves. The 9 belongs to the plant alone:
 * the seed in the cover reaches only the stars, so either can change without the other.
 */
const greenhouse = (): Drawing =>
  `<circle cx="400" cy="540" r="282" fill="round(#e9ffd0 #8fe0a4@38 #2f8f74@74 #0d4a48)"/>${plant(9)}${glass()}`;

function plant(seed: number): Drawing {
  // The leaf is drawn from its stalk at the origin to a tip at x 92, then scaled, turned and
  // moved, in that order. The stalk therefore stays on the given point whatever the turn, and a
  // size of 1.25 makes the leaf 115 long.
  const leaf = (x: number, y: number, turn: number, size: number, fill: string) =>
    `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0C10-22 34-26 44-20C58-30 78-22 92 0C78 20 58 28 44 18C32 26 10 20 0 0Z" fill="${fill}"/>`;
  // Stalk x and y, turn in degrees, size. With y pointing down, -18 leans right and upward and 200
  // leans left and upward. The rows alternate sides from the bottom to the top, so the odd and
  // even colours below give the left leaves the darker green. A row needs all four numbers, or
  // "undefined" would end up in the path.
  const leaves = [
    [404, 700, -18, 1.25],
    [396, 690, 200, 1.2],
    [404, 620, -34, 1.35],
    [398, 600, 214, 1.4],
    [406, 520, -20, 1.2],
    [398, 506, 196, 1.15],
    [410, 440, -42, 1],
    [402, 430, 224, 0.95],
    [412, 380, -70, 0.7],
  ];
  // The stem comes first so that the leaves cover it where they join, and the flowers lie over the
  // leaves.
  return `
    <path d="M400 772C384 680 420 560 398 470C392 430 408 392 418 356" stroke="#0f4a38" stroke-width="11" fill="none" stroke-linecap="round"/>
    ${leaves.map(([x, y, turn, size], index) => leaf(x!, y!, turn!, size!, index % 2 ? '#12573f' : '#1d7a50')).join('')}
    ${flower(336, 398)}${flower(468, 560)}${flower(428, 344)}
    <path d="M462 470c20 6 30 18 34 34" stroke="#0f4a38" stroke-width="6" fill="none"/>
    ${glow(500, 536, 90, '#ff8a5a', 0.6)}
    <circle cx="500" cy="536" r="36" fill="round(#ff8f6a #d9362a@70 #a32020)"/><path d="M482 508l18 8l20-8l-12 14l-8 8l-8-8z" fill="#0f4a38"/>
    <ellipse cx="488" cy="524" rx="8" ry="6" fill="#ffd0b8"/>
    <path d="M318 768H482L462 836H338Z" fill="down(#b86a45 #6b3326)"/><path d="M308 752H492V776H308Z" fill="#c97f56"/>
    ${person({ x: 236, y: 790, height: 138, fill: '#0a3330', holding: '<path d="M20-52h16l3-4h4l-6 18h-17zM43-56l12-8"  stroke="#0a3330" stroke-width="2"/>' })}
    ${visitor(298, 372)}${scatter(seed, 30, (chance) => `<circle cx="${chance(190, 610)}" cy="${chance(330, 760)}" r="${chance(1, 3.4)}" fill="#f4ffd8" opacity="${chance(0.3, 0.9)}"/>`)}`;
}

/**
 * Five petals, 72 degrees apart, make the full 360. They meet at the origin, where the small
 * circle painted last covers their points. The glow takes picture coordinates and so stays outside
 * the moved group.
 */
const flower = (x: number, y: number): Drawing => `
  ${glow(x, y, 44, '#ffe98a', 0.7)}
  <g transform="translate(${x} ${y})" fill="#ffd84a">${[0, 72, 144, 216, 288].map((turn) => `<path transform="rotate(${turn})" d="M0 0C-9-10-6-20 0-26C6-20 9-10 0 0Z"/>`).join('')}<circle r="5" fill="#d98a1f"/></g>`;

/** There are no bees on this ship. */
const visitor = (x: number, y: number): Drawing => `
  <path d="M${x - 84} ${y - 52}c26-18 44 8 30 20s-28-8-6-16s40 14 52 34" fill="none" stroke="#f8ffe0" stroke-width="2.5" stroke-dasharray="2 8" stroke-linecap="round"/>
  ${bee(x, y, 28, 1.1)}`;

/**
 * Lines without a fill, so the plant shows through. The rim repeats the ball's centre and its
 * radius of 282, and the thick highlights follow a circle of 252, which is 30 further in; a new
 * radius has to be carried through all of them.
 */
const glass = (): Drawing => `
  <g fill="none" stroke="#d9fff0">
    <circle cx="400" cy="540" r="282" stroke-width="7" stroke="#bfeede"/>
    <ellipse cx="400" cy="540" rx="150" ry="282" stroke-width="2.5" opacity="0.45"/>
    <path d="M130 460Q400 396 670 460M122 600Q400 668 678 600" stroke-width="2.5" opacity="0.45"/>
    <path d="M172 430A252 252 0 0 1 300 308" stroke-width="16" stroke-linecap="round" opacity="0.75"/>
    <path d="M326 298a252 252 0 0 1 26-7" stroke-width="16" stroke-linecap="round" opacity="0.75"/>
  </g>`;

/** The back of the ship, with the greenhouse that was sealed and has a light on. */
const hull = (): Drawing => `
  <path d="M-20 1200V900C150 800 650 800 820 900V1200Z" fill="down(#3f6a72 #142c38@24 #071019)"/>
  <path d="M-20 900C150 800 650 800 820 900" fill="none" stroke="#9fd6cc" stroke-width="4" opacity="0.8"/>
  <path d="M130 838C220 796 580 796 670 838L650 862C560 826 240 826 150 862Z" fill="across(#1d3a46 #7fb3ae@50 #1d3a46)"/>
  ${[-300, -200, -100, 0, 100, 200, 300].map((x) => light(400 + x, 884 + (x * x) / 3000)).join('')}`;

/**
 * The hull sets seven of these along its curve with y = 884 + x * x / 3000, where x is the
 * distance from the middle: 884 at 0, about 897 at 200, and 914 at 300.
 */
const light = (x: number, y: number): Drawing =>
  `${glow(x, y, 30, '#9fffd0', 0.8)}<circle cx="${x}" cy="${y}" r="5" fill="#e6fff2"/>`;

/**
 * Half a circle of radius 90 over a base 180 wide, so its top is at 850 - 90 = 760. The base runs
 * down to 900, where the hull covers it.
 */
const sealedGreenhouse = (): Drawing => `
  <path d="M640 850A90 90 0 0 1 820 850V900H640Z" fill="down(#1d3644 #0b1822)"/>
  <path d="M640 850A90 90 0 0 1 820 850M730 760V850M664 790Q730 816 796 790" fill="none" stroke="#4f7f88" stroke-width="3"/>
  ${glow(694, 826, 34, '#ffb25a', 0.9)}<circle cx="694" cy="826" r="5" fill="#ffe6b8"/>`;

/** The last tomato plant of a ship, under glass among the stars. */
export const orbitalGreenhouse: Scenery = {
  sky: ['#050818', '#123044', '#2f7f6c'],
  land: '#061a1c',
  light: '#b9ffcf',
  cover,
  landmarks: [standing(400, 824, greenhouse())],
  far: 'hills',
  ground: 'land',
  air: 'stars',
  folk: 'coat',
};
