import { useCallback } from 'react';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { type RouteRecord, useRouteRecord } from './useRouteRecord';

export type StoredRecord<T> = RouteRecord<T> & {
  isReading: boolean;
  /** What the list knows of the record: to be looked at until it is read, never to be written. */
  preview?: T;
};

/** The record that a screen's route names, as `useRouteRecord`. `place` must keep its identity. */
export function useStoredRecord<T extends { id?: number | string }>(
  place: RecordPlace<T | null | undefined>,
  id: number | null | undefined,
): StoredRecord<T> {
  const { storeKey, fetchRecord, idName, list } = place;
  const dispatch = useDispatch();
  const held: T | null = useSelector((state) => getSlice(state, storeKey)[place.record]);
  const isReading = useSelector((state) => getSlice(state, storeKey)[place.loading ?? '']) === true;
  const fetch = useCallback(
    (recordId: number) => dispatch(fetchRecord(idName ? { [idName]: recordId } : recordId)),
    [dispatch, fetchRecord, idName],
  );
  const preview: T | undefined = useSelector((state) =>
    list ? getSlice(state, storeKey)[list]?.find((row: T) => row.id === id) : undefined,
  );
  return { ...useRouteRecord(id, held, fetch), isReading, preview } as StoredRecord<T>;
}
