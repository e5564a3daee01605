/*
 * Checks how an item's free category text finds its tab and its label, first with the default
 * categories and then with a world's own, and how configured entries and icons are tidied. Key and
 * label are tested side by side because they match differently: the key needs an exact name, the
 * label also accepts a contained one.
 */
import {
  inventoryCategoryDisplayLabel,
  inventoryCategoryIcon,
  inventoryCategoryKey,
  resolveInventoryCategories,
} from './inventoryCategories';

/**
 * "cat_1" and "药" are contained in "cat_10" and "药材" and stand before them, so a search by
 * containment alone would pick the wrong entry.
 */
const configured = [
  { id: 'cat_1', label: '药', labelEn: '', icon: '🌿' },
  { id: 'cat_10', label: '药材', labelEn: 'Herbs', icon: '🌱' },
  { id: 'charms', label: 'Charms' },
];

test.each([
  ['weapon', 'weapon', '武器', 'Weapons'],
  ['丹药', 'consumable', '消耗品', 'Consumables'],
  ['KEY-ITEM', 'key_item', '关键', 'Key'],
  ['信物', 'key_item', '关键', 'Key'],
  ['坐骑', '坐骑', '坐骑', '坐骑'],
  [' Mounts ', 'Mounts', 'Mounts', 'Mounts'],
  ['--', '--', '--', '--'],
  [' ', '__uncategorized__', '未分类', 'Uncategorized'],
])('without own categories "%s" stands under %s: %s, %s', (text, key, zh, en) => {
  expect(inventoryCategoryKey(text, undefined)).toBe(key);
  expect(inventoryCategoryDisplayLabel(text, undefined)).toBe(zh);
  expect(inventoryCategoryDisplayLabel(text, undefined, 'en')).toBe(en);
  // A key must give the same label as the text it came from, since tabs are labelled by their key.
  expect(inventoryCategoryDisplayLabel(key, undefined)).toBe(zh);
});

// "--" shrinks to an empty token. The empty labelEn of "cat_1" would equal it if empty names were
// not filtered out.
test.each([
  ['the exact name goes before one that is contained', '药材', 'cat_10', '药材'],
  ['an id is a name too', 'cat_10', 'cat_10', '药材'],
  ['the English name is known', 'herbs', 'cat_10', '药材'],
  ['a text that contains a name takes it, on its own tab', 'Old charms', 'Old charms', 'Charms'],
  ['a default category serves where no own one fits', 'weapons', 'weapon', '武器'],
  ['a text of separators names nothing', '--', '--', '--'],
])('with own categories: %s', (_promise, text, key, label) => {
  expect(inventoryCategoryKey(text, configured)).toBe(key);
  expect(inventoryCategoryDisplayLabel(text, configured)).toBe(label);
});

test('configured categories are completed, those without an id dropped', () => {
  expect(
    resolveInventoryCategories([
      { id: ' gear ', labelEn: 'Armour', icon_image_url: ' media/shield.png ' },
      { id: 'odd', icon: '' },
      { id: '', label: 'Nameless' },
      'gear',
    ]),
  ).toEqual([
    {
      id: 'gear',
      label: 'Armour',
      labelEn: 'Armour',
      icon: '🛡️',
      icon_image_url: 'media/shield.png',
    },
    { id: 'odd', label: 'odd', icon: '📦' },
  ]);
  // The defaults step in only for an empty list, not for one whose entries are all dropped.
  expect(resolveInventoryCategories([{ id: '' }])).toEqual([]);
  expect(resolveInventoryCategories([])).toHaveLength(6);
});

test('an icon is cut to eight units, never through an emoji', () => {
  // Each flask takes two units, so four fill the limit exactly; after an "a" the fourth would be
  // split and is left out, which leaves seven units.
  expect(inventoryCategoryIcon({ icon: ' 🧪🧪🧪🧪🧪 ' })).toBe('🧪🧪🧪🧪');
  expect(inventoryCategoryIcon({ icon: 'a🧪🧪🧪🧪' })).toBe('a🧪🧪🧪');
});
