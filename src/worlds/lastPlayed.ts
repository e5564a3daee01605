/*
 * Keeps one record per language in the key-value store, written as JSON and checked field by field
 * when read back.
 */
import type { AppLocale } from '../locale/text';
import type { StoryKind } from '../model/readerTarget';
import { isRecord } from '../model/unknown';
import { keyValueStore } from '../platform/keyValueStore';

/** The story that was last opened from a screen; Explore suggests worlds like it. */
export interface LastPlayed {
  kind: StoryKind;
  id: string;
  at: number;
}

const storageKey = (locale: AppLocale) => `sorbix.last_played.${locale}`;

export async function setLastPlayed(
  locale: AppLocale,
  { kind, id, at = Date.now() }: Omit<LastPlayed, 'at'> & { at?: number },
): Promise<void> {
  await keyValueStore.setItem(storageKey(locale), JSON.stringify({ kind, id, at }));
}

export async function getLastPlayed(locale: AppLocale): Promise<LastPlayed | null> {
  try {
    // A missing entry becomes the text null, which parses to null and is turned down by
    // readLastPlayed. The await stands inside the try, so a failing store also reads as null.
    return readLastPlayed(JSON.parse((await keyValueStore.getItem(storageKey(locale))) ?? 'null'));
  } catch {
    return null;
  }
}

function readLastPlayed(value: unknown): LastPlayed | null {
  if (!isRecord(value)) return null;
  const { kind, id, at } = value;
  if (kind !== 'adventure' && kind !== 'novel') return null;
  if (typeof id !== 'string' || id === '') return null;
  // A time that is missing or no number becomes 0, so the story itself is still usable.
  return { kind, id, at: Number(at) || 0 };
}
