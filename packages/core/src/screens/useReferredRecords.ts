import { useMemo } from 'react';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { type ShownRecords, useShownRecords } from './useShownRecords';

type Reference = { id?: number };

/**
 * The records that a list of references names: the contacts of a client. The place's action takes
 * their ids.
 */
export function useReferredRecords<Row extends Reference>(
  { storeKey, record: field, fetchRecord }: RecordPlace<Row[] | null | undefined>,
  references: Reference[] | null | undefined,
): ShownRecords<Row> {
  const dispatch = useDispatch();
  const all: Row[] | null = useSelector((state) => getSlice(state, storeKey)[field]);
  const asked = references?.length ? references : null;
  const held = useMemo(() => {
    const ids = new Set(asked?.map(({ id }) => id));
    // The store may hold those of another list.
    const named = all?.filter(({ id }) => ids.has(id));
    return named?.length ? named : undefined;
  }, [all, asked]);
  return useShownRecords(asked, held, () => dispatch(fetchRecord(asked?.map(({ id }) => id))));
}
