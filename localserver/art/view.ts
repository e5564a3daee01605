/*
 * Composes one scene of a world as SVG text from its Scenery, a seed and a frame. The seed settles
 * the moon, the landmark and its place, and then the layers are written from back to front: sky,
 * distance, floor, landmark, people, weather. Each helper returns one layer as text, or an empty
 * string where the world has no use for it. The colours have to be six-digit hex, because two
 * digits of opacity are appended to `land` in places.
 */
import { houses } from './brushes/houses';
import { ridge } from './brushes/land';
import { glow, mist, reflection } from './brushes/light';
import { person } from './brushes/people';
import { chanceOf, scatter, type Chance } from './brushes/scatter';
import { bareTree, fir } from './brushes/trees';
import { rain, snow, stars } from './brushes/weather';
import { randomAt } from './noise';
import type { Scenery } from './scenery';
import type { Drawing } from './svg';

interface Frame {
  width: number;
  height: number;
}

/** Somewhere in a world: its landmark from another side, at another hour, with other people. */
export function view(scenery: Scenery, seed: number, { width, height }: Frame): Drawing {
  const { sky, land, light, landmarks, ground, air } = scenery;
  const chance = chanceOf(seed);
  const horizon = Math.round(height * 0.64);
  // The sky reaches 40 below the horizon because the floor's edge dips up to 14 below it at the
  // sides, where a gap would show otherwise.
  const above = `width="${width}" height="${horizon + 40}"`;
  const moon = { x: width / 2 + chance(-190, 190), y: chance(120, 260), size: chance(46, 110) };
  // Needs at least one landmark: with an empty list the `!` would let undefined into the picture.
  // The pick goes by its own index 1, and onlookers uses 2.
  const landmark = landmarks[Math.floor(randomAt(seed, 1) * landmarks.length)]!;
  // A phone held upright shows only the middle of a wide picture.
  const x = width / 2 + chance(-60, 60);
  const foot = horizon + chance(20, 70);
  // From 0.66 to 1.06, so a landmark 500 units high stands 330 to 530 high.
  const size = chance(6.6, 10.6) / 10;
  // As a factor on the x scale, -1 mirrors the landmark about its foot. The same sign sends the
  // onlookers to the left for 1 and to the right for -1.
  const side = chance(0, 1) > 0.5 ? 1 : -1;
  return `
    <rect ${above} fill="down(${sky.join(' ')})"/><rect ${above} fill="${land}" opacity="${chance(0, 0.4)}"/>
    ${air === 'stars' ? stars(seed, 120, { width, bottom: horizon * 0.7 }) : ''}
    ${glow(moon.x, moon.y, moon.size * 4, light, 0.5)}
    <circle cx="${moon.x}" cy="${moon.y}" r="${moon.size}" fill="${light}" opacity="0.85"/>
    ${mist(width * 0.3, chance(160, 300), width * 0.9, 60, sky[2], 0.5)}
    ${distance(scenery, seed, width, horizon)}
    ${mist(width / 2, horizon, width * 1.2, 110, sky[2], 0.8)}
    ${floor(scenery, width, height, horizon)}
    ${ground === 'water' ? reflection(seed, { x: moon.x, y: horizon + 6, depth: height * 0.28, width: moon.size * 1.8, colour: light, strength: 0.6 }) : ''}
    <g transform="translate(${x} ${foot}) scale(${size * side} ${size})">${landmark}</g>
    ${ground === 'water' ? '' : onlookers(scenery, seed, x - side * chance(70, 150), foot + 60)}
    ${width > height ? nearby(scenery, seed, chance, { width, height }) : ''}
    ${air === 'snow' ? snow(seed, 150, { width, bottom: height }) : ''}
    ${air === 'rain' ? rain(seed, 150, { width, bottom: height }, light) : ''}
    <rect y="${height * 0.7}" width="${width}" height="${height * 0.3}" fill="down(${land}00 ${land}cc)"/>`;
}

function distance({ sky, land, far }: Scenery, seed: number, width: number, y: number): Drawing {
  const [, middle, low] = sky;
  const farthest = `down(${middle} ${low})`;
  const nearer = `down(${land}99 ${middle})`;
  if (far === 'roofs' || far === 'towers') {
    // The row goes 20 below the horizon, and the floor is painted later over whatever hangs below
    // its edge.
    const row = { width, y: y + 20, isFlat: far === 'towers' };
    const tall = row.isFlat ? 200 : 100;
    return (
      houses(seed, { ...row, tall, wide: 86, fill: farthest }) +
      houses(seed + 1, { ...row, tall: tall * 0.6, wide: 120, fill: nearer })
    );
  }
  const isSteep = far === 'summits';
  const rise = isSteep ? 150 : 50;
  const hills = { width, bottom: y + 40, isSteep, rise };
  // The farther ridge comes first and higher: for summits 120 above the horizon against 45 for the
  // nearer one, for hills 40 against 15.
  return (
    ridge(seed, { ...hills, y: y - rise * 0.8, count: 3, fill: farthest }) +
    ridge(seed + 1, { ...hills, y: y - rise * 0.3, count: 4, fill: nearer })
  );
}

function floor({ sky, land, ground }: Scenery, width: number, height: number, y: number): Drawing {
  const [, middle, low] = sky;
  if (ground === 'water') {
    return `<rect y="${y}" width="${width}" height="${height - y}" fill="down(${low} ${middle}@22 ${land})"/>`;
  }
  // Bare ground has reached the full land colour at 62 per cent of its depth, while snow reaches
  // it only at the bottom.
  const colours = ground === 'snow' ? `#f2f5fa ${middle}@50 ${land}` : `${middle} ${land}@62`;
  // The control point lies 26 above the horizon, but the curve itself passes only 7 above it in
  // the middle: with y at 512 it runs from 526 over about 505 to 522.
  const rise = `M0 ${height}V${y + 14}Q${width / 2} ${y - 26} ${width} ${y + 10}V${height}Z`;
  return `<path d="${rise}" fill="down(${colours})"/>`;
}

/** Those whom the story follows, from behind: in company, alone, or out of the picture. */
const onlookers = ({ land, folk }: Scenery, seed: number, x: number, y: number): Drawing =>
  scatter(seed, Math.floor(randomAt(seed, 2) * 3), (chance, index) => {
    const height = chance(116, 160);
    const place = Math.round(x + index * chance(52, 84));
    // A taller figure is set lower, by 29 units at a height of 116 and by 40 at 160, so that it
    // seems nearer.
    return person({ x: place, y: y + height / 4, height, fill: land, outfit: folk });
  });

/** Something dark at one edge gives the eye a place to stand. */
function nearby(
  { land, ground, far }: Scenery,
  seed: number,
  chance: Chance,
  { width, height }: Frame,
): Drawing {
  const isLeft = chance(0, 1) > 0.5;
  const x = isLeft ? 60 : width - 60;
  if (ground === 'snow') {
    // Three firs from the edge, each 90 smaller and 20 lower than the last: 430, 340 and 250.
    return [0, 70, -64]
      .map((shift, tree) => fir(x + shift, height - 40 + tree * 20, 430 - tree * 90, land))
      .join('');
  }
  if (ground === 'water' || far === 'towers') return '';
  return bareTree(seed, { x, y: height - 20, height: 620, lean: isLeft ? 8 : -8, stroke: land });
}
