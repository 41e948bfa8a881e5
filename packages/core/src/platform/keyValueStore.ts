import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './KeyValueStore.types';

const store = createMMKV();

export const keyValueStore: KeyValueStore = {
  has: (key) => store.contains(key),
  set: (key, value) => store.set(key, value),
  get: (key) => store.getString(key),
  keys: () => store.getAllKeys(),
  remove: (key) => {
    store.remove(key);
  },
  removeAll: () => store.clearAll(),
};
