import { Screen } from '@yav/ui';
import { useState } from 'react';
import type { RecordPlace } from '../store/places';
import { FailedReadScreen } from './FailedReadScreen';
import { useStoredRecord } from './useStoredRecord';

/**
 * The record that a form is opened for, as `useStoredRecord`; what to show until it is there. Once
 * given it stays, also while another screen has put its own record in its place.
 */
export function useRecordToEdit<T extends { id?: number | string }>(
  place: RecordPlace<T | null | undefined>,
  id: number | null | undefined,
) {
  const { record: held, hasFailed, refresh } = useStoredRecord<T>(place, id);
  const [last, setLast] = useState(held);
  if (held && held !== last) setLast(held);

  const record = held ?? (last?.id === id ? last : undefined);
  const placeholder = hasFailed ? <FailedReadScreen onRetry={refresh} /> : <Screen loading />;
  return { record, placeholder };
}
