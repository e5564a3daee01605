import { Directory, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

export interface SharedFile {
  name: string;
  /** Stands above the sheet. */
  title: string;
  /** The file's bytes, in order. */
  parts: Uint8Array<ArrayBuffer>[];
  mimeType: string;
  /** The same type as Apple names it. */
  uti: string;
}

export interface SharedText {
  /** Holds the link too, if there is one. */
  message: string;
  title?: string;
}

/** "copied": there is no sheet here, the text is on the clipboard; the player should hear of it. */
export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** The app that the player picks may read the file long after the sheet has closed. */
const KEEP_FILE_MS = 60000;

export const canShareFiles = (): Promise<boolean> => isAvailableAsync();

/** Ends when the player is back from the sheet; nobody tells what was chosen there. */
export async function shareFile(shared: SharedFile): Promise<void> {
  const random = Math.random().toString(36).slice(2);
  const folder = new Directory(Paths.cache, `export-${Date.now()}-${random}`);
  try {
    folder.create({ intermediates: true });
    const file = folder.createFile(shared.name, shared.mimeType);
    for (const part of shared.parts) file.write(part, { append: true });
    const { mimeType, uti, title } = shared;
    await shareAsync(file.uri, { mimeType, UTI: uti, dialogTitle: title });
  } catch (failure) {
    remove(folder);
    throw failure;
  }
  setTimeout(() => remove(folder), KEEP_FILE_MS);
}

export async function shareText(text: SharedText): Promise<ShareOutcome> {
  const { action } = await Share.share(text);
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}

function remove(folder: Directory): void {
  try {
    folder.delete();
  } catch {
    // The system empties the cache itself when it needs the room.
  }
}
