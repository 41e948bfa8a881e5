import { afterFrame } from '@yav/ui';
import { useCallback, useEffect } from 'react';
import { useRetryOnReturn } from '../screens/useRetryOnReturn';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useReadFailure } from '../store/useReadFailure';
import { useSelector } from '../store/useSelector';
import { useLanguageChanges } from '../translations/answerLanguage';
import type { ServerRecord } from '../values/records';

/**
 * All records of a small kind (statuses, types), read whenever a screen that needs them opens, and
 * again after a failure: when the user comes back, or asks for them by `retry`.
 */
export function useReadList({ storeKey, record, fetchRecord }: RecordPlace<ServerRecord[]>) {
  const dispatch = useDispatch();
  const languageChanges = useLanguageChanges();
  const { hasFailed, follow } = useReadFailure();
  const read = useCallback(
    () => follow(dispatch(fetchRecord({}))),
    [dispatch, fetchRecord, follow],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: their names are texts of the server.
  useEffect(() => {
    afterFrame(read);
  }, [read, languageChanges]);
  useRetryOnReturn(hasFailed, read);
  const records = useSelector((state): ServerRecord[] => getSlice(state, storeKey)[record]);
  return { records, hasFailed, retry: () => void (hasFailed && read()) };
}

/** The same for who only shows them. */
export const useWholeList = (place: RecordPlace<ServerRecord[]>) => useReadList(place).records;
