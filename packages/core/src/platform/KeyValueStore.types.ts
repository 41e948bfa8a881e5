/** A synchronous store of texts: a write is complete when the call returns. */
export type KeyValueStore = {
  has: (key: string) => boolean;
  set: (key: string, value: string | number | boolean) => void;
  get: (key: string) => string | undefined;
  keys: () => string[];
  remove: (key: string) => void;
  removeAll: () => void;
};
