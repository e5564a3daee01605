import { glow } from './brushes/light';
import { stars } from './brushes/weather';
import { portrait, type Sitter } from './portraits/portrait';
import type { Drawing } from './svg';
import { defaultCover } from './worlds/defaultCover';

/** Where nobody's world is: the two who own the ready accounts sit here. */
const sitting = (seed: number, sitter: Sitter): Drawing =>
  `<g transform="scale(0.5) translate(0 -66)">${portrait(defaultCover, seed, sitter)}</g>`;

/** What people show beside their name, 200 × 200. */
export const avatars = new Map<string, Drawing>([
  [
    'tide',
    `<rect width="200" height="200" fill="down(#12284a #3f6f96@60 #e8b48a)"/><circle cx="128" cy="70" r="30" fill="#fff0d0"/>${glow(128, 70, 90, '#fff0d0', 0.6)}
     <path d="M0 124C30 96 62 96 84 118C94 92 70 76 54 88C60 60 118 62 118 112C118 128 140 132 160 118S192 110 200 116V200H0Z" fill="down(#f4fbff #5fa0b8@24 #173a5a)"/><path d="M0 158Q25 144 50 158T100 158T150 158T200 158V200H0Z" fill="#12284a" opacity="0.7"/>`,
  ],
  [
    'inkstone',
    `<rect width="200" height="200" fill="round(#f7edd6 #d9c4a0)"/><path d="M40 96H160V146C160 160 40 160 40 146Z" fill="down(#3a3440 #17141c)"/><ellipse cx="100" cy="96" rx="60" ry="18" fill="#4a4452"/><ellipse cx="92" cy="96" rx="40" ry="11" fill="#0e0c12"/>
     <path d="M104 92L158 20" stroke="#b0673a" stroke-width="9" stroke-linecap="round"/><path d="M96 104C94 90 104 82 112 82C116 92 108 104 96 104Z" fill="#17141c"/><path d="M150 156h22v22h-22z" fill="#c8402f"/>`,
  ],
  [
    'lamp',
    `<rect width="200" height="200" fill="down(#141330 #4a3560)"/>${stars(4, 26, { width: 200, bottom: 120 })}${glow(140, 52, 120, '#ffc86a', 0.95)}
     <path d="M136 60h8v140h-8z" fill="#0b0a1a"/><path d="M124 34h32l-5 32h-22z" fill="#fff0c0"/><path d="M120 34h40l-12-14h-16z" fill="#0b0a1a"/>
     <path d="M34 200C30 150 44 126 62 118C50 108 48 90 52 74L66 88H84L98 74C102 90 100 108 88 118C108 128 120 160 114 200ZM112 190C150 196 150 160 136 154" fill="#0b0a1a" stroke="#0b0a1a" stroke-width="3"/><path d="M104 128C116 146 118 170 116 194M96 80C99 92 98 104 92 112" fill="none" stroke="#ffc86a" stroke-width="3"/>
     <circle cx="66" cy="100" r="4" fill="#ffe27a"/><circle cx="84" cy="100" r="4" fill="#ffe27a"/>`,
  ],
  [
    'orbit',
    `<rect width="200" height="200" fill="down(#060a20 #1c3a5c)"/>${stars(9, 40, { width: 200, bottom: 200 })}<path d="M14 102A86 25 0 0 1 186 102" transform="rotate(-20 100 102)" fill="none" stroke="#ffd98a" stroke-width="7"/>
     <circle cx="100" cy="102" r="50" fill="down(#7fe0c8 #2a6f8c)"/><path d="M54 84Q100 70 148 88M50 106Q100 96 150 112M58 130Q100 122 140 134" stroke="#ffffff" stroke-opacity="0.3" stroke-width="6" fill="none"/>
     <path d="M14 102A86 25 0 0 0 186 102" transform="rotate(-20 100 102)" fill="none" stroke="#ffd98a" stroke-width="7"/><circle cx="52" cy="140" r="10" fill="#fffbe6"/>`,
  ],
  [
    'teahouse',
    `<rect width="200" height="200" fill="round(#c8603f #7a2c24)"/><path d="M78 70C62 46 96 40 82 14M108 70C92 46 126 40 112 14" fill="none" stroke="#fff3dc" stroke-width="7" stroke-linecap="round" opacity="0.7"/>
     <path d="M36 84H158C156 136 130 160 97 160S38 136 36 84Z" fill="down(#fffaf0 #d9c8ac)"/><ellipse cx="97" cy="84" rx="61" ry="14" fill="#b9782f"/><path d="M52 112Q97 134 142 112" fill="none" stroke="#3f6a8c" stroke-width="6"/><path d="M66 154H128V170H66Z" fill="#3a1a16"/>`,
  ],
  [
    'mira',
    sitting(3, {
      skin: 'tan',
      hair: ['wavy', '#3a2430'],
      wears: ['apron', '#c8603f', '#3f6a7c'],
      look: 'kind',
      hat: ['goggles', '#6b4226', '#ffe27a'],
    }),
  ],
  [
    'linzhou',
    sitting(8, {
      skin: 'fair',
      hair: ['swept', '#221c22'],
      wears: ['apron', '#4f7f88', '#5b4030'],
      glasses: true,
    }),
  ],
]);
