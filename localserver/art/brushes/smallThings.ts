/*
 * Draws small props around their own origin and lets placed set them into a picture, so callers
 * give only position, turn and size.
 */
import type { Drawing } from '../svg';

/**
 * SVG applies these from right to left: scale, rotate, then move. The thing therefore turns about
 * its own centre, and x and y stay unscaled.
 */
const placed = (x: number, y: number, turn: number, size: number, drawing: Drawing): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;

/** Several stories cannot do without letters, or without bees. */
export const envelope = (x: number, y: number, turn = 0, size = 1): Drawing =>
  placed(
    x,
    y,
    turn,
    size,
    `<path d="M-46-30H46V30H-46Z" fill="down(#fffdf4 #ead9c4)"/><path d="M-46-30L0 8L46-30" fill="#fff8e8" stroke="#b59f8e" stroke-width="3"/><circle cy="8" r="8" fill="#c0432f"/>`,
  );

export const bee = (x: number, y: number, turn = 0, size = 1): Drawing =>
  placed(
    x,
    y,
    turn,
    size,
    `<ellipse cx="-3" cy="-9" rx="5" ry="9" transform="rotate(-24)" fill="#ffffff" opacity="0.8"/><ellipse rx="12" ry="7.5" fill="#f5ac28"/><path d="M-4-7V7M3-7.5V7.5" stroke="#2c1a08" stroke-width="3.5"/>`,
  );
