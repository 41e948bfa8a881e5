import { Screen } from '@yav/ui';
import type { RecordPlace } from '../store/places';
import { useAwaitedRecord } from './awaitedRecord';
import { FailedReadScreen } from './FailedReadScreen';
import { useStoredRecord } from './useStoredRecord';

/** The record that a form is opened for, as `useStoredRecord`; what to show until it is there. */
export function useRecordToEdit<T extends { id?: number | string }>(
  place: RecordPlace<T | null | undefined>,
  id: number | null | undefined,
) {
  const { record, isReading, isHeld, hasFailed, isMissing, refresh } = useStoredRecord<T>(
    place,
    id,
  );
  useAwaitedRecord(!isHeld);
  const placeholder = hasFailed ? (
    <FailedReadScreen isMissing={isMissing} onRetry={refresh} />
  ) : (
    <Screen loading />
  );
  return { record, isReading, placeholder };
}
