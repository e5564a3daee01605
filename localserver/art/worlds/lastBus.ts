/*
 * Paints a bus that has stopped on a foggy road at night, facing the viewer, with its passengers
 * as silhouettes in a bright windscreen. The cover builds sky, trees, mist and road first, sets
 * the bus on the road, then adds reflections, shadows, a lone figure and rain. The bus calls for
 * its riders halfway through its own layers, so they end up behind the glare. The finished bus is
 * also the landmark, built once at load.
 */
import { glow, mist, reflection, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { bareTree } from '../brushes/trees';
import { rain } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  // Neighbouring values go to the second tree and the second reflection, so that the paired shapes
  // need not come out as twins.
  const seed = 7;
  // The reflections start at y 868, where the wheels end, close to the headlights' x of 258 and
  // 542. Two shadows leave the one figure's feet, near 398 and 402, and the figure is painted over
  // the point where they part.
  return `
    <rect width="800" height="1200" fill="down(#05080a #12201f@34 #3c5a4c@62 #15221f@74 #06090a)"/>
    ${mist(400, 560, 1200, 620, '#8fbf9a', 0.4)}
    ${bareTree(seed, { x: 96, y: 850, height: 760, lean: 6, stroke: '#0b1413' })}
    ${bareTree(seed + 4, { x: 716, y: 850, height: 700, lean: -8, stroke: '#0b1413' })}
    ${mist(400, 800, 1300, 200, '#9fc9a4', 0.45)}
    <path d="M300 850H500L820 1200H-20Z" fill="down(#22332f #070b0b)"/>
    <path d="M396 870h8l6 60h-20zM386 965h28l10 110h-48z" fill="#c9e0b0" opacity="0.22"/>
    ${bus()}
    ${reflection(seed, { x: 262, y: 868, depth: 240, width: 90, colour: '#f3ffd2', strength: 0.55 })}
    ${reflection(seed + 1, { x: 538, y: 868, depth: 240, width: 90, colour: '#f3ffd2', strength: 0.55 })}
    <path d="M398 1000L300 1200H372L404 1000ZM402 1000L470 1200H532L408 1000Z" fill="#020404" opacity="0.7"/>
    ${person({ x: 402, y: 1004, height: 176, fill: '#050808', outfit: 'coat' })}
    ${rain(seed, 130, { bottom: 1000 }, '#d9f5d0')}
    ${titleGround('#050808', 960)}`;
}

/**
 * Riders go in after the lit glass and before the centre pillar and the glare, which is what
 * places them inside. The headlight glows come after the bodywork, or it would cover them, and the
 * white discs come last to keep a sharp edge.
 */
const bus = (): Drawing => `
  ${glow(400, 520, 400, '#c9f59a', 0.4)}
  <path d="M196 836V420C196 372 220 350 262 346H538C580 350 604 372 604 420V836Z" fill="down(#3a5c4f #1a2c28)"/>
  <path d="M196 640H604V836H196Z" fill="down(#25403a #101c1a)"/>
  <path d="M196 640H604v10H196z" fill="#7fa890" opacity="0.5"/>
  <path d="M286 362H514V398H286Z" fill="#0c1514"/><path d="M300 370H500V390H300Z" fill="across(#e8ffb0 #b9e87a)" opacity="0.9"/>
  <path d="M222 424C222 414 230 410 240 410H560C570 410 578 414 578 424V622H222Z" fill="down(#f0ffc4 #b4dd86@55 #6f9a60)"/>
  ${riders()}
  <path d="M400 410V622" stroke="#1a2c28" stroke-width="9"/>
  <path d="M222 424C222 414 230 410 240 410H300L222 560Z" fill="#ffffff" opacity="0.16"/>
  <path d="M196 470h-30v84h18v-66h12zM604 470h30v84h-18v-66h-12z" fill="#0f1a18"/>
  <path d="M300 690H500V704H300ZM300 716H500V730H300Z" fill="#0c1514"/>
  <path d="M350 760H450V788H350Z" fill="#cfe0b0" opacity="0.75"/>
  <path d="M184 806H616V842H184Z" fill="#0c1514"/><path d="M214 842h66v26h-66zM520 842h66v26h-66z" fill="#050808"/>
  ${glow(258, 726, 190, '#f4ffcf', 0.95)}${glow(542, 726, 190, '#f4ffcf', 0.95)}
  <circle cx="258" cy="726" r="27" fill="#fdffee"/><circle cx="542" cy="726" r="27" fill="#fdffee"/>`;

/** All heads in the same place, and one hand that waves. The driver has a cap and no face. */
function riders(): Drawing {
  // The outline runs from -34 at the crown to 60 at the chest, with the origin inside the head. At
  // 0.62 it is about 58 tall, at the driver's 1.3 about 122.
  const head = (x: number, y: number, size: number, fill: string) =>
    `<path transform="translate(${x} ${y}) scale(${size})" d="M0-34C12-34 17-24 16-12C15-2 10 5 8 8V14C24 18 34 26 36 60H-36C-34 26-24 18-8 14V8C-10 5-15-2-16-12C-17-24-12-34 0-34Z" fill="${fill}"/>`;
  // The farthest row takes a green close to the glass, and the nearer figures get darker in steps,
  // so colour tells their distance.
  const far = [258, 318, 366, 436, 484, 544].map((x) => head(x, 520, 0.62, '#7ea468'));
  // Larger and lower than the far row, and joined after it, so these heads overlap the ones
  // behind.
  const near = [430, 488, 548].map((x) => head(x, 566, 0.95, '#36523c'));
  // The raised arm has the same fill as the near row and melts into it as part of a passenger. Cap
  // and steering wheel follow the driver's head because they lie over it.
  return `${far.join('')}${near.join('')}
    <path d="M520 622C508 590 508 560 512 536c-8-8-8-22-4-30l5 12l0-20l6 0l2 18l4-17l6 2l-1 18l6-11l4 3c-1 16-6 26-12 32c4 22 12 40 22 52z" fill="#36523c"/>
    ${head(308, 560, 1.3, '#101c1a')}
    <path d="M280 520C280 496 336 496 336 520L344 528H272Z" fill="#0a1211"/>
    <path d="M262 622a48 30 0 0 1 96 0" fill="none" stroke="#0a1211" stroke-width="8"/>`;
}

/** The bus has stopped. Everybody on board is looking at you, and your shadow is not alone. */
export const lastBus: Scenery = {
  sky: ['#0a0f10', '#1f3230', '#4f7058'],
  land: '#07090c',
  light: '#d7ff9e',
  cover,
  landmarks: [standing(400, 866, bus())],
  far: 'towers',
  ground: 'land',
  air: 'rain',
  folk: 'coat',
};
