import { randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import sharp from 'sharp';

import { thumbnailKey } from './imageAsset';
import { Refusal } from './refusal';
import type { Store } from './store';

const MB = 1024 * 1024;
const THUMBNAIL_WIDTH = 320;

/** How files of each kind begin. */
const signatures: [type: string, pattern: RegExp][] = [
  ['image/png', /^\x89PNG/],
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/gif', /^GIF8/],
  ['image/webp', /^RIFF....WEBP/s],
];

/** Asks the bytes, not the name: names lie, and the placeholder's is fixed. */
export function pictureType(bytes: Buffer): string | undefined {
  const start = bytes.toString('latin1', 0, 16);
  return signatures.find(([, pattern]) => pattern.test(start))?.[0];
}

/** Stores the picture of a form and gives the reference that records keep. */
export async function keepUpload(
  { uploads }: Store,
  file: unknown,
  folder: string,
): Promise<string> {
  const bytes = file instanceof File ? Buffer.from(await file.arrayBuffer()) : Buffer.alloc(0);
  const type = pictureType(bytes);
  if (!type) throw noPicture();
  const limit = type === 'image/gif' || type === 'image/webp' ? 15 : 4;
  if (bytes.length > limit * MB) {
    throw new Refusal(413, `图片不能超过 ${limit}MB。`, `A picture has at most ${limit} MB.`);
  }
  const key = `${folder}/${randomUUID()}.${type.slice('image/'.length)}`;
  const small = await thumbnailOf(bytes);
  for (const [name, content] of [
    [key, bytes],
    [thumbnailKey(key), small],
  ] as const) {
    const path = join(uploads, name);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, content);
  }
  return key;
}

/** Photos come from cameras that only note which way is up, and files can be cut off. */
async function thumbnailOf(bytes: Buffer): Promise<Buffer> {
  try {
    return await sharp(bytes)
      .autoOrient()
      .resize({ width: THUMBNAIL_WIDTH, withoutEnlargement: true })
      .webp({ quality: 74 })
      .toBuffer();
  } catch {
    throw noPicture();
  }
}

const noPicture = () => new Refusal(400, '请选择一张图片。', 'Please choose a picture.');

export const readUpload = ({ uploads }: Store, key: string): Buffer | undefined =>
  readFileIn(uploads, key);

/** A folder is no file, whatever the request says. */
export function readFileIn(folder: string, key: string): Buffer | undefined {
  const path = join(folder, key);
  return statSync(path, { throwIfNoEntry: false })?.isFile() ? readFileSync(path) : undefined;
}
