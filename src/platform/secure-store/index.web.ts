// Any script on the page can read localStorage, so secrets stay in memory and end with the tab.
import type { SecureStore } from './types';

const secrets = new Map<string, string>();

export const secureStore: SecureStore = {
  get: async key => secrets.get(key) ?? null,
  set: async (key, value) => {
    if (value === '') secrets.delete(key);
    else secrets.set(key, value);
  },
};
