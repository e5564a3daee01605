/** The id as wanted or, when it is taken, the first free one of "id_2", "id_3" and so on. */
export function freeId(wanted: string, taken: ReadonlySet<string>): string {
  let id = wanted;
  for (let count = 2; taken.has(id); count++) id = `${wanted}_${count}`;
  return id;
}
