/*
 * Checks the English labels for single item changes, then the list that a whole turn yields.
 */
import { setRuntimeAppLocale } from '../locale/text';
import { formatInventoryChangeLabel, formatTurnChanges } from './turnChanges';

beforeEach(() => setRuntimeAppLocale('en'));

// Case matters for 'Consumed' but not for 'removed': the lower-case 'consumed' is no known ending,
// so that text falls through to a gain.
test.each([
  ['铁剑 · 已移除', 'Lost 铁剑'],
  ['Iron sword · removed', 'Lost Iron sword'],
  ['Potion · Consumed', 'Potion · Consumed'],
  ['Potion · consumed', 'Gained Potion · consumed'],
  ['Key · 用途已明', 'Key · 用途已明'],
  ['Gold -30', 'Lost Gold -30'],
  ['Gold +30', 'Gained Gold +30'],
  [' Map ', 'Gained Map'],
  [undefined, ''],
])('the item change %s reads %s', (change, label) => {
  expect(formatInventoryChangeLabel(change)).toBe(label);
});

test('a turn lists its changes in a fixed order and leaves out what is empty', () => {
  // The keys stand in another order than the expected labels, which shows that the record's own
  // order has no influence.
  const changes = {
    character_state_changes: ['Lin is tired'],
    bond_changes: ['Lin +5', ' '],
    inventory_changes: ['', 'Map'],
    stat_changes: ['Stamina -2'],
    currency_changes: ['Silver +3'],
  };
  const labels = ['Silver +3', 'Stamina -2', 'Gained Map', 'Affection Lin +5', 'Lin is tired'];
  expect(formatTurnChanges(changes)).toEqual(labels);
  expect(formatTurnChanges(undefined)).toEqual([]);
});
