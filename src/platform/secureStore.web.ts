import type { SecretStore } from './secureStore';

export type { SecretStore };

/** A browser has no encrypted store: the session token stays with the tab and goes with it. */
export const sessionSecrets: SecretStore = {
  getItem: async (key) => sessionStorage.getItem(key),
  setItem: async (key, value) => sessionStorage.setItem(key, value),
  removeItem: async (key) => sessionStorage.removeItem(key),
};

const memory = new Map<string, string>();

/** Model keys are worth money to a thief: in a browser they are never written anywhere. */
export const modelKeySecrets: SecretStore = {
  getItem: async (key) => memory.get(key) ?? null,
  setItem: async (key, value) => void memory.set(key, value),
  removeItem: async (key) => void memory.delete(key),
};
