import { NavigationContext } from '@react-navigation/native';
import { afterFrame } from '@yav/ui';
import { useCallback, useContext, useRef } from 'react';
import { useStore } from 'react-redux';
import { isDone } from '../store/createServerAction';
import { getSlice } from '../store/getSlice';
import { isLatestRead } from '../store/latestReads';
import type { RecordPlace } from '../store/places';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import { useScreenKey } from '../store/useScreenKey';
import { useSelector } from '../store/useSelector';
import { writingScreens } from '../store/writingScreens';
import { useReturnEffect } from './useReturnEffect';
import { type RouteRecord, useRouteRecord } from './useRouteRecord';

export type StoredRecord<T> = RouteRecord<T> & {
  isReading: boolean;
  /** What the list knows of the record: to be looked at until it is read, never to be written. */
  preview?: T;
};

/**
 * Who comes back before a change that he has made in front has been answered has the record read too early:
 * the change may give it another version.
 */
function useReadAfterWriting(refresh: () => void) {
  const navigation = useContext(NavigationContext);
  const screenKey = useScreenKey();
  const readAfterWriting = () => {
    if (!writingScreens.has(screenKey)) return;
    const stopWaiting = writingScreens.register(() => {
      if (writingScreens.has(screenKey)) return;
      stopWaiting();
      if (navigation?.isFocused()) refresh();
    });
  };
  // A save that has led him back itself has ended by then.
  useReturnEffect(() => afterFrame(readAfterWriting));
}

/** The record that a screen's route names, as `useRouteRecord`. `place` must keep its identity. */
export function useStoredRecord<T extends { id?: number | string }>(
  place: RecordPlace<T | null | undefined>,
  id: number | null | undefined,
): StoredRecord<T> {
  const { storeKey, record, fetchRecord, idName, list } = place;
  const dispatch = useDispatch();
  const { getState } = useStore<StoreState>();
  const navigation = useContext(NavigationContext);
  const held: T | null = useSelector((state) => getSlice(state, storeKey)[record]);
  const isReading = useSelector((state) => getSlice(state, storeKey)[place.loading ?? '']) === true;
  const lastFetch = useRef(0);
  const fetch = useCallback(
    async (recordId: number) => {
      lastFetch.current += 1;
      const number = lastFetch.current;
      // Who has gone on, to the next record or to another screen, doesn't wait for this one.
      const isAwaited = () => number === lastFetch.current && navigation?.isFocused() !== false;
      const read = () => dispatch(fetchRecord(idName ? { [idName]: recordId } : recordId));
      const isOvertaken = ({ meta }: { meta: { requestId: string } }) => {
        const slice = getSlice(getState(), storeKey);
        return !isLatestRead(slice, record, meta.requestId) && slice[record]?.id !== recordId;
      };
      let completed = await read();
      // What was written on the screen before is read anew once the server has it. That read is sent
      // later than this one, and takes the place of its answer.
      while (isDone(completed) && isOvertaken(completed) && isAwaited()) {
        completed = await read();
      }
      return completed;
    },
    [dispatch, getState, navigation, storeKey, record, fetchRecord, idName],
  );
  const preview: T | undefined = useSelector((state) =>
    list ? getSlice(state, storeKey)[list]?.find((row: T) => row.id === id) : undefined,
  );
  const routeRecord = useRouteRecord(id, held, fetch);
  useReadAfterWriting(routeRecord.refresh);
  return { ...routeRecord, isReading, preview } as StoredRecord<T>;
}
