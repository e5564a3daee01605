import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { drawPicture } from './art/drawPicture';
import { notFound } from './refusal';
import type { LocalApp, LocalContext } from './request';
import type { Store } from './store';
import { pictureType, readFileIn, readUpload } from './uploads';

/** Storage keys have no blanks, no leading dot and no way up. */
const KEY = /^(?!.*\.\.)[A-Za-z0-9][\w./-]{0,510}$/;

/** Pictures by their storage key: what was uploaded, else what the server draws itself. */
export function addMedia(app: LocalApp, store: Store): void {
  const answer = async (c: LocalContext, key: string) => {
    if (!KEY.test(key)) throw notFound();
    const bytes = readUpload(store, key) ?? (await drawnPicture(key));
    if (!bytes) throw notFound();
    const type = pictureType(bytes) ?? 'application/octet-stream';
    return c.body(new Uint8Array(bytes), 200, {
      'Content-Type': type,
      'Cache-Control': 'public, max-age=300',
    });
  };

  for (const folder of ['/v2/media', '/uploads', '/media']) {
    app.get(`${folder}/*`, (c) =>
      answer(c, decodeURIComponent(c.req.path.slice(folder.length + 1))),
    );
  }
  // Artwork of the site keeps its folder in its key.
  for (const folder of ['/bg-images', '/adventure-themes', '/adventure-comm']) {
    app.get(`${folder}/*`, (c) => answer(c, decodeURIComponent(c.req.path.slice(1))));
  }
}

const artFolder = join(__dirname, 'art');

/** Drawing takes a while, so it is done once; another version of the drawing code starts anew. */
function drawingVersion(): string {
  const sources = readdirSync(artFolder, { recursive: true }).map(String);
  const hash = createHash('sha1');
  for (const file of sources.filter((name) => name.endsWith('.ts')).sort()) {
    hash.update(readFileSync(join(artFolder, file)));
  }
  return hash.digest('hex').slice(0, 12);
}

const cache = join(__dirname, '..', '.localserver', `pictures-${drawingVersion()}`);

async function drawnPicture(key: string): Promise<Buffer | undefined> {
  const drawn = readFileIn(cache, key);
  if (drawn) return drawn;
  const picture = await drawPicture(key);
  if (!picture) return undefined;
  const path = join(cache, key);
  mkdirSync(dirname(path), { recursive: true });
  // Another server on this machine may be drawing the same.
  writeFileSync(`${path}.${process.pid}`, picture);
  renameSync(`${path}.${process.pid}`, path);
  return picture;
}
