/*
 * Checks which field a reader of a world settles on when several could answer. A table hands one
 * small world to one reader at a time and compares the result by content. The roster has a test of
 * its own, because players and the creator must get different answers from the same world, and so
 * do picture lists of mixed shape.
 */
import type { AdventureWorld } from './world';
import {
  hasWelcomePage,
  openingValueBound,
  workAssetsFrom,
  worldAbilityCatalog,
  worldAuthorName,
  worldAuthorPublicId,
  worldBibleId,
  worldBlurb,
  worldDeviceEnabled,
  worldEntitiesFromApi,
  worldFollowerCount,
  worldHasProgressionSystem,
  worldId,
  worldRosterToEdit,
} from './worldFields';

const smith = { name: 'Smith' };
const catalog = { enabled: true, categories: [], max_abilities: 1 };
/**
 * All four parts that `hasWelcomePage` asks for are filled. The last row of the table blanks
 * `revision_id` alone, which shows that one empty part is enough for a no.
 */
const page = { enabled: true, entry_url: '/p', revision_id: 'r1', ugc_origin: 'https://ugc.test' };

// The two rows with a 0 pin the choice of operator: 0 followers passes `??`, so the account's 9 is
// never read, while a `max_abs` of 0 falls through `||` to 1e12.
test.each<[string, (world: AdventureWorld) => unknown, AdventureWorld, unknown]>([
  ['an empty world id gives way to the id', worldId, { world_id: '', id: 'w1' }, 'w1'],
  ['a world can be its own bible', worldBibleId, { id: 'w1' }, 'w1'],
  ['notes stand in for a blurb', worldBlurb, { blurb: ' ', description: 'Notes' }, 'Notes'],
  ['the account names the author', worldAuthorName, { author_user: { nickname: 'Mo' } }, 'Mo'],
  ['an author can be unknown', worldAuthorName, {}, 'Unknown creator'],
  ['the account has the public id', worldAuthorPublicId, { author_user: { public_id: 7 } }, 7],
  [
    'nobody following is a count too',
    worldFollowerCount,
    { author_follower_count: 0, author_user: { follower_count: 9 } },
    0,
  ],
  [
    'a bound of 0 means the widest',
    openingValueBound,
    { initial_player_variables: { max_abs: 0 } },
    1e12,
  ],
  ['tiers are a progression', worldHasProgressionSystem, { power_system_tiers: [{}] }, true],
  ['an empty list is none', worldHasProgressionSystem, { progression_systems: [] }, false],
  [
    'the play configuration can hold the catalog',
    worldAbilityCatalog,
    { player_config: { ability_catalog: catalog } },
    catalog,
  ],
  ['the phone is on by default', worldDeviceEnabled, {}, true],
  [
    'the play configuration decides on the phone',
    worldDeviceEnabled,
    { device_enabled: true, player_config: { device_enabled: false } },
    false,
  ],
  ['a whole opening page is one', hasWelcomePage, { welcome_page: page }, true],
  [
    'one without a revision is none',
    hasWelcomePage,
    { welcome_page: { ...page, revision_id: '' } },
    false,
  ],
])('%s', (_promise, read, world, value) => {
  expect(read(world)).toEqual(value);
});

test('an empty roster is empty for players, but not lost to its creator', () => {
  const world = { entities: [], initial_entities: [smith] };
  // `??` steps in for a missing `entities` only, so the empty list stands here and Smith shows up
  // only in the last check.
  expect(worldEntitiesFromApi(world)).toEqual([]);
  expect(worldRosterToEdit(world)).toEqual([smith]);
  expect(worldEntitiesFromApi({ initial_entities: [smith] })).toEqual([smith]);
});

test('a plain address is a picture without a label', () => {
  expect(workAssetsFrom(['covers/a.png', { asset_id: 'a1' }, null])).toEqual([
    { url: 'covers/a.png', label: '' },
    { asset_id: 'a1' },
  ]);
});
