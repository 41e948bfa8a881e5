import { getOwnedValue, getOwnerId } from '../store/getOwnedList';
import { getSlice } from '../store/getSlice';
import type { ListPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { type ShownRecords, useShownRecords } from './useShownRecords';

/**
 * The first page of a list with an owner, on the details of that record: a screen of its own shows
 * the whole list. `search` is what both ask for, `record` the owner as the store holds it.
 */
export function useFirstRows<Row>(
  { storeKey, list, owner = [], search: searchRows }: ListPlace<Row>,
  search: object,
  record: object | null | undefined,
): ShownRecords<Row> {
  const dispatch = useDispatch();
  const held = useSelector((state) =>
    getOwnedValue<Row[]>(getSlice(state, storeKey), list, getOwnerId(search, owner)),
  );
  return useShownRecords(record, held, () => dispatch(searchRows(search)));
}
