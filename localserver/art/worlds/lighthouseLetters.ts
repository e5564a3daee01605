/*
 * Paints a snowy dusk at sea: a lighthouse on its rock, a wide beam, a supply boat, and envelopes
 * drifting in along the light. Most heights near the water derive from one horizon constant, while
 * the upper tower, the lamp and the beam use fixed coordinates around x 268. The cover sets beam
 * and ridge behind the sea and the tower in front of it. Beam and tower are joined again at load,
 * in the same order, as the landmark.
 */
import { ridge } from '../brushes/land';
import { glow, mist, reflection, titleGround } from '../brushes/light';
import { envelope } from '../brushes/smallThings';
import { snow } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

/**
 * Changing this moves the water, the rock, the boat and the tower's foot, but not everything. The
 * sea's height of 380 is 1200 - 820, and the landmark's y of 850 is this plus 30, so both have to
 * be adjusted by hand.
 */
const SEA = 820;

function cover(): Drawing {
  const seed = 4;
  // The sea is painted after the ridge and cuts off its base at the horizon. The reflection shares
  // x 268 with the lamp, and the letters come after the tower so that nothing but snow and title
  // ground covers them.
  return `
    <rect width="800" height="${SEA}" fill="down(#1f3654 #4d708e@38 #b9a9a8@74 #f2cfab)"/>
    ${mist(560, 250, 700, 80, '#a9bccb', 0.35)}${mist(200, 480, 760, 70, '#e4cfc4', 0.4)}
    ${beam()}
    ${ridge(seed, { y: SEA - 30, rise: 26, count: 2, fill: '#7c8ea0' })}
    <rect y="${SEA}" width="800" height="380" fill="down(#a58f8f #47637d@16 #1f3a57@48 #0e1f35)"/>
    ${reflection(seed, { x: 268, y: SEA + 40, depth: 230, width: 150, colour: '#ffe9bd', strength: 0.7 })}
    ${supplyBoat()}
    ${tower()}
    ${letters()}
    ${snow(seed + 1, 120, { bottom: 1100 })}
    ${titleGround('#0b1a2e')}`;
}

/**
 * Both right-hand cones start at the lamp, the wide faint one first and the narrow bright one over
 * it. The left cone fades the other way, from clear at the picture's edge to alpha 99 at the lamp.
 */
const beam = (): Drawing => `
  <path d="M268 268L820 20V330Z" fill="across(#fff3cfe6 #fff3cf8c@40 #fff3cf14)"/>
  <path d="M268 268L820 110V250Z" fill="across(#fffbe8 #fff3cf40@60 #fff3cf00)"/>
  <path d="M268 268L-20 340V390Z" fill="across(#fff3cf00 #fff3cf99)"/>
  ${glow(268, 266, 210, '#fff0c2', 0.95)}`;

/**
 * The red bands follow the slope of the walls, which widen by 24 on each side between y 318 and
 * 754. At y 420 that is about 5.5, hence 232.5 and 303.5. A new horizon changes the slope, and the
 * bands would no longer fit.
 */
const tower = (): Drawing => `
  <path d="M40 ${SEA + 30}C110 ${SEA - 30} 150 ${SEA - 64} 214 ${SEA - 76}H330C380 ${SEA - 50} 430 ${SEA - 10} 480 ${SEA + 30}C380 ${SEA + 56} 120 ${SEA + 56} 40 ${SEA + 30}Z" fill="down(#2c3f55 #13243a)"/>
  <path d="M120 ${SEA - 14}C170 ${SEA - 48} 200 ${SEA - 70} 226 ${SEA - 76}H320C352 ${SEA - 64} 372 ${SEA - 48} 396 ${SEA - 34}C320 ${SEA - 50} 220 ${SEA - 54} 120 ${SEA - 14}Z" fill="#dfe6ea"/>
  <path d="M238 318H298L322 ${SEA - 66}H214Z" fill="across(#8fa2b3 #f4ece0@45 #cbb7ac)"/>
  <path d="M232.5 420H303.5L309 510H227.5Z" fill="across(#7a2f2c #c9523f@45 #a2443a)"/>
  <path d="M222 600H314L319 690H217.5Z" fill="across(#7a2f2c #c9523f@45 #a2443a)"/>
  <path d="M261 360h14v24h-14zM260 546h16v26h-16z" fill="#ffd98f"/>
  <path d="M254 ${SEA - 66}v-34a14 16 0 0 1 28 0v34Z" fill="#33465c"/>
  <path d="M222 304H314V318H222Z" fill="#22354b"/><path d="M226 304v-18M242 304v-18M294 304v-18M310 304v-18M224 286H312" stroke="#22354b" stroke-width="3"/>
  <rect x="246" y="236" width="44" height="68" fill="#fffbe6"/><path d="M246 236v68M268 236v68M290 236v68" stroke="#22354b" stroke-width="4"/>
  <path d="M238 238C242 210 256 198 268 194C280 198 294 210 298 238ZM266 196v-22h4v22z" fill="#22354b"/>`;

/** They come from far off: small and high first, large and near last. */
const letters = (): Drawing =>
  envelope(742, 150, 16, 0.34) +
  envelope(672, 208, -14, 0.46) +
  envelope(596, 168, 22, 0.55) +
  envelope(548, 262, -8, 0.72) +
  envelope(640, 352, 18, 1.05) +
  envelope(470, 420, -16, 1.5);

/**
 * The hull reaches 16 below the horizon, so the boat sits in the water and not on its edge. The
 * mast is a bare line without area and shows only because the path has a stroke as well as a fill.
 */
const supplyBoat = (): Drawing => `
  ${glow(650, SEA - 12, 60, '#ffdc9a', 0.9)}
  <path d="M606 ${SEA - 2}h88l-12 18h-64zM628 ${SEA - 2}v-18h30v18zM672 ${SEA - 2}v-42" fill="#1b2e45" stroke="#1b2e45" stroke-width="3"/>
  <rect x="634" y="${SEA - 16}" width="9" height="9" fill="#ffe3a6"/>`;

/** The light answers, and letters come down its beam. */
export const lighthouseLetters: Scenery = {
  sky: ['#2f4a68', '#7d99b0', '#ecd0b8'],
  land: '#1d3048',
  light: '#fff1cf',
  cover,
  landmarks: [standing(268, 850, beam() + tower(), 0.85)],
  far: 'hills',
  ground: 'water',
  air: 'snow',
  folk: 'coat',
};
