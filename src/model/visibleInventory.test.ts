/*
 * Checks that used-up items, lost items and entries that are no records are left out, and that a
 * missing list gives an empty one.
 */
import { visibleInventory } from './visibleInventory';

test('the bag holds neither used-up nor lost items', () => {
  const items = [
    { id: 'rope' },
    { id: 'potion', status: 'consumed' },
    null,
    { id: 'map', status: 'lost' },
  ];
  expect(visibleInventory(items)).toEqual([{ id: 'rope' }]);
  expect(visibleInventory(undefined)).toEqual([]);
});
