import type { KeyValueStore } from './types';

// Async functions, so that a full or forbidden localStorage rejects where a phone would.
export const keyValueStore: KeyValueStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
};
