import { t } from '../locale/text';
import type { AbilityCatalog } from './abilityCatalog';
import type { RosterEntity } from './rosterEntity';
import {
  firstText,
  isRecord,
  listOf,
  numberFrom,
  recordOf,
  recordsOf,
  trimmedText,
} from './unknown';
import type { AdventureWorld, WorkAsset } from './world';

/**
 * What the fields of a world mean: which older or wider field stands in for a missing one, and what
 * holds without any.
 */

export const worldId = (world: AdventureWorld): string => firstText(world.world_id, world.id);

/** The id for research, collaboration and portrait pools. */
export const worldBibleId = (world: AdventureWorld): string =>
  firstText(world.bible_id, worldId(world));

export const worldTitle = (world: AdventureWorld): string =>
  firstText(world.title) || t('未命名', 'Untitled');

export const worldBlurb = (world: AdventureWorld): string =>
  firstText(world.blurb, world.description);

export const worldAuthorName = (world: AdventureWorld): string =>
  firstText(world.author, recordOf(world.author_user).nickname) ||
  t('佚名创作者', 'Unknown creator');

/** 0 when the author has no public profile. */
export const worldAuthorPublicId = (world: AdventureWorld): number =>
  numberFrom(world.author_public_id) || numberFrom(recordOf(world.author_user).public_id) || 0;

export const worldAuthorAvatar = (world: AdventureWorld): string =>
  trimmedText(recordOf(world.author_user).avatar_url);

export const worldFollowerCount = (world: AdventureWorld): number =>
  numberFrom(world.author_follower_count) ??
  numberFrom(recordOf(world.author_user).follower_count) ??
  0;

/** The roster as players see it. An empty `entities` means that there is nobody to show. */
export const worldEntitiesFromApi = (world: AdventureWorld): RosterEntity[] =>
  recordsOf(world.entities ?? world.initial_entities);

/**
 * The roster as its creator edits it. An empty `entities` does not hide the characters in
 * `initial_entities`: the next save would delete them.
 */
export const worldRosterToEdit = (world: AdventureWorld): RosterEntity[] => {
  const entities = recordsOf(world.entities);
  return entities.length > 0 ? entities : recordsOf(world.initial_entities);
};

/** The pictures of a world or save. Old lists hold plain addresses. */
export const workAssetsFrom = (images: unknown): WorkAsset[] =>
  listOf(images).flatMap((image): WorkAsset[] => {
    if (isRecord(image)) return [image];
    return typeof image === 'string' ? [{ url: image, label: '' }] : [];
  });

export const worldAbilityCatalog = (world: AdventureWorld): AbilityCatalog | undefined =>
  world.ability_catalog ?? world.player_config?.ability_catalog;

/** How far from zero an opening variable may start. */
export const openingValueBound = (world: AdventureWorld): number =>
  numberFrom(recordOf(world.initial_player_variables).max_abs) || 10 ** 12;

/** Whether power levels mean anything in this world. */
export const worldHasProgressionSystem = (world: AdventureWorld): boolean =>
  [world.power_system_tiers, world.progression_systems].some((list) => listOf(list).length > 0);

/** Whether a new save begins on the creator's own page. */
export function hasWelcomePage(world: AdventureWorld): boolean {
  const { enabled, entry_url, revision_id, ugc_origin } = recordOf(world.welcome_page);
  return Boolean(enabled && entry_url && revision_id && ugc_origin);
}

/** Whether a new save starts with the in-game phone. */
export const worldDeviceEnabled = (world: AdventureWorld): boolean =>
  (world.player_config?.device_enabled ?? world.device_enabled) !== false;
