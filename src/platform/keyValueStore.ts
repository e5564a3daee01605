import Storage from 'expo-sqlite/kv-store';

/**
 * Texts kept on the device: preferences, drafts, caches. Nothing secret. A value may be several
 * megabytes. Every failure reaches the caller, who alone knows whether losing the value matters.
 */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => Storage.getItem(key),

  setItem: (key: string, value: string): Promise<void> => Storage.setItem(key, value),

  removeItem: (key: string): Promise<void> => Storage.removeItem(key),

  /** One value a key, in the order asked for; null where nothing is stored. */
  getItems: async (keys: string[]): Promise<(string | null)[]> => {
    const stored = new Map(await Storage.multiGet(keys));
    return keys.map((key) => stored.get(key) ?? null);
  },

  setItems: (entries: Record<string, string>): Promise<void> =>
    Storage.multiSet(Object.entries(entries)),

  removeItems: (keys: string[]): Promise<void> => Storage.multiRemove(keys),
};
