/*
 * Paints a lantern boat crossing the water above a sunken street, as SVG text, and offers it as a
 * Scenery. The cover turns the time it is given into a flicker and, through the ferry, a bob, and
 * hands it on to the reflections. SVG paints later elements over earlier ones, so the order of the
 * pieces decides what hides what. The landmarks reuse the ferry and the tower and are built while
 * the module loads, so the constants these need must stand above the exported scenery.
 */
import { houses } from '../brushes/houses';
import { glow, mist, reflection, titleGround } from '../brushes/light';
import { round } from '../brushes/scatter';
import { stars } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

/**
 * The waterline. The sky is this high and the water below adds 560 to make 1200, so a new value
 * also needs a new 560 and a new 640 in the tower's landmark.
 */
const SHORE = 640;

function cover(time: number): Drawing {
  const seed = 3;
  // Both waves return to their start when time grows by 1, so the flicker loops without a jump. It
  // stays between 0.9 and about 1.05: 1.04 at time 0, 1 + 0.06 - 0.04 = 1.02 at 0.25, and 0.9 at
  // 0.75.
  const flicker = 1 + 0.06 * Math.sin(time * Math.PI * 2) + 0.04 * Math.cos(time * Math.PI * 4);
  // The tower stands between two rows of houses, before the tall one and behind the low one. The
  // water has to come before the drowned street, or it would cover it.
  return `
    <rect width="800" height="${SHORE}" fill="down(#070b22 #1b2150@45 #5b3d6b@78 #c07d6a)"/>
    ${stars(seed, 90, { bottom: 420 })}
    ${glow(520, 395, 470, '#ff9d7a', 0.5)}
    <circle cx="520" cy="395" r="128" fill="down(#fff0d0 #f6bf8d)"/>
    ${mist(560, 450, 620, 40, '#5b3d6b', 0.8)}
    ${mist(430, 372, 460, 22, '#8a5a78', 0.55)}
    ${houses(seed, { y: SHORE, tall: 120, wide: 74, fill: 'down(#6c4a72 #a66f70)' })}
    ${bellTower()}
    ${houses(seed + 4, { y: SHORE, tall: 74, wide: 96, fill: 'down(#2c2750 #5a3f63)', lit: 0.45 })}
    ${mist(400, SHORE - 6, 1100, 60, '#e59c7a', 0.5)}
    <rect y="${SHORE}" width="800" height="560" fill="down(#8a5a66 #2d2f5c@14 #10204a@42 #060b20)"/>
    ${reflection(seed, { x: 520, y: SHORE + 4, depth: 330, width: 210, colour: '#ffcf9f', strength: 0.5, time })}
    ${drownedStreet()}
    ${ferry(flicker, time)}
    ${titleGround('#050919', 880)}`;
}

export const bellTower = (): Drawing => `
  <g transform="translate(262 ${SHORE})">
    <path d="M-58 0V-250h-10v-16h10v-92h-12l70-128l70 128h-12v92h10v16h-10V0Z" fill="down(#2a2450 #5c4067)"/>
    <path d="M0-486V-530M-9-516H9" stroke="#2a2450" stroke-width="5"/>
    <path d="M-30-262V-318a30 34 0 0 1 60 0V-262Z" fill="#e0987c"/>
    <path d="M-19-274c7-8 6-36 19-38s12 30 19 38Z" fill="#241f45"/><circle cy="-272" r="5" fill="#241f45"/>
    <path d="M-8-150v-34a8 9 0 0 1 16 0v34Z" fill="#1b1838"/>
  </g>`;

/** The city below, with light in its windows. */
const drownedStreet = (): Drawing => `
  <g opacity="0.9">
    <path d="M-10 1200V960l70-66l74 66v40l62-80l88 84v196Z" fill="down(#17305a #0a1630)" opacity="0.75"/>
    <path d="M470 1200V1010l66-58l60 54l80-104l92 104l40-30V1200Z" fill="down(#17305a #0a1630)" opacity="0.75"/>
    ${glow(206, 1010, 90, '#7fe0c8', 0.5)}${glow(676, 1000, 100, '#7fe0c8', 0.45)}
    <path d="M194 992h22v32h-22zM664 982h24v34h-24z" fill="#b9f5dc" opacity="0.85"/>
    <path d="M205 992v32M194 1007h22M676 982v34M664 998h24" stroke="#17305a" stroke-width="3"/>
  </g>`;

function ferry(flicker: number, time: number): Drawing {
  // Between -3 and 3, and zero at time 0, so the landmark gets the boat at its middle height, y
  // 728.
  const bob = round(3 * Math.sin(time * Math.PI * 2));
  // The reflection is outside the moved group and keeps its place while the boat bobs. Its x of
  // 590 is the group's 400 plus the lantern's 190 in the boat, so the two must move together.
  return `
    ${reflection(8, { x: 590, y: 742, depth: 240, width: 84, colour: '#ffb65c', strength: 0.95, time })}
    <g transform="translate(400 ${728 + bob})">${boat(flicker)}${KEEPER}${PASSENGER}</g>`;
}

/** The Heron, with her lantern at the bow. */
export const boat = (flicker: number): Drawing => `
  ${glow(190, -92, round(250 * flicker), '#ffb14e', 0.75)}
  <path d="M-190-22C-120 22 120 24 206-34C176 8 140 34 90 36H-96C-140 34-172 6-190-22Z" fill="#070a1c"/>
  <path d="M200-32C206-78 204-120 186-128" fill="none" stroke="#070a1c" stroke-width="6"/>
  <path d="M176-112h28l-5 40h-18z" fill="#fff1c4"/><path d="M174-114h32l-9-12h-14zM178-74h24v7h-24z" fill="#070a1c"/>`;

/**
 * Uses the boat's own coordinates and the colour of its hull, so that both merge into one
 * silhouette. The orange edge is on the side of the lantern.
 */
const KEEPER = `
  <path d="M-128 4C-134-60-122-104-104-122c-12-16-2-36 14-36s26 20 14 36c20 16 30 62 26 126Z" fill="#070a1c"/>
  <path d="M-76-122c20 16 28 60 26 122" fill="none" stroke="#ffb65c" stroke-width="4" opacity="0.8"/>
  <path d="M-168-190L-62 62M-74-98L-126-84" stroke="#070a1c" stroke-width="7" stroke-linecap="round"/>`;

/** He boards every night and never gets off. */
export const PASSENGER = `
  <path d="M34 4c-4-40 4-66 18-74c-6-8-4-20 2-24h-18v-6h10v-20h30v20h10v6h-10c6 6 6 18 0 24c16 8 22 36 20 74Z" fill="#0d1028"/>
  <path d="M82-68c12 10 16 36 14 70" fill="none" stroke="#ffcf8d" stroke-width="4" opacity="0.9"/>`;

/** A lantern crosses a drowned city; down there, somebody is still at home. */
export const nightFerry: Scenery = {
  sky: ['#0b1230', '#2c3563', '#a8705c'],
  land: '#0a0d1d',
  light: '#ffd08a',
  cover,
  isMoving: true,
  landmarks: [standing(400, 752, ferry(1, 0)), standing(262, 640, bellTower())],
  far: 'roofs',
  ground: 'water',
  air: 'stars',
  folk: 'coat',
};
