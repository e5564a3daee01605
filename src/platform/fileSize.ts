import { File } from 'expo-file-system';

/** The size of a file on this device in bytes; undefined when it cannot be read. */
export async function fileSize(uri: string): Promise<number | undefined> {
  try {
    return new File(uri).size || undefined;
  } catch {
    return undefined;
  }
}
