/*
 * Checks that moving and toggling layout nodes give the expected new record, and that an
 * impossible edit hands back the very record it was given.
 */
import { moveLayoutNode, toggleLayoutNode } from './layoutEdits';
import type { PlayerConfig } from './playerConfig';

const config: PlayerConfig = {
  css: 'a',
  layout: [{ id: 'a', order: 7 }, { id: 'b', visible: false }, { id: 'c' }],
};

test('a moved node swaps with its neighbour, and the order follows the list', () => {
  expect(moveLayoutNode(config, 1, 1)).toEqual({
    css: 'a',
    layout: [
      { id: 'a', order: 0 },
      { id: 'c', order: 1 },
      { id: 'b', visible: false, order: 2 },
    ],
  });
});

// "a" has no `visible` and counts as shown, so its first toggle hides it; "b" is explicitly false
// and becomes true.
test('only a hidden node is shown by its switch; one that says nothing is hidden', () => {
  const toggled = toggleLayoutNode(toggleLayoutNode(config, 0), 1);
  expect(toggled.layout).toEqual([
    { id: 'a', order: 7, visible: false },
    { id: 'b', visible: true },
    { id: 'c' },
  ]);
});

test('where there is no node or no neighbour the record stays the same', () => {
  // `toBe` compares identity: an equal copy would fail here.
  expect(moveLayoutNode(config, 0, -1)).toBe(config);
  expect(moveLayoutNode(config, 2, 1)).toBe(config);
  expect(toggleLayoutNode(config, 3)).toBe(config);
  expect(toggleLayoutNode(undefined, 0)).toEqual({ version: 1, css: '' });
});
