/*
 * Sets up seven lists of worlds, each a useWorldList with its own key and its own call to the
 * server. All the hooks run in every render, as React demands, and a null key keeps a list idle
 * while its view is not chosen. Whatever changes an answer's meaning, such as language, player or
 * period, belongs in the key: the key starts a new load and names the cache entry.
 */
import {
  adventureListFeaturedWorlds,
  adventureListForYouWorlds,
  adventureListRankedWorlds,
  adventureListWorlds,
  listFollowingWorlds,
} from '../api/worldCalls';
import { getAppLocale, t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { getLastPlayed } from '../worlds/lastPlayed';
import { EXPLORE_FOR_YOU_LIMIT } from './exploreFeeds';
import type { ExploreChoices } from './exploreView';
import { useWorldList, type WorldsPage } from './useWorldList';

const loadFailed = () => t('加载失败', 'Load failed');

/** Every list that Explore can show. `ready`: the lists may load now. */
export function useExploreLists(
  { hub, category, categorySort, period }: ExploreChoices,
  userId: string | undefined,
  ready: boolean,
) {
  // Read in each render, so that after a change of language the next render gives new keys to the
  // lists that carry it.
  const locale = getAppLocale();

  // Background loads run in the order in which they are named here.
  const featured = useWorldList(
    {
      key: `featured.${locale}`,
      // The page is ignored, since this list comes in one answer.
      load: async (_, options) => wholeList(await adventureListFeaturedWorlds(options)),
      cached: true,
      background: true,
    },
    ready,
  );
  const hot = useWorldList(
    {
      key: `hot.${locale}`,
      load: (page, options) => adventureListWorlds({ ...page, sort: 'hot' }, options),
      paged: true,
      cached: true,
      background: true,
      // The second text is handed over as the message that goes with the error. Of the background
      // lists this one alone reports a failure, so being offline does not raise four alerts.
      failure: () => [loadFailed(), t('无法加载探索内容。', 'Could not load explore.')],
    },
    ready,
  );
  const recent = useWorldList(
    {
      key: `recent.${locale}`,
      load: (page, options) => adventureListWorlds({ ...page, sort: 'recent' }, options),
      paged: true,
      cached: true,
      background: true,
    },
    ready,
  );
  // The player's id is in the key, so one account's recommendations are not shown to another from
  // the cache.
  const forYou = useWorldList(
    {
      key: `for-you.${userId ?? 'guest'}.${locale}`,
      load: async (_, options) => {
        // Looked up at each load and not part of the key: playing something else does not reload
        // the list, but the next load takes it into account.
        const lastPlayed = await getLastPlayed(locale);
        // The id of a save; the server finds its world.
        const boostWorldId = lastPlayed?.kind === 'adventure' ? lastPlayed.id : undefined;
        const wishes = { limit: EXPLORE_FOR_YOU_LIMIT, boostWorldId };
        return wholeList(await adventureListForYouWorlds(wishes, options));
      },
      cached: true,
      background: true,
    },
    ready,
  );

  // For a hub other than fanfic this says original, and the comparison in the key sorts out the
  // rest: with discover, "discover" differs from "original", so the key is null and no chart
  // loads.
  const chart = hub === 'fanfic' ? 'fanfic' : 'original';
  const ranked = useWorldList(
    {
      key: hub === chart ? `ranking.${chart}.${period}.${locale}` : null,
      load: async (_, options) =>
        wholeList(await adventureListRankedWorlds({ chart, period }, options)),
      cached: true,
      keepsOldWorlds: true,
    },
    ready,
  );
  const following = useWorldList(
    {
      // No language: creators are followed in all of them.
      key: hub === 'following' && userId ? `following.${userId}` : null,
      load: async (_, options) => wholeList(await listFollowingWorlds(options)),
      cached: true,
    },
    ready,
  );
  const inCategory = useWorldList(
    {
      key: category ? `category.${category}.${categorySort}` : null,
      // Takes sort and category from the same render as the key, so a further page asks for the
      // same list as the first.
      load: (page, options) =>
        adventureListWorlds({ ...page, sort: categorySort, category }, options),
      paged: true,
      failure: () => [loadFailed(), t('无法加载该类目。', 'Could not load this category.')],
    },
    ready,
  );

  return { featured, hot, recent, forYou, ranked, following, inCategory };
}

/**
 * With has_more false a reload replaces the list completely, because useWorldList keeps older
 * worlds just for answers that announce more.
 */
const wholeList = (worlds: AdventureWorld[]): WorldsPage => ({ worlds, has_more: false });
