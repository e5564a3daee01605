/*
 * Builds the paths for lists, charts, single worlds and models, sends them through `apiFetch` and
 * reads the answers into typed values. The language is read at the moment of each call, and
 * `withQuery` leaves out fields that are undefined. Most lists of worlds pass through `listWorlds`
 * and `worldsIn`, where an empty answer gives an empty list, while a single world goes through
 * `answeredRecord`, which fails when the record is missing. Public summaries take another way: one
 * cache for the whole module serves both the opening page and the prefetch.
 */
import { getAppLocale } from '../locale/text';
import type { PlatformModel } from '../model/modelCatalogue';
import { recordOf, textOf } from '../model/unknown';
import type { AdventureWorld, WorldAuthorRecord } from '../model/world';
import { answeredList, answeredRecord } from './answers';
import { apiFetch, type ApiFetchOptions } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';
import { createWorldSummaryCache } from './worldSummaryCache';

/** Finding worlds and looking at them. A creator's changes stand in `worldAuthoringCalls`. */

const WORLDS = '/v2/adventure/worlds';

export const worldPath = (worldId: string): string => `${WORLDS}/${worldId}`;

export async function adventureListPlatformModels(): Promise<{
  models: PlatformModel[];
  default_model_id: string;
}> {
  const answer = await apiFetch('/v2/adventure/models');
  return {
    models: answeredList(answer, 'models'),
    default_model_id: textOf(recordOf(answer).default_model_id),
  };
}

/**
 * Each field may be left out. The defaults stand in `adventureListWorlds`: the first 12 worlds,
 * sorted by `hot`.
 */
export interface WorldSearch {
  limit?: number;
  /** Counts worlds, not pages. */
  offset?: number;
  sort?: 'hot' | 'recent';
  category?: string;
  search?: string;
}

export async function adventureListWorlds(
  { limit = 12, offset = 0, sort = 'hot', category, search }: WorldSearch = {},
  options?: ApiFetchOptions,
): Promise<{ worlds: AdventureWorld[]; has_more: boolean }> {
  // `withQuery` drops undefined but keeps an empty string, which would be sent as `category=`.
  // Hence an empty category and a search of mere spaces are turned into undefined. The order of
  // the fields is the order in the query, and the tests compare whole paths.
  const path = withQuery(WORLDS, {
    limit,
    offset,
    sort,
    locale: getAppLocale(),
    category: category || undefined,
    search: search?.trim() || undefined,
  });
  const answer = await apiFetch(path, options);
  const worlds = worldsIn(answer);
  // Anything but a boolean counts as silence, `null` too. With a limit of 12 and no word from the
  // server, 12 worlds give true and 7 give false, so a list that ends exactly on a full page costs
  // one more request, which comes back empty.
  const { has_more } = recordOf(answer);
  // Where the server does not say, a full page promises another one.
  return { worlds, has_more: typeof has_more === 'boolean' ? has_more : worlds.length >= limit };
}

export const adventureListFeaturedWorlds = (options?: ApiFetchOptions): Promise<AdventureWorld[]> =>
  listWorlds(withQuery(`${WORLDS}/featured`, { locale: getAppLocale() }), options);

export interface ChartChoice {
  chart: 'original' | 'fanfic' | 'new';
  /**
   * Left out, it depends on the chart: a week for `new`, a day for the others.
   */
  period?: 'day' | 'week' | 'all';
  limit?: number;
  /** Only the chart of new worlds knows it. */
  creationType?: string;
}

export function adventureListRankedWorlds(
  { chart, period, limit = 20, creationType }: ChartChoice,
  options?: ApiFetchOptions,
): Promise<AdventureWorld[]> {
  const isNew = chart === 'new';
  // `creationType` is dropped for the other charts even when the caller passes it, so a screen may
  // keep its choice while the player switches charts.
  const path = withQuery(`${WORLDS}/rankings`, {
    chart,
    period: period ?? (isNew ? 'week' : 'day'),
    limit,
    locale: getAppLocale(),
    creation_type: isNew ? creationType : undefined,
  });
  return listWorlds(path, options);
}

export async function adventureListRankedCreators(
  limit = 20,
  options?: ApiFetchOptions,
): Promise<WorldAuthorRecord[]> {
  const path = withQuery(`${WORLDS}/creator-rankings`, { limit, locale: getAppLocale() });
  return answeredList(await apiFetch(path, options), 'creators');
}

/** What the player likes: categories, and a world or one of its saves. */
export interface ForYouWishes {
  limit?: number;
  boostCategories?: string[];
  boostWorldId?: string;
}

export function adventureListForYouWorlds(
  { limit, boostCategories, boostWorldId }: ForYouWishes = {},
  options?: ApiFetchOptions,
): Promise<AdventureWorld[]> {
  // Without a limit the field is missing from the query; there is no default here as in the other
  // lists. An empty list of categories joins to an empty string and is dropped like an empty world
  // id, while `['a', 'b']` is sent as one field, `a,b`.
  const path = withQuery(`${WORLDS}/for-you`, {
    locale: getAppLocale(),
    limit,
    boost_categories: boostCategories?.join(',') || undefined,
    boost_world_id: boostWorldId || undefined,
  });
  return listWorlds(path, options);
}

/** Worlds of the creators whom the player follows, in every language. */
export const listFollowingWorlds = (options?: ApiFetchOptions): Promise<AdventureWorld[]> =>
  listWorlds(`${WORLDS}/following`, options);

/** The player's own worlds and those with a part in them, private ones too. */
export const adventureListMyWorlds = (detail = false): Promise<AdventureWorld[]> =>
  listWorlds(withQuery('/v2/adventure/my-worlds', { detail }));

export async function adventureListFavoriteWorlds(): Promise<AdventureWorld[]> {
  const path = withQuery('/v2/adventure/favorite-worlds', { locale: getAppLocale() });
  // The names stand in the other order than in `worldsIn`: an answer that holds its worlds in
  // `items` beside an empty `worlds` must still give those items.
  return answeredList(await apiFetch(path), 'items', 'worlds');
}

/**
 * This constant and `worldsIn` stand below the functions that use them. That works because those
 * run only after the module has loaded; a call while it loads would throw.
 */
const listWorlds = async (path: string, options?: ApiFetchOptions): Promise<AdventureWorld[]> =>
  worldsIn(await apiFetch(path, options));

const worldsIn = (answer: unknown): AdventureWorld[] => answeredList(answer, 'worlds', 'items');

export const adventureGetWorld = async (
  worldId: string,
  options?: ApiFetchOptions,
): Promise<AdventureWorld> =>
  answeredRecord(
    await apiFetch(withQuery(worldPath(worldId), { locale: getAppLocale() }), options),
  );

/**
 * The id is encoded so that it stays one segment of the path: `a/b` becomes `a%2Fb`.
 */
const publicWorldPath = (worldId: string): string =>
  `/v2/adventure/public-worlds/${encodeURIComponent(worldId)}`;

/**
 * The language comes from the cache, not from `getAppLocale()`. A prefetch starts its request a
 * moment after the touch, and a language changed in between would store a text under the wrong
 * key.
 */
const summaries = createWorldSummaryCache(async (worldId, locale, options) => {
  const path = withQuery(publicWorldPath(worldId), { locale, summary: true });
  // The options come after the default, so a caller's own `timeoutMs` replaces the twelve seconds.
  // A `timeoutMs` that is present but undefined would replace them too.
  return answeredRecord(await apiFetch(path, { timeoutMs: 12_000, ...options }));
});

/** A first look at a world, while `adventureGetWorld` fetches the whole of it. */
export const adventureGetPublicWorldSummary = (
  worldId: string,
  options?: ApiFetchOptions,
): Promise<AdventureWorld> => summaries.get(worldId, getAppLocale(), options);

/**
 * Returns at once and gives no sign of success. The language must be read as in
 * `adventureGetPublicWorldSummary`, or the page would look under another key and ask again.
 */
export const adventurePrefetchPublicWorldSummary = (worldId: string): void =>
  summaries.prefetch(worldId, getAppLocale());

/**
 * The answer is not read, but a failed request rejects, so a caller that does not wait has to
 * catch it.
 */
export async function adventureRecordPublicWorldView(worldId: string): Promise<void> {
  await sendJson('POST', `${publicWorldPath(worldId)}/view`);
}
