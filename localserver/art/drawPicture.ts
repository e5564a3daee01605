import { avatars } from './avatars';
import { encodePicture, type Picture } from './encodePicture';
import { inventedMap } from './maps/invented';
import { heronMap, roofsMap } from './maps/sunkenBell';
import { seedFrom } from './noise';
import { pages } from './pages';
import { portraitOf } from './portraits/gallery';
import { view } from './view';
import { worlds } from './worlds/worlds';

const COVER = { width: 800, height: 1200, shown: 800, small: 320 };
const PORTRAIT = { width: 400, height: 600, shown: 480, small: 160 };
const WIDE = { width: 1280, height: 800, shown: 1600, small: 480 };
const AVATAR = { width: 200, height: 200, shown: 240, small: 96 };

const maps = new Map([
  ['night-ferry/1', roofsMap],
  ['night-ferry/2', heronMap],
]);

/** Whether there are pictures under this name. */
export const hasLook = (name: string): boolean => worlds.has(name);

/** The names of all worlds that have pictures. */
export const lookNames = [...worlds.keys()];

/**
 * Draws the picture of a key such as "covers/night-ferry.webp", or says that there is none. With
 * "thumbs/" before it, the same comes out small. The rest of the server knows only this file.
 */
export async function drawPicture(key: string): Promise<Buffer | undefined> {
  const [, small, folder = '', name = ''] = /^(thumbs\/)?([\w-]+)\/(.+?)(\.\w+)?$/.exec(key) ?? [];
  const picture = pictureOf(folder, name);
  return picture && encodePicture(picture, small !== undefined);
}

/** A name is that of a world; what follows it is a picture made for it, or a new one. */
function pictureOf(folder: string, name: string): Picture | undefined {
  const avatar = folder === 'avatars' && avatars.get(name);
  if (avatar) return { ...AVATAR, draw: () => avatar };
  const [world = '', detail] = name.split('/');
  const scenery = worlds.get(world);
  if (!scenery) return undefined;
  const seed = seedFrom(name);
  switch (folder) {
    case 'covers':
    case 'bg-images':
      return detail === undefined
        ? { ...COVER, draw: scenery.cover, isMoving: scenery.isMoving }
        : { ...COVER, draw: () => view(scenery, seed, COVER) };
    case 'portraits':
      return { ...PORTRAIT, draw: () => portraitOf(scenery, world, detail ?? '') };
    case 'scenes':
      return { ...WIDE, draw: pages.get(name) ?? (() => view(scenery, seed, WIDE)) };
    case 'maps':
      return { ...WIDE, draw: maps.get(name) ?? (() => inventedMap(scenery, seed)) };
    default:
      return undefined;
  }
}
