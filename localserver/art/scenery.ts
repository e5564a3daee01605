import type { Outfit } from './brushes/people';
import type { Drawing } from './svg';

/** How a world looks: on its cover, behind its people and on its pages. */
export interface Scenery {
  /** Colours from the top of the sky down to the horizon. */
  sky: [top: string, middle: string, horizon: string];
  /** The darkest ground, and the light of moon, lamps and windows. */
  land: string;
  light: string;
  /** 800 × 1200. A cover that moves is asked for a time from 0 to 1, and then begins anew. */
  cover: (time: number) => Drawing;
  isMoving?: boolean;
  /** What one knows the world by, with its foot at the origin and about 500 units high. */
  landmarks: Drawing[];
  far: 'roofs' | 'towers' | 'summits' | 'hills';
  ground: 'water' | 'land' | 'snow';
  air?: 'stars' | 'snow' | 'rain';
  folk: Outfit;
}

/** Takes a part of a cover out of its place: (x, foot) becomes the origin. */
export const standing = (x: number, foot: number, drawing: Drawing, size = 1): Drawing =>
  `<g transform="scale(${size}) translate(${-x} ${-foot})">${drawing}</g>`;
