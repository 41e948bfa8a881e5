import { shallowEqual } from 'react-redux';
import type { FailedPart } from './generateInifiniteScrollCases';
import { getOwnedList } from './getOwnedList';
import { getSlice } from './getSlice';
import type { ListPlace } from './places';
import { useSelector } from './useSelector';

type StoredList<Row> = {
  rows: Row[];
  isLoading: boolean;
  isLoadingMore: boolean;
  isListEnd: boolean;
  /** The server has said that there are none; a list may lack rows for other reasons. */
  isEmpty: boolean;
  /** What could not be read last, whoever has asked for it. */
  failedPart: FailedPart | undefined;
  /** The store holds the rows of another owner. */
  isForeign: boolean;
  /** The search that the rows answer: another object for each read of them. */
  answered?: object;
  /** The number of all rows, where the search tells it, and once it has. */
  total?: number;
};

/** What the store holds of a paged list. Of a list with an owner, only the rows of the given one. */
export function useStoredList<Row>(
  { storeKey, list, loading, moreLoading, isListEnd, total, owner }: ListPlace<Row>,
  ownerId?: number | string | null,
): StoredList<Row> {
  // The slice holds more: a record that is read must not draw the list behind it anew.
  return useSelector((state) => {
    const held = getSlice(state, storeKey);
    const isForeign = owner !== undefined && held.listOwners?.[list] !== ownerId;
    return {
      rows: owner === undefined ? held[list] : getOwnedList(held, list, ownerId),
      isLoading: held[loading],
      isLoadingMore: held[moreLoading],
      isListEnd: held[isListEnd],
      isForeign,
      answered: isForeign ? undefined : held.shownSearches?.[list],
      failedPart: isForeign ? undefined : held.failedParts?.[list],
      isEmpty: !isForeign && held.emptyLists?.[list] === true,
      total: total === undefined || isForeign ? undefined : (held[total] ?? undefined),
    };
  }, shallowEqual);
}
