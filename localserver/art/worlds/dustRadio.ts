/*
 * Draws a radio mast with rings of waves, a small studio and a line of walkers in a dust storm for
 * the cover. Waves, mast and studio also make up the landmark, which is built once at load. These
 * three share the cover's coordinates, with the mast's axis at x = 400, so they keep their places
 * to one another when `standing` moves and shrinks them together.
 */
import { ridge } from '../brushes/land';
import { glow, mist, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 6;
  // The front ridge comes after the mast, so that it can cover its feet, and before the studio and
  // the walkers, who stand on it. The streaks of dust blow in front of them all.
  return `
    <rect width="800" height="1200" fill="down(#7a3b1c #c2713a@36 #efb978@62 #d99a5c)"/>
    ${glow(400, 430, 460, '#ffe3a8', 0.6)}
    <circle cx="400" cy="430" r="206" fill="down(#fff3cf #ffd28a)"/>
    ${waves()}
    ${mist(220, 560, 900, 90, '#d98f4f', 0.7)}${mist(640, 470, 700, 60, '#e0a05f', 0.6)}
    ${ridge(seed, { y: 760, rise: 50, count: 2.2, fill: 'down(#c17a42 #a85f30)' })}
    ${mist(400, 790, 1200, 130, '#f0bd80', 0.7)}
    ${mast()}
    ${ridge(seed + 6, { y: 905, rise: 34, count: 1.4, fill: 'down(#7c3f1e #35170b)' })}
    ${studio()}
    ${walkers(seed)}
    ${scatter(seed, 46, (chance) => `<path d="M${chance(-40, 780)} ${chance(120, 960)}q${chance(30, 90)} ${chance(-8, 6)} ${chance(80, 190)} ${chance(-4, 4)}" stroke="#ffe0ae" stroke-width="${chance(0.8, 2.6)}" opacity="${chance(0.12, 0.4)}" fill="none"/>`)}
    ${titleGround('#2a1108', 930)}`;
}

/**
 * The rings share the centre (400, 268), the tip of the mast. They thin from 6 to 2.5 and fade
 * from 0.62 to 0.17; an eighth ring would come out below zero.
 */
const waves = (): Drawing =>
  [70, 122, 178, 238, 302, 370]
    .map(
      (radius, ring) =>
        `<circle cx="400" cy="268" r="${radius}" fill="none" stroke="#8f4420" stroke-width="${6 - ring * 0.7}" opacity="${0.62 - ring * 0.09}"/>`,
    )
    .join('');

function mast(): Drawing {
  const braces = Array.from({ length: 13 }, (_, brace) => {
    const y = 330 + brace * 46;
    const half = 5 + (brace / 13) * 40;
    // The half width at the next rung, where the diagonals end. It follows the legs, which spread
    // from 5 at y = 330 to 46 at y = 930: brace 6 starts at y = 606 with about 23.5, close to the
    // leg there.
    const next = 5 + ((brace + 1) / 13) * 40;
    return `M${400 - half} ${y}H${400 + half}L${400 - next} ${y + 46}M${400 - half} ${y}L${400 + next} ${y + 46}`;
  });
  return `
    <path d="M400 268V330M395 330L354 930M405 330L446 930" stroke="#2e1409" stroke-width="8" fill="none" stroke-linecap="round"/>
    <path d="${braces.join('')}" stroke="#2e1409" stroke-width="3.5" fill="none"/>
    <path d="M400 350L60 905M400 350L740 905M400 520L150 905M400 520L650 905" stroke="#2e1409" stroke-width="1.8" opacity="0.7"/>
    ${glow(400, 262, 80, '#ff4f2a', 0.95)}<circle cx="400" cy="262" r="11" fill="#ffd9c0"/>`;
}

/**
 * The figure is painted after the lit window and ends at its lower edge, 894, so it shows as a
 * dark shape against the light.
 */
const studio = (): Drawing => `
  <path d="M470 920V838H640V924Z" fill="across(#4a2311 #2a1108)"/><path d="M458 828H652V842H458Z" fill="#2a1108"/>
  <path d="M600 828v-40h10v40z" fill="#2a1108"/><path d="M596 786a18 14 0 0 1 26-8l-10 12z" fill="#2a1108"/>
  ${glow(524, 876, 110, '#ffcf70', 0.9)}
  <rect x="496" y="856" width="58" height="38" fill="#ffe9ae"/><path d="M525 856v38" stroke="#4a2311" stroke-width="4"/>
  <path d="M508 894c0-14 4-18 9-20c-4-10 12-10 9 0c6 2 9 8 9 20z" fill="#4a2311"/>
  <path d="M588 924v-56h30v56z" fill="#1d0b05"/>`;

/**
 * They climb from (52, 936) to about (322, 920) and so stop short of the mast's left foot at 354.
 * The remainders mix the clothes: cloaks for 1, 4, 7 and 10, brims for 0, 4 and 8.
 */
const walkers = (seed: number): Drawing =>
  scatter(seed, 11, (chance, index) =>
    person({
      x: 52 + index * 27,
      y: 936 - index * 1.6 + chance(-3, 3),
      height: chance(42, 58),
      fill: '#1d0b05',
      outfit: index % 3 === 1 ? 'cloak' : 'coat',
      hat: index % 4 === 0 ? 'brim' : 'none',
    }),
  );

/** One mast on the air in the dust, and eleven people who have heard it. */
export const dustRadio: Scenery = {
  sky: ['#7a3b1c', '#c2713a', '#efc488'],
  land: '#43230f',
  light: '#fff0c4',
  cover,
  landmarks: [standing(440, 922, waves() + mast() + studio(), 0.8)],
  far: 'hills',
  ground: 'land',
  folk: 'cloak',
};
