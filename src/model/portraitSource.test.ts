/*
 * Fixes which picture a character shows, given its own fields, its stored choice and the pictures
 * of the work. The first table covers the choice, the next test the picture size and fallbacks,
 * and the last one the patches that replace or remove a portrait.
 */
import { newPortraitFields, NO_PORTRAIT_PATCH, ownPortraitPatch } from './portraitPatch';
import { resolveEntityPortraitSource } from './portraitSource';
import type { RosterEntity } from './rosterEntity';

const own = { entity_id: 'E1', portrait_url: 'own', portrait_thumbnail_url: 'own-small' };
/**
 * The owner differs from E1 in case and spaces, so each match also relies on loose comparison.
 * Fields in more override the defaults.
 */
const asset = (asset_id: string, more = {}) => ({
  asset_id,
  url: asset_id,
  media_kind: 'portrait',
  owner_entity_id: ' e1 ',
  ...more,
});
const workAssets = [
  asset('free', { thumbnail_url: 'free-small' }),
  asset('locked', { is_unlocked: false }),
  asset('foreign', { owner_entity_id: 'e2' }),
  asset('landscape', { media_kind: undefined }),
];
const work = (ref_id: string) => ({ portrait_ref: { source: 'work_unlock', ref_id } });

// A locked work portrait hides the picture altogether, while one that is foreign or no portrait
// gives way to the character's own. In the last row the selected id equals a work asset, yet the
// creator source in the reference wins, and the copied fields are shown.
test.each<[string, RosterEntity, string]>([
  ['without a choice its own', {}, 'own-small'],
  ['after "none" nothing', { selected_portrait_asset_id: 'none', ...work('free') }, ''],
  ['an unlocked work portrait', work('free'), 'free-small'],
  ['nothing in place of a locked one', work('locked'), ''],
  ['its own in place of another character’s', work('foreign'), 'own-small'],
  ['its own in place of what is no portrait', work('landscape'), 'own-small'],
  ['a work portrait chosen by id alone', { selected_portrait_asset_id: 'free' }, 'free-small'],
  ['nothing for a locked one chosen by id', { selected_portrait_asset_id: 'locked' }, ''],
  ['its own for a system portrait', { selected_portrait_asset_id: 'system:free' }, 'own-small'],
  [
    'its own copy of a library portrait',
    { selected_portrait_asset_id: 'free', portrait_ref: { source: 'creator', ref_id: 'free' } },
    'own-small',
  ],
])('a character shows %s', (_what, choice, picture) => {
  expect(resolveEntityPortraitSource({ ...own, ...choice }, workAssets)).toBe(picture);
});

test('a large view gets the full picture, a storage key stands in for an address', () => {
  // The third argument asks for the full picture; without it the thumbnail comes first.
  expect(resolveEntityPortraitSource(own, [], true)).toBe('own');
  expect(resolveEntityPortraitSource({ ...own, ...work('free') }, workAssets, true)).toBe('free');
  expect(resolveEntityPortraitSource({ portrait_storage_key: 'key' })).toBe('key');
  expect(resolveEntityPortraitSource(undefined)).toBe('');
});

test('a new picture leaves nothing of the old one', () => {
  // The old state has both a chosen work portrait and a stale thumbnail key, so the patches must
  // clear more than the address.
  const old = { ...own, ...work('free'), portrait_thumbnail_storage_key: 'old-small' };
  const still = { ...old, ...ownPortraitPatch({ url: 'new' }) };
  const animated = { url: 'new.gif', thumbnail_url: 'still', thumbnail_storage_key: 'still' };
  // The patch resets the choice, and with no thumbnail given, the thumbnail field takes the new
  // address instead of keeping own-small.
  expect(resolveEntityPortraitSource(still, workAssets)).toBe('new');
  expect(still.portrait_thumbnail_storage_key).toBe('');
  // This starts from own, without a work choice, because newPortraitFields leaves the choice
  // alone. The still thumbnail is ignored, so the animated file itself is shown.
  expect(
    resolveEntityPortraitSource({ ...own, ...newPortraitFields(animated, true) }, workAssets),
  ).toBe('new.gif');
  expect(resolveEntityPortraitSource({ ...old, ...NO_PORTRAIT_PATCH }, workAssets)).toBe('');
});
