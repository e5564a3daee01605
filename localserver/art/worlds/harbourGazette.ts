/*
 * Paints a rainy quay at night in newsprint colours: a liner seen bow on, a street lamp, a man in
 * its light and newspapers blowing past. The cover works from back to front, with harbour and ship
 * first, then the quay, the lamp and the figure, and finally paper, rain and title ground over
 * everything. One seed drives the reflection, the papers and the rain. The liner is also built at
 * load as the landmark.
 */
import { glow, mist, reflection, titleGround } from '../brushes/light';
import { person } from '../brushes/people';
import { scatter } from '../brushes/scatter';
import { rain } from '../brushes/weather';
import { standing, type Scenery } from '../scenery';
import type { Drawing } from '../svg';

function cover(): Drawing {
  const seed = 11;
  // The quay begins at 896 and so overlaps the hull, which ends at 900, leaving no seam. The man's
  // shadow falls down to the left, away from the lamp at x 604, and is painted before him so that
  // his feet cover its start.
  return `
    <rect width="800" height="1200" fill="down(#2b2a2c #6f6456@42 #c2a67a@70 #a58a62)"/>
    ${mist(400, 700, 1200, 500, '#f0d9a6', 0.5)}
    <path d="M0 900V640h60v-70h44v70h50V540h30v100h60v260zM800 900V660h-70v-90h-40v90h-70v240z" fill="#6e6250" opacity="0.7"/>
    ${liner()}
    <path d="M0 896H800V1200H0Z" fill="down(#4b4438 #191817)"/>
    ${mist(400, 900, 1000, 60, '#e8cf9c', 0.5)}
    ${lamp()}
    ${reflection(seed, { x: 566, y: 930, depth: 220, width: 130, colour: '#ffe0a0', strength: 0.6 })}
    <path d="M512 1010L330 1112L372 1124L530 1014Z" fill="#0d0d0e" opacity="0.65"/>
    ${person({ x: 520, y: 1012, height: 205, fill: '#121214', outfit: 'coat', hat: 'brim', holding: '<path d="M12-78L19-71L24-44" stroke="#ffdf9e" stroke-width="1.4" fill="none"/>' })}
    ${papers(seed)}
    ${rain(seed, 150, { bottom: 1100 }, '#fff0cc')}
    ${titleGround('#111112', 960)}`;
}

/** Seen from the quay, right under the bow. */
const liner = (): Drawing => `
  <path d="M400 210C300 216 196 230 96 262C150 420 208 640 262 900H538C592 640 650 420 704 262C604 230 500 216 400 210Z" fill="across(#121315 #2c2d31@49 #55524c@51 #1d1e21)"/>
  <path d="M400 210C300 216 196 230 96 262L106 292C210 258 306 246 400 242C494 246 590 258 694 292L704 262C604 230 500 216 400 210Z" fill="across(#8f8470 #f4e6c4@50 #b3a482)"/>
  <path d="M245 820C300 812 350 808 400 808S500 812 555 820L538 900H262Z" fill="across(#6e1f1a #a8372a@50 #c9513a@52 #7d2822)"/>
  <path d="M400 210V900" stroke="#f4e6c4" stroke-width="3" opacity="0.7"/>
  <path d="M300 212V150H500V212L400 206Z" fill="#8f8470"/><path d="M318 164h24v18h-24zM358 164h24v18h-24zM418 164h24v18h-24zM458 164h24v18h-24z" fill="#ffe6a8"/>
  <path d="M340 150V66C360 58 440 58 460 66V150Z" fill="across(#7a2620 #c04a34@55 #8a2d25)"/><path d="M340 66C360 58 440 58 460 66V84C440 76 360 76 340 84Z" fill="#17171a"/>
  ${mist(540, 50, 420, 70, '#3a3636', 0.8)}
  ${anchor(272, 1)}${anchor(528, -1)}`;

/**
 * Transforms apply from right to left, so the tilt comes first and the mirroring second, which
 * makes the two anchors lean in opposite ways. With the order swapped, both would lean the same
 * way. Their places, 272 and 528, lie 128 to either side of the bow line at 400.
 */
const anchor = (x: number, side: number): Drawing => `
  <g transform="translate(${x} 420) scale(${side} 1) rotate(-7)" stroke="#0a0a0b" stroke-width="9" fill="none" stroke-linecap="round">
    <circle r="15" cy="-20" fill="#0a0a0b"/><path d="M0-14V52M-22 4H22M-32 30C-26 56 26 56 32 30"/></g>`;

/**
 * The cone of light goes down first, behind post and shade, and fades from alpha b0, about 69
 * percent, to nothing at y 1000. Shade and bulb follow the glow so that they stand out against it.
 */
const lamp = (): Drawing => `
  <path d="M604 690L430 1000H760Z" fill="down(#ffe6a8b0 #ffe6a800)"/>
  <path d="M650 1004V640C650 616 604 616 604 650" fill="none" stroke="#141416" stroke-width="9"/>
  <path d="M636 1004h28l8 14h-44z" fill="#141416"/>
  ${glow(604, 680, 170, '#ffe09a', 0.95)}
  <path d="M582 668C582 644 626 644 626 668Z" fill="#141416"/><ellipse cx="604" cy="672" rx="18" ry="9" fill="#fffbe6"/>`;

/** Set in columns, with a picture: newspapers, whatever they say. */
const papers = (seed: number): Drawing =>
  scatter(seed, 7, (chance, index) => {
    // Places and sizes are fixed; only turn and slant come from chance. The table needs a row for
    // each of the 7 sheets scattered: with a count of 8, index 7 would find undefined and the
    // destructuring would throw, which the assertion hides from the type checker.
    const [x, y, size] = [
      [236, 986, 1.15],
      [300, 850, 0.8],
      [180, 748, 0.62],
      [330, 706, 0.5],
      [236, 600, 0.4],
      [660, 560, 0.34],
      [700, 1060, 0.9],
    ][index]!;
    // Each entry draws one line in both columns, from -26 to -4 and from 4 to 26. Both start with
    // an absolute M, so the entries can be joined without a separator.
    const lines = [-22, -14, -6, 2, 10, 18, 26].map((line) => `M-26 ${line}h22M4 ${line}h22`);
    // The grey picture is painted after the text and covers the right column from -24 to 0, which
    // hides its first three lines. Moving it earlier would run text across it.
    return `<g transform="translate(${x} ${y}) rotate(${chance(-48, 48)}) skewX(${chance(-18, 18)}) scale(${size})">
      <path d="M-34-46Q0-54 34-46Q40 0 34 46Q0 38-34 46Q-28 0-34-46Z" fill="down(#fff6df #d9c49a)"/>
      <path d="M-26-36H26" stroke="#2b2a2c" stroke-width="7"/><path d="${lines.join('')}" stroke="#6f6456" stroke-width="2.4"/>
      <path d="M4-24h22v24H4z" fill="#8f8470"/></g>`;
  });

/** A liner, a lamp, tomorrow's paper, and a man who is said to be dead. */
export const harbourGazette: Scenery = {
  sky: ['#2b2a2c', '#6f6456', '#c2a67a'],
  land: '#17171a',
  light: '#ffe0a3',
  cover,
  landmarks: [standing(400, 900, liner(), 0.66)],
  far: 'towers',
  ground: 'water',
  air: 'rain',
  folk: 'coat',
};
