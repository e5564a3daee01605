/*
 * Wraps the server's portrait addresses in typed calls. Reads go through `apiFetch`, and
 * `answeredList` picks the list out of the answer; writes go through `sendJson`, with `pathOf`
 * naming the single item they change. Writes to categories and assets drop the answer, so a caller
 * has to list again to see the outcome. Creating or updating a pool and saving a world's pools
 * give back a result instead. Nothing is kept between calls.
 */
import type {
  CreatorPortraitAsset,
  CreatorPortraitCategory,
  CreatorPortraitPool,
  PortraitPoolRule,
  SystemAvatarAsset,
  SystemAvatarCategory,
  WorldPortraitPoolEntry,
} from '../model/portraitLibrary';
import { recordOf, textOf } from '../model/unknown';
import { answeredList, answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

/**
 * Ready-made portraits: the system's, each creator's own, and the pools that say who may use those.
 * Worlds go by their `bible_id` here, if they have one.
 */

const LIBRARY = '/v2/creator-portrait-library';

/**
 * Encoding keeps a slash or blank in the id within one path segment: `b/1 2` becomes `b%2F1%202`.
 * The collection goes in as it is, so it has to be a fixed word.
 */
const pathOf = (collection: string, id: string): string =>
  `${LIBRARY}/${collection}/${encodeURIComponent(id)}`;

export async function listSystemAvatarLibrary(
  category?: string,
): Promise<{ assets: SystemAvatarAsset[]; categories: SystemAvatarCategory[] }> {
  // Asks for one page of up to 500 and sends no offset. An undefined category stays out of the
  // query.
  const answer = await apiFetch(withQuery('/v2/avatar-library', { limit: 500, category }));
  return {
    assets: answeredList(answer, 'assets'),
    categories: answeredList(answer, 'categories'),
  };
}

export const listCreatorPortraitCategories = async (): Promise<CreatorPortraitCategory[]> =>
  answeredList(await apiFetch(`${LIBRARY}/categories`), 'categories');

export async function createCreatorPortraitCategory(category: { name: string }): Promise<void> {
  await sendJson('POST', `${LIBRARY}/categories`, category);
}

/**
 * JSON drops undefined fields, so setting a field to undefined leaves it out of the request and
 * cannot clear it.
 */
export async function updateCreatorPortraitCategory(
  categoryId: string,
  changes: Partial<CreatorPortraitCategory>,
): Promise<void> {
  await sendJson('PATCH', pathOf('categories', categoryId), changes);
}

export async function deleteCreatorPortraitCategory(categoryId: string): Promise<void> {
  await sendJson('DELETE', pathOf('categories', categoryId));
}

export const listCreatorPortraitPools = async (): Promise<CreatorPortraitPool[]> =>
  answeredList(await apiFetch(`${LIBRARY}/pools`), 'pools');

/**
 * An answer that is no record makes this fail, so an empty one is never taken for a new pool.
 */
export const createCreatorPortraitPool = async (pool: {
  name: string;
  config?: PortraitPoolRule[];
}): Promise<CreatorPortraitPool> =>
  answeredRecord(await sendJson('POST', `${LIBRARY}/pools`, pool));

/** Takes the whole new list of rules, or makes the pool the default one. */
export const updateCreatorPortraitPool = async (
  poolId: string,
  changes: { config: PortraitPoolRule[] } | { is_default: true },
): Promise<CreatorPortraitPool> =>
  answeredRecord(await sendJson('PATCH', pathOf('pools', poolId), changes));

export async function deleteCreatorPortraitPool(poolId: string): Promise<void> {
  await sendJson('DELETE', pathOf('pools', poolId));
}

export const listCreatorPortraitAssets = async ({
  category_id,
  search,
}: { category_id?: string; search?: string } = {}): Promise<CreatorPortraitAsset[]> => {
  // Filters left undefined do not reach the address: a search for `sailor` alone gives
  // `/assets?search=sailor`.
  const path = withQuery(`${LIBRARY}/assets`, { category_id, search });
  // Assets come under `items`, while categories and pools come under their own names.
  return answeredList(await apiFetch(path), 'items');
};

/**
 * `Required` makes the compiler refuse a portrait without a name or payload, even where the model
 * lets them be missing.
 */
export async function createCreatorPortraitAsset(
  portrait: Required<Pick<CreatorPortraitAsset, 'name' | 'payload'>> & {
    category_id?: string;
    source: 'upload';
  },
): Promise<void> {
  await sendJson('POST', `${LIBRARY}/assets`, portrait);
}

/** Moves the portrait to another category. */
export async function updateCreatorPortraitAsset(
  portraitId: string,
  changes: { category_id: string },
): Promise<void> {
  await sendJson('PATCH', pathOf('assets', portraitId), changes);
}

export async function deleteCreatorPortraitAsset(portraitId: string): Promise<void> {
  await sendJson('DELETE', pathOf('assets', portraitId));
}

/** Copies the portrait of a character as the server has stored it. */
export async function importPortraitFromCharacter(character: {
  bible_id: string;
  entity_id: string;
}): Promise<void> {
  await sendJson('POST', `${LIBRARY}/assets/import-from-character`, character);
}

export async function importPortraitFromSystem(portrait: object): Promise<void> {
  await sendJson('POST', `${LIBRARY}/assets/import-from-system`, portrait);
}

export const getWorldPortraitPools = async (worldId: string): Promise<WorldPortraitPoolEntry[]> =>
  answeredList(await apiFetch(`${pathOf('worlds', worldId)}/portrait-pools`), 'pools');

/** Replaces all rules of the world; answers what holds now. */
export async function saveWorldPortraitPools(
  worldId: string,
  entries: WorldPortraitPoolEntry[],
): Promise<WorldPortraitPoolEntry[]> {
  // An entry's `id` goes out as `category_id`, and fields that are no rule, such as name and
  // count, are left behind. A new flag has to be added to both lists here or it is silently not
  // saved.
  const pools = entries.map(
    ({ id, enabled, player_selectable, random_pool, co_creation, avatar_variant }) => ({
      category_id: textOf(id),
      enabled,
      player_selectable,
      random_pool,
      co_creation,
      avatar_variant,
    }),
  );
  const answer = await sendJson('PUT', `${pathOf('worlds', worldId)}/portrait-pools`, { pools });
  // The test is for an array, not for its length: an empty `pools` is a real answer and gives an
  // empty list. Without the array the caller gets its own `entries` back, the same object, so a
  // later change to one shows in the other.
  return Array.isArray(recordOf(answer).pools) ? answeredList(answer, 'pools') : entries;
}

/** The portraits that players of the world may pick. */
export const listWorldPlayerPoolAssets = async (
  worldId: string,
  category_id?: string,
): Promise<CreatorPortraitAsset[]> => {
  const path = withQuery(`${pathOf('worlds', worldId)}/player-pool-assets`, { category_id });
  return answeredList(await apiFetch(path), 'items');
};
