import { useState } from 'react';

type Entry<T> = { recordId: unknown; value: T };

/**
 * A field of a record that the user changes before saving: what the record holds, until something
 * is entered for it. Reading the record anew never takes away what was entered.
 */
export function useEnteredValue<T>(recordId: unknown, heldValue: T): [T, (value: T) => void] {
  const [entry, setEntry] = useState<Entry<T> | null>(null);
  const isEntered = entry !== null && entry.recordId === recordId;
  return [isEntered ? entry.value : heldValue, (value) => setEntry({ recordId, value })];
}
