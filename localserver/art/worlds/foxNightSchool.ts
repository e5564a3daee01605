/*
 * Paints a night lesson: a lantern-lit round gate in a wall, a teacher inside it, and foxes
 * watching from the front. The cover puts the wall and gate in one shifted group and the pupils in
 * another, so each part keeps its own coordinates. Ground and mist go between the two groups,
 * which separates the far side of the yard from the near one. The gate is drawn a second time
 * without its wall, at load, as the landmark of the world.
 */
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { bareTree } from '../brushes/trees';
import { stars } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 3;
  // Moving the wall up by 110 puts its foot at 710 and the step's at 702. The ground, whose edge
  // runs between 696 and about 684, is painted later and hides both.
  return `
    <rect width="800" height="1200" fill="down(#0d0a22 #2c1c48@34 #6b3154@70 #2a1532)"/>
    ${stars(seed, 100, { bottom: 330 })}
    ${bareTree(seed + 1, { x: 740, y: 420, height: 470, lean: -18, stroke: '#140c24' })}
    <g transform="translate(0 -110)">${wall()}${moonGate()}</g>
    <path d="M0 1200V696C200 680 600 680 800 696V1200Z" fill="down(#5a2b44 #1c0f28@50 #0f0819)"/>
    ${mist(400, 702, 620, 110, '#ffb56a', 0.75)}
    <g transform="translate(0 -170)">${pupils()}</g>
    ${titleGround('#0d0818', 840)}`;
}

/**
 * Tile n starts at n * 31 - 4 and is 24 wide, so tile 1 spans 27 to 51 with a gap of 7 to the
 * next. The arcs hang down from the eave at y 290.
 */
const wall = (): Drawing => `
  <path d="M0 820V290H800V820Z" fill="down(#3d2348 #5a2d4c)"/>
  <path d="M0 290V262H800V290ZM0 262L20 232H780L800 262Z" fill="#1b1030"/>
  ${Array.from({ length: 27 }, (_, tile) => `<path d="M${tile * 31 - 4} 290a12 11 0 0 0 24 0z" fill="#1b1030"/>`).join('')}
  <path d="M88 290l20 70l-14 40l26 60M700 290l-14 50l20 50l-10 34" stroke="#26153a" stroke-width="4" fill="none"/>
  <path d="M30 700h70v60H30zM690 640h80v54h-80zM120 620h54v36h-54z" fill="#26153a" opacity="0.35"/>`;

/**
 * The discs of radius 250 and 226 share a centre and leave a dark rim of 24. The lantern cord
 * starts at y 334, exactly the top of the opening. The step is painted after the teacher and
 * covers the band from 786 to 812, in which the figure's y of 806 lies.
 */
const moonGate = (): Drawing => `
  ${glow(400, 560, 420, '#ffab5a', 0.6)}
  <circle cx="400" cy="560" r="250" fill="#20112f"/>
  <circle cx="400" cy="560" r="226" fill="down(#ffd58c #f7a45e@60 #c9654c)"/>
  <circle cx="470" cy="470" r="92" fill="#fff5d6"/>
  <path d="M196 640C250 560 290 600 330 570C380 540 420 620 470 600C520 580 560 560 604 650A226 226 0 0 1 196 650Z" fill="#d9784e" opacity="0.7"/>
  <path d="M400 334V414" stroke="#3a1a2c" stroke-width="3"/>
  ${glow(400, 444, 130, '#fff0b0', 0.9)}
  <path d="M376 416h48v58h-48z" fill="round(#fffbe0 #ffcf70)"/><path d="M370 410h60v8h-60zM370 472h60v8h-60zM392 416v58M408 416v58" fill="#3a1a2c" stroke="#3a1a2c" stroke-width="2"/>
  ${person({ x: 400, y: 806, height: 250, fill: '#3a1a2c', outfit: 'robe', hat: 'knot', holding: '<path d="M17-40l20-22l12 6l-20 24z" fill="#fff0cf"/>' })}
  <path d="M150 786H650V812H150Z" fill="#20112f"/>`;

/** From behind, all ears. */
function pupils(): Drawing {
  // A side of -1 mirrors the fox through a negative x scale, so the tail, drawn on the right,
  // swings to the left. The tail is painted first to let the body cover its root.
  const fox = (
    x: number,
    y: number,
    size: number,
    side: number,
    fill = 'down(#ff9448 #b83f26)',
  ) => `
    <g transform="translate(${x} ${y}) scale(${size * side} ${size})">
      <path d="M34-6C90 10 128-30 112-76C106-98 84-104 76-90C92-66 70-34 30-40Z" fill="${fill}"/>
      <path d="M112-76C106-98 84-104 76-90C82-80 82-72 80-64C92-70 104-74 112-76Z" fill="#fff3dc"/>
      <path d="M-46 6C-56-44-40-92-20-108H20C40-92 56-44 46 6Z" fill="${fill}"/>
      <path d="M-40-118C-46-150-46-178-38-196L-14-170H14L38-196C46-178 46-150 40-118C28-96-28-96-40-118Z" fill="${fill}"/>
      <path d="M-36-186L-20-168L-35-156ZM36-186L20-168L35-156Z" fill="#3a1420"/>
      <path d="M-46 6C-56-44-40-92-20-108" fill="none" stroke="#ffd9a0" stroke-width="4" opacity="0.55"/>
    </g>`;
  // The handle stands on the group's origin, so the tilt of 7 degrees swings the top to the right
  // while the foot stays in place.
  const umbrella = `
    <g transform="translate(556 980) rotate(7)">
      <path d="M0-150V-6q0 14-14 12" fill="none" stroke="#1b0d22" stroke-width="7" stroke-linecap="round"/>
      <path d="M-92-110C-80-190-20-214 0-222C20-214 80-190 92-110C74-124 56-124 46-108C34-124 12-124 0-108C-12-124-34-124-46-108C-56-124-74-124-92-110Z" fill="down(#8f6ab0 #4a3270)"/>
      <path d="M0-222C-16-190-30-150-46-108M0-222C16-190 30-150 46-108M0-222V-108" stroke="#2c1c48" stroke-width="3" fill="none"/>
      <path d="M-62-150l12-8l4 12zM50-168l10 6l-8 8z" fill="#ffe0a0"/></g>`;
  // Two transparencies multiply here: the hem's alpha of 33 is 20 percent, and the group's 0.7
  // brings it down to about 14.
  const ghost = `
    <g opacity="0.7"><path d="M226 960C216 880 226 818 262 814S312 880 300 962C290 950 282 966 272 956S240 970 226 960Z" fill="down(#e6dcff #e6dcff33)"/></g>`;
  // Later strings cover earlier ones, so the ghost and the smallest fox come first and the two
  // largest foxes last.
  return `${ghost}${fox(396, 930, 0.82, 1, 'down(#f0803c #a33a26)')}${fox(140, 1000, 1.15, -1)}${umbrella}${fox(350, 1064, 1.3, 1)}${fox(690, 1050, 1.2, -1)}`;
}

/** A lesson by lantern light. Not every pupil has remembered to hide the tail. */
export const foxNightSchool: Scenery = {
  sky: ['#140f2c', '#4b2a58', '#c0615a'],
  land: '#120e22',
  light: '#ffb37a',
  cover,
  landmarks: [standing(400, 812, moonGate())],
  far: 'hills',
  ground: 'land',
  air: 'stars',
  folk: 'robe',
};
