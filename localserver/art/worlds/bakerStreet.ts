/*
 * Draws a lit window in a foggy brick wall for the cover, and a terrace of houses as the world's
 * landmark. The cover is put together anew at each call, while the terrace is built once, when the
 * module loads. The parts use the cover's own 800 × 1200 coordinates and touch at fixed numbers,
 * so one that moves takes others with it. The street lamp serves both pictures, and for the
 * terrace `standing` brings it to the origin.
 */
import { glow, mist, smoke, titleGround } from '../brushes/light';
import { scatter } from '../brushes/scatter';
import { bee } from '../brushes/smallThings';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  // Only the bricks depend on the seed; everything else has fixed places.
  const seed = 4;
  return `
    <rect width="800" height="1200" fill="down(#2b2622 #57493b@50 #3a3028)"/>
    ${bricks(seed)}
    ${glow(400, 500, 480, '#ffbe62', 0.45)}
    ${sashWindow()}
    ${mist(90, 760, 900, 330, '#c9b48c', 0.5)}${mist(760, 900, 900, 300, '#b8a37e', 0.5)}${mist(420, 1010, 1100, 220, '#a8946f', 0.45)}
    ${streetLamp()}
    ${pages()}
    ${bee(604, 300, -24)}${bee(664, 372, -24)}${bee(626, 452, -24)}
    ${titleGround('#1a1511')}`;
}

const bricks = (seed: number): Drawing =>
  scatter(seed, 210, (chance, index) => {
    const row = Math.floor(index / 10);
    // Ten bricks to a row, every other row shifted by half a brick. Index 13 is row 1, column 3,
    // and so x is 264 - 44 = 220. The last brick of a shifted row still ends at 834, beyond the
    // right edge.
    const x = (index % 10) * 88 - (row % 2) * 44;
    return `<path d="M${x + 2} ${row * 48 + 2}h84v43h-84z" fill="${chance(0, 1) > 0.5 ? '#8a6a4c' : '#1c1714'}" opacity="${chance(0.03, 0.2)}"/>`;
  });

/**
 * The order puts him inside the room: panes, curtains, smoke and figure come first, then the bars
 * and the frame across them. The sill comes last and hides the lower edge of the figure, which
 * ends at about 819, below the sill's top at 812.
 */
const sashWindow = (): Drawing => `
  <path d="M168 838V430C168 270 290 186 400 186S632 270 632 430V838Z" fill="down(#cdb894 #8f7a5c)"/>
  <path d="M386 170h28l10 60h-48z" fill="#d9c6a2"/>
  <path d="M204 812V436C204 300 306 222 400 222S596 300 596 436V812Z" fill="round(#fff0bd #ffc864@52 #c97f34)"/>
  <path d="M204 812V436C204 300 306 222 400 222C316 290 270 420 262 812ZM596 812V436C596 300 494 222 400 222C484 290 530 420 538 812Z" fill="across(#7c2f26 #a8482f@50 #6b2620)" opacity="0.92"/>
  ${smoke('M528 676C560 610 480 590 506 530C530 480 470 470 486 410C498 370 452 350 462 300', 36)}
  ${smoke('M528 676C540 620 500 600 516 540C530 490 490 470 498 420', 14)}
  ${detective()}
  <path d="M204 566H596M400 222V812" stroke="#8f7a5c" stroke-width="11"/>
  <path d="M204 812V436C204 300 306 222 400 222S596 300 596 436V812Z" fill="none" stroke="#4d3d2c" stroke-width="9"/>
  <path d="M140 812H660V842H140Z" fill="#d9c6a2"/><path d="M156 842H644V860H156Z" fill="#6b5a42"/>`;

/**
 * The bowl of the pipe lies near (109, 44) here, which the group takes to about (527, 682). Both
 * trails of smoke in sashWindow begin at (528, 676), so they have to follow when the figure is
 * moved or scaled.
 */
const detective = (): Drawing => `
  <g transform="translate(372 620) scale(1.42)" fill="#2a1a14">
    <path d="M-140 140V20C-140-30-96-40-84-4V140Z" fill="#43261c"/>
    <path d="M-118 140C-116 92-84 74-44 62L-40 34C-58 18-64-16-56-40L56-52L60-36L64-22C72-8 86 2 88 8C88 14 76 13 71 15L74 23L67 27L72 33C70 38 70 42 71 48C71 58 56 62 34 59L30 70C66 78 84 100 90 140Z"/>
    <path d="M-86-26C-70-34-62-40-58-52C-50-96 44-104 56-56C66-54 82-48 96-38C74-34 54-34 40-36L-44-28C-56-24-72-22-86-26Z"/>
    <path d="M-10-86c4-9 18-9 22 0z"/>
    <path d="M70 29C90 30 92 60 104 62" fill="none" stroke="#2a1a14" stroke-width="5"/>
    <path d="M96 44h26c2 20-4 28-13 28s-15-8-13-28z"/>
    <path d="M98 45h22" stroke="#ff8a3c" stroke-width="4"/>
  </g>`;

/**
 * Its axis is x = 92 and its foot y = 1200, the same numbers that terrace hands to `standing`.
 */
const streetLamp = (): Drawing => `
  ${glow(92, 470, 220, '#ffdf9a', 0.75)}
  <path d="M86 540h12l6 660H80Z" fill="#17120f"/>
  <path d="M60 430h64l-13 96H73z" fill="#fff0c0"/><path d="M52 432C62 404 76 396 92 390C108 396 122 404 132 432ZM70 522h44v12H70zM89 376h6v18h-6z" fill="#17120f"/>
  <path d="M92 430v94M62 432l11 92M122 432l-11 92" stroke="#17120f" stroke-width="4"/>`;

/** Out of the tin box on the sill and down into the fog. */
const pages = (): Drawing => {
  const page = (x: number, y: number, turn: number, size: number) => `
    <g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">
      <path d="M-30-42Q0-36 30-42Q34 0 30 42Q0 36-30 42Q-26 0-30-42Z" fill="down(#fff7df #e0cda4)"/>
      <path d="M-20-26H18M-20-14H20M-20-2H14M-20 10H20" stroke="#8f7a5c" stroke-width="3"/></g>`;
  // The box ends at 812, on top of the sill. The pages grow from 0.8 to 1.25 as they fall, which
  // brings them nearer.
  return `
    <path d="M492 812V752H624V812Z" fill="across(#3d4a48 #7c8c86@50 #3d4a48)"/><path d="M486 752L500 722H640L630 752Z" fill="#56645f"/>
    <path d="M506 752l8-22h34l-4 22zM560 752l2-16h40l-6 16z" fill="#f4e6c4"/>
    ${page(668, 770, 24, 0.8)}${page(706, 888, -18, 1.05)}${page(610, 972, 38, 1.25)}`;
};

/** The street itself, for the pages. */
const terrace = (): Drawing =>
  [-330, -198, -66, 66, 198]
    .map((x, house) => {
      // A fixed pattern instead of chance. In house 0 the sums are 0, 1, 3, 4, 6 and 7, so its top
      // left and middle right panes are lit.
      const isLit = (row: number, column: number) => (house * 5 + row * 3 + column) % 4 === 0;
      const panes = [-372, -272, -172].flatMap((y, row) =>
        [20, 78].map((left, column) => {
          const pane = isLit(row, column) ? '#ffd58c' : '#2b2622';
          return `<path d="M${x + left} ${y}h34v60h-34z" fill="${pane}"/><path d="M${x + left} ${y + 30}h34" stroke="#8f7a5c" stroke-width="4"/>`;
        }),
      );
      // Walls are 130 wide at a step of 132, and the cornice of 132 closes the gap. The five run
      // from -330 to 330, so the row is centred on the origin.
      return `<path d="M${x} 0V-410H${x + 130}V0ZM${x + 14}-410v-44h26v44zM${x + 88}-410v-58h26v58z" fill="across(#3d3228 #6b5540)"/><path d="M${x}-414h132v12H${x}z" fill="#a8926c"/>
        ${panes.join('')}<path d="M${x + 44} 0v-84a22 22 0 0 1 44 0V0z" fill="${house % 2 ? '#3d4a48' : '#7c2f26'}"/>`;
    })
    .join('') + standing(92, 1200, streetLamp(), 0.5);

/** He says that he has retired. The pipe is warm, and a page has just left the box. */
export const bakerStreet: Scenery = {
  sky: ['#2b2622', '#6b5a46', '#b9a07a'],
  land: '#1d1814',
  light: '#ffd58c',
  cover,
  landmarks: [terrace()],
  far: 'towers',
  ground: 'land',
  folk: 'coat',
};
