import { getOwnedValue } from '../store/getOwnedList';
import { getSlice } from '../store/getSlice';
import type { RecordPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { type ShownRecords, useShownRecords } from './useShownRecords';

/**
 * All records that belong to the one on the screen: its events, its opportunities. They stand among
 * the `records` of a slice, with their `owner`, and are read by a whole search that takes its id.
 */
export function useRecordsOf<Row>(
  { storeKey, record: field, fetchRecord }: RecordPlace<Row[] | null | undefined>,
  owner: { id?: number } | null | undefined,
): ShownRecords<Row> {
  const dispatch = useDispatch();
  const ownerId = owner?.id;
  const { ownerName } = fetchRecord as { ownerName?: string };
  const held = useSelector((state) =>
    getOwnedValue<Row[]>(getSlice(state, storeKey), field, ownerId),
  );
  return useShownRecords(ownerId == null ? null : owner, held, () =>
    dispatch(fetchRecord(ownerName ? { [ownerName]: ownerId } : ownerId)),
  );
}
