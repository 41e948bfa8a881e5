import { getSlice, type RecordPlace, type ServerRecord, useDispatch, useSelector } from '@yav/core';
import { useEffect } from 'react';

/** All records of a small kind (statuses, types), read whenever a screen that needs them opens. */
export function useWholeList({ storeKey, record, fetchRecord }: RecordPlace<ServerRecord[]>) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(fetchRecord({}));
  }, [dispatch, fetchRecord]);
  return useSelector((state): ServerRecord[] => getSlice(state, storeKey)[record]);
}
