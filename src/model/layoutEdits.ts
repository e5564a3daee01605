/*
 * Edits the layout list of a player config without changing the record passed in. Both edits start
 * from an empty config when there is none, and return the current record itself when the index
 * leads nowhere.
 */
import { movedItem } from './movedItem';
import { emptyPlayerConfig, type LayoutNode, type PlayerConfig } from './playerConfig';

/** Swaps a node with its neighbour. The order numbers then follow the list, whatever they were. */
export function moveLayoutNode(
  config: PlayerConfig | null | undefined,
  index: number,
  step: -1 | 1,
): PlayerConfig {
  const current = config ?? emptyPlayerConfig();
  const layout = movedItem(nodesOf(current), index, step);
  // `order` comes after the spread so that the position overrides the old number.
  return layout
    ? { ...current, layout: layout.map((node, order) => ({ ...node, order })) }
    : current;
}

export function toggleLayoutNode(
  config: PlayerConfig | null | undefined,
  index: number,
): PlayerConfig {
  const current = config ?? emptyPlayerConfig();
  const layout = [...nodesOf(current)];
  const node = layout[index];
  if (!node) return current;
  // Only an explicit false counts as hidden, so a node without `visible` becomes false.
  layout[index] = { ...node, visible: node.visible === false };
  return { ...current, layout };
}

const nodesOf = ({ layout }: PlayerConfig): LayoutNode[] => (Array.isArray(layout) ? layout : []);
