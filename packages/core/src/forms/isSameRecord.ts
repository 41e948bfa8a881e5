import type { RecordData } from './formRecordApi';

const isText = (value: unknown) => value !== undefined && typeof value !== 'function';

const getEntries = (record: RecordData) =>
  Object.entries(record).filter(([, value]) => isText(value));

/**
 * Whether both records have the same JSON text. Only what they don't share is written out: a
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
