import { asksTheSame } from './answersAlso';
import type { PagedRows } from './generateInifiniteScrollCases';
import { getSlice } from './getSlice';
import type { ListPlace } from './places';
import type { StoreState } from './StoreState';
import type { Dispatch } from './useDispatch';

type PageRequest = { page?: number };

/**
 * What to ask of the server for the page that follows the rows. Whoever shows them may have counted
 * wrong: a write may have read them from their start, and a refresh may have failed. Rows that answer
 * another search are followed by none.
 */
export function getNextPage(
  { shownSearches, heldPages, changedLists }: PagedRows,
  list: string,
  request: PageRequest,
) {
  const isAnswer = asksTheSame(shownSearches?.[list], request);
  const page = (isAnswer && heldPages?.[list]) || 0;
  return changedLists?.[list] ? { page: 0, pages: page + 1 } : { page };
}

/** Makes of a search by page numbers one for which any page but the first is that after the rows. */
export const followRows =
  (
    searchPage: ListPlace['searchPage'],
    { storeKey, list }: Pick<ListPlace, 'storeKey' | 'list'>,
  ): ListPlace['search'] =>
  (argument) =>
    argument?.page > 0
      ? (dispatch: Dispatch, getState: () => StoreState) => {
          const next = getNextPage(getSlice(getState(), storeKey), list, argument);
          return dispatch(searchPage({ ...argument, ...next }));
        }
      : searchPage(argument);
