/*
 * Draws an inn in a snowy valley with swords standing before it for the cover, and the inn alone
 * as the world's landmark. The cover goes from the far ridge over firs, inn and snowfield to the
 * swords, with falling snow above them all. The inn is drawn in cover coordinates, with its middle
 * at x = 400 and its foot at y = 742, and `standing` needs just these numbers to bring it to the
 * origin. One function draws both the many small swords and the large one in front.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { fir } from '../brushes/trees';
import { snow } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 2;
  // The snowfield is painted after the inn and rises to about 726 before the door, so it buries
  // the foot of the walls at 742. The firs vary without chance: `(index * 53) % 90` adds 0, 53,
  // 16, 69, 32 and 85 to their size of 210.
  return `
    <rect width="800" height="1200" fill="down(#1d2940 #4a5f7d@36 #9fb0c1@58 #dfe4e6@70)"/>
    <circle cx="602" cy="208" r="62" fill="#eef1ee" opacity="0.9"/>${glow(602, 208, 210, '#e8eef2', 0.5)}
    ${ridge(seed, { y: 470, rise: 170, count: 2.2, isSteep: true, fill: 'down(#6f839b #c3ced6@60)' })}
    ${[40, 96, 150, 650, 712, 770].map((x, index) => fir(x, 690 + (index % 3) * 12, 210 + ((index * 53) % 90), '#2b3d54')).join('')}
    ${mist(400, 690, 1000, 150, '#e8edf0', 0.85)}
    ${inn()}
    <path d="M0 1200V742C120 716 250 730 400 726S690 712 800 740V1200Z" fill="down(#e6ebee #a9b9ca@30 #4c617f@70 #24344e)"/>
    ${mist(400, 772, 330, 110, '#ffb765', 0.85)}
    ${person({ x: 400, y: 738, height: 86, fill: '#3a1d1a', outfit: 'robe', hat: 'knot' })}
    ${yard(seed)}
    ${sword(232, 1030, 3, -7)}
    ${snow(seed, 150, { bottom: 1150 })}
    ${titleGround('#17233a', 960)}`;
}

/**
 * Each roof is painted dark first and then again in white with the same upper edge but a higher
 * lower one, which leaves a dark rim of eaves under the snow. A change to a roof's outline has to
 * be made in both paths.
 */
const inn = (): Drawing => `
  <path d="M186 742V566H614V742Z" fill="down(#4b2c2a #2c1c22)"/>
  ${glow(400, 640, 300, '#ffab52', 0.65)}
  <path d="M352 742V596H448V742Z" fill="down(#fff0b8 #ffb850)"/>
  <path d="M214 604h104v86H214zM482 604h104v86H482z" fill="down(#ffd27a #d9813a)"/>
  <path d="M240 604v86M266 604v86M292 604v86M214 632h104M214 660h104M508 604v86M534 604v86M560 604v86M482 632h104M482 660h104" stroke="#3a2020" stroke-width="4"/>
  <path d="M270 520V420H530V520Z" fill="#3a2426"/><path d="M300 446h56v52h-56zM372 446h56v52h-56zM444 446h56v52h-56z" fill="#f2a951"/>
  <path d="M130 560C186 552 214 532 232 500H568C586 532 614 552 670 560C640 574 600 576 560 574H240C200 576 160 574 130 560Z" fill="#2a2733"/>
  <path d="M130 560C186 552 214 532 232 500H568C586 532 614 552 670 560C620 556 590 540 560 526H240C210 540 180 556 130 560Z" fill="#f2f5f6"/>
  <path d="M214 432C262 424 286 404 300 374H500C514 404 538 424 586 432C560 444 530 446 500 444H300C270 446 240 444 214 432Z" fill="#2a2733"/>
  <path d="M214 432C262 424 286 404 300 374H500C514 404 538 424 586 432C540 428 516 414 490 400H310C284 414 260 428 214 432Z" fill="#f2f5f6"/>
  ${[172, 628, 330, 470].map((x, index) => lantern(x, index < 2 ? 596 : 590, index < 2 ? 1 : 0.8)).join('')}`;

/**
 * The size scales glow and body, while the cord keeps its length.
 */
const lantern = (x: number, y: number, size: number): Drawing => `
  ${glow(x, y, 74 * size, '#ff6a3c', 0.85)}
  <path d="M${x} ${y - 36}V${y + 40}" stroke="#2a1414" stroke-width="2.5"/>
  <ellipse cx="${x}" cy="${y}" rx="${20 * size}" ry="${24 * size}" fill="round(#ffd0a0 #e8452c@60 #b32a20)"/>`;

/** One blade, its tip in the snow at (x, y). */
const sword = (x: number, y: number, size: number, lean = 5): Drawing => `
  <g transform="translate(${x} ${y}) scale(${size})"><g transform="rotate(${lean})">
    <path d="M-3.5-100H3.5L2.5 4H-2.5Z" fill="across(#3a4d69 #8fa3bb@46 #ffffff@54 #b9c7d6)"/>
    <path d="M-13-104L-10-99H10L13-104L4-106H-4Z" fill="#d9a650"/>
    <path d="M-2.5-130H2.5V-105H-2.5Z" fill="#2c1a24"/><circle cy="-132" r="3.5" fill="#d9a650"/>
    <path d="M3-131C9-128 9-122 9-116" fill="none" stroke="#d0402f" stroke-width="1.5"/><path d="M7-117H11L12-102H6Z" fill="#d0402f"/>
    </g><path d="M-22 7C-10-4 14-5 24 7Z" fill="#e6edf3"/>
  </g>`;

const yard = (seed: number): Drawing =>
  scatter(seed, 15, (chance, index) => {
    // Runs from 0 to 1 because 14 is one less than the count of 15; the two have to change
    // together. Swords are drawn from far to near, so nearer ones overlap those behind.
    const near = index / 14;
    const side = index % 2 ? 1 : -1;
    // At least 96 units stay free on either side of the middle, which keeps the way to the door
    // open. Sword 7 has near = 0.5 and stands on the right between x = 581 and 711, at y = 877 and
    // size 0.9.
    const x = 400 + side * (96 + near * 170 + chance(0, 130));
    return sword(Math.round(x), Math.round(782 + near * 190), 0.5 + near * 0.8, chance(-14, 14));
  });

/** An inn in the snow, and the swords that its guests paid with. */
export const debtInn: Scenery = {
  sky: ['#2b3850', '#6f839b', '#d3dade'],
  land: '#1d2940',
  light: '#ffcf8a',
  cover,
  landmarks: [standing(400, 742, inn())],
  far: 'summits',
  ground: 'snow',
  air: 'snow',
  folk: 'robe',
};
