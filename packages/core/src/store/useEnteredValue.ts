import { useState } from 'react';
import { useUnsavedEntry } from './useUnsavedEntry';

/** A picked record differs by its id alone: a list tells less of it than the record that holds it. */
const getText = (value: unknown) =>
  JSON.stringify((value as { id?: unknown } | null | undefined)?.id ?? value ?? '');

type Entry<T> = { recordId: unknown; value: T };

/**
 * A field of a record that the user changes before saving: what the record holds, until something
 * is entered for it. Reading the record anew never takes away what was entered.
 */
export function useEnteredValue<T>(recordId: unknown, heldValue: T): [T, (value: T) => void] {
  const [entry, setEntry] = useState<Entry<T> | null>(null);
  const isEntered = entry !== null && entry.recordId === recordId;
  useUnsavedEntry(() => isEntered && getText(entry.value) !== getText(heldValue));
  return [isEntered ? entry.value : heldValue, (value) => setEntry({ recordId, value })];
}
