import type { KeyValueStore, LocalStore } from './types';

/** The entries of the page's `localStorage` whose keys begin with `prefix`. */
export const browserStorage = (prefix: string): KeyValueStore & LocalStore => ({
  get: async key => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async key => localStorage.removeItem(prefix + key),
  async clear() {
    for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
  },
});
