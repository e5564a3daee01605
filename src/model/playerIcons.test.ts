/*
 * Pins the arithmetic that turns an icon id into a cell of the sprite sheet, and checks that the
 * shorter lists of icons stay within the full library.
 */
import {
  NPC_METRIC_ICON_PRESETS,
  PLAYER_ICON_PRESETS,
  PLAYER_VARIABLE_ICON_PRESETS,
  playerIconCell,
  RECOMMENDED_NPC_ICON_PRESETS,
} from './playerIcons';

// The number is added to the first index of its group: symbols:17 is 56 + 17 = 73, hence column 3,
// row 7.
test.each([
  ['pv:actions:0', 0, 0],
  ['pv:systems:0', 4, 2],
  ['pv:badges:15', 5, 5],
  ['pv:symbols:17', 3, 7],
  ['pv:actions:30', 0, 3], // beyond its group: the cell of pv:systems:6
])('%s is the cell in column %i, row %i', (icon, column, row) => {
  expect(playerIconCell(icon)).toEqual({ column, row });
});

test.each(['pv:none', 'pv:runes:1', 'pv:badges:', 'pv:badges:1.5', '⚔️', ''])(
  '%p names no cell',
  (icon) => {
    expect(playerIconCell(icon)).toBeUndefined();
  },
);

test('every icon on offer is in the library, which leaves out the first two symbols', () => {
  const library = PLAYER_VARIABLE_ICON_PRESETS.map((preset) => preset.id);
  // The groups hold 24 + 16 + 16 + 18 = 74 cells, less the two symbols left out.
  expect(library).toHaveLength(72);
  expect(NPC_METRIC_ICON_PRESETS).toHaveLength(25);
  expect(library).not.toContain('pv:symbols:1');
  expect(library).toEqual(expect.arrayContaining(PLAYER_ICON_PRESETS));
  // Whole presets are compared, so the cells must agree as well as the ids.
  expect(PLAYER_VARIABLE_ICON_PRESETS).toEqual(expect.arrayContaining(NPC_METRIC_ICON_PRESETS));
  expect(NPC_METRIC_ICON_PRESETS.map((preset) => preset.id)).toEqual(
    expect.arrayContaining(RECOMMENDED_NPC_ICON_PRESETS.map((preset) => preset.id)),
  );
});
