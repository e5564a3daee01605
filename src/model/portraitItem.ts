/*
 * Brings portraits from three collections into one item shape, which portraitSelectionPatch can
 * then copy into a character. System and creator assets share pictureOf for their picture fields.
 * Pictures of a world or save are first narrowed to one character's portraits, then read through
 * several alternative field names. Absent values end up as empty texts, so later checks compare
 * with '' instead of undefined.
 */
import { getAppLocale, t } from '../locale/text';
import type { CreatorPortraitAsset, SystemAvatarAsset } from './portraitLibrary';
import type { RosterEntity } from './rosterEntity';
import { firstText, listOf, looseText, recordsOf, textOf, trimmedText } from './unknown';
import type { ImageAssetRef } from './world';

/** A ready-made portrait that a character can get, whichever collection it comes from. */
export interface PortraitLibraryItem extends ImageAssetRef {
  /**
   * System ids carry the prefix "system:", which portraitSelectionPatch strips for the reference;
   * ids of the other two sources go in as they are.
   */
  id: string;
  source: 'creator' | 'system' | 'work_unlock';
  name: string;
  category_id?: string;
  /** Only portraits of a world or save can be locked. */
  is_unlocked?: boolean;
  unlock_hint?: string;
  unlock_conditions?: string[];
}

export function systemAssetToLibraryItem(asset: SystemAvatarAsset): PortraitLibraryItem {
  // Both languages stay in the list and only their order changes, so a label missing in one
  // language is replaced by the other.
  const names = [asset.label_zh, asset.label_en];
  return {
    ...pictureOf(asset),
    id: `system:${textOf(asset.id)}`,
    source: 'system',
    name: firstText(...(getAppLocale() === 'en' ? names.reverse() : names)),
    category_id: textOf(asset.category_key),
  };
}

export const creatorAssetToLibraryItem = (asset: CreatorPortraitAsset): PortraitLibraryItem => ({
  ...pictureOf(asset.payload),
  id: textOf(asset.id),
  source: 'creator',
  name: textOf(asset.name),
  category_id: textOf(asset.category_id),
});

function pictureOf(picture: Partial<ImageAssetRef> = {}): ImageAssetRef {
  const { url, storage_key, thumbnail_url, thumbnail_storage_key } = picture;
  // The thumbnail falls back to the full picture, so it is empty only when the asset has no
  // picture at all.
  return {
    url: firstText(url, storage_key),
    thumbnail_url: firstText(thumbnail_url, thumbnail_storage_key, url, storage_key),
    storage_key: textOf(storage_key),
    thumbnail_storage_key: textOf(thumbnail_storage_key),
  };
}

/**
 * The portraits among the pictures of a world or save that belong to this character, the locked ones
 * too. Lists of all ages name kind, owner and picture in their own ways.
 */
export function workPortraitItems(
  images: unknown,
  character: RosterEntity | undefined,
): PortraitLibraryItem[] {
  const { entity_id, id, name } = character ?? {};
  // Empty keys must go: a picture without an owner also yields an empty key and would otherwise
  // match any character that lacks an id or a name.
  const ownerKeys = [entity_id, id, name].map(looseText).filter((key) => key !== '');

  // The order of steps matters. A fallback id holds the position among this character's portraits,
  // counted before the last filter, so a dropped entry leaves a gap. Filtering earlier or sorting
  // would change ids that a character may already have stored. The last filter removes unlocked
  // entries without a picture but keeps locked ones.
  return recordsOf(images)
    .filter((image) => {
      const kind = looseText(firstText(image.media_kind, image.kind, image.type));
      // Only the first owner that is filled in counts. If owner_entity_id names someone else, a
      // matching character_id does not help.
      const owners = [image.owner_entity_id, image.character_id, image.entity_id, image.target_id];
      // A filled portrait_url makes the entry a portrait whatever its kind says.
      const isPortrait = kind === 'portrait' || textOf(image.portrait_url) !== '';
      return isPortrait && ownerKeys.includes(looseText(firstText(...owners)));
    })
    .map((image, index): PortraitLibraryItem => ({
      id: firstText(image.asset_id, image.id) || `work_unlock:${index}`,
      source: 'work_unlock',
      name: firstText(image.label, image.name) || t('本作立绘', 'Work portrait'),
      url: firstText(image.url, image.image_url, image.portrait_url, image.storage_key),
      thumbnail_url: firstText(
        image.thumbnail_url,
        image.portrait_thumbnail_url,
        image.thumbnail_storage_key,
      ),
      storage_key: firstText(image.storage_key, image.portrait_storage_key),
      thumbnail_storage_key: firstText(
        image.thumbnail_storage_key,
        image.portrait_thumbnail_storage_key,
      ),
      is_unlocked: image.is_unlocked !== false,
      unlock_hint: firstText(image.unlock_hint, image.locked_label),
      unlock_conditions: listOf(image.unlock_conditions).map(trimmedText),
    }))
    .filter((item) => !item.is_unlocked || firstText(item.url, item.storage_key) !== '');
}
