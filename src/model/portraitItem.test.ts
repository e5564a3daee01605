/*
 * Follows a portrait from its collection to the screen. Raw records become library items,
 * portraitSelectionPatch turns the chosen item into character fields, and
 * resolveEntityPortraitSource picks the picture from the patched character. The character starts
 * with an old picture, so leftovers of it show up.
 */
import { setRuntimeAppLocale } from '../locale/text';
import {
  creatorAssetToLibraryItem,
  systemAssetToLibraryItem,
  workPortraitItems,
  type PortraitLibraryItem,
} from './portraitItem';
import { portraitSelectionPatch } from './portraitPatch';
import { resolveEntityPortraitSource } from './portraitSource';

const diver = {
  entity_id: 'diver',
  name: 'Seventeen',
  portrait_url: 'old.png',
  portrait_thumbnail_url: 'old-small.png',
};

/**
 * The first image has no portrait kind and the fourth belongs to someone else. The last two have
 * no picture: the unlocked one is dropped, the locked one stays on offer.
 */
const workImages = [
  { asset_id: 'scene', url: 'scene.png', owner_entity_id: 'diver' },
  { asset_id: 'ashore', url: 'ashore.png', media_kind: 'portrait', owner_entity_id: ' Diver ' },
  { url: 'bell.png', kind: 'Portrait', character_id: 'seventeen', label: 'At the bell' },
  { portrait_url: 'pale.png', owner_entity_id: 'mr-pale' },
  { type: 'portrait', owner_entity_id: 'diver' },
  { type: 'portrait', owner_entity_id: 'diver', is_unlocked: false, locked_label: 'Later' },
];

test('a character is offered its own portraits of the work, and those it can still unlock', () => {
  setRuntimeAppLocale('en');
  // The numbers in the ids skip 2, because positions are given out before the unlocked entry
  // without a picture is removed.
  expect(
    workPortraitItems(workImages, diver).map(({ id, name, is_unlocked }) => [
      id,
      name,
      is_unlocked,
    ]),
  ).toEqual([
    ['ashore', 'Work portrait', true],
    ['work_unlock:1', 'At the bell', true],
    ['work_unlock:3', 'Work portrait', false],
  ]);
  expect(workPortraitItems(workImages, undefined)).toEqual([]);
  expect(workPortraitItems('none', diver)).toEqual([]);
});

/**
 * This runs while the tests are being collected, before the locale is set above, so the cases
 * below should not depend on the fallback name.
 */
const [ashore, bell] = workPortraitItems(workImages, diver) as [
  PortraitLibraryItem,
  PortraitLibraryItem,
];

test.each<[string, PortraitLibraryItem, string]>([
  [
    'of the system',
    systemAssetToLibraryItem({ id: '7', url: '/v2/media/a.png', storage_key: 'a.png' }),
    '/v2/media/a.png',
  ],
  ['of a creator', creatorAssetToLibraryItem({ id: '8', payload: { url: 'b.png' } }), 'b.png'],
  ['of the work', ashore, 'ashore.png'],
  ['of an old list of the work', bell, 'bell.png'],
])('a character shows the portrait %s that was chosen for it', (_library, item, shown) => {
  const dressed = { ...diver, ...portraitSelectionPatch(item) };
  expect(resolveEntityPortraitSource(dressed, workImages)).toBe(shown);
  // Work portraits may lack a thumbnail. The patch must then overwrite the old one with an empty
  // text, not leave the field out.
  expect(JSON.stringify(dressed)).not.toContain('old');
});

test('the choice of a system portrait is remembered with and without its prefix', () => {
  // The item id is "system:7". It is stored whole as the selected id, while the reference keeps
  // the bare 7 next to its source.
  const patch = portraitSelectionPatch(systemAssetToLibraryItem({ id: '7' }));
  expect(patch).toMatchObject({
    selected_portrait_asset_id: 'system:7',
    portrait_ref: { source: 'system', ref_id: '7' },
  });
});
