/**
 * Tests fake the clock, the network and the device store, nothing else. The store is empty at the
 * start of every test; a test that forgets to fake the network hears of it.
 */
const mockStored = new Map<string, string>();
const mockSecrets = new Map<string, string>();

jest.mock('expo-sqlite/kv-store', () => ({
  __esModule: true,
  default: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
    multiGet: async (keys: string[]) => keys.map((key) => [key, mockStored.get(key) ?? null]),
    multiSet: async (pairs: [string, string][]) =>
      pairs.forEach(([key, value]) => mockStored.set(key, value)),
    multiRemove: async (keys: string[]) => keys.forEach((key) => mockStored.delete(key)),
  },
}));

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));

beforeEach(() => {
  mockStored.clear();
  mockSecrets.clear();
  globalThis.fetch = jest.fn(async (input: RequestInfo | URL) => {
    throw new Error(`A test asked the network for ${String(input)}`);
  }) as typeof fetch;
});
