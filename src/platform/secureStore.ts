import * as SecureStore from 'expo-secure-store';

export interface SecretStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** The platform's store takes only letters, digits, ".", "-" and "_" in a key. */
const storeKey = (key: string) => key.replace(/[^A-Za-z0-9._-]/g, '_');

const deviceStore: SecretStore = {
  getItem: (key) => SecureStore.getItemAsync(storeKey(key)),
  setItem: (key, value) => SecureStore.setItemAsync(storeKey(key), value),
  removeItem: (key) => SecureStore.deleteItemAsync(storeKey(key)),
};

/** Session tokens: encrypted on the device; in a browser they live as long as the tab. */
export const sessionSecrets: SecretStore = deviceStore;

/** The player's own model keys: encrypted on the device; in a browser in memory only. */
export const modelKeySecrets: SecretStore = deviceStore;
