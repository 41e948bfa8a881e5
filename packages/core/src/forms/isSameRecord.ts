import type { RecordData } from './formRecordApi';

/** An emptied field holds null, one that was never filled may not be there at all. */
const isFilled = (value: unknown) => value != null && typeof value !== 'function';

const getEntries = (record: RecordData) =>
  Object.entries(record).filter(([, value]) => isFilled(value));

/**
 * Whether both records say the same in JSON. Only what they don't share is written out: a
 * record may hold a picture, and this is asked at every key that the user presses.
 */
export function isSameRecord(first?: RecordData | null, second?: RecordData | null): boolean {
  if (first === second) return true;
  if (first == null || second == null) return false;

  const others = getEntries(second);
  const entries = getEntries(first);
  return (
    entries.length === others.length &&
    entries.every(([key, value], index) => {
      const [otherKey, otherValue] = others[index];
      return (
        key === otherKey &&
        (Object.is(value, otherValue) || JSON.stringify(value) === JSON.stringify(otherValue))
      );
    })
  );
}
