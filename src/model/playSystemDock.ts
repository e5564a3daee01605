import { clamp } from './unknown';

const COLUMNS = 3;
const ROW_HEIGHT = 86;
const TOP_MARGIN = 10;

export interface DockDrop {
  /** Where the finger left the tile, and where the dock lies, in window coordinates. */
  moveX: number;
  moveY: number;
  dockX: number;
  dockY: number;
  dockWidth: number;
  /** How many other tiles stand in the dock. */
  itemCount: number;
}

/** The place among the dock's tiles at which a dropped one is put in. */
export function playSystemDropIndex(drop: DockDrop): number {
  const columnWidth = Math.max(1, drop.dockWidth / COLUMNS);
  const column = clamp(Math.floor((drop.moveX - drop.dockX) / columnWidth), 0, COLUMNS - 1);
  const row = Math.max(0, Math.floor((drop.moveY - drop.dockY - TOP_MARGIN) / ROW_HEIGHT));
  return clamp(row * COLUMNS + column, 0, drop.itemCount);
}
