/** The size of a picked file in bytes; undefined when it cannot be read. */
export async function fileSize(uri: string): Promise<number | undefined> {
  try {
    const picked = await fetch(uri);
    return (await picked.blob()).size;
  } catch {
    return undefined;
  }
}
