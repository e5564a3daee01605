import sharp, { type Sharp } from 'sharp';

import { randomAt } from './noise';
import { svgPicture, type Drawing } from './svg';

export interface Picture {
  /** The units that it is drawn in. */
  width: number;
  height: number;
  /** Pixels across, in full and as a thumbnail. */
  shown: number;
  small: number;
  /** For a time from 0 to 1. */
  draw: (time: number) => Drawing;
  isMoving?: boolean;
}

const FRAMES = 12;
const FRAME_MS = 130;
/** Every frame of a moving picture costs as much as a still one. */
const MOVING_WIDTH = 600;

export function encodePicture(picture: Picture, isSmall: boolean): Promise<Buffer> {
  if (isSmall) return raster(picture, picture.small).webp({ quality: 74 }).toBuffer();
  if (picture.isMoving) return encodeMoving(picture);
  return printed(raster(picture, picture.shown)).webp({ quality: 80, effort: 2 }).toBuffer();
}

async function encodeMoving(picture: Picture): Promise<Buffer> {
  const frames = await Promise.all(
    Array.from({ length: FRAMES }, (_, frame) =>
      printed(raster(picture, MOVING_WIDTH, frame / FRAMES))
        .png({ compressionLevel: 1 })
        .toBuffer(),
    ),
  );
  return sharp(frames, { join: { animated: true } })
    .webp({ quality: 76, effort: 2, loop: 0, delay: frames.map(() => FRAME_MS) })
    .toBuffer();
}

const raster = ({ width, height, draw }: Picture, shown: number, time = 0): Sharp =>
  sharp(Buffer.from(svgPicture({ width, height, shown }, draw(time)))).removeAlpha();

/** No picture in full is smaller. */
const GRAIN_SIZE = 240;
const GRAIN_STRENGTH = 18;
const grain = Uint8Array.from({ length: GRAIN_SIZE ** 2 }, (_, place) => {
  const sum = randomAt(1, place) + randomAt(2, place) + randomAt(3, place);
  return 128 + (sum - 1.5) * GRAIN_STRENGTH;
});

/** As if on paper: a little noise gives flat colours a surface and hides their steps. */
const printed = (picture: Sharp): Sharp =>
  picture.composite([
    {
      input: Buffer.from(grain),
      raw: { width: GRAIN_SIZE, height: GRAIN_SIZE, channels: 1 },
      tile: true,
      blend: 'soft-light',
    },
  ]);
