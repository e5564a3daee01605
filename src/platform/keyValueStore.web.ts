/** The browser's twin: localStorage, which holds some five million characters in all. */
export const keyValueStore = {
  // `async` turns an exception from localStorage into a rejected promise, so callers meet failures
  // the same way as on the device.
  getItem: async (key: string): Promise<string | null> => localStorage.getItem(key),

  setItem: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),

  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),

  getItems: async (keys: string[]): Promise<(string | null)[]> =>
    keys.map((key) => localStorage.getItem(key)),

  setItems: async (entries: Record<string, string>): Promise<void> => {
    // Entries are written one by one: if one fails, those before it stay stored and the rest are
    // not tried.
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  },

  removeItems: async (keys: string[]): Promise<void> => {
    for (const key of keys) localStorage.removeItem(key);
  },
};
