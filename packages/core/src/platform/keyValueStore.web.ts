import type { KeyValueStore } from './KeyValueStore.types';

// The browser's storage belongs to the whole address, so the app's keys carry a prefix.
const PREFIX = 'yav.';

const ownKeys = () =>
  Object.keys(localStorage)
    .filter((key) => key.startsWith(PREFIX))
    .map((key) => key.slice(PREFIX.length));

export const keyValueStore: KeyValueStore = {
  has: (key) => localStorage.getItem(PREFIX + key) !== null,
  set: (key, value) => localStorage.setItem(PREFIX + key, String(value)),
  get: (key) => localStorage.getItem(PREFIX + key) ?? undefined,
  keys: ownKeys,
  remove: (key) => localStorage.removeItem(PREFIX + key),
  removeAll: () => {
    for (const key of ownKeys()) localStorage.removeItem(PREFIX + key);
  },
};
