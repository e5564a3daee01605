import type { CardStats, VariableSchema } from './playerConfig';
import type { PlayerUiState } from './playState';
import {
  finiteNumber,
  firstText,
  isRecord,
  listOf,
  recordOf,
  textOf,
  trimmedText,
} from './unknown';

/** Most player variables that a world defines and a stat view lists. */
export const STAT_GRID_MAX_VARS = 18;
export const CARD_STAT_PRIMARY_MAX = 2;
export const CARD_STAT_SECONDARY_MAX = 4;
export const CARD_STAT_MAX_VARS = CARD_STAT_PRIMARY_MAX + CARD_STAT_SECONDARY_MAX;

export interface StatEntry {
  key: string;
  /** The variable's `label`, also while the app speaks English. */
  label: string;
  display: string;
  value: unknown;
  /** NaN when the value is no number. */
  num: number;
  max?: number;
}

export interface CardStatEntries {
  primary: StatEntry[];
  secondary: StatEntry[];
}

/** The creator's choice for the protagonist card, or nothing when it names no usable variable. */
export function normalizeCardStats(cardStats: unknown, vars?: unknown): CardStats | undefined {
  if (!isRecord(cardStats)) return undefined;
  const known = isRecord(vars) ? Object.keys(vars) : undefined;
  const usable = (ids: unknown) =>
    [...new Set(listOf(ids).map(trimmedText))].filter(
      (id) => id !== '' && (known === undefined || known.includes(id)),
    );
  const primary = usable(cardStats.primary).slice(0, CARD_STAT_PRIMARY_MAX);
  const secondary = usable(cardStats.secondary)
    .filter((id) => !primary.includes(id))
    .slice(0, CARD_STAT_SECONDARY_MAX);
  return primary.length + secondary.length > 0 ? { primary, secondary } : undefined;
}

/** The player's variables with their values; a save whose world defines none lists its values. */
export function listStatEntries(
  playerUi?: PlayerUiState | null,
  schema?: VariableSchema | null,
  limit = STAT_GRID_MAX_VARS,
): StatEntry[] {
  const values = recordOf(playerUi?.player_vars);
  const specs = recordOf(schema?.vars);
  const defined = Object.keys(specs);
  const keys = defined.length > 0 ? defined : Object.keys(values);
  return keys.slice(0, limit).map((key) => {
    const spec = recordOf(specs[key]);
    return {
      key,
      label: firstText(spec.label, key),
      display: firstText(spec.display, 'text'),
      value: values[key],
      num: statNumber(values[key]),
      max: finiteNumber(spec.max),
    };
  });
}

export function listCardStatEntries(
  playerUi?: PlayerUiState | null,
  schema?: VariableSchema | null,
): CardStatEntries {
  const entries = listStatEntries(playerUi, schema);
  const chosen = normalizeCardStats(schema?.card_stats, recordOf(schema?.vars));
  if (!chosen) {
    return {
      primary: entries.slice(0, CARD_STAT_PRIMARY_MAX),
      secondary: entries.slice(CARD_STAT_PRIMARY_MAX, CARD_STAT_MAX_VARS),
    };
  }
  const entriesOf = (ids: string[]) =>
    ids.flatMap((id) => entries.filter((entry) => entry.key === id));
  return { primary: entriesOf(chosen.primary), secondary: entriesOf(chosen.secondary) };
}

export const cardStatEntryShowsBar = (entry: StatEntry): boolean =>
  entry.display === 'bar' && !Number.isNaN(entry.num);

export function formatCardStatEntryValue(entry: StatEntry): string {
  if (Number.isNaN(entry.num)) return textOf(entry.value) || '-';
  return cardStatEntryShowsBar(entry) && entry.max ? `${entry.num}/${entry.max}` : `${entry.num}`;
}

/** Unlike `numberFrom`, a stat reads a blank text, false and null as 0, and true as 1. */
function statNumber(value: unknown): number {
  const readable = value === null || ['number', 'string', 'boolean'].includes(typeof value);
  return readable ? Number(value) : NaN;
}
