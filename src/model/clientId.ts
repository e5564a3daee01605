/** An id made on the device: "map_lx2k9f3a_8fz1". Unique enough within one record. */
export function makeClientId(prefix: string, now = Date.now()): string {
  const tail = Math.floor(Math.random() * 36 ** 4)
    .toString(36)
    .padStart(4, '0');
  return `${prefix}_${now.toString(36)}_${tail}`;
}
