/*
 * Paints a post office on a snowy ridge below a peak, as SVG text, and offers it as a Scenery. The
 * cover goes from the sky and the glowing letter over the mountains to the office, its flags and
 * the pony, and lets the snow fall in front of them. The landmark joins office, flags and pony
 * into one drawing. All three use picture coordinates, so they keep their places relative to each
 * other in both uses.
 */
import { ridge } from '../brushes/land';
import { glow, mist, smoke, titleGround } from '../brushes/light';
import { envelope } from '../brushes/smallThings';
import { snow, stars } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 6;
  return `
    <rect width="800" height="1200" fill="down(#142449 #3a5a90@34 #a98fb4@56 #f3c4b2@68)"/>
    ${stars(seed, 120, { bottom: 440 })}
    ${letter()}
    ${summit()}
    ${mist(400, 690, 1100, 130, '#f6d9d2', 0.75)}
    ${ridge(seed, { y: 760, rise: 70, count: 1.7, isSteep: true, fill: 'down(#7f9cc4 #b9c9de)' })}
    <path d="M0 1200V850C120 800 250 770 380 780C520 790 640 850 800 830V1200Z" fill="down(#f2f5fa #a9bfdd@26 #4d6c9c@66 #213a66)"/>
    <path d="M0 850C120 800 250 770 380 780C520 790 640 850 800 830C640 872 520 812 380 804C250 798 120 830 0 884Z" fill="#fffaf2"/>
    ${office()}
    ${flags()}
    ${pony()}
    <path d="M420 842C380 880 460 920 400 980C360 1020 420 1080 380 1200" fill="none" stroke="#dfe8f4" stroke-width="16" stroke-dasharray="3 24" stroke-linecap="round" opacity="0.7"/>
    ${snow(seed, 90, { bottom: 1150 })}
    ${titleGround('#182c52', 940)}`;
}

/**
 * The beam widens from a point at the upper left toward the envelope. The last two digits of its
 * colours are the opacity, from 00, invisible, to b0, about 0.69, so it fades out toward where it
 * came from.
 */
const letter = (): Drawing => `
  <path d="M20 40L486 262L474 286Z" fill="across(#fff3c900 #fff3c9b0)"/>
  ${glow(500, 284, 130, '#fff0b8', 0.95)}
  ${envelope(508, 288, 24)}`;

/**
 * Four layers over one outline: the whole range, the warm right side, the snow on the left, and
 * the bright cap. They share corners such as the peak at 384, 356, and moving one in a single
 * layer would open a seam.
 */
const summit = (): Drawing => `
  <path d="M-40 820L170 560L236 600L384 356L440 430L470 410L640 640L700 610L860 820Z" fill="down(#6f87b4 #a9b4d2)"/>
  <path d="M384 356L440 430L470 410L640 640L700 610L860 820H560L500 650L470 560L420 520Z" fill="down(#ffd2b0 #e9b0b0@50 #b5a8cc)"/>
  <path d="M384 356L236 600L270 590L300 620L350 540L372 560L400 480L430 500L440 430Z" fill="#f4f6fb" opacity="0.85"/>
  <path d="M384 356L440 430L470 410L540 504L520 520L480 470L460 500L420 440Z" fill="#fff3e0"/>`;

/**
 * The roof comes after the wall and hangs over it on both sides; the chimney comes after the roof
 * so that its foot shows on the snow.
 */
const office = (): Drawing => `
  ${glow(300, 760, 210, '#ffc873', 0.8)}
  <path d="M214 802V716H386V796Z" fill="across(#5b3830 #8a5440)"/><path d="M214 738H386M214 758H386M214 778H386" stroke="#3f2726" stroke-width="2.5" opacity="0.6"/>
  <path d="M190 724L244 652H356L410 724L396 730H204Z" fill="#fdfdfb"/><path d="M204 730H396l-4 8H208z" fill="#9db3d0"/>
  <path d="M330 664v-42h24v46z" fill="#5b3830"/><path d="M326 616h32v9h-32z" fill="#fdfdfb"/>
  ${smoke('M342 610C330 584 366 574 350 546C340 526 362 514 356 494', 20)}
  <path d="M236 744h46v32h-46z" fill="#ffe9a8"/><path d="M259 744v32M236 760h46" stroke="#5b3830" stroke-width="3.5"/>
  <path d="M318 800v-56h38v55z" fill="#3f6a8c"/><circle cx="347" cy="774" r="3" fill="#ffe9a8"/>
  <path d="M410 812v-46h6v46z" fill="#3f2726"/><path d="M396 770v-24c0-16 34-16 34 0v24z" fill="#d0402f"/><path d="M403 752h20v4h-20z" fill="#5d1a14"/><path d="M396 746c0-16 34-16 34 0c-8-6-26-6-34 0z" fill="#ffffff"/>`;

const flags = (): Drawing => {
  const colours = ['#3f7fd0', '#fff8ea', '#d8432f', '#3f9a5a', '#f2c13c'];
  const row = Array.from({ length: 13 }, (_, flag) => {
    // Place along the string, from about 0.04 to 0.94, which keeps the flags off both ends.
    const share = (flag + 0.6) / 13.4;
    const x = 356 + share * 344;
    // A straight line between the string's ends plus a sag of up to 52 in the middle. Flag 6 has a
    // share of 0.49 and lands at 525, 712, close to the string's own lowest stretch. The string is
    // a separate curve with the same ends, so a change to either must be made to both.
    const y = 640 + share * 40 + Math.sin(share * Math.PI) * 52;
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}l19 2l-2 20l-19-5z" fill="${colours[flag % 5]}"/>`;
  });
  return `<path d="M700 842V664" stroke="#3f2726" stroke-width="6"/><path d="M356 640Q530 760 700 680" fill="none" stroke="#3f2726" stroke-width="2"/>${row.join('')}`;
};

/**
 * The hooves are at y 0, so the translate alone sets the pony on the snow.
 */
const pony = (): Drawing => `
  <g transform="translate(556 838)">
    <path d="M-50 0V-34C-66-50-62-74-40-76H24C34-98 46-112 58-116L62-126L68-115C80-112 92-96 98-86C98-76 88-74 80-80L66-84C62-66 56-50 48-38L50 0H38L32-34H-22L-34-30L-36 0Z" fill="down(#8a5a3c #5b3828)"/>
    <path d="M22-78C30-104 44-120 58-120C50-108 44-90 38-70ZM-52-70C-74-66-70-36-64-24C-60-38-58-46-46-52Z" fill="#f4e3c4"/>
    <path d="M-34-84H18L24-46H-30Z" fill="#c23a2c"/><path d="M-22-58h34v30h-34z" fill="#e0b878"/><path d="M-22-58L-5-42L12-58" fill="none" stroke="#8a5a3c" stroke-width="3"/>
    <ellipse cx="0" cy="4" rx="70" ry="8" fill="#8fa8cc" opacity="0.6"/>
  </g>`;

/** The highest post office, its pony, and a letter that comes from later. */
export const snowLinePost: Scenery = {
  sky: ['#24406f', '#8a93bc', '#f3c4b2'],
  land: '#2a4470',
  light: '#fff0d0',
  cover,
  landmarks: [standing(440, 836, office() + flags() + pony(), 1.2)],
  far: 'summits',
  ground: 'snow',
  air: 'snow',
  folk: 'coat',
};
