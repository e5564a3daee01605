/** The list with one item swapped with its neighbour, or nothing where there is no neighbour. */
export function movedItem<T>(list: readonly T[], index: number, step: -1 | 1): T[] | undefined {
  const item = list[index];
  const neighbour = list[index + step];
  if (item === undefined || neighbour === undefined) return undefined;
  const moved = [...list];
  moved[index] = neighbour;
  moved[index + step] = item;
  return moved;
}
