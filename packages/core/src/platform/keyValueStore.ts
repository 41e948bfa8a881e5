import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './KeyValueStore.types';

const store = createMMKV();

export const keyValueStore: KeyValueStore = {
  has: (key) => store.contains(key),
  // The library keeps numbers and truth values in forms of their own, which can't be read as text.
  set: (key, value) => store.set(key, String(value)),
  get: (key) => store.getString(key),
  keys: () => store.getAllKeys(),
  remove: (key) => {
    store.remove(key);
  },
  removeAll: () => store.clearAll(),
};
