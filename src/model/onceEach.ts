/** Each item once, at its first place. What has no id is left out. */
export function onceEach<Item>(items: readonly Item[], idOf: (item: Item) => string): Item[] {
  const met = new Set(['']);
  return items.filter((item) => {
    const id = idOf(item);
    if (met.has(id)) return false;
    met.add(id);
    return true;
  });
}
