/*
 * Composes four fixed scenes on a sheet of 1280 × 800, each a function that returns its drawing as
 * text. Later shapes cover earlier ones, so a scene runs roughly from sky and distance through
 * ground and buildings to people and small lights, and moving a line changes what hides what.
 * Scattered details use constant seeds. The map at the end holds the functions uncalled;
 * drawPicture looks there for the folder "scenes", after it has found the world named before the
 * slash, and lets view make a picture for names that are not listed.
 */
import { houses } from './brushes/houses';
import { glow, mist, reflection } from './brushes/light';
import { person } from './brushes/people';
import { scatter } from './brushes/scatter';
import { stars } from './brushes/weather';
import type { Drawing } from './svg';
import { bellTower, boat, PASSENGER } from './worlds/nightFerry';

/**
 * One flat colour for figures, lantern frames and the hull above the sunken window. The arm
 * between the two people on the roof is a separate stroke, and joins their outlines only because
 * it has the same colour. The people in the market have a colour of their own and do not follow a
 * change here. LANTERN reads this value while the module loads, so it must stay above it.
 */
const NIGHT = '#070a1c';

/** Its light belongs behind the people: before them it would wash them out. */
const LANTERN = `<path d="M-9-12H9L13 14H-13Z" fill="#fff1c4"/><path d="M-13-12H13L7-22H-7ZM-13 14H13V20H-13ZM-1.5-12h3v26h-3z" fill="${NIGHT}"/>`;

/** On the roof of Old Customs the lantern changes hands, and a passenger is already on board. */
const stillWarm = (): Drawing => `
  <rect width="1280" height="480" fill="down(#1a2350 #5b3d6b@50 #d98a6c@88 #f2b07c)"/>
  ${stars(5, 50, { width: 1280, bottom: 200 })}
  ${glow(860, 440, 460, '#ffb07a', 0.6)}
  ${houses(7, { width: 1280, y: 450, tall: 150, wide: 84, fill: 'down(#6c4a72 #b8786f)', lit: 0.15 })}
  <g transform="translate(180 98) scale(0.55)">${bellTower()}</g>
  <rect y="448" width="1280" height="352" fill="down(#c9806c #4b3d68@30 #141c42)"/>
  ${reflection(4, { x: 860, y: 452, depth: 200, width: 260, colour: '#ffcf9f', strength: 0.5 })}
  <g transform="translate(880 560)">${boat(1)}${PASSENGER}</g>
  <path d="M0 800V700L240 610H700L900 800Z" fill="down(#3a2c50 #141230)"/><path d="M240 610H700L712 622H208Z" fill="#8a5a66"/>
  ${scatter(6, 44, (chance) => `<path d="M${chance(60, 700)} ${chance(636, 790)}q16 12 32 0" fill="none" stroke="#0d0c24" stroke-width="4" opacity="0.6"/>`)}
  ${mist(560, 712, 520, 80, '#ffb65c', 0.8)}${glow(562, 606, 250, '#ffb14e', 0.9)}
  ${person({ x: 480, y: 700, height: 236, fill: NIGHT, hat: 'knot' })}
  ${person({ x: 640, y: 712, height: 220, fill: NIGHT })}
  <path d="M506 538L562 570L612 546" fill="none" stroke="${NIGHT}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
  <g transform="translate(562 614) scale(1.7)">${LANTERN}</g>`;

/** The sea has gone, further than in living memory, and the tower has a door. */
const towerDoor = (): Drawing => `
  <rect width="1280" height="560" fill="down(#070b22 #1b2150@50 #4a4a7c)"/>
  ${stars(3, 130, { width: 1280, bottom: 380 })}
  ${glow(800, 210, 420, '#ffd9b0', 0.55)}<circle cx="800" cy="210" r="120" fill="#ffe9c9"/>
  <path d="M0 560V420L60 380L130 430V400L220 350L300 410V560ZM1280 560V400L1210 360L1130 420V380L1040 440V560Z" fill="down(#2a2c58 #34406c)"/>
  <path d="M0 800V540Q640 480 1280 540V800Z" fill="down(#5a6a8c #26365c@30 #0a1230)"/>
  ${scatter(12, 26, (chance) => `<ellipse cx="${chance(0, 1280)}" cy="${chance(560, 780)}" rx="${chance(30, 120)}" ry="${chance(4, 12)}" fill="#9fb4d0" opacity="${chance(0.1, 0.4)}"/>`)}
  <path d="M500 560V-20H780V560Z" fill="across(#14183a #3a3c68@60 #5f5a80)"/>
  ${scatter(20, 46, (chance) => `<path d="M${chance(504, 740)} ${chance(0, 540)}h${chance(22, 40)}" stroke="#0d1030" stroke-width="4" opacity="0.5"/>`)}
  <path d="M500 300Q640 326 780 300V560H500Z" fill="#1f4a52" opacity="0.5"/>
  <path d="M470 560H810L830 590H450Z" fill="#14183a"/>
  ${glow(640, 470, 330, '#ffc873', 0.85)}
  <path d="M570 560V400a70 74 0 0 1 140 0V560Z" fill="#0d1030"/><path d="M584 560V402a56 60 0 0 1 112 0V560Z" fill="round(#fffbe6 #ffd07a@60 #e8964a)"/>
  <path d="M584 560V402a56 60 0 0 1 56-60V560Z" fill="#4a2c2c"/><circle cx="626" cy="470" r="6" fill="#ffd98a"/>
  <path d="M640 570L500 800H860L700 570Z" fill="down(#ffd07a99 #ffd07a00)"/>
  ${glow(744, 652, 190, '#ffb14e', 0.9)}
  ${person({ x: 700, y: 716, height: 170, fill: NIGHT })}<g transform="translate(744 652) scale(1.4)">${LANTERN}</g>
  ${person({ x: 600, y: 700, height: 156, fill: NIGHT })}
  <g transform="translate(1010 668) rotate(8) scale(0.7)">${boat(0.6)}</g>`;

/** Every stall of the Tile Market stands on a slope. */
const tileMarket = (): Drawing => `
  <rect width="1280" height="560" fill="down(#3a3f78 #a8708a@48 #f7b98a@84 #ffe0b0)"/>
  ${glow(640, 400, 420, '#ffe9c0', 0.8)}<circle cx="640" cy="400" r="84" fill="#fff3d6"/>
  ${houses(12, { width: 1280, y: 490, tall: 170, wide: 96, fill: 'down(#7c5a80 #d99a86)', lit: 0.15 })}
  <rect y="492" width="1280" height="308" fill="down(#f4b48c #7c5a86@40 #2a2450)"/>${mist(640, 492, 1500, 110, '#ffe0b8', 0.8)}
  <path d="M0 800V620L420 470H860L1280 620V800Z" fill="down(#7a4450 #3a2244@50 #1c1430)"/>
  ${scatter(4, 130, (chance) => `<path d="M${chance(60, 1200)} ${chance(540, 790)}q18 13 36 0" fill="none" stroke="#1c1430" stroke-width="4" opacity="0.45"/>`)}
  ${stall(470, 560, 1, '#c8502f')}${stall(800, 556, 0.95, '#3f8a8c')}${stall(330, 650, 1.25, '#e0a53c')}${stall(960, 652, 1.25, '#8a5a9c')}
  <path d="M300 300Q640 470 980 300" fill="none" stroke="#2c1c34" stroke-width="3"/>
  ${[360, 460, 560, 660, 760, 860, 940].map((x) => paperLamp(x, 386 - ((x - 640) / 340) ** 2 * 84)).join('')}
  ${[560, 622, 716].map((x, index) => person({ x, y: 660 + index * 22, height: 128 + index * 16, fill: '#1c1430', outfit: index === 1 ? 'dress' : 'coat', hat: index === 2 ? 'brim' : 'none' })).join('')}`;

/**
 * The point is the middle of the ground line, and everything is drawn upwards from it. Scaling
 * therefore leaves the feet in place: at 650 with size 1.25 the awning's top lies 152.5 higher, at
 * 497.5. The market lists its two far stalls first so that the near, larger ones can cover them.
 * Four waves of 22 make the goods 88 wide, the length that h-88 takes back; change both together.
 */
const stall = (x: number, y: number, size: number, cloth: string): Drawing => `
  <g transform="translate(${x} ${y}) scale(${size})">${glow(0, -50, 100, '#ffc873', 0.7)}
    <path d="M-62 0V-84M62 0V-84" stroke="#2c1c34" stroke-width="6"/><path d="M-60-30H60V0H-60Z" fill="#5b3440"/><path d="M-52-44q10-12 22 0t22 0t22 0t22 0v14h-88z" fill="#f0c48a"/>
    <path d="M-80-78L-58-122H58L80-78Z" fill="${cloth}"/><path d="M-40-78l8-44h18l-4 44zM8-78l-2-44h18l10 44z" fill="#fff3d6" opacity="0.8"/></g>`;

/**
 * The point lies on the string, and the lamp's centre 14 below it; with a half-height of 16 its
 * top overlaps the string by 2. The market works out the height from the string's own curve: at x
 * 940 it gives about 320.6 where the string is at 318.8. If the string is bent differently, that
 * formula has to change with it. The glow is painted first so that the lamp stays crisp on top.
 */
const paperLamp = (x: number, y: number): Drawing =>
  `${glow(x, y + 14, 60, '#ffb65c', 0.9)}<ellipse cx="${x}" cy="${y + 14}" rx="13" ry="16" fill="#ffe6ad"/>`;

/** Forty years after the last lamp went out in this street, the table is laid. */
const windowBelow = (): Drawing => `
  <rect width="1280" height="800" fill="down(#2c3f78 #14486a@16 #0d3050@55 #061328)"/>
  <path d="M0 0H1280V118Q1120 138 960 118T640 118T320 118T0 118Z" fill="down(#1b2150 #5b3d6b)"/>
  ${glow(760, 120, 420, '#ffb65c', 0.6)}
  <path d="M430 96C520 176 760 178 862 84C800 104 500 104 430 96Z" fill="${NIGHT}"/><path d="M560 150L470 330" stroke="${NIGHT}" stroke-width="8" stroke-linecap="round"/>
  <path d="M716 126L420 800H960L800 122Z" fill="down(#ffd07a33 #ffd07a00)"/>
  <path d="M0 800V520L120 400L250 500V800ZM1030 800V470L1160 360L1280 450V800Z" fill="down(#12395a #081a32)"/>
  <path d="M410 800V400L640 236L870 400V800Z" fill="down(#1a4a6a #0a2038)"/><path d="M380 420L640 230L900 420L880 434L640 262L400 434Z" fill="#0a2038"/>
  ${glow(640, 540, 330, '#a8ffe0', 0.55)}
  <path d="M510 430H770V660H510Z" fill="round(#f4ffe6 #a9e8c8@60 #4fa08c)"/>
  <path d="M556 610H724V622H556ZM576 622h8v38h-8zM696 622h8v38h-8z" fill="#12394a"/>
  <path d="M596 610q4-12 16-12t16 12zM656 610q4-12 16-12t16 12zM636 610v-34h8v34z" fill="#12394a"/><path d="M640 574c-8-10-2-16 0-26c3 10 8 16 0 26z" fill="#ffb65c"/>
  <path d="M718 660C714 590 722 552 740 546c-8-10-4-26 8-26s14 16 6 26c8 4 12 20 14 40V660Z" fill="#12394a" opacity="0.9"/>
  <path d="M510 430C566 470 552 580 528 660H510ZM770 430C724 452 716 480 712 500C740 490 760 470 770 470Z" fill="#e8fff2" opacity="0.55"/>
  <path d="M640 430V660M510 536H770" stroke="#0a2038" stroke-width="9"/><path d="M510 430H770V660H510Z" fill="none" stroke="#0a2038" stroke-width="13"/>
  ${[470, 300, 960, 880].map((x, index) => fish(x, [330, 470, 300, 560][index]!, index % 2 ? 1 : -1)).join('')}
  ${scatter(9, 46, (chance) => `<circle cx="${chance(300, 980)}" cy="${chance(180, 780)}" r="${chance(1.5, 6)}" fill="none" stroke="#c9fff0" stroke-width="1.5" opacity="${chance(0.2, 0.7)}"/>`)}`;

/**
 * Drawn with its nose at -26 and its tail at 40, so a side of 1 faces left and -1 faces right.
 * Only these two keep its length, since the number is a horizontal scale. The move is written
 * before the scale, which makes the fish flip around its own middle; the other way round, x 470
 * would become -470 and leave the sheet.
 */
const fish = (x: number, y: number, side: number): Drawing =>
  `<path transform="translate(${x} ${y}) scale(${side} 1)" d="M-26 0C-12-14 12-12 24 0L40-11V11L24 0C12 12-12 14-26 0Z" fill="#7fc4c4" opacity="0.7"/>`;

/** Pictures made for certain pages of a story, by their names. */
export const pages = new Map<string, () => Drawing>([
  ['night-ferry/1', stillWarm],
  ['night-ferry/2', towerDoor],
  ['night-ferry/market', tileMarket],
  ['night-ferry/window', windowBelow],
]);
