import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useIsFocused } from '../screens/useIsFocused';
import { useDispatch } from '../store/useDispatch';
import { useReadFailure } from '../store/useReadFailure';

/** The screen's search action; it gets its own keys, the search text and the page. */
export type SliceFunction = (data: any) => any;

type Search = {
  sliceFunction: SliceFunction;
  /** Gives the screen's own keys. Another function stands for other filters. */
  getFilters: (searchValue: string | null) => object | undefined;
  searchValue: string | null;
};

const isSameSearch = (asked: Search | null, wanted: Search) =>
  asked?.sliceFunction === wanted.sliceFunction &&
  asked.getFilters === wanted.getFilters &&
  asked.searchValue === wanted.searchValue;

/**
 * The requests of a search view. The search bar, the list and the return to the screen all ask for
 * page 0; where they want the same at the same time, one request is sent. A screen in the
 * background sends none: it is asked anew when the user comes back.
 */
export function useListRequests({
  sliceFunction,
  getFilters,
}: Pick<Search, 'sliceFunction' | 'getFilters'>) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [searchValue, setSearchValue] = useState<string | null>(null);
  const { hasFailed, follow } = useReadFailure();
  const wanted = useRef<Search>({ sliceFunction, getFilters, searchValue });
  const asked = useRef<Search | null>(null);
  const isShown = useRef(isFocused);
  const isOpening = useRef(true);

  // Before the effects of the bar and the list below, which ask for pages.
  useLayoutEffect(() => {
    wanted.current = { sliceFunction, getFilters, searchValue };
    isShown.current = isFocused;
  }, [sliceFunction, getFilters, searchValue, isFocused]);

  const fetchPage = useCallback(
    async (page: number) => {
      const { sliceFunction, getFilters, searchValue } = wanted.current;
      if (page === 0) {
        if (!isShown.current) return;
        if (isOpening.current && isSameSearch(asked.current, wanted.current)) return;
        asked.current = wanted.current;
      }
      await follow(dispatch(sliceFunction({ ...getFilters(searchValue), searchValue, page })));
    },
    [dispatch, follow],
  );

  const fetchSearch = useCallback(
    ({ page = 0, searchValue: text }: { page?: number; searchValue?: string | null }) => {
      if (text !== undefined) {
        wanted.current = { ...wanted.current, searchValue: text };
        setSearchValue(text);
      }
      // The bar asks for the same text again while it rests.
      if (page === 0 && isSameSearch(asked.current, wanted.current)) return;
      fetchPage(page);
    },
    [fetchPage],
  );

  useEffect(() => {
    if (!isFocused) {
      asked.current = null;
      return;
    }
    if (!isSameSearch(asked.current, { sliceFunction, getFilters, searchValue })) fetchPage(0);
    isOpening.current = false;
  }, [isFocused, sliceFunction, getFilters, searchValue, fetchPage]);

  return { fetchSearch, fetchPage, hasFailed };
}
