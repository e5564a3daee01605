/*
 * Checks that a drop point in window coordinates becomes a tile index within the dock.
 */
import { playSystemDropIndex } from './playSystemDock';

test.each([
  ['the first tile', 10, 20, 0],
  ['the second row', 150, 100, 4],
  ['the left of the dock', -40, 100, 3],
  ['the right of the dock', 999, 20, 2],
  ['above the dock', 150, -60, 1],
  ['behind the last tile', 250, 200, 5],
])('a tile dropped on %s takes its place', (_place, x, y, index) => {
  // Columns are 100 wide: x 150 and y 100 give column 1 of row 1, index 4.
  const dock = { dockX: 30, dockY: 400, dockWidth: 300, itemCount: 5 };
  const drop = { moveX: dock.dockX + x, moveY: dock.dockY + y, ...dock };
  expect(playSystemDropIndex(drop)).toBe(index);
});
