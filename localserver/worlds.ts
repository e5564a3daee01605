/*
 * Registers the routes that list, rank and open adventure worlds, all reading the shared server
 * state. Public lists start from the listed worlds of one language, then filter, sort and cut
 * them, and pass through the short list form last. Single worlds go through one access check
 * before anything of them is answered or counted. Views raise the day and week counters that the
 * rankings read back.
 */
import type { AdventureWorld } from '../src/model/world';
import { servedWelcomePage } from './creatorPages';
import { notFound } from './refusal';
import { countIn, localeOf, signedIn, type LocalApp, type LocalContext } from './request';
import type { Account, ServerState, StoredWorld } from './state';
import type { Store } from './store';
import { listForm } from './worldRecord';

const FEATURED_COUNT = 8;

/** Finding worlds and reading one. */
export function addWorlds(app: LocalApp, store: Store): void {
  const { state } = store;
  const worlds = '/v2/adventure/worlds';
  const lists = (found: StoredWorld[]) => found.map((world) => listForm(state, world));

  app.get(worlds, (c) => {
    const category = c.req.query('category');
    // With no search text this is an empty string, which every text includes, so the filter lets
    // all worlds pass.
    const search = (c.req.query('search') ?? '').trim().toLowerCase();
    const found = publicWorlds(state, c)
      .filter(({ record }) => !category || record.category_ids?.includes(category))
      .filter((world) => searchText(listForm(state, world)).includes(search))
      .sort(c.req.query('sort') === 'recent' ? byNewest : byPlays);
    const offset = countIn(c, 'offset', 0);
    // With 30 matches, offset 12 and limit 12 end at 24, so there is more; offset 24 ends at 36,
    // past the last match, so there is not.
    const end = offset + countIn(c, 'limit', 12);
    return c.json({ worlds: lists(found.slice(offset, end)), has_more: end < found.length });
  });

  app.get(`${worlds}/featured`, (c) => {
    // Unrated worlds count as 0 and sink to the end; equal ratings keep their stored order.
    const found = publicWorlds(state, c).sort(
      (a, b) => (b.record.avg_rating ?? 0) - (a.record.avg_rating ?? 0),
    );
    return c.json({ worlds: lists(found.slice(0, FEATURED_COUNT)) });
  });

  app.get(`${worlds}/for-you`, (c) => {
    const categories = new Set((c.req.query('boost_categories') ?? '').split(','));
    // The world named here lends its categories to the boosted ones and is itself left out of the
    // suggestions.
    const last = worldOfAnyId(state, c.req.query('boost_world_id') ?? '');
    last?.record.category_ids?.forEach((id) => categories.add(id));
    // Counts shared categories: with a, b and c boosted, a world in b, c and d scores 2. Equal
    // scores fall back to plays.
    const likeness = ({ record }: StoredWorld) =>
      record.category_ids?.filter((id) => categories.has(id)).length ?? 0;
    const found = publicWorlds(state, c)
      .filter((world) => world !== last)
      .sort((a, b) => likeness(b) - likeness(a) || byPlays(a, b));
    return c.json({ worlds: lists(found.slice(0, countIn(c, 'limit', 20))) });
  });

  app.get(`${worlds}/rankings`, (c) => {
    const chart = c.req.query('chart') ?? 'original';
    const period = c.req.query('period');
    // Day and week charts read the view counters; any other period, or none, ranks by total plays.
    const played = ({ recent, record }: StoredWorld) =>
      period === 'day' || period === 'week' ? recent[period] : (record.play_count ?? 0);
    const ranked = publicWorlds(state, c)
      .filter(({ record }) => record.category_ids?.includes(chart))
      .sort((a, b) => played(b) - played(a))
      .slice(0, countIn(c, 'limit', 20));
    // Ranks are given after sorting and cutting, so they run from 1 without gaps.
    return c.json({
      worlds: lists(ranked).map((world, index) => ({ ...world, chart_rank: index + 1 })),
    });
  });

  app.get(`${worlds}/following`, (c) => {
    const { id } = signedIn(c);
    const followed = new Set(
      state.follows.filter(({ follower }) => follower === id).map((follow) => follow.followed),
    );
    const found = publicWorlds(state, c).filter(({ owner }) => followed.has(owner));
    return c.json({ worlds: lists(found.sort(byNewest)) });
  });

  app.get('/v2/adventure/my-worlds', (c) => {
    const { id } = signedIn(c);
    // Unlike the public lists this skips the listing check and the language, so owners also find
    // their private and unapproved worlds. The filter makes a new array, so sorting leaves the
    // stored order alone.
    const own = state.worlds.filter(({ owner }) => owner === id).sort(byNewest);
    return c.json({
      worlds: own.map((world) => ({
        ...listForm(state, world),
        like_count: world.record.like_count ?? 0,
        is_public: world.record.is_public,
        visibility: world.record.visibility,
        review_status: world.record.review_status,
        is_collaboration: false,
      })),
    });
  });

  app.get('/v2/adventure/favorite-worlds', (c) => {
    const { id } = signedIn(c);
    const marked = state.favorites.filter(({ account_id }) => account_id === id);
    // Follows the order of the stored favorites; a favorite whose world no longer exists drops
    // out.
    const found = marked
      .map(({ world_id }) => worldOfAnyId(state, world_id))
      .filter((world) => world !== undefined);
    return c.json({ items: lists(found) });
  });

  // Must stay below the fixed paths such as featured and rankings: Hono tries handlers in the
  // order they were added, and this pattern would take those words for world ids.
  app.get(`${worlds}/:world`, (c) => {
    const world = openWorld(state, c);
    return c.json({
      ...worldAnswer(state, world, c.get('account')),
      welcome_page: servedWelcomePage(c, store, world.record),
    });
  });

  app.get('/v2/adventure/public-worlds/:world', (c) => {
    const world = openWorld(state, c);
    const { is_public, visibility, review_status, world_setting } = world.record;
    return c.json({
      ...listForm(state, world),
      ...authorFields(state, world),
      is_public,
      visibility,
      review_status,
      world_setting,
    });
  });

  app.post('/v2/adventure/public-worlds/:world/view', (c) => {
    // This is the stored world's own counter object, not a copy, so the additions change the
    // server state directly. The total play count stays as it is.
    const { recent } = openWorld(state, c);
    recent.day += 1;
    recent.week += 1;
    return c.body(null, 204);
  });
}

/** A private world opens for its owner and for players who have a save of it. */
export function openWorld(
  state: ServerState,
  c: LocalContext,
  id = c.req.param('world'),
): StoredWorld {
  // A missing world and a closed one end in the same not-found answer, so a caller can't tell that
  // a private world exists.
  const world = state.worlds.find(({ record }) => record.world_id === id);
  if (!world) throw notFound();
  const viewer = c.get('account')?.id;
  const isKnown =
    viewer !== undefined &&
    (world.owner === viewer ||
      state.saves.some(
        ({ owner, record }) => owner === viewer && record.world_id === world.record.world_id,
      ));
  if (!isListed(world) && !isKnown) throw notFound();
  return world;
}

/**
 * Both conditions are needed: a public world still waiting for approval stays out of the lists.
 */
export const isListed = ({ record }: StoredWorld): boolean =>
  record.visibility === 'public' && record.review_status === 'approved';

/** What Explore shows: approved worlds of the asked language. */
function publicWorlds(state: ServerState, c: LocalContext): StoredWorld[] {
  // A locale in the query wins over the request's own. The result is a new array, which callers
  // may sort in place.
  const locale = c.req.query('locale') ?? localeOf(c);
  return state.worlds.filter((world) => isListed(world) && world.locale === locale);
}

/** The app may name the last played save in place of its world. */
function worldOfAnyId(state: ServerState, id: string): StoredWorld | undefined {
  // Tries the id as a save's session first and otherwise takes it as a world id; undefined when
  // neither leads to a world.
  const save = state.saves.find(({ record }) => record.session_id === id);
  const worldId = save?.record.world_id ?? id;
  return state.worlds.find(({ record }) => record.world_id === worldId);
}

const byPlays = (a: StoredWorld, b: StoredWorld): number =>
  (b.record.play_count ?? 0) - (a.record.play_count ?? 0);

/**
 * Compares the dates as text, so the order is right only while they share a format that sorts by
 * time, such as ISO.
 */
const byNewest = (a: StoredWorld, b: StoredWorld): number =>
  b.published_at.localeCompare(a.published_at);

/**
 * Lower case here matches the lowered search term. Fields are joined by spaces, so a search can
 * run from the end of the title into the author's name.
 */
const searchText = ({ title, author, blurb, genres, categories }: AdventureWorld): string =>
  [title, author, blurb, ...(genres ?? []), ...(categories ?? []).map(({ label }) => label)]
    .join(' ')
    .toLowerCase();

/** The creator's plans and sources are not for players. */
function worldAnswer(state: ServerState, world: StoredWorld, viewer?: Account): AdventureWorld {
  // Later spreads win, so the looked-up author name replaces one kept in the record.
  const answer = { ...world.record, ...listForm(state, world), ...authorFields(state, world) };
  if (world.owner === viewer?.id) return answer;
  const { reference_knowledge, ip_research_meta, constraints, ...shown } = answer;
  return shown;
}

function authorFields(state: ServerState, { owner, record }: StoredWorld): AdventureWorld {
  // Without an account for the owner, author_user is undefined and the follower count 0, while
  // visible comments are still counted.
  const author = state.accounts.find(({ id }) => id === owner);
  const follower_count = author ? followerCount(state, author) : 0;
  return {
    author_user: author && {
      public_id: author.public_id,
      nickname: author.nickname,
      avatar_url: author.avatar_url,
      follower_count,
    },
    author_follower_count: follower_count,
    comment_count: state.comments.filter(
      ({ world_id, status }) => world_id === record.world_id && status === 'visible',
    ).length,
  };
}

/**
 * Adds the account's fixed number to the follows stored here: 120 others and 3 follows give 123.
 */
export const followerCount = (state: ServerState, account: Account): number =>
  account.other_followers + state.follows.filter(({ followed }) => followed === account.id).length;
