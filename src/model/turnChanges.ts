/*
 * Turns a turn's log entry into display labels in the app's language. Each kind of change goes
 * through its own formatter, and an unreadable value becomes an empty label, which the final
 * filter drops.
 */
import { t } from '../locale/text';
import type { TurnLogEntry } from './adventureSession';
import { listOf, textOf, trimmedText } from './unknown';

/** What a turn has changed, as short texts for chips. */
export const formatTurnChanges = (entry: TurnLogEntry | undefined): string[] =>
  [
    ...listOf(entry?.currency_changes).map(textOf),
    ...listOf(entry?.stat_changes).map(textOf),
    ...listOf(entry?.inventory_changes).map(formatInventoryChangeLabel),
    ...listOf(entry?.bond_changes).map(formatBondChangeLabel),
    ...listOf(entry?.character_state_changes).map(textOf),
  ].filter((label) => label !== '');

const REMOVED = /\s+·\s*(已移除|removed)$/i;
/** Texts that say by themselves what became of the item. */
const TELLS_ITS_END = / · (已消耗|已失去|已使用|已损坏|Consumed|Lost|Used|Damaged)$/;
const TELLS_MORE = / · (用途已明|状态变化)/;

/**
 * Known endings are tested before the fallback, which calls whatever is left a gain; 'Potion ·
 * Consumed' would otherwise read 'Gained Potion · Consumed'.
 */
export function formatInventoryChangeLabel(value: unknown): string {
  const text = trimmedText(value);
  if (text === '') return '';
  if (REMOVED.test(text) || text.includes(' · 已移除')) return lost(text.replace(REMOVED, ''));
  if (TELLS_ITS_END.test(text) || TELLS_MORE.test(text)) return text;
  // The minus needs a blank before it: 'Gold -30' is a loss, 'Map-2' a gain.
  return / -\d+$/.test(text) ? lost(text) : t(`获得 ${text}`, `Gained ${text}`);
}

const lost = (item: string): string => t(`失去 ${item}`, `Lost ${item}`);

export function formatBondChangeLabel(value: unknown): string {
  const text = trimmedText(value || '');
  return text && t(`好感度 ${text}`, `Affection ${text}`);
}
