/** The icons of player variables and relationship metrics: cells of one sprite sheet. */
export interface PlayerIconCell {
  column: number;
  row: number;
}

export interface PlayerIconPreset extends PlayerIconCell {
  id: string;
}

const SHEET_COLUMNS = 10;

/** Groups in sheet order, each with its number of cells and the index of its first. */
const GROUPS = {
  actions: { cells: 24, first: 0 },
  systems: { cells: 16, first: 24 },
  badges: { cells: 16, first: 40 },
  symbols: { cells: 18, first: 56 },
};

type IconGroup = keyof typeof GROUPS;

/** Stored when a creator clears an icon: no icon, rather than none chosen yet. */
export const PLAYER_VARIABLE_ICON_NONE = 'pv:none';

/**
 * The cell that an id such as "pv:badges:3" names, or nothing for any other text. A number beyond
 * its group counts on into the next one.
 */
export function playerIconCell(icon: string): PlayerIconCell | undefined {
  const [, group, number] = /^pv:(actions|systems|badges|symbols):(\d+)$/.exec(icon) ?? [];
  return group ? cellAt(group as IconGroup, Number(number)) : undefined;
}

/** The editor's whole library for variables. */
export const PLAYER_VARIABLE_ICON_PRESETS: PlayerIconPreset[] = (Object.keys(GROUPS) as IconGroup[])
  .flatMap((group) => presets(group, [...Array(GROUPS[group].cells).keys()]))
  .filter(({ id }) => id !== 'pv:symbols:0' && id !== 'pv:symbols:1');

/** Offered first for variables. */
export const PLAYER_ICON_PRESETS = [
  'pv:actions:9',
  'pv:actions:8',
  'pv:actions:7',
  'pv:actions:12',
  'pv:systems:1',
  'pv:systems:4',
  'pv:systems:9',
  'pv:badges:0',
  'pv:badges:4',
  'pv:badges:9',
  'pv:badges:12',
  'pv:symbols:2',
];

/** Offered for relationship metrics. */
export const NPC_METRIC_ICON_PRESETS: PlayerIconPreset[] = [
  ...presets('actions', [9, 8, 6, 7, 12, 13]),
  ...presets('systems', [1, 3, 4, 5, 6, 7, 9, 10, 14]),
  ...presets('badges', [0, 4, 5, 6, 9, 10, 11, 12, 14, 15]),
];

/** Offered first for relationship metrics, by name. */
export const RECOMMENDED_NPC_ICON_PRESETS = [
  { id: 'pv:actions:9', zh: '友善', en: 'Friendship' },
  { id: 'pv:actions:8', zh: '爱慕', en: 'Romance' },
  { id: 'pv:badges:9', zh: '信任', en: 'Trust' },
  { id: 'pv:actions:7', zh: '声望', en: 'Reputation' },
];

function presets(group: IconGroup, numbers: number[]): PlayerIconPreset[] {
  return numbers.map((number) => ({ id: `pv:${group}:${number}`, ...cellAt(group, number) }));
}

function cellAt(group: IconGroup, number: number): PlayerIconCell {
  const index = GROUPS[group].first + number;
  return { column: index % SHEET_COLUMNS, row: Math.floor(index / SHEET_COLUMNS) };
}
