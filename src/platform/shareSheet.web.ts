import type { SharedFile, SharedText, ShareOutcome } from './shareSheet';

export type { SharedFile, SharedText, ShareOutcome };

/** Browsers save a file instead of handing it on, and every browser can. */
export const canShareFiles = async (): Promise<boolean> => true;

export async function shareFile({ name, parts, mimeType }: SharedFile): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob(parts, { type: mimeType }));
  link.download = name;
  link.click();
  // Some browsers read the data only after they have asked where to put it.
  setTimeout(() => URL.revokeObjectURL(link.href), 60000);
}

export async function shareText({ title, message }: SharedText): Promise<ShareOutcome> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message);
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message });
    return 'shared';
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'AbortError') return 'dismissed';
    throw failure;
  }
}
