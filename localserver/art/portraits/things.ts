/*
 * Holds a table of hand-held props as fragments of SVG text, from which a caller takes one by its
 * key and sets it into a larger picture. The strings are put together once, when the module loads;
 * the letter comes from a shared brush, the beads and petals from short loops. Later shapes lie
 * over earlier ones, so the order inside a string matters: the jar's glow comes first so that the
 * glass stands before it. Paints such as `glow(…)` or `round(…)` are not SVG yet. They work only
 * once svgPicture has turned them into gradients, which needs the paint to fill its whole
 * double-quoted attribute.
 */
import { envelope } from '../brushes/smallThings';
import type { Drawing } from '../svg';

/** What somebody holds up, about a hundred units large around the origin. */
export const things = {
  lantern: `<circle r="120" fill="glow(#ffc25e)"/><path d="M-22-26H22L28 30H-28Z" fill="round(#fffbe0 #ffcf70)"/>
    <path d="M-26-26H26L14-44H-14ZM-32 30H32V42H-32ZM-3-26h6v56h-6z" fill="#7a4a1c"/><path d="M-16-42C-16-72 16-72 16-42" fill="none" stroke="#c98f3c" stroke-width="5"/>`,
  cage: `<path d="M-40 44V-8C-40-64 40-64 40-8V44Z" fill="#ffffff1f"/><path d="M-40 44V-8C-40-64 40-64 40-8V44M-20 44V-40M0 44V-50M20 44V-40M-40 4H40" fill="none" stroke="#e8d9b0" stroke-width="4"/>
    <path d="M-46 42H46V54H-46Z" fill="#b9995a"/><circle cy="-58" r="9" fill="none" stroke="#e8d9b0" stroke-width="4"/>`,
  ledger: `<path d="M-48-40H44V48H-48Z" fill="#7c2f2c"/><path d="M-40-34H48V42H-40Z" fill="#f4e6c8"/><path d="M-48-40H38V42H-48Z" fill="#9c3d34"/><path d="M-34-22H24V-4H-34Z" fill="#e8c77a"/><path d="M-48-40h10v82h-10z" fill="#6b2622"/>`,
  abacus: `<path d="M-58-40H58V42H-58Z" fill="#4a2418"/><path d="M-50-32H50V34H-50Z" fill="#e8cf9c"/><path d="M-50-12H50" stroke="#4a2418" stroke-width="5"/>
    <g fill="#b8402c">${[-38, -19, 0, 19, 38].map((x, rod) => `<ellipse cx="${x}" cy="-22" rx="8" ry="5"/>${[0, 1, 2].map((bead) => `<ellipse cx="${x}" cy="${4 + bead * 11 - (rod % 2) * 3}" rx="8" ry="5"/>`).join('')}`).join('')}</g>`,
  letter: envelope(0, 0, -9, 1.15),
  keys: `<circle cy="-20" r="26" fill="none" stroke="#e8c77a" stroke-width="7"/><g fill="#d9a650"><path d="M-20 0h9v48h-9zM-11 34h12v7h-12zM-11 20h9v7h-9z"/><path d="M8 2h9v54h-9zM17 42h13v7H17z" transform="rotate(-14 12 0)"/></g>`,
  wrench: `<path d="M-10 60L-16-20C-38-34-34-66-14-72L-8-48H8L14-72C34-66 38-34 16-20L10 60Z" fill="across(#c98f6a #8a5236)"/>`,
  jar: `<circle r="80" fill="glow(#ffd98a)"/><path d="M-30-28H30C42-14 40 46 30 52H-30C-40 46-42-14-30-28Z" fill="#fff4d059"/><path d="M-30-28H30C42-14 40 46 30 52H-30C-40 46-42-14-30-28Z" fill="none" stroke="#fff4d0" stroke-width="4"/><path d="M-30-44H30V-28H-30Z" fill="#b98a4a"/><circle cy="14" r="14" fill="#fff4d0"/>`,
  seedling: `<path d="M-34 10H34L26 58H-26Z" fill="#b5623f"/><path d="M-40 0H40V14H-40Z" fill="#cf7c52"/><path d="M0 2V-50" stroke="#2f7a4a" stroke-width="6"/><path d="M0-18C-36-18-46-40-44-56C-16-56-2-44 0-18ZM0-30C30-30 44-50 42-68C14-66 2-54 0-30Z" fill="#5fbf6a"/>`,
  needle: `<path d="M-44 46C-70-6 30 20 20-30" fill="none" stroke="#f4cf72" stroke-width="4"/><path d="M44-58L18-22C10-10 14-6 24-14L48-54Z" fill="#ffffff"/>`,
  microphone: `<path d="M-26-52C-26-76 26-76 26-52V-10C26 14-26 14-26-10Z" fill="across(#d9c7ae #6b5340)"/><path d="M-26-46H26M-26-32H26M-26-18H26M-26-4H26" stroke="#3d2a1e" stroke-width="4"/><path d="M-40-20C-40 40 40 40 40-20M0 26V64" fill="none" stroke="#d9c7ae" stroke-width="6"/>`,
  vane: `<path d="M0 60V-40M-50-20H50" stroke="#e8d0a4" stroke-width="6"/><circle cx="-50" cy="-20" r="14" fill="#e8d0a4"/><circle cx="50" cy="-20" r="14" fill="#e8d0a4"/><path d="M-30-50L34-62L30-40Z" fill="#c8502f"/>`,
  bowl: `<path d="M-52-14H52C50 30 28 44 0 44S-50 30-52-14Z" fill="down(#f4f7f8 #9fb4c8)"/><path d="M-52-14H52L38-14L30 4L22-14Z" fill="#3a5f8a"/><path d="M-24 50H24V42H-24Z" fill="#9fb4c8"/>`,
  chopsticks: `<path d="M-8 60L22-70M12 60L42-66" stroke="#e8c08a" stroke-width="7" stroke-linecap="round"/>`,
  notebook: `<g transform="rotate(8)"><path d="M-36-46H36V50H-36Z" fill="#fff6df"/><path d="M-36-46H36V-32H-36Z" fill="#3a3634"/><path d="M-24-16H24M-24-2H16M-24 12H24M-24 26H8" stroke="#8f8470" stroke-width="4"/><path d="M56-34L24 34L20 48L32 40L64-28Z" fill="#e0a13c"/></g>`,
  scroll: `<path d="M-44-40H44V44H-44Z" fill="#fbf1d8"/><path d="M-52-50H52V-36H-52ZM-52 40H52V54H-52Z" fill="#a8432c"/><path d="M-26-22V28M-8-22V14M10-22V28M28-22V4" stroke="#5b4630" stroke-width="5" stroke-dasharray="9 5"/>`,
  pipe: `<path d="M-60-34C-20-34-26 18 0 22" fill="none" stroke="#2a1a14" stroke-width="9" stroke-linecap="round"/><path d="M-8-4H38C40 30 30 44 14 44S-10 30-8-4Z" fill="#6b3420"/><path d="M-6-4H36" stroke="#ff9a4a" stroke-width="6"/><path d="M16-14C0-40 34-50 16-84" fill="none" stroke="#fff" stroke-opacity="0.4" stroke-width="9" stroke-linecap="round"/>`,
  hilt: `<path d="M-5 6H5V100H-5Z" fill="#f4f8fa"/><path d="M-28-6C-16 4 16 4 28-6L22 12H-22Z" fill="#d9b05c"/><path d="M-6-70H6V-4H-6Z" fill="#2f5a68"/><circle cy="-76" r="9" fill="#d9b05c"/><path d="M6-74C26-60 20-30 24-14" fill="none" stroke="#c8402f" stroke-width="6"/>`,
  tail: `<path d="M-70 110C40 120 60 20 20-30C0-60 10-110 44-130C60-80 100-50 90 20C84 90 30 130-30 130Z" fill="down(#ff9448 #b83f26)"/><path d="M44-130C10-110 0-60 20-30L34-50L44-28L58-46L72-36C70-70 54-94 44-130Z" fill="#fff3dc"/>`,
  loaf: `<path d="M-62 24C-72-30-30-44 0-44S72-30 62 24C40 36-40 36-62 24Z" fill="down(#f6b860 #b8691f)"/><path d="M-34-32L-20 2M-4-40L6-2M24-38L32 0" stroke="#ffe2ad" stroke-width="8" stroke-linecap="round"/>`,
  watch: `<circle r="40" fill="#e0b45c"/><circle r="31" fill="#fffaf0"/><path d="M0 0V-22M0 0L14 8" stroke="#3a2a20" stroke-width="5" stroke-linecap="round"/><path d="M-8-52H8V-38H-8Z" fill="#e0b45c"/><path d="M0-52C-10-100-60-80-70-110" fill="none" stroke="#e0b45c" stroke-width="4" stroke-dasharray="6 4"/>`,
  telescope: `<g transform="rotate(-32)"><path d="M-62-10H-6V14H-62Z" fill="#b98a4a"/><path d="M-8-16H36V20H-8Z" fill="#7c5226"/><path d="M34-22H62V26H34Z" fill="#d9ae62"/></g>`,
  quill: `<path d="M-34 58C-24 6 10-50 52-78C56-30 26 14-14 30Z" fill="#fffaf0"/><path d="M-38 66C-18 14 10-26 46-70" fill="none" stroke="#b9a68a" stroke-width="4"/>`,
  flower: `<path d="M0 60C4 30-6 10 0-16M0 34C20 30 30 16 34 4" fill="none" stroke="#3f8a54" stroke-width="6"/><g fill="#ffb25a">${[0, 60, 120, 180, 240, 300].map((turn) => `<ellipse cy="-26" rx="12" ry="22" transform="translate(0 -26) rotate(${turn})"/>`).join('')}</g><circle cy="-26" r="13" fill="#7c3f1c"/>`,
  falcon: `<path d="M-12 46C-50 20-44-40-10-56C6-70 34-66 40-46L54-36L38-32C40 0 22 30 8 46Z" fill="down(#8a6a4c #4a3628)"/><path d="M10-30C22-10 16 20 2 40C-10 20-6-16 10-30Z" fill="#f0dcb8"/><circle cx="20" cy="-48" r="5" fill="#1a1210"/><path d="M-30 46H30V58H-30Z" fill="#7c3f24"/>`,
  rope: `<g fill="none" stroke="#d9b47a" stroke-width="13"><ellipse rx="42" ry="34"/><ellipse rx="26" ry="19"/></g><g fill="none" stroke="#8a6230" stroke-width="3" stroke-dasharray="4 9"><ellipse rx="42" ry="34"/><ellipse rx="26" ry="19"/></g>`,
  oar: `<path d="M-6 90L2-60H14L10 90Z" fill="#b98250"/><path d="M-12-60C-18-110 0-150 10-150S36-110 26-60Z" fill="#d9a670"/>`,
  globe: `<circle r="76" fill="glow(#d9fff0)"/><circle r="40" fill="round(#ffffff20 #a6f0e080@70 #ffffffd0)"/><path d="M-24-8a28 28 0 0 1 18-20" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>`,
  sack: `<path d="M-44 50C-60 0-30-26-16-34H16C30-26 60 0 44 50Z" fill="#e8dcc4"/><path d="M-22-52H22L14-32H-14Z" fill="#e8dcc4"/><path d="M-18-34H18" stroke="#8a5a3c" stroke-width="7"/><path d="M-12 0h24v24h-24z" fill="#ffffff"/>`,
  bottle: `<path d="M-12-60H12V-30C32-18 32 50 26 54H-26C-32 50-32-18-12-30Z" fill="#3f9a7a"/><path d="M-22 4H22V34H-22Z" fill="#fff6df"/><path d="M-14-72H14V-56H-14Z" fill="#b98250"/>`,
  seal: `<path d="M-30-6H30V46H-30Z" fill="#c8402f"/><path d="M-22-6C-30-50 30-50 22-6Z" fill="#f4cf72"/><path d="M-18 8H18V34H-18Z" fill="none" stroke="#ffe9d8" stroke-width="5"/>`,
  fan: `<path d="M0 56L-74-20C-40-66 40-66 74-20Z" fill="#f4cf72"/><path d="M0 56L-56-10C-30-40 30-40 56-10Z" fill="#c23a4a"/><path d="M0 56L-40-46M0 56V-54M0 56L40-46" stroke="#7a1d2b" stroke-width="3"/>`,
  pole: `<path d="M-4 90L6-80" stroke="#3a2a20" stroke-width="9"/><circle cx="8" cy="-96" r="70" fill="glow(#ffd98a)"/><path d="M-6-112H24L18-80H0Z" fill="#fff3c4"/><path d="M-10-112H28L9-128Z" fill="#3a2a20"/>`,
  ticket: `<g transform="rotate(-12)"><path d="M-50-26H50V-8a9 9 0 0 0 0 18V28H-50V10a9 9 0 0 0 0-18Z" fill="#f4e6a8"/><path d="M-26-8H22M-26 8H10" stroke="#7a8a4a" stroke-width="6"/><path d="M32-26V28" stroke="#7a8a4a" stroke-width="3" stroke-dasharray="5 5"/></g>`,
} satisfies Record<string, Drawing>;

/**
 * Because the table is checked with `satisfies` and not annotated as a Record, its own keys
 * survive, so this is a union such as 'lantern' | 'cage' | 'ledger' and not plain string. A new
 * prop joins the union by itself, and a renamed or removed one fails the type check wherever its
 * old name is still written as a ThingName. The same check refuses an entry that is not a string.
 * The names exist for the type check only: text that arrives at run time has to be tested against
 * the keys of `things` first, since an unknown key gives undefined.
 */
export type ThingName = keyof typeof things;
