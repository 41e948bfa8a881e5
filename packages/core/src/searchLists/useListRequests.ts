import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useIsFocused } from '../screens/useIsFocused';
import { useNavigation } from '../screens/useNavigation';
import { hasFailed as isFailure } from '../store/createServerAction';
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

/** What each action was last asked: a slice holds the rows of one search, whichever screen sent it. */
const newestSearches = new Map<SliceFunction, Search>();

/**
 * The requests of a search view. The search bar, the list and the return to the screen all ask for
 * page 0; where they want the same at the same time, one request is sent. A screen in the
 * background sends none: it is asked anew when the user comes back, for as many pages as there were,
 * so that the list keeps its place. `isReadingAgain` tells of that.
 */
export function useListRequests({
  sliceFunction,
  getFilters,
  occasion,
  keepsRows = false,
}: Pick<Search, 'sliceFunction' | 'getFilters'> & {
  /** Another one reads the list again: what it shows may have changed. */
  occasion?: unknown;
  /** The return to the screen asks nothing. */
  keepsRows?: boolean;
}) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [searchValue, setSearchValue] = useState<string | null>(null);
  const { hasFailed, follow } = useReadFailure();
  const wanted = useRef<Search>({ sliceFunction, getFilters, searchValue });
  const asked = useRef<Search | null>(null);
  const left = useRef<Search | null>(null);
  const pages = useRef(0);
  const [isReadingAgain, setIsReadingAgain] = useState(false);
  const isShown = useRef(isFocused);
  const isOpening = useRef(true);
  const readFor = useRef(occasion);

  // Before the effects of the bar and the list below, which ask for pages.
  useLayoutEffect(() => {
    wanted.current = { sliceFunction, getFilters, searchValue };
    isShown.current = isFocused;
  }, [sliceFunction, getFilters, searchValue, isFocused]);

  /** Tells whether the next page may follow. */
  const askPage = useCallback(
    async (page: number) => {
      const search = wanted.current;
      const { sliceFunction, getFilters, searchValue } = search;
      // At once: the list asks for the next page as soon as it sees the rows of this one.
      pages.current = page + 1;
      newestSearches.set(sliceFunction, search);
      const completed = await follow(
        dispatch(sliceFunction({ ...getFilters(searchValue), searchValue, page })),
      );
      if (!isSameSearch(search, wanted.current)) return false;
      if (isFailure(completed)) pages.current = page;
      return !isFailure(completed) && isShown.current;
    },
    [dispatch, follow],
  );

  const fetchPage = useCallback(
    async (page: number) => {
      // Also when its rows are gone: another screen's have taken their place.
      if (!isShown.current) return;
      if (page === 0) {
        if (isOpening.current && isSameSearch(asked.current, wanted.current)) return;
        asked.current = wanted.current;
        setIsReadingAgain(false);
      }
      // The list counts its pages from the last time that it saw page 0 load.
      await askPage(page && (pages.current || page));
    },
    [askPage],
  );

  const fetchAgain = useCallback(
    async (numberOfPages: number) => {
      asked.current = wanted.current;
      setIsReadingAgain(true);
      for (let page = 0; page < numberOfPages && (await askPage(page)); ) page++;
      setIsReadingAgain(false);
    },
    [askPage],
  );

  const fetchSearch = useCallback(
    ({ page = 0, searchValue: text }: { page?: number; searchValue?: string | null }) => {
      if (text !== undefined) {
        wanted.current = { ...wanted.current, searchValue: text || null };
        setSearchValue(text || null);
      }
      // The bar asks for the same text again while it rests.
      if (page === 0 && isSameSearch(asked.current, wanted.current)) return;
      void fetchPage(page);
    },
    [fetchPage],
  );

  useEffect(() => {
    // A screen hears late that it was left: it would fight the one that opens for the store.
    if (!isFocused || !navigation.isFocused()) {
      left.current = asked.current ?? left.current;
      asked.current = null;
      return;
    }
    const search = { sliceFunction, getFilters, searchValue };
    const isReturn = asked.current === null && isSameSearch(left.current, search);
    const newest = newestSearches.get(sliceFunction) ?? null;
    const isKept = keepsRows && isReturn && isSameSearch(newest, search);
    if (isKept) asked.current = left.current;
    if (isReturn && !isKept && pages.current > 1) void fetchAgain(pages.current);
    else if (!isSameSearch(asked.current, search)) void fetchPage(0);
    else if (readFor.current !== occasion) void fetchAgain(Math.max(pages.current, 1));
    readFor.current = occasion;
    isOpening.current = false;
  }, [
    isFocused,
    navigation,
    sliceFunction,
    getFilters,
    searchValue,
    occasion,
    keepsRows,
    fetchPage,
    fetchAgain,
  ]);

  /** Another object for each other question. */
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the question.
  const question = useMemo(() => ({}), [sliceFunction, getFilters, searchValue]);

  return { fetchSearch, fetchPage, hasFailed, question, isReadingAgain };
}
