import type { KeyValueStore, LocalStore } from '../types';

export const memoryStore = (entries: () => Map<string, string>): KeyValueStore & LocalStore => ({
  get: async key => entries().get(key) ?? null,
  set: async (key, value) => void entries().set(key, value),
  remove: async key => void entries().delete(key),
  clear: async () => entries().clear(),
});
