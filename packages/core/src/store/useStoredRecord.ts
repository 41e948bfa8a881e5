import { useCallback } from 'react';
import { useDispatch } from './useDispatch';
import { type RouteRecord, useRouteRecord } from './useRouteRecord';
import { useSelector } from './useSelector';

/** Where the store keeps the open record of a kind, and what reads it. */
export type RecordPlace = {
  storeKey: string;
  record: string;
  loading: string;
  fetchRecord: (argument: any) => any;
  /** The argument of `fetchRecord` that takes the id; absent where it takes the bare id. */
  idName?: string;
};

/** The record that a screen's route names, as `useRouteRecord`. `place` must keep its identity. */
export function useStoredRecord<T extends { id?: number }>(
  place: RecordPlace,
  id: number | null | undefined,
): RouteRecord<T> & { isReading: boolean } {
  const { storeKey, fetchRecord, idName } = place;
  const dispatch = useDispatch();
  const held: T | null = useSelector((state) => state[storeKey][place.record]);
  const isReading: boolean = useSelector((state) => state[storeKey][place.loading]);
  const fetch = useCallback(
    (recordId: number) => dispatch(fetchRecord(idName ? { [idName]: recordId } : recordId)),
    [dispatch, fetchRecord, idName],
  );
  return { ...useRouteRecord<T | null>(id, held, fetch), isReading } as RouteRecord<T> & {
    isReading: boolean;
  };
}
