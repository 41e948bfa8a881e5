import { useCallback } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { type RouteRecord, useRouteRecord } from './useRouteRecord';

/** Where the store keeps the open record of a kind, and what reads it. */
export type RecordPlace = {
  storeKey: string;
  record: string;
  loading: string;
  fetchRecord: (argument: any) => any;
  /** The argument of `fetchRecord` that takes the id; absent where it takes the bare id. */
  idName?: string;
  /** The list from which the record is opened. */
  list?: string;
};

export type StoredRecord<T> = RouteRecord<T> & {
  isReading: boolean;
  /** What the list knows of the record: to be looked at until it is read, never to be written. */
  preview?: T;
};

/** The record that a screen's route names, as `useRouteRecord`. `place` must keep its identity. */
export function useStoredRecord<T extends { id?: number }>(
  place: RecordPlace,
  id: number | null | undefined,
): StoredRecord<T> {
  const { storeKey, fetchRecord, idName, list } = place;
  const dispatch = useDispatch();
  const held: T | null = useSelector((state) => state[storeKey][place.record]);
  const isReading: boolean = useSelector((state) => state[storeKey][place.loading]);
  const fetch = useCallback(
    (recordId: number) => dispatch(fetchRecord(idName ? { [idName]: recordId } : recordId)),
    [dispatch, fetchRecord, idName],
  );
  const preview: T | undefined = useSelector((state) =>
    list ? state[storeKey][list]?.find((row: T) => row.id === id) : undefined,
  );
  return { ...useRouteRecord(id, held, fetch), isReading, preview } as StoredRecord<T>;
}
