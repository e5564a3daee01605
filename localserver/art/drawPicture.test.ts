/** @jest-environment node */
import sharp from 'sharp';

import { firstState } from '../seed/firstState';
import { writtenStories } from '../stories/library';
import { drawPicture } from './drawPicture';

const KEY = /^(thumbs\/)?(covers|portraits|scenes|maps|avatars|bg-images)\/[\w./-]+$/;

/**
 * Walks nested objects and arrays down to their strings and keeps those that look like picture
 * keys.
 */
function keysIn(value: unknown): string[] {
  if (typeof value === 'string') return KEY.test(value) ? [value] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(keysIn) : [];
}

test('every picture that the first state or a written story names can be drawn', async () => {
  const keys = new Set(
    keysIn([firstState(), writtenStories]).map((key) => key.replace('thumbs/', '')),
  );
  // Without this floor, a search that found no keys would let the test pass with nothing drawn.
  expect(keys.size).toBeGreaterThan(80);
  // A key that cannot be drawn stays in the list, so a failure shows its name.
  const drawn = await Promise.all(
    [...keys].map(async (key) => ((await drawPicture(`thumbs/${key}`)) ? '' : key)),
  );
  expect(drawn.filter(Boolean)).toEqual([]);
  expect(await drawPicture('covers/nobody-knows.webp')).toBeUndefined();
});

test('a cover comes out the same each time, and only the one that says so moves', async () => {
  const cover = await drawPicture('covers/rent-due.webp');
  expect(await drawPicture('covers/rent-due.webp')).toEqual(cover);
  const { width, height, pages } = await sharp(cover).metadata();
  // Sharp gives a page count for images with several frames; undefined here means the cover stands
  // still.
  expect([width, height, pages]).toEqual([800, 1200, undefined]);
  const moving = await drawPicture('covers/night-ferry.webp');
  expect((await sharp(moving).metadata()).pages).toBeGreaterThan(1);
});
