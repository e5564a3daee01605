import type { InventoryItem } from './playState';
import { recordsOf } from './unknown';

/** What the player still holds: a save keeps used-up and lost items on record. */
export const visibleInventory = (items: unknown): InventoryItem[] =>
  recordsOf(items).filter((item) => item.status !== 'consumed' && item.status !== 'lost');
