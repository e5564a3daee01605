/*
 * Supplies hair and beards as SVG shapes that mostly carry no fill, since portrait wraps them in a
 * group filled with the hair colour. A style can have two layers because other things lie between
 * them: portrait paints the back before body, face and clothes, and the front after them, beneath
 * the hat. Ornaments such as pins and bands name their own colours and so ignore the hair colour.
 */
import type { Drawing } from '../svg';

interface HairStyle {
  /** What falls behind neck and shoulders. */
  back?: Drawing;
  front: Drawing;
}

/**
 * A cap with an opening for the face: the outline climbs over the crown at y 118 and returns along
 * the hairline at y 172. Several styles build on it, so a change here moves them all.
 */
const SMOOTH =
  'M131 240C118 158 154 118 200 118S282 158 269 240C264 200 240 172 200 172S136 200 131 240Z';
/**
 * The inner edge rises to a point at (218, 152), the parting. The strands of bob and long start
 * from that same point and have to move with it.
 */
const PARTED =
  'M130 244C116 160 152 116 204 116C256 118 284 162 270 244C264 206 246 178 218 152C196 184 148 200 130 244Z';
/**
 * Sets no fill, so that the shape takes the hair colour from the group around it. Extra attributes
 * go in as they stand; receding uses them to thin out the crown.
 */
const path = (outline: string, more = '') => `<path d="${outline}" ${more}/>`;
/**
 * Black at 0.22 opacity darkens whatever hair colour lies beneath, so a strand has to be joined on
 * after the shape it crosses.
 */
const strand = (line: string, width = 3) =>
  `<path d="${line}" fill="none" stroke="#000" stroke-opacity="0.22" stroke-width="${width}" stroke-linecap="round"/>`;

/** Drawn around a head whose crown is at y 120, hairline at 175 and chin at 316. */
export const hairStyles = {
  none: { front: '' },
  swept: {
    front: path(
      'M128 240C116 150 158 114 206 116C258 116 288 160 270 244C264 214 250 190 226 174C196 196 156 190 142 204C136 214 131 226 128 240Z',
    ),
  },
  cropped: {
    front: path(
      'M131 232C120 158 152 120 200 118S280 158 269 232L260 198Q246 172 226 178Q200 164 174 178Q152 174 140 198Z',
    ),
  },
  tousled: {
    front: path(
      'M128 240C110 196 120 150 138 142C138 122 164 110 178 118C194 100 226 104 234 116C258 110 276 132 272 148C290 170 282 214 270 244L262 206L250 184L236 194L222 172L204 190L184 170L168 194L152 184L142 208Z',
    ),
  },
  receding: {
    front:
      path(
        'M131 244C120 190 134 150 158 134C146 160 144 190 142 212ZM269 244C280 190 266 150 242 134C254 160 256 190 258 212Z',
      ) + path('M158 134C176 120 224 120 242 134C222 130 178 130 158 134Z', 'opacity="0.6"'),
  },
  bob: {
    back: path(
      'M112 210C104 130 158 102 202 104C250 104 296 132 288 212L292 306C282 330 250 322 240 306H160C150 324 118 330 108 306Z',
    ),
    front: path(PARTED) + strand('M218 152C206 136 176 128 156 140'),
  },
  fringe: {
    back: path(
      'M114 210C106 130 158 104 200 104S294 130 286 210L288 288C276 306 250 304 240 290H160C150 304 124 306 112 288Z',
    ),
    front:
      path('M129 250C116 160 152 114 200 114S284 160 271 250L262 204Q232 210 200 206T138 204Z') +
      strand('M178 206l4-50M206 206l-2-54M232 206l-8-48'),
  },
  long: {
    back: path(
      'M112 210C104 128 158 100 202 102C252 102 298 130 288 212C290 300 312 360 300 440H100C88 360 110 300 112 210Z',
    ),
    front:
      path(PARTED) + strand('M218 152C236 170 256 196 264 226M218 152C190 176 150 196 136 230'),
  },
  wavy: {
    back: path(
      'M110 216C92 140 150 98 202 100C256 98 310 140 292 216C312 250 286 280 304 316C320 350 296 384 280 392H120C100 384 82 350 98 316C114 280 90 250 110 216Z',
    ),
    front: path(
      'M128 252C108 214 124 168 144 146C170 110 240 108 262 148C284 176 288 222 272 252C272 214 252 190 230 166C206 152 180 168 164 186C146 200 134 226 128 252Z',
    ),
  },
  bun: {
    back: '<ellipse cx="200" cy="106" rx="38" ry="30"/>',
    front:
      path(SMOOTH) +
      strand('M172 122C156 140 146 166 142 194M200 118V168M228 122C244 140 254 166 258 194') +
      strand('M172 96C190 86 212 86 228 98'),
  },
  knot: {
    back: path('M178 126C170 96 184 78 200 78S230 96 222 126Z'),
    front:
      path(SMOOTH) +
      strand('M180 122C164 140 152 164 146 190M220 122C236 140 248 164 254 190') +
      '<path d="M160 108H240" stroke="#e8c77a" stroke-width="6" stroke-linecap="round"/>',
  },
  /** A knot on top, and the rest loose over the back. */
  flowing: {
    back:
      path('M178 126C170 92 184 74 200 74S230 92 222 126Z') +
      path(
        'M116 206C108 130 160 108 200 108S292 130 284 206C290 300 318 370 306 460H94C82 370 110 300 116 206Z',
      ),
    front:
      path(
        'M130 262C112 160 152 116 200 116S288 160 270 262C268 214 244 178 200 168C156 178 132 214 130 262Z',
      ) + '<path d="M166 104H234" stroke="#dfe9f2" stroke-width="6" stroke-linecap="round"/>',
  },
  /** Two high loops with pins, as at court. */
  palace: {
    back:
      '<ellipse cx="152" cy="104" rx="40" ry="30" transform="rotate(-32 152 104)"/><ellipse cx="248" cy="104" rx="40" ry="30" transform="rotate(32 248 104)"/><ellipse cx="200" cy="92" rx="30" ry="34"/>' +
      path(
        'M122 220C118 300 130 330 120 400H146L150 240ZM278 220C282 300 270 330 280 400H254L250 240Z',
      ),
    front:
      path(SMOOTH) +
      '<g fill="#f4cf72"><path d="M200 128l9 12l15 2l-11 11l3 15l-16-8l-16 8l3-15l-11-11l15-2z"/><circle cx="128" cy="122" r="8"/><circle cx="272" cy="122" r="8"/></g><path d="M128 122L116 190M272 122L284 190" stroke="#f4cf72" stroke-width="3" stroke-dasharray="2 8" stroke-linecap="round"/>',
  },
  ponytail: {
    back: path(
      'M210 120C250 70 312 92 312 160C312 230 290 270 306 330C270 310 262 260 268 210C272 170 250 140 210 140Z',
    ),
    front:
      path(SMOOTH) + strand('M150 176C170 140 200 126 228 122M176 172C196 146 220 132 244 130'),
  },
  braids: {
    back: path('M116 210C108 132 160 106 200 106S292 132 284 210L276 270H124Z'),
    front:
      path(
        'M129 248C116 160 152 114 200 114S284 160 271 248C264 206 240 180 200 152C160 180 136 206 129 248Z',
      ) +
      [0, 1, 2, 3, 4, 5]
        .map((part) => {
          // Steps of 30 are less than the height of 38 that ry 19 gives, so neighbouring links
          // overlap by 8. The six centres run from y 276 to 426, and the strands added afterwards
          // mark the first four joins, at 290, 320, 350 and 380.
          const y = 276 + part * 30;
          // The links taper from 17 for the first to 11 for the sixth, which is 17 - 5 * 1.2.
          const size = 17 - part * 1.2;
          // The braids mirror each other about x 200 and drift apart: 122 and 278 at the top, 112
          // and 288 at the end.
          return `<ellipse cx="${122 - part * 2}" cy="${y}" rx="${size}" ry="19"/><ellipse cx="${278 + part * 2}" cy="${y}" rx="${size}" ry="19"/>`;
        })
        .join('') +
      strand(
        'M110 290h24M108 320h24M106 350h22M104 380h22M266 290h24M268 320h24M272 350h22M274 380h22',
      ),
  },
  coils: {
    back: '<circle cx="200" cy="186" r="98"/>' + ring(98, 15, 24),
    front: path(
      'M130 236C118 170 150 122 200 122S282 170 270 236C266 206 252 184 236 180C224 168 212 176 200 168C188 176 176 168 164 180C148 184 134 206 130 236Z',
    ),
  },
  shortCoils: {
    back: ring(72, 17, 13),
    front: path(
      'M130 232C116 160 150 116 200 114S284 160 270 232C266 204 256 188 244 184C232 172 216 180 200 172C184 180 168 172 156 184C144 188 134 204 130 232Z',
    ),
  },
  headscarf: {
    back: path(
      'M112 240C100 140 150 102 200 102S300 140 288 240C286 320 270 350 256 366H144C130 350 114 320 112 240Z',
    ),
    front:
      path(
        'M128 262C112 164 150 112 200 112S288 164 272 262C274 216 246 184 200 178C154 184 126 216 128 262Z',
      ) + strand('M140 150C170 136 230 136 260 150', 4),
  },
} satisfies Record<string, HairStyle>;

export type HairName = keyof typeof hairStyles;

/** Curls around the crown. */
function ring(radius: number, size: number, count: number): Drawing {
  // The table above calls this while the module loads, which works because function declarations
  // are hoisted; as a const arrow function it would throw. A count of 1 would divide 0 by 0 and
  // yield NaN.
  return Array.from({ length: count }, (_, index) => {
    // The angle runs from 0.85π to 2.15π, 234 degrees. As y grows downwards, 1.5π is the top, so
    // the curls go from the left over the crown to the right and leave the bottom open. Dividing
    // by count - 1 puts a curl on both ends.
    const turn = Math.PI + (index / (count - 1)) * Math.PI * 1.3 - Math.PI * 0.15;
    const x = 200 + Math.cos(turn) * radius;
    const y = 188 + Math.sin(turn) * radius;
    // With a radius of 72 and 13 curls, the first lands at (136, 221), the seventh at (200, 116)
    // and the last at (264, 221).
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${size}"/>`;
  }).join('');
}

/** Drawn over the lower half of the face. */
export const beards = {
  none: '',
  stubble: `<path d="M139 246C140 282 160 306 176 312C190 318 210 318 224 312C240 306 260 282 261 246C254 268 240 278 222 276Q200 268 178 276C160 278 146 268 139 246Z" opacity="0.3"/>`,
  moustache: `<path d="M164 288C176 270 192 270 200 277C208 270 224 270 236 288C222 290 210 288 200 284C190 288 178 290 164 288Z"/>`,
  goatee: `<path d="M174 284C184 274 194 274 200 278C206 274 216 274 226 284C224 300 222 330 200 344C178 330 176 300 174 284Z"/><path d="M188 294Q200 299 212 294" stroke="#a5584a" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  full: `<path d="M134 236C132 290 152 346 200 348S268 290 266 236C258 262 242 272 224 272Q200 264 176 272C158 272 142 262 134 236Z"/><path d="M186 291Q200 297 214 291" stroke="#a5584a" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  long: `<path d="M136 240C132 290 146 330 158 380C170 430 190 470 202 486C214 466 232 430 242 380C254 330 268 290 264 240C256 262 242 272 224 272Q200 262 176 272C158 272 144 262 136 240Z"/><path d="M186 291Q200 297 214 291" stroke="#a5584a" stroke-width="5" fill="none" stroke-linecap="round"/><path d="M176 320C180 370 190 410 200 440M222 320C220 370 212 400 206 420" stroke="#000" stroke-opacity="0.14" stroke-width="4" fill="none"/>`,
};

/**
 * Goatee, full and long cover the mouth that face has drawn near y 290, and so bring one of their
 * own in a fixed colour. Beards go before the front hair, which lies over them where they meet.
 */
export type BeardName = keyof typeof beards;
