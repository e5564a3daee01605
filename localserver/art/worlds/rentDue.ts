/*
 * Paints an old apartment house at dusk with one low, brightly lit storey, as SVG text, and offers
 * it as a Scenery. The house walks down the list of storey heights, adding them up, and the height
 * alone decides which kind of floor is drawn. The cover sets the house between the town and the
 * ground, and the landmark takes it alone.
 */
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { bareTree } from '../brushes/trees';
import { stars } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

/** Heights of the storeys from the roof down. The low one is on no plan. */
const STOREYS = [118, 118, 56, 118, 118, 118];
const ROOF = 214;

function cover(): Drawing {
  const seed = 5;
  // The ground starts at 1004 and comes after the house and the tree, which both end at 1010, so
  // it covers their feet.
  return `
    <rect width="800" height="1200" fill="down(#15132c #46346a@36 #a0607a@66 #e09a7c@84)"/>
    ${stars(seed, 60, { bottom: 420 })}
    <path d="M0 1010V560h70v-40h60v60h110V1010ZM800 1010V610h-54v-70h-70v50H560V1010Z" fill="down(#5a4166 #a06a70)" opacity="0.75"/>
    <path d="M0 1010V720h96v-50h130V1010ZM800 1010V760h-76v-46H570V1010Z" fill="down(#33264a #5b3b58)"/>
    ${house()}
    ${bareTree(seed + 2, { x: 664, y: 1010, height: 470, lean: -6, stroke: '#120f22' })}
    <path d="M0 1004H800V1200H0Z" fill="down(#1a1530 #0c0a18)"/>
    ${mist(400, 1006, 900, 70, '#ffb56a', 0.35)}
    ${person({ x: 340, y: 1040, height: 128, fill: '#0c0a18', outfit: 'coat', holding: '<path d="M22-46h3v6h10v24H12v-24h10z"/>' })}
    ${titleGround('#0c0a18')}`;
}

function house(): Drawing {
  // A running sum, so the storeys must be visited from the roof down. The tops are 214, 332, 450,
  // 506, 624 and 742, and the sum ends at 860, where the entrance begins. Changed heights must
  // still add up to 646 or the two part.
  let top = ROOF;
  const storeys = STOREYS.map((height, storey) => {
    const y = top;
    top += height;
    // Ordinary floors ignore their height: the windows and sills end 104 below the top, which fits
    // into 118.
    return height < 100 ? hiddenFloor(y, height) : floor(y, storey);
  });
  return `
    <path d="M222 ${ROOF}H578V1010H222Z" fill="across(#33264f #5a3f68@66 #9a6474)"/>
    <path d="M206 ${ROOF - 22}H594V${ROOF}H206ZM250 ${ROOF - 22}v-52h44v52ZM500 ${ROOF - 22}v-74h36v74Z" fill="#1b1530"/>
    ${storeys.join('')}
    ${entrance()}`;
}

const floor = (y: number, storey: number): Drawing =>
  [262, 366, 470]
    .map((x, column) => {
      // The index counts the low storey too, so 4 is the floor at y 624. This picks its right
      // window, which gets a plain warm pane.
      const isHome = storey === 4 && column === 2;
      const pane = isHome ? '#c9895c' : 'down(#1c1636 #5a4268)';
      return `<path d="M${x} ${y + 28}h68v68h-68z" fill="${pane}"/>
        <path d="M${x + 34} ${y + 28}v68M${x} ${y + 56}h68" stroke="#2a2040" stroke-width="4"/>
        <path d="M${x - 7} ${y + 96}h82v8h-82z" fill="#6b4a62"/>`;
    })
    .join('');

/**
 * Reaches 8 beyond the wall on both sides and closes with two ledges over its edges. Most parts
 * follow the height, but the window bar's length of 38 is 56 - 18 written out and has to change
 * with it.
 */
const hiddenFloor = (y: number, height: number): Drawing => `
  ${glow(400, y + height / 2, 330, '#ffb34f', 0.7)}
  <path d="M214 ${y}H586V${y + height}H214Z" fill="#4b2c3d"/>
  ${[236, 350, 464].map((x) => `<rect x="${x}" y="${y + 9}" width="100" height="${height - 18}" fill="round(#fff0b8 #ffc25a)"/>`).join('')}
  <path d="M378 ${y + height - 9}c0-16 6-20 12-22c-5-12 16-12 12 0c10 2 14 10 14 22zM514 ${y + 9}v38" fill="#3a1e2c" stroke="#3a1e2c" stroke-width="3"/>
  <path d="M206 ${y - 4}H594v8H206zM206 ${y + height - 3}H594v8H206z" fill="#1b1530"/>`;

/**
 * The dark arch of radius 34 lies on the bright one of 46, which leaves a rim 12 wide at the
 * sides.
 */
const entrance = (): Drawing => `
  <path d="M222 860H578V1010H222Z" fill="across(#261c40 #4a3358)"/>
  ${glow(400, 880, 130, '#ffd08a', 0.8)}
  <path d="M354 1010V920a46 46 0 0 1 92 0V1010Z" fill="down(#ffdc94 #c4763f)"/>
  <path d="M366 1010V922a34 34 0 0 1 68 0V1010Z" fill="#241a34"/>
  <path d="M400 890V1010" stroke="#c4763f" stroke-width="3"/><circle cx="400" cy="862" r="9" fill="#fff2c8"/>
  <path d="M334 1010H466v12H334z" fill="#5d4156"/>`;

/** An old apartment house, and the floor that must not be counted. */
export const rentDue: Scenery = {
  sky: ['#1c1b2e', '#4a3b5c', '#9a6a6a'],
  land: '#14121f',
  light: '#ffc46b',
  cover,
  landmarks: [standing(400, 1010, house(), 0.64)],
  far: 'towers',
  ground: 'land',
  air: 'stars',
  folk: 'coat',
};
