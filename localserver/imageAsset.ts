import type { ImageAssetRef } from '../src/model/world';

/** Every picture has a small one beside it, under the same name. */
export const thumbnailKey = (key: string): string => `thumbs/${key}`;

export const imageAssetAt = (key: string): ImageAssetRef => ({
  storage_key: key,
  url: `/v2/media/${key}`,
  thumbnail_storage_key: thumbnailKey(key),
  thumbnail_url: `/v2/media/${thumbnailKey(key)}`,
});
