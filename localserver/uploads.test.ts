/** @jest-environment node */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import sharp from 'sharp';

import { thumbnailKey } from './imageAsset';
import type { Store } from './store';
import { keepUpload, readUpload } from './uploads';

/**
 * A fresh folder for this run, so the check for an empty listing below sees only what this test
 * wrote.
 */
const uploads = mkdtempSync(join(tmpdir(), 'sorbix-uploads-'));
const store = { uploads } as Store;
afterAll(() => rmSync(uploads, { recursive: true }));

/** A photo taken upright, as cameras store it: lying, with a note. */
const photo = () =>
  sharp({ create: { width: 900, height: 600, channels: 3, background: '#c86' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();

test('a picture is kept with an upright small one; half a picture is refused', async () => {
  const bytes = await photo();
  const half = new File([new Uint8Array(bytes.subarray(0, 300))], 'half.jpg');
  // The first 300 bytes still begin like a JPEG, so the type check lets them through; decoding for
  // the thumbnail is what fails and becomes the 400.
  await expect(keepUpload(store, half, 'covers')).rejects.toMatchObject({ status: 400 });
  expect(readdirSync(uploads)).toEqual([]);

  const key = await keepUpload(store, new File([new Uint8Array(bytes)], 'a.jpg'), 'covers');
  expect(readUpload(store, key)).toEqual(bytes);
  const { width, height } = await sharp(readUpload(store, thumbnailKey(key))).metadata();
  // Orientation 6 turns 900 × 600 into 600 × 900, and a width of 320 then gives 320 × 900 / 600 =
  // 480.
  expect([width, height]).toEqual([320, 480]);
});
