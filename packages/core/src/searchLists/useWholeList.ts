import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import type { ServerRecord } from '../values/records';

/** All records of a small kind (statuses, types), read whenever a screen that needs them opens. */
export function useWholeList({ storeKey, record, fetchRecord }: RecordPlace<ServerRecord[]>) {
  const dispatch = useDispatch();
  useEffect(() => {
    afterFrame(() => dispatch(fetchRecord({})));
  }, [dispatch, fetchRecord]);
  return useSelector((state): ServerRecord[] => getSlice(state, storeKey)[record]);
}
