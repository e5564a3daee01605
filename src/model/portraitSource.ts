import type { RosterEntity } from './rosterEntity';
import { firstText, looseText, numberFrom, recordOf, trimmedText } from './unknown';
import type { WorkAsset } from './world';

/** Choices that mean the picture in the character's own fields. */
const OWN_PORTRAIT_CHOICE = /^(entity$|system:|upload:)/;

/**
 * The picture that stands for a character, as a media reference; "" for none. A portrait chosen from
 * a library was copied into the character's own fields. A work portrait, a picture of the world that
 * players unlock, stays in the list of pictures and shows only while it is unlocked.
 */
export function resolveEntityPortraitSource(
  entity: RosterEntity | undefined,
  workAssets: WorkAsset[] = [],
  wantsFullPicture = false,
): string {
  const chosenId = trimmedText(entity?.selected_portrait_asset_id);
  if (!entity || chosenId === 'none') return '';
  const { source, ref_id } = recordOf(entity.portrait_ref);
  const referenceId = trimmedText(ref_id);
  const isCopied = referenceId !== '' && (source === 'creator' || source === 'system');

  const workIds = [
    source === 'work_unlock' ? referenceId : '',
    OWN_PORTRAIT_CHOICE.test(chosenId) ? '' : chosenId,
  ].filter((id) => id !== '' && !isCopied);
  const unlocked = unlockedPortraitAssetsForEntity(entity, workAssets);
  const locked = portraitAssetsOf(entity, workAssets).filter(isLocked);
  for (const id of workIds) {
    const asset = unlocked.find(({ asset_id }) => trimmedText(asset_id) === id);
    if (asset) return assetPicture(asset, wantsFullPicture);
    if (locked.some(({ asset_id }) => trimmedText(asset_id) === id)) return '';
  }
  return ownPicture(entity, wantsFullPicture);
}

/** The work portraits that a character can wear, in the order in which they were unlocked. */
export const unlockedPortraitAssetsForEntity = (
  entity: RosterEntity,
  workAssets: WorkAsset[],
): WorkAsset[] =>
  portraitAssetsOf(entity, workAssets)
    .filter((asset) => !isLocked(asset) && assetPicture(asset, true) !== '')
    .sort((one, other) => unlockTurn(one) - unlockTurn(other));

function portraitAssetsOf(entity: RosterEntity, workAssets: WorkAsset[]): WorkAsset[] {
  const ownerKeys = [entity.entity_id, entity.id, entity.name].map(looseText);
  return workAssets.filter((asset) => {
    const owner = looseText(asset.owner_entity_id);
    return looseText(asset.media_kind) === 'portrait' && owner !== '' && ownerKeys.includes(owner);
  });
}

const ownPicture = (entity: RosterEntity, full: boolean) => {
  const picture = [entity.portrait_url, entity.portrait_storage_key];
  const thumbnail = [entity.portrait_thumbnail_url, entity.portrait_thumbnail_storage_key];
  return full ? firstText(...picture, ...thumbnail) : firstText(...thumbnail, ...picture);
};

const assetPicture = ({ url, thumbnail_url }: WorkAsset, full: boolean) =>
  full ? firstText(url, thumbnail_url) : firstText(thumbnail_url, url);

const isLocked = (asset: WorkAsset) => asset.is_unlocked === false;

/** Portraits that were never locked come first. */
const unlockTurn = (asset: WorkAsset) => numberFrom(asset.unlocked_at_turn) ?? -1;
