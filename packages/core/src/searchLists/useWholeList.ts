import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useLanguageChanges } from '../translations/answerLanguage';
import type { ServerRecord } from '../values/records';

/** All records of a small kind (statuses, types), read whenever a screen that needs them opens. */
export function useWholeList({ storeKey, record, fetchRecord }: RecordPlace<ServerRecord[]>) {
  const dispatch = useDispatch();
  const languageChanges = useLanguageChanges();
  // biome-ignore lint/correctness/useExhaustiveDependencies: their names are texts of the server.
  useEffect(() => {
    afterFrame(() => dispatch(fetchRecord({})));
  }, [dispatch, fetchRecord, languageChanges]);
  return useSelector((state): ServerRecord[] => getSlice(state, storeKey)[record]);
}
