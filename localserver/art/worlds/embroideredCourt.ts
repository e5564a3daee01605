/*
 * Draws a red robe with a gold phoenix as one 800 by 1200 SVG string and joins it to the colours
 * and landmark of its world. The cover stacks strings from small part drawers, and since SVG
 * paints in text order, their order in the template is the depth of the picture. Fills such as
 * down(...) are not standard SVG paint, so the text cannot go raw to a renderer. The exported
 * object holds the cover as a function to call later, but the pavilion as a string built once at
 * load, drawn around x 0 with its walls standing on y 0.
 */
import { glow, titleGround } from '../brushes/light';
import type { Scenery } from '../scenery';
import type { Drawing } from '../svg';

/**
 * Must be initialised above the export, because pavilion() already reads it while the module
 * loads.
 */
const GOLD = '#f6cf83';
const PALE = '#ffe9b8';

/**
 * Tail and wing come before the body so that it hides their roots: the plumes start at y 500 and
 * the feathers near 428 436, both inside its outline.
 */
function cover(): Drawing {
  return `
    <rect width="800" height="1200" fill="down(#4d101c #9c2c38@42 #7a1d2b@70 #3a0c15)"/>
    ${folds()}
    ${glow(400, 430, 460, '#ff9a5a', 0.4)}
    <circle cx="400" cy="430" r="286" fill="round(#b83a3c #8c2230)"/>
    <circle cx="400" cy="430" r="286" fill="none" stroke="${GOLD}" stroke-width="7" stroke-dasharray="17 6"/>
    <circle cx="400" cy="430" r="304" fill="none" stroke="${GOLD}" stroke-width="2.5" stroke-dasharray="4 10" opacity="0.8"/>
    ${tail()}${wing()}${body()}${needle()}
    ${hem()}
    ${titleGround('#24070e')}`;
}

const folds = (): Drawing =>
  [40, 190, 330, 520, 650, 770]
    .map((x, index) => {
      // Varies the width from 70 to 119 without chance, so the robe looks the same on each call:
      // index 1 gives 107, index 2 gives 94.
      const wide = 70 + ((index * 37) % 50);
      // The foot reaches 20 further left than the top, so the first fold runs from 40 to 110 above
      // and from 20 to 110 below. Both outer colour stops have alpha 00, which lets the fold fade
      // into the cloth without an edge.
      return `<path d="M${x} 0C${x - 60} 380 ${x + 70} 760 ${x - 20} 1200H${x + wide}C${x + wide + 90} 760 ${x + wide - 50} 380 ${x + wide} 0Z" fill="across(#2c0a1200 #2c0a1280@45 #ffb08a22@60 #2c0a1200)"/>`;
    })
    .join('');

/**
 * Round caps add half the width to both ends of a dash, so '9 5' at width 2.5 shows stitches of
 * 11.5 with gaps of 2.5.
 */
const stitches = (path: string, width: number, colour: string, dash: string): Drawing =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${dash}" stroke-linecap="round"/>`;

/** Three plumes that follow the ring. */
function tail(): Drawing {
  // Here x and y place the eye of the plume, 4 right of the path's end and 14 to 16 above it. Move
  // a path and its eye has to move along.
  const plumes: [path: string, x: number, y: number, size: number][] = [
    ['M446 500C500 660 330 700 226 596C168 536 156 440 186 352', 190, 336, 34],
    ['M436 500C470 620 350 650 272 566C226 514 222 440 248 388', 252, 372, 29],
    ['M426 500C440 580 366 600 316 534C290 496 290 452 306 426', 310, 412, 24],
  ];
  // The minus signs typed before a number also separate it from the one before, so size must be
  // positive; a negative one would put two signs in a row and break the path.
  return plumes
    .map(
      ([path, x, y, size]) => `
        <path d="${path}" fill="none" stroke="#c9702f" stroke-width="${size * 0.62}" stroke-linecap="round"/>
        ${stitches(path, size * 0.2, PALE, '14 6')}
        <g transform="translate(${x} ${y}) rotate(16)">
          <path d="M0 ${size}C-${size} ${size * 0.5}-${size}-${size * 0.7} 0-${size * 1.5}C${size}-${size * 0.7} ${size} ${size * 0.5} 0 ${size}Z" fill="down(${PALE} #e08a3a)"/>
          <ellipse cy="-2" rx="${size * 0.5}" ry="${size * 0.62}" fill="#1f7f7c"/><ellipse cy="2" rx="${size * 0.24}" ry="${size * 0.3}" fill="${PALE}"/>
        </g>`,
    )
    .join('');
}

/** Long feathers under short ones. The last long one is only marked with chalk. */
function wing(): Drawing {
  const feather = (turn: number, length: number, fill: string, seam: string) => `
    <g transform="translate(428 436) rotate(${turn})">
      <path d="M20 0C${length * 0.5}-${length * 0.13} ${length * 0.86}-${length * 0.12} ${length} 0C${length * 0.86} ${length * 0.08} ${length * 0.5} ${length * 0.09} 20 0Z" fill="${fill}"/>
      ${stitches(`M40 0H${length - 16}`, 2.5, seam, '9 5')}
    </g>`;
  // Turns run from -104, just left of straight up, to 8, just below level right. The middle
  // feather is the longest at 232, and the outer two shrink to 204.
  const long = Array.from({ length: 9 }, (_, index) =>
    feather(-104 + index * 14, 232 - Math.abs(index - 4) * 7, `across(#c9702f ${PALE})`, '#8c2230'),
  );
  const short = Array.from({ length: 8 }, (_, index) =>
    feather(-100 + index * 15, 128, 'across(#14585c #3fb0a2)', PALE),
  );
  // The chalk feather turns by 24, close to the 22 that a tenth long feather would get. It has
  // stitches but no fill, so the robe shows through.
  return `
    <g transform="translate(428 436) rotate(24)">${stitches('M60-4C110-28 180-26 214 0C180 18 110 20 60 6', 2.5, '#ffe9d8', '3 8')}</g>
    ${long.join('')}${short.join('')}`;
}

/**
 * The three crest dots sit within two units of the ends of the crest lines, so lines and dots must
 * be moved together.
 */
const body = (): Drawing => `
  <path d="M334 262C376 250 404 282 392 326C384 356 400 372 428 388C474 416 480 470 446 512C410 536 372 506 356 466C340 424 346 386 350 352C354 324 340 308 322 302Z" fill="down(${PALE} #eda24c@50 #c9702f)"/>
  ${stitches('M366 290C376 330 362 372 372 410C382 452 402 484 430 500M392 392C424 410 440 440 436 478', 3, '#8c2230', '10 5')}
  <path d="M336 270L282 292L332 304Z" fill="#ffd070"/><circle cx="350" cy="284" r="7" fill="#3a0c15"/>
  <path d="M352 262C350 222 326 204 304 206M364 262C372 222 356 192 336 184M374 270C396 238 390 202 374 188" fill="none" stroke="${GOLD}" stroke-width="6" stroke-linecap="round"/>
  <g fill="#3fb0a2"><circle cx="302" cy="206" r="10"/><circle cx="334" cy="183" r="10"/><circle cx="373" cy="186" r="10"/></g>`;

/**
 * The thread is painted first and its upper end disappears under the needle. Its lower end at y
 * 1020 lies beneath the hem, which is translucent and lets it show.
 */
const needle = (): Drawing => `
  <path d="M730 742C690 800 770 860 716 930C680 980 590 960 560 1020" fill="none" stroke="${PALE}" stroke-width="4"/>
  ${glow(612, 520, 70, '#fff3d0', 0.9)}
  <path d="M610 518L722 722C732 740 738 748 734 752C728 754 718 746 708 730Z" fill="across(#ffffff #d9ccc0)"/>
  <path d="M716 722L728 744" stroke="#7a1d2b" stroke-width="4" stroke-linecap="round"/>`;

/** Waves, as on every robe of the court. */
function hem(): Drawing {
  const waves: Drawing[] = [];
  for (let row = 0; row < 5; row++) {
    for (let column = 0; column < 8; column++) {
      // A step of 114 is twice the radius of 57, so discs in a row just touch, and odd rows shift
      // by half a step. Row 1, column 2 lands at 285.
      const x = column * 114 + (row % 2 ? 57 : 0);
      // Rows are 44 apart, less than the radius, so each row covers the lower part of the one
      // above and leaves only arches. This needs the rows painted from top to bottom.
      const y = 1010 + row * 44;
      waves.push(
        `<g transform="translate(${x} ${y})"><circle r="57" fill="#4a101b"/><circle r="54" fill="none" stroke="${GOLD}" stroke-width="3" stroke-dasharray="10 4"/><circle r="36" fill="none" stroke="${GOLD}" stroke-width="2.5"/><circle r="18" fill="#8c2230" stroke="${GOLD}" stroke-width="2"/></g>`,
      );
    }
  }
  // Opacity belongs on the group: set on single discs, it would let the covered parts of the rows
  // shine through.
  return `<g opacity="0.62">${waves.join('')}</g>`;
}

/** The hall where robes are worn, for the pages. */
const pavilion = (): Drawing => `
  <path d="M-230 0V-170H230V0Z" fill="down(#7a2a2a #3a0c15)"/>${glow(0, -80, 300, '#ffb35c', 0.6)}
  ${[-190, -108, -26, 56, 138].map((x) => `<path d="M${x} 0V-150H${x + 52}V0Z" fill="down(#ffdf9a #e8964a)"/><path d="M${x + 17} 0V-150M${x + 35} 0V-150M${x} -75H${x + 52}" stroke="#6b1f24" stroke-width="4"/>`).join('')}
  <path d="M-340-150C-270-160-226-196-200-250H200C226-196 270-160 340-150C300-132 270-132 230-136H-230C-270-132-300-132-340-150Z" fill="down(#4a2030 #24070e)"/>
  <path d="M-130-250V-310H130V-250Z" fill="#6b1f24"/><path d="M-216-300C-164-308-140-336-120-380H120C140-336 164-308 216-300C190-286 170-286 140-290H-140C-170-286-190-286-216-300Z" fill="down(#4a2030 #24070e)"/>
  <path d="M-340-150C-270-160-226-196-200-250M340-150C270-160 226-196 200-250M-216-300C-164-308-140-336-120-380M216-300C164-308 140-336 120-380" fill="none" stroke="${GOLD}" stroke-width="4"/>
  <path d="M-280 0H280V22H-280Z" fill="#5d2a30"/>`;

/** A phoenix in gold thread on a robe. One feather is missing, and the needle waits. */
export const embroideredCourt: Scenery = {
  sky: ['#5a1522', '#a8373f', '#d98a5c'],
  land: '#3a0c15',
  light: '#ffe2a6',
  cover,
  landmarks: [pavilion()],
  far: 'roofs',
  ground: 'land',
  folk: 'robe',
};
