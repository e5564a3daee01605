/*
 * Checks the queries that the calls of `worldCalls` send and the way they read answers of several
 * shapes. `fakeNetwork` stands in for the server: each test gives it a reply, makes the call and
 * compares the recorded paths or the value that came back. The last test turns to two authoring
 * calls, which must fail on an incomplete answer instead of handing on an empty record.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { fakeNetwork } from './fakeNetwork';
import { adventureAdaptTheme, storyBibleResearchEnrich } from './worldAuthoringCalls';
import {
  adventureGetPublicWorldSummary,
  adventureListFavoriteWorlds,
  adventureListForYouWorlds,
  adventureListRankedWorlds,
  adventureListWorlds,
} from './worldCalls';

// The language is state of the module, and the expected paths hold `locale=en`. A test that
// switches to Chinese must not leave that behind.
afterEach(() => setRuntimeAppLocale('en'));

const WORLDS = '/v2/adventure/worlds';

test.each([
  {
    call: () => adventureListWorlds({ category: '', search: '  ' }),
    path: `${WORLDS}?limit=12&offset=0&sort=hot&locale=en`,
  },
  {
    // The outer spaces are trimmed away, the inner one becomes `+`, and `&` is escaped so that it
    // cannot start a field of its own.
    call: () => adventureListWorlds({ limit: 30, category: 'wuxia', search: ' 夜 ferry&co ' }),
    path: `${WORLDS}?limit=30&offset=0&sort=hot&locale=en&category=wuxia&search=%E5%A4%9C+ferry%26co`,
  },
  {
    call: () => adventureListRankedWorlds({ chart: 'new', creationType: 'fanfic' }),
    path: `${WORLDS}/rankings?chart=new&period=week&limit=20&locale=en&creation_type=fanfic`,
  },
  {
    // The creation type is dropped here, and the period falls back to `day`, not to `week` as for
    // the chart `new`.
    call: () => adventureListRankedWorlds({ chart: 'original', creationType: 'fanfic' }),
    path: `${WORLDS}/rankings?chart=original&period=day&limit=20&locale=en`,
  },
  {
    call: () => adventureListForYouWorlds({ boostCategories: [], boostWorldId: '' }),
    path: `${WORLDS}/for-you?locale=en`,
  },
])('a query holds only what was asked: $path', async ({ call, path }) => {
  // The reply has no body. List calls read that as an empty list, so only the path matters here.
  const sent = fakeNetwork(() => ({}));
  await call();
  expect(sent.map((request) => request.path)).toEqual([path]);
});

// With a limit of 2, a boolean `has_more` wins even over a short page. `null` is no boolean, so
// the count decides: 2 >= 2 gives true.
test.each([
  { answer: { worlds: [{ id: 'a' }], has_more: true }, count: 1, more: true },
  { answer: { items: [{ id: 'a' }, { id: 'b' }], has_more: null }, count: 2, more: true },
  { answer: { items: [{ id: 'a' }] }, count: 1, more: false },
  { answer: undefined, count: 0, more: false },
])(
  'of a page of two, $answer holds $count worlds, more: $more',
  async ({ answer, count, more }) => {
    fakeNetwork(() => ({ body: answer }));
    const page = await adventureListWorlds({ limit: 2 });
    expect([page.worlds.length, page.has_more]).toEqual([count, more]);
  },
);

test('favourites stand under either name', async () => {
  fakeNetwork(() => ({ body: { items: [{ id: 'a' }], worlds: [] } }));
  expect(await adventureListFavoriteWorlds()).toEqual([{ id: 'a' }]);
  fakeNetwork(() => ({ body: { worlds: [{ id: 'b' }] } }));
  expect(await adventureListFavoriteWorlds()).toEqual([{ id: 'b' }]);
});

// The cache belongs to the module and outlives a single test, so this id must stay unused by the
// others. Of three calls two reach the network: the second finds the English entry, the third has
// another language in its key.
test('a summary is asked for once in each language', async () => {
  const sent = fakeNetwork(() => ({ body: { title: 'A' } }));
  await adventureGetPublicWorldSummary('a/b');
  await adventureGetPublicWorldSummary('a/b');
  setRuntimeAppLocale('zh');
  await adventureGetPublicWorldSummary('a/b');
  const path = '/v2/adventure/public-worlds/a%2Fb';
  expect(sent.map((request) => request.path)).toEqual([
    `${path}?locale=en&summary=true`,
    `${path}?locale=zh&summary=true`,
  ]);
});

// The answer has neither `reference_knowledge` nor a `variable_schema` inside `player_config`, so
// one body serves for both calls.
test('an answer that lacks what would replace the creator’s work fails', async () => {
  fakeNetwork(() => ({ body: { bible_id: 'b1', player_config: {} } }));
  await expect(storyBibleResearchEnrich('b1')).rejects.toThrow();
  const request = {
    theme_config: {},
    mode: 'schema_only',
    refresh: true,
    bible_context: {},
  } as const;
  await expect(adventureAdaptTheme('w1', request)).rejects.toThrow();
});
