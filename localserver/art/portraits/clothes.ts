/*
 * Turns two colours into SVG markup for one garment at a time, in fixed coordinates around the
 * neck. The torso itself is not part of a cut: portrait first fills BODY with the cloth colour,
 * then lays the cut over body and face. Within a cut later shapes cover earlier ones, so the order
 * of the paths is part of the drawing. Fills such as across(...) are no SVG paints and have to be
 * translated before a browser gets them.
 */
import type { Drawing } from '../svg';

/** Main colour, and the colour of what shows beneath or on it. */
type Cut = (cloth: string, accent: string) => Drawing;

/**
 * Darkens what is already painted, so it has to come after the shape it shades. Where a caller
 * repeats that shape's outline, both must change together or the shadow slips off the edge.
 */
const shade = (path: string, strength = 0.22) =>
  `<path d="${path}" fill="#0a0814" opacity="${strength}"/>`;
/**
 * Fill is off because SVG would otherwise fill even an open curve. An eight-digit colour brings
 * its own opacity: 66 at the end is 102 of 255, or 0.4.
 */
const line = (path: string, colour: string, width = 4) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;

/**
 * The tail's lower edge climbs from y 508 to 500, and the fringe threads start at 508, 506 and 503
 * to follow it. Their round caps reach back 2 units and close the gap: at x 252 the edge is near
 * 504.4 and the cap begins at 504.
 */
const scarf = (colour: string): Drawing => `
  <path d="M146 336C160 366 240 366 254 336C268 350 270 376 260 390C230 414 170 414 140 390C130 376 132 350 146 336Z" fill="${colour}"/>
  <path d="M222 392L262 386L272 500L236 508Z" fill="${colour}"/>${shade('M222 392L262 386L264 410L226 416Z', 0.25)}
  ${line('M150 366Q200 396 250 366', '#0a081430', 5)}${line('M240 508v12M252 506v12M264 503v12', colour)}`;

/** The neck ends at y 350; a portrait shows the body down to about 520. */
export const cuts = {
  // The wedge goes first and the lapels overlap it: at y 400 it starts at x 183 and the lapel ends
  // at 184.5, so no body shows between them.
  coat: (cloth, accent) => `
    <path d="M170 346L200 470L230 346Z" fill="${accent}"/>
    <path d="M166 338L138 372L150 430L196 520H204L250 430L262 372L234 338L200 452Z" fill="${cloth}"/>
    ${shade('M166 338L138 372L150 430L196 520L200 452ZM234 338L262 372L250 430L204 520L200 452Z', 0.2)}
    ${line('M200 470V560', '#0a081455', 4)}<circle cx="216" cy="500" r="6" fill="${accent}"/>`,
  // Shirt front, tie and lapels meet at (200, 480), so moving one means moving all.
  suit: (cloth, accent) => `
    <path d="M168 344L200 480L232 344Z" fill="#f4efe6"/>
    <path d="M191 362H209L214 440L200 480L186 440Z" fill="${accent}"/><path d="M186 352H214L207 370H193Z" fill="${accent}"/>
    <path d="M166 336L140 374L158 400L150 412L198 520H202L250 412L242 400L260 374L234 336L200 480Z" fill="${cloth}"/>
    ${shade('M166 336L140 374L158 400L150 412L198 520L200 480ZM234 336L260 374L242 400L250 412L202 520L200 480Z', 0.26)}`,
  /** Crossed at the front, with a broad collar. */
  robe: (cloth, accent) => `
    <path d="M172 340L214 430L232 340Z" fill="#fbf6ea"/>
    <path d="M164 338L204 424L226 470L204 496L148 372Z" fill="${accent}"/>
    <path d="M236 338L252 372L168 540H122L214 430Z" fill="${accent}"/>
    ${line('M252 374L172 540M148 374L196 470', '#00000030', 4)}
    <path d="M76 484Q200 512 324 484L328 508Q200 538 72 508Z" fill="${accent}"/>
    <path d="M76 484Q200 512 324 484L328 508Q200 538 72 508Z" fill="${cloth}" opacity="0.25"/>`,
  // A quadratic curve sinks half way to its control point: the upper band starts at y 452, aims at
  // 492 and reaches 472.
  jumper: (cloth, accent) => `
    <path d="M158 348C158 330 242 330 242 348C246 378 154 378 158 348Z" fill="${cloth}"/>
    ${shade('M158 348C158 330 242 330 242 348C246 378 154 378 158 348Z', 0.25)}
    ${line('M172 346v18M186 350v20M200 352v20M214 350v20M228 346v18', '#ffffff30', 4)}
    ${line('M76 452Q200 492 324 452', accent, 12)}${line('M72 478Q200 520 328 478', accent, 5)}`,
  // The pocket is only a faint shade, so it suits any bib colour.
  apron: (cloth, accent) => `
    <path d="M166 342L200 392L234 342L250 364L200 420L150 364Z" fill="${cloth}"/>${shade('M166 342L200 392L234 342L250 364L200 420L150 364Z', 0.2)}
    <path d="M138 424H262L280 600H120Z" fill="${accent}"/><path d="M138 424L126 374L140 368L154 424ZM262 424L274 374L260 368L246 424Z" fill="${accent}"/>
    ${shade('M172 468H228V506C228 520 172 520 172 506Z', 0.14)}`,
  /** Plates edged in gold, and a knitted scarf over all that splendour. */
  armour: (cloth, accent) => `
    <path d="M128 398C170 424 230 424 272 398L264 600H136Z" fill="across(${cloth} #c4cdf0@44 ${cloth})"/>
    ${line('M200 416V560M142 452Q200 476 258 452M146 494Q200 516 254 494', '#0a081440', 4)}
    <path d="M50 478C44 400 84 366 134 374C150 404 134 450 108 478Z" fill="across(#c4cdf0 ${cloth})"/><path d="M350 478C356 400 316 366 266 374C250 404 266 450 292 478Z" fill="${cloth}"/>
    ${line('M52 474C74 486 94 484 108 474C132 448 148 408 134 378M348 474C326 486 306 484 292 474C268 448 252 408 266 378', '#f4cf72', 7)}
    ${scarf(accent)}`,
  /** With a hood that lies on the shoulders. */
  cloak: (cloth, accent) => `
    <path d="M150 350C120 352 96 376 92 404C140 430 180 420 200 452C220 420 260 430 308 404C304 376 280 352 250 350C236 390 164 390 150 350Z" fill="${cloth}"/>
    ${shade('M92 404C140 430 180 420 200 452C220 420 260 430 308 404C262 470 240 470 206 560H194C160 470 138 470 92 404Z', 0.32)}
    <circle cx="200" cy="446" r="13" fill="${accent}"/><circle cx="200" cy="446" r="6" fill="#0a081466"/>`,
  overall: (cloth, accent) => `
    <path d="M156 352C156 330 244 330 244 352L250 374C230 392 170 392 150 374Z" fill="${accent}"/>
    ${line('M200 384V560', '#0a081466', 5)}${line('M82 440C120 420 150 420 176 430M318 440C280 420 250 420 224 430', accent, 8)}
    <path d="M236 450h48v34h-48z" fill="${accent}"/><circle cx="260" cy="467" r="9" fill="${cloth}"/>`,
  /** A thick edge of fur, closed at the side. */
  fur: (cloth, accent) => `
    <path d="M150 344C132 356 120 372 118 392C140 398 156 420 170 452C182 486 176 530 170 600H224C228 530 236 470 226 430C244 410 268 398 284 392C282 372 268 356 250 344C236 384 164 384 150 344Z" fill="${accent}"/>
    ${line('M134 376q10 14 24 8M160 410q6 16 22 10M172 450q12 12 24 4M176 500q12 10 26 2M262 376q-10 14-24 8', '#0a081426', 5)}
    ${shade('M284 392C310 420 330 470 332 560H240C262 500 276 440 284 392Z', 0.2)}`,
  /** Closed up to the chin. */
  collar: (cloth, accent) => `
    <path d="M164 322C176 340 224 340 236 322L242 362C222 382 178 382 158 362Z" fill="${cloth}"/>${shade('M164 322C176 340 224 340 236 322L242 362C222 382 178 382 158 362Z', 0.2)}
    ${line('M200 378V560', '#0a081440', 4)}<g fill="${accent}"><circle cx="200" cy="372" r="9"/><circle cx="200" cy="412" r="6"/><circle cx="200" cy="446" r="6"/><circle cx="200" cy="480" r="6"/></g>`,
  // Cloth goes unused because the body already wears it; the parameter stays so that the accent
  // keeps its second place in the call.
  shirt: (_cloth, accent) => `
    <path d="M166 340L200 396L234 340L256 366L222 412L200 396L178 412L144 366Z" fill="${accent}"/>${shade('M200 396L234 340L256 366L222 412Z', 0.16)}
    ${line('M200 398V560', '#0a081433', 4)}<g fill="${accent}"><circle cx="200" cy="440" r="5"/><circle cx="200" cy="480" r="5"/></g>`,
  scarf: (_cloth, accent) => scarf(accent),
} satisfies Record<string, Cut>;

/**
 * The satisfies check holds each entry to Cut but keeps the literal keys, so a new cut joins this
 * union by itself.
 */
export type CutName = keyof typeof cuts;

/** Shoulders and arms, before anything is sewn on them. */
export const BODY =
  'M52 620C50 470 78 404 138 378C160 368 172 362 174 346H226C228 362 240 368 262 378C322 404 350 470 348 620Z';
