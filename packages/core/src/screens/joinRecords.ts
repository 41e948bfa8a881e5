import type { StoredRecord } from './useStoredRecord';

/** For a `RecordScreen` that shows two records together: it has both, or none yet. */
export function joinRecords<First, Second>(
  first: StoredRecord<First>,
  second: StoredRecord<Second>,
): StoredRecord<[First, Second]> {
  const sources = [first, second];
  return {
    record:
      first.record !== undefined && second.record !== undefined
        ? [first.record, second.record]
        : undefined,
    isHeld: sources.every(({ isHeld }) => isHeld),
    isLoading: sources.some(({ isLoading }) => isLoading),
    isReading: sources.some(({ isReading }) => isReading),
    hasFailed: sources.some(({ hasFailed }) => hasFailed),
    isMissing: sources.some(({ isMissing }) => isMissing),
    refresh: () => {
      for (const { refresh } of sources) refresh();
    },
  };
}
