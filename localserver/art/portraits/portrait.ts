/*
 * Assembles a whole picture from shapes that the neighbouring modules supply. The order of the
 * layers decides what hides what: backdrop, back hair, body, face and glasses, clothes, beard and
 * front hair, hat, and at last whatever is held. The tilt of the head and the place of the light
 * come from the seed, not from the sitter.
 */
import { randomAt } from '../noise';
import type { Scenery } from '../scenery';
import type { Drawing } from '../svg';
import { BODY, cuts, type CutName } from './clothes';
import { face, type LookName, type skins } from './face';
import { beards, hairStyles, type BeardName, type HairName } from './hair';
import { hats, type HatName } from './hats';
import { things, type ThingName } from './things';

/** A person as a painter would note them down. */
export interface Sitter {
  skin: keyof typeof skins;
  hair: [style: HairName, colour: string];
  wears: [cut: CutName, cloth: string, accent: string];
  look?: LookName;
  isOld?: boolean;
  beard?: BeardName;
  hat?: [kind: HatName, colour: string, trim?: string];
  holds?: ThingName;
  glasses?: boolean;
  /** Shoulders, 1 for most. */
  build?: number;
}

/** A half figure before the sky of its world, lit from the right. */
export function portrait(scenery: Scenery, seed: number, sitter: Sitter): Drawing {
  const { skin, hair, wears, look = 'calm', isOld = false, beard = 'none', build = 1 } = sitter;
  const [style, hairColour] = hair;
  const [cut, cloth, accent] = wears;
  // The wider type is needed because some styles have no back, and their union would not let it be
  // read.
  const locks: { back?: Drawing; front: Drawing } = hairStyles[style];
  // A headscarf is itself painted in the hair colour, so the brows need a fixed colour or they
  // would match the cloth.
  const isHairHidden = style === 'headscarf' || style === 'none';
  // One number moves the whole head: 0.9 from randomAt gives a lean of 0.4, a tilt of 2.8 degrees
  // and a turn of 9.
  const lean = randomAt(seed, 1) - 0.5;
  const [hat, felt = '', trim = ''] = sitter.hat ?? [];
  // Hair, face and hat share this, so they tilt together about the base of the neck while the body
  // stays upright.
  const tilt = `transform="rotate(${(lean * 7).toFixed(1)} 200 330)"`;
  // The figure grows by 1.25 around (200, 250), which lands at (200, 268); the body's lower edge
  // at 620 falls at 730.5, well below the backdrop's 600.
  return `
    ${backdrop(scenery, seed)}
    <g filter="url(#rim)" transform="translate(200 268) scale(1.25) translate(-200 -250)">
      <g ${tilt} fill="${hairColour}">${locks.back ?? ''}</g>
      <g transform="translate(200 0) scale(${build} 1) translate(-200 0)">
        <path d="${BODY}" fill="${cloth}"/><path d="M200 346H226C228 362 240 368 262 378C322 404 350 470 348 620H236C262 520 240 420 200 346Z" fill="#0a0814" opacity="0.2"/>
      </g>
      <g ${tilt}>
        ${face({ skin, look, isOld, turn: Math.round(lean * 22), brow: isHairHidden ? '#3a2428' : hairColour })}
        ${sitter.glasses ? GLASSES : ''}
      </g>
      ${cuts[cut](cloth, accent)}
      <g ${tilt}><g fill="${hairColour}">${beards[beard]}${locks.front}</g>${hat ? hats[hat](felt, trim) : ''}</g>
      ${sitter.holds ? `<g transform="translate(286 446)">${things[sitter.holds]}</g>` : ''}
    </g>`;
}

const GLASSES =
  '<g fill="#ffffff26" stroke="#2a1a20" stroke-width="4.5"><circle cx="174" cy="240" r="21"/><circle cx="228" cy="240" r="21"/><path d="M195 238q6-6 12 0M153 236l-14-4M249 236l14-4" fill="none"/></g>';

/**
 * Defines the rim filter that the figure refers to, so both have to be in the same markup. The 00
 * added to land means fully transparent only if land is a six-digit hex colour.
 */
export function backdrop({ sky, land, light }: Scenery, seed: number): Drawing {
  const x = 130 + 140 * randomAt(seed, 2);
  const y = 150 + 70 * randomAt(seed, 3);
  return `
    <filter id="rim" x="0" y="0" width="1" height="1"><feFlood flood-color="${light}"/><feComposite in2="SourceAlpha" operator="in"/><feOffset dx="4" dy="-2"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>
    <rect width="400" height="600" fill="down(${sky.join(' ')})"/>
    <circle cx="${x}" cy="${y}" r="128" fill="${light}" opacity="0.32"/><circle cx="${x}" cy="${y}" r="290" fill="glow(${light})" opacity="0.6"/>
    <rect y="360" width="400" height="240" fill="down(${land}00 ${land})"/>`;
}
