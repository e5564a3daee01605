/*
 * Draws headgear in the same coordinates as the hair, around a crown near y 120. In portrait the
 * result comes last in the tilted group, on top of beard and front hair, so a hat simply hides
 * what it covers and no hair has to be cut away. A sitter gives one or two colours, while shadows,
 * highlights and a few details keep colours of their own.
 */
import type { Drawing } from '../svg';

/** A hat in its colour, with a band or badge in the other. */
type Hat = (felt: string, band: string) => Drawing;

/**
 * An entry may take fewer colours than Hat offers, as flat and hood do; satisfies accepts that and
 * still keeps the exact names.
 */
export const hats = {
  // Brim and shadow share their lower edge, but in the middle the brim begins at y 163.5 and the
  // shadow at 178.5, so only the front of the brim turns dark.
  brimmed: (felt, band) => `
    <path d="M140 172C138 110 156 84 178 92Q200 100 222 92C244 84 262 110 260 172Z" fill="${felt}"/>
    <path d="M139 150H261L262 172H138Z" fill="${band}"/>
    <path d="M92 186C120 156 280 156 308 186C280 196 240 188 200 188S120 196 92 186Z" fill="${felt}"/>
    <path d="M92 186C120 176 280 176 308 186C280 196 240 188 200 188S120 196 92 186Z" fill="#000" opacity="0.3"/>`,
  // The visor stays near black and the badge gold whatever colours are given.
  peaked: (felt, band) => `
    <path d="M116 146C122 96 278 96 284 146C290 166 270 174 262 176H138C130 174 110 166 116 146Z" fill="${felt}"/>
    <path d="M132 160H268V182H132Z" fill="${band}"/><path d="M130 182C160 176 240 176 270 182C262 208 138 208 130 182Z" fill="#0d0c14"/>
    <path d="M200 128l8 10l-8 14l-8-14z" fill="#f4cf72"/>`,
  flat: (felt) => `
    <path d="M122 168C112 120 160 100 206 102C260 102 296 130 286 166C270 178 150 184 122 168Z" fill="${felt}"/>
    <path d="M124 168C146 156 214 158 232 176C204 196 138 196 116 186C112 178 116 172 124 168Z" fill="${felt}"/>
    <path d="M124 168C146 156 214 158 232 176C204 196 138 196 116 186C112 178 116 172 124 168Z" fill="#000" opacity="0.25"/>`,
  // The turned-up edge comes after the crown and hides its lower rim.
  knitted: (felt, band) => `
    <path d="M130 182C120 112 160 92 200 92S280 112 270 182Z" fill="${felt}"/><circle cx="200" cy="88" r="17" fill="${band}"/>
    <path d="M124 166C150 152 250 152 276 166L274 196C250 184 150 184 126 196Z" fill="${band}"/>
    <path d="M146 160v26M168 156v27M190 154v27M212 154v27M234 156v27M256 161v26" stroke="#000" stroke-opacity="0.2" stroke-width="4"/>`,
  // The cords end at y 326, just under the chin at 316.
  straw: (felt, band) => `
    <path d="M72 196C110 132 170 84 200 76C230 84 290 132 328 196C280 178 120 178 72 196Z" fill="down(${felt} #8a6230)"/>
    <path d="M200 76L130 184M200 76L176 182M200 76L224 182M200 76L270 184" stroke="#000" stroke-opacity="0.16" stroke-width="3"/>
    <path d="M118 190C112 250 130 300 168 326M282 190C288 250 270 300 232 326" fill="none" stroke="${band}" stroke-width="4"/>`,
  /** The black gauze of an official, with its two wings. */
  official: (felt, band) => `
    <path d="M138 182C132 140 144 124 164 122C166 92 234 92 236 122C256 124 268 140 262 182C230 166 170 166 138 182Z" fill="${felt}"/>
    <path d="M140 152L52 140C44 150 46 160 54 164L140 166ZM260 152L348 140C356 150 354 160 346 164L260 166Z" fill="${felt}"/>
    <path d="M138 182C170 166 230 166 262 182L261 170C230 154 170 154 139 170Z" fill="${band}"/><circle cx="200" cy="142" r="8" fill="${band}"/>`,
  // The outline runs round the face opening, and the second path darkens a strip just inside it,
  // from y 156 to 170 at the top.
  hood: (felt) => `
    <path d="M108 352C90 190 130 92 204 90C276 92 312 190 292 352C274 340 268 330 264 312C284 210 250 158 200 156S116 210 136 312C132 330 126 340 108 352Z" fill="${felt}"/>
    <path d="M136 312C116 210 150 158 200 156S284 210 264 312C274 220 246 172 200 170S126 220 136 312Z" fill="#000" opacity="0.4"/>`,
  // The band reaches up to y 156 and so covers the lower edge of the crown at 166.
  baker: (felt, band) => `
    <path d="M136 166C96 156 104 96 150 104C160 70 240 70 250 104C296 96 304 156 264 166Z" fill="${felt}"/>
    <path d="M134 156H266V186C230 176 170 176 134 186Z" fill="${band}"/><path d="M164 150l-6-26M200 150v-34M236 150l6-26" stroke="#000" stroke-opacity="0.12" stroke-width="5" stroke-linecap="round"/>`,
  // Worn pushed up: it ends near y 208, above the eyes at 240.
  mask: (felt, band) => `
    <path d="M128 196C124 168 150 158 200 158S276 168 272 196C270 210 232 212 222 200Q200 190 178 200C168 212 130 210 128 196Z" fill="${felt}"/>
    <path d="M140 190C142 174 160 170 186 172C188 190 176 200 160 200C148 200 140 198 140 190ZM260 190C258 174 240 170 214 172C212 190 224 200 240 200C252 200 260 198 260 190Z" fill="${band}"/>
    <path d="M148 190l18-14M222 190l18-14" stroke="#fff" stroke-opacity="0.8" stroke-width="5" stroke-linecap="round"/>`,
  // The arch needs its fill off, or it would blacken the head beneath it. The pads come last and
  // cover its ends.
  headphones: (felt, band) => `
    <path d="M122 236C104 76 296 76 278 236" fill="none" stroke="${felt}" stroke-width="13"/>
    <rect x="104" y="208" width="32" height="62" rx="15" fill="${band}"/><rect x="264" y="208" width="32" height="62" rx="15" fill="${band}"/>`,
  // These too sit on the forehead, with rims ending at y 196. Strap, rims, lenses and glints have
  // to stay in this order, or the larger shapes would cover the smaller.
  goggles: (felt, band) => `
    <path d="M126 178C160 164 240 164 274 178L272 196C240 182 160 182 128 196Z" fill="${felt}"/>
    <circle cx="170" cy="172" r="24" fill="${felt}"/><circle cx="230" cy="172" r="24" fill="${felt}"/><circle cx="170" cy="172" r="16" fill="${band}"/><circle cx="230" cy="172" r="16" fill="${band}"/>
    <path d="M162 174l12-12M222 174l12-12" stroke="#fff" stroke-opacity="0.8" stroke-width="4" stroke-linecap="round"/>`,
  /** No hat: ears that somebody has forgotten to hide. */
  ears: (fur, tip) => `
    <path d="M128 166C112 110 112 66 124 44C154 60 180 96 186 128ZM272 166C288 110 288 66 276 44C246 60 220 96 214 128Z" fill="${fur}"/>
    <path d="M136 140C126 106 126 84 130 68C150 84 164 106 168 126ZM264 140C274 106 274 84 270 68C250 84 236 106 232 126Z" fill="${tip}"/>`,
} satisfies Record<string, Hat>;

export type HatName = keyof typeof hats;
