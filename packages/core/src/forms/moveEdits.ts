import type { RecordData } from './formRecordApi';

/** What was edited in `record` since `base`, laid over `newBase`. */
export function moveEdits(
  record: RecordData,
  base: RecordData | null | undefined,
  newBase: RecordData,
): RecordData {
  const edits = Object.entries(record).filter(([key, value]) => !Object.is(value, base?.[key]));
  return edits.length === 0 ? newBase : { ...newBase, ...Object.fromEntries(edits) };
}
