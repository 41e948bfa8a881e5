import type { KeyValueStore } from '../platform/KeyValueStore.types';
import { keyValueStore } from '../platform/keyValueStore';

export class Storage {
  private readonly storage: KeyValueStore;

  constructor(storage: KeyValueStore) {
    this.storage = storage;
  }

  contains(key: string): boolean {
    return this.storage.has(key);
  }

  setItem(key: string, value: unknown): void {
    const isPrimitive = ['string', 'number', 'boolean'].includes(typeof value);
    this.storage.set(key, isPrimitive ? (value as string) : JSON.stringify(value ?? null));
  }

  /** Plain texts come back as they are; a text that is valid JSON ("42" too) comes back parsed. */
  getItem<Value = unknown>(key: string): Value | undefined {
    const text = this.storage.get(key);
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return text as Value;
    }
  }

  getAllKeys(): string[] {
    return this.storage.keys();
  }

  clearAll(): void {
    this.storage.removeAll();
  }

  deleteItem(key: string): void {
    this.storage.remove(key);
  }
}

export const storage = new Storage(keyValueStore);
