/*
 * Paints a mountain gate with an abacus in it, as SVG text, and offers it as a Scenery. The cover
 * works from the far sky to the near mist, with the cranes between two ridges and the visitor
 * after the stairs and the gate. Stairs and beads are computed with plain arithmetic on their
 * index, so they come out the same on each call. The landmark takes the gate alone.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 12;
  return `
    <rect width="800" height="1200" fill="down(#5f9296 #b9d0c0@34 #f7ecd0@60 #dfe3c8)"/>
    ${glow(400, 330, 420, '#fff8e2', 0.9)}
    <circle cx="400" cy="318" r="150" fill="down(#fffaf0 #fdeccb)"/>
    ${ridge(seed, { y: 520, rise: 210, count: 2.4, isSteep: true, fill: 'down(#9dbfb4 #f2ead0@70)' })}
    ${cranes()}
    ${ridge(seed + 3, { y: 690, rise: 190, count: 3.1, isSteep: true, fill: 'down(#5f948b #d5dfc4@72)' })}
    ${mist(200, 760, 900, 150, '#fdf6e0', 0.6)}
    <path d="M0 1200V930Q160 850 258 800H542Q650 850 800 920V1200Z" fill="down(#2f625c #12332f)"/>
    ${stairs()}
    ${gate()}
    ${person({ x: 400, y: 812, height: 92, fill: '#143531', outfit: 'robe', hat: 'knot' })}
    ${mist(90, 930, 560, 130, '#e6ecd4', 0.35)}${mist(730, 900, 520, 120, '#e6ecd4', 0.3)}
    ${titleGround('#0d2a27', 880)}`;
}

const cranes = (): Drawing => {
  const crane = (x: number, y: number, size: number) => `
    <g transform="translate(${x} ${y}) scale(${size})">
      <path d="M-46 8C-20-4-8-2 4 0C10-24 30-42 58-48C48-30 44-12 24 4C34 8 44 8 62 2L24 14C10 18-4 14-10 10Z" fill="#fffdf4"/>
      <path d="M58-48C48-44 42-38 38-30L50-32ZM-46 8l-16 2l16 2z" fill="#2c4c4a"/>
      <circle cx="-44" cy="7" r="3.4" fill="#c8402c"/>
    </g>`;
  return crane(238, 246, 1.05) + crane(172, 330, 0.7);
};

function stairs(): Drawing {
  const steps = Array.from({ length: 13 }, (_, step) => {
    // Runs from 0 at the top step to 1 at the thirteenth. Squaring it widens the gaps toward the
    // viewer: y is 812 at step 0, 812 + 82.5 + 18 = 912.5 at step 6, and 1178 at step 12. The 3
    // per step keeps the top ones apart: step 1 lies at about 817.3, just below the first tread,
    // which is 5 thick, where it would otherwise overlap at 814.3.
    const near = step / 12;
    const y = 812 + near * near * 330 + step * 3;
    const half = 76 + near * 150;
    return `<path d="M${400 - half} ${y}H${400 + half}l6 ${5 + near * 9}H${394 - half}Z" fill="#cfdcc0" opacity="${0.85 - near * 0.75}"/>`;
  });
  // The slope begins with the same half width of 76 as the top step and lies under the steps,
  // which fade from 0.85 to 0.1 as they come nearer.
  return `<path d="M324 806H476L650 1200H150Z" fill="down(#4f8078 #173b37)"/>${steps.join('')}`;
}

/** Rods with two beads above the bar and five below; some of the beads are spirit stones. */
function gate(): Drawing {
  const rods = [0, 1, 2, 3, 4, 5, 6].map((rod) => {
    const x = 256 + rod * 48;
    // How many of the five lower beads are pushed up to the bar. For rods 0 to 6 this gives 2, 3,
    // 0, 1, 2, 3, 0, so it stays below 5 and leaves a gap on some rods only.
    const raised = (rod * 5 + 2) % 4;
    const beads = [0, 1, 2, 3, 4, 5, 6].map((bead) => {
      const isUpper = bead < 2;
      // Raised beads keep their place and the others drop by 16. On rod 0, with two raised, the
      // lower beads lie at 512, 529, 562, 579 and 596. The upper pair moves together, by 10 on
      // rods 0, 3 and 6, which still leaves it clear of the bar at 492.
      const free = isUpper ? (rod % 3 === 0 ? 10 : 0) : bead - 2 < raised ? 0 : 16;
      const y = isUpper ? 452 + bead * 17 + free : 512 + (bead - 2) * 17 + free;
      // True for four beads in all: bead 0 on rod 0, bead 5 on rod 1, bead 4 on rod 3 and bead 3
      // on rod 5.
      const isStone = (rod * 7 + bead * 3) % 11 === 0;
      const halo = isStone ? glow(x, y, 34, '#ffe9a0', 0.9) : '';
      return `${halo}<ellipse cx="${x}" cy="${y}" rx="19" ry="7.6" fill="${isStone ? '#fff2c2' : 'down(#c9563a #7c2a20)'}"/>`;
    });
    return `<path d="M${x} 440V618" stroke="#c9a35c" stroke-width="3"/>${beads.join('')}`;
  });
  // The frame follows the rods because its beams hide their ends: the rods run from 440 to 618,
  // the beams cover down to 442 and from 616.
  return `
    <rect x="216" y="436" width="368" height="186" fill="#123330" opacity="0.55"/>
    ${rods.join('')}
    <path d="M216 492h368v9H216zM206 616h388v16H206z" fill="#173b37"/>
    <path d="M196 420h26v392h-30zM578 420h26l4 392h-30zM182 806h50v18h-50zM568 806h50v18h-50z" fill="across(#0f2c29 #2f625c)"/>
    <path d="M174 420h452v22H174zM214 388h372v14H214z" fill="#173b37"/>
    <path d="M112 404C196 400 232 378 262 336H538C568 378 604 400 688 404C664 414 640 418 600 418H200C160 418 136 414 112 404Z" fill="down(#2b5c56 #102e2b)"/>
    <path d="M262 336H538l-10-14H272Z" fill="#102e2b"/>
    <path d="M112 404C196 400 232 378 262 336" fill="none" stroke="#d9c58a" stroke-width="3"/>
    <path d="M688 404C604 400 568 378 538 336" fill="none" stroke="#d9c58a" stroke-width="3"/>`;
}

/** The gate of a sword sect, with an abacus where other sects hang their motto. */
export const outerGateLedger: Scenery = {
  sky: ['#5f9296', '#b9d0c0', '#f4ead2'],
  land: '#23504a',
  light: '#fff6dd',
  cover,
  landmarks: [standing(400, 820, gate())],
  far: 'summits',
  ground: 'land',
  folk: 'robe',
};
