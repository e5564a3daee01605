/*
 * Paints a holiday by the water: a monkey on his back on a green bank, a staff propping up his
 * fishing rod, and a demon peeping over a hill. The cover goes from sky and sun through mountains,
 * demon and hills to the sea, and then adds the near bank with rod and monkey. Hiding is done by
 * paint order alone, without any clipping. Rod and monkey are drawn in matching coordinates and
 * always joined in that order, on the cover and in the landmark that is built at load.
 */
import { ridge } from '../brushes/land';
import { glow, mist, reflection, titleGround } from '../brushes/light';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

/**
 * Clouds follow the sun and come before the mountains, so they can drift across the one and behind
 * the other.
 */
function cover(): Drawing {
  // Shapes only the mountains and the sun's reflection; the other parts drawn here have fixed
  // outlines.
  const seed = 8;
  // The demon must come before the green hills. His body ends at y 486, and the left hill, which
  // peaks at 372, covers that lower edge, while his eyes at 354 stay clear above it. Sky and sea
  // overlap between 806 and 820, so no gap shows at the horizon. Sun, glow and reflection share x
  // 470 and have to move together.
  return `
    <rect width="800" height="820" fill="down(#1e86a8 #6fc3c8@44 #ffe6ad@88 #ffd592)"/>
    ${glow(470, 400, 430, '#fff6cf', 0.8)}
    <circle cx="470" cy="400" r="176" fill="down(#fffbe6 #ffd98a)"/>
    ${cloud(130, 210, 1)}${cloud(650, 160, 0.75)}${cloud(690, 520, 0.6)}
    ${ridge(seed, { y: 610, rise: 130, count: 2.6, isSteep: true, fill: 'down(#5fae9f #d9e0ae@70)' })}
    ${demon()}
    <path d="M-20 820V560C30 440 60 380 108 372C160 372 178 470 206 560C226 620 260 640 300 720V820ZM560 820C600 700 640 680 664 590C690 520 716 500 742 506C776 520 790 600 830 640V820Z" fill="down(#3f9478 #2a7a62@40 #c9dfa0)"/>
    ${mist(400, 790, 1100, 90, '#fff3c9', 0.9)}
    <rect y="806" width="800" height="394" fill="down(#f3dc9a #5fb6b0@16 #1f7f8c@48 #0d4152)"/>
    ${reflection(seed, { x: 470, y: 812, depth: 260, width: 250, colour: '#fff6cf', strength: 0.75 })}
    <path d="M-10 1200V842C100 800 240 806 360 824C450 838 520 850 560 884C590 916 470 960 380 1000C300 1040 260 1120 250 1200Z" fill="down(#3c8a4e #1c5a44@34 #0c3338)"/>
    <path d="M-10 842C100 800 240 806 360 824C450 838 520 850 560 884C450 852 200 820 -10 872Z" fill="#9fce6a"/>
    ${rod()}
    ${monkey()}
    ${titleGround('#08303c', 930)}`;
}

/**
 * The origin is not the middle of the cloud: it reaches much further to the left than to the
 * right, so x needs an allowance for that. Scaling also thins the curls, from a stroke of 4 at
 * full size to 2.4 at 0.6.
 */
const cloud = (x: number, y: number, size: number): Drawing => `
  <g transform="translate(${x} ${y}) scale(${size})" fill="#fffaf0">
    <path d="M-120 30C-150 30-150-6-118-6C-112-36-66-40-52-16C-36-52 22-48 28-10C62-26 92 2 78 30Z" opacity="0.92"/>
    <path d="M-84 20c-16-2-14-20 2-18s12 18-2 10M14 18c-22-2-20-28 2-26s16 24-4 14" fill="none" stroke="#8fcfd0" stroke-width="4" stroke-linecap="round"/></g>`;

/**
 * The horns go down first and the body covers their roots. Both pupils sit 5 right of and 3 below
 * the centre of their eye, so he looks down to the right, towards the bank. The group's offset
 * carries an eye at local 16 -12 to 94 354 on the cover, which is the figure to check against the
 * hill before moving either.
 */
const demon = (): Drawing => `
  <g transform="translate(78 366)">
    <path d="M-14-30C-34-60-26-92-4-104C-10-80 0-62 14-52H52C66-62 76-80 70-104C92-92 100-60 80-30Z" fill="#f2e3b8"/>
    <path d="M-26 120V-6C-26-40 0-56 33-56S92-40 92-6V120Z" fill="down(#6a5fa8 #4a4488)"/>
    <circle cx="16" cy="-12" r="13" fill="#fff9d8"/><circle cx="52" cy="-12" r="13" fill="#fff9d8"/>
    <circle cx="21" cy="-9" r="5" fill="#2a2450"/><circle cx="57" cy="-9" r="5" fill="#2a2450"/>
    <path d="M2-34L26-26M66-34L42-26" stroke="#2a2450" stroke-width="5" stroke-linecap="round"/>
  </g>`;

/**
 * Several strokes share end points. The staff's gold tips repeat its ends at 560 and 880, the fork
 * grows from the upper one, and the rod passes x 470 at about y 570, so it appears to rest there.
 * The line starts at the rod's tip, 700 430, and drops to the float at 684 890, with the ripple 6
 * lower. Moving the tip or the float means changing the line too. The monkey is painted afterwards
 * and covers whatever overlaps him.
 */
const rod = (): Drawing => `
  <path d="M470 880V560" stroke="#c23a2c" stroke-width="15"/><path d="M470 560v34M470 846v34" stroke="#ffd24f" stroke-width="17"/>
  <path d="M462 560c-12-8-12-20-8-30M478 560c12-8 12-20 8-30" stroke="#ffd24f" stroke-width="6" fill="none" stroke-linecap="round"/>
  <path d="M336 732C440 596 560 440 700 430" fill="none" stroke="#5d3a1c" stroke-width="6" stroke-linecap="round"/>
  <path d="M700 430C704 600 690 760 684 892" fill="none" stroke="#fffbe6" stroke-width="1.8"/>
  <ellipse cx="684" cy="896" rx="30" ry="5" fill="none" stroke="#fffbe6" stroke-width="2"/><circle cx="684" cy="890" r="8" fill="#e8452c"/>`;

/** On his back, hands behind his head, one foot in the air. */
const monkey = (): Drawing => `
  <g transform="translate(232 828)">
    <path d="M58-18C120 26 190 20 186-22C182-52 146-46 152-22" fill="none" stroke="#9a5a26" stroke-width="13" stroke-linecap="round"/>
    <path d="M-108-112C-170-240-120-330 10-372M-92-118C-120-250-50-330 90-330" fill="none" stroke="#a8322a" stroke-width="8" stroke-linecap="round"/>
    <path d="M-108-112C-170-240-120-330 10-372M-92-118C-120-250-50-330 90-330" fill="none" stroke="#ffd24f" stroke-width="8" stroke-dasharray="9 15"/>
    <path d="M-86-74L-166-66L-130-20L-70-24Z" fill="#8a4e20"/>
    <path d="M-84-70C-50-84 10-76 60-50C84-38 80-2 50 2H-60C-96 0-104-54-84-70Z" fill="down(#ffc93f #e88f22)"/>
    <path d="M-10-78C20-74 44-62 62-50C84-38 80-2 50 2H6C22-24 14-56-10-78Z" fill="down(#d9432f #a32a24)"/>
    <path d="M40-44L118-132L146-112L96-6H52Z" fill="down(#d9432f #a32a24)"/>
    <path d="M108-128L196-96L190-70L112-98Z" fill="#b8392c"/>
    <path d="M190-98L216-128C226-138 236-128 230-116L204-66L186-70Z" fill="#2c2a3a"/>
    <path d="M96-8L146-108L132-122L84-20Z" fill="#8f241f" opacity="0.5"/>
    <path d="M84-12H122C134-12 134 4 122 4H70Z" fill="#2c2a3a"/>
    <g transform="translate(-98 -82) rotate(-20)">
      <circle cx="-37" cy="2" r="15" fill="#8a4e20"/><circle cx="-37" cy="2" r="8" fill="#f0b483"/>
      <path d="M-40-8C-40-46 40-46 42-8L50 10L40 12L44 26L30 26C14 44-16 44-30 26L-42 26L-38 12L-48 10Z" fill="down(#c47a36 #9a5a26)"/>
      <path d="M4-10C14-26 38-20 36 0C36 22 20 34 4 34S-26 22-26 0C-26-20-6-26 4-10Z" fill="#ffd9ad"/>
      <path d="M-16 2q7 7 14 0M12 2q7 7 14 0" fill="none" stroke="#5d2a18" stroke-width="3.5" stroke-linecap="round"/>
      <path d="M-6 19q11 9 22 0" fill="none" stroke="#5d2a18" stroke-width="3" stroke-linecap="round"/>
      <circle cx="-16" cy="12" r="5" fill="#f2906a" opacity="0.7"/><circle cx="27" cy="12" r="5" fill="#f2906a" opacity="0.7"/>
      <path d="M-41-14C-20-26 22-26 43-14L42-24C22-36-20-36-40-24Z" fill="#ffe07a"/>
    </g>
  </g>`;

/** No demons today: the golden staff holds a fishing rod. Today's demon waits behind the hill. */
export const monkeyHoliday: Scenery = {
  sky: ['#1e86a8', '#7fcac8', '#ffe6ad'],
  land: '#1a5a4c',
  light: '#fffbe0',
  cover,
  landmarks: [standing(360, 860, rod() + monkey())],
  far: 'summits',
  ground: 'land',
  folk: 'robe',
};
