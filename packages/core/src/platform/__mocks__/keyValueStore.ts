import type { KeyValueStore } from '../KeyValueStore.types';

const entries = new Map<string, string>();

export const keyValueStore: KeyValueStore = {
  has: (key) => entries.has(key),
  set: (key, value) => void entries.set(key, String(value)),
  get: (key) => entries.get(key),
  keys: () => [...entries.keys()],
  remove: (key) => void entries.delete(key),
  removeAll: () => entries.clear(),
};
