import type { PortraitLibraryItem } from './portraitItem';
import type { RosterEntity } from './rosterEntity';
import { firstText, trimmedText } from './unknown';
import type { ImageAssetRef } from './world';

/**
 * A new picture in the fields of a character. All four are written each time, or the thumbnail of the
 * old picture would stay. An animated picture has no thumbnail: it would stand still.
 */
export function newPortraitFields(
  picture: Partial<ImageAssetRef>,
  isAnimated = false,
): Partial<RosterEntity> {
  const portrait_url = firstText(picture.url, picture.storage_key);
  return {
    portrait_url,
    portrait_thumbnail_url: isAnimated ? '' : firstText(picture.thumbnail_url, portrait_url),
    portrait_storage_key: trimmedText(picture.storage_key),
    portrait_thumbnail_storage_key: isAnimated ? '' : trimmedText(picture.thumbnail_storage_key),
  };
}

/** For a character of a save: the new picture also takes the place of one chosen from a library. */
export const ownPortraitPatch = (
  picture: Partial<ImageAssetRef>,
  isAnimated = false,
): Partial<RosterEntity> => ({
  ...newPortraitFields(picture, isAnimated),
  selected_portrait_asset_id: 'entity',
  portrait_ref: {},
});

/** Takes a character's portrait away, wherever it came from. */
export const NO_PORTRAIT_PATCH: Partial<RosterEntity> = {
  portrait_url: '',
  portrait_thumbnail_url: '',
  portrait_storage_key: '',
  portrait_thumbnail_storage_key: '',
  selected_portrait_asset_id: 'none',
  portrait_ref: {},
};

/**
 * Has a character wear a portrait of a library. The picture is copied, so that it stays when the
 * library loses it.
 */
export const portraitSelectionPatch = (item: PortraitLibraryItem): Partial<RosterEntity> => ({
  portrait_url: firstText(item.storage_key, item.url),
  portrait_thumbnail_url: firstText(item.thumbnail_storage_key, item.thumbnail_url),
  portrait_storage_key: item.storage_key,
  portrait_thumbnail_storage_key: item.thumbnail_storage_key,
  selected_portrait_asset_id: item.id,
  portrait_ref: { source: item.source, ref_id: item.id.replace(/^system:/, '') },
});
