import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { noteRefresh } from '../screens/refreshes';
import { useIsFocused } from '../screens/useIsFocused';
import { useNavigation } from '../screens/useNavigation';
import { requestBuilder } from '../server/RequestBuilder';
import { hasFailed as isFailure } from '../store/createServerAction';
import { useDispatch } from '../store/useDispatch';
import { useLanguageChanges } from '../translations/answerLanguage';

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

/** A field that searches for itself takes the place of a list's rows, too. */
export const noteOtherSearch = (sliceFunction: SliceFunction) =>
  newestSearches.delete(sliceFunction);

const isNewest = (search: Search) =>
  isSameSearch(newestSearches.get(search.sliceFunction) ?? null, search);

/** How many pages the rows of an answer fill. */
const countPages = (payload: any) => {
  const rows = Array.isArray(payload) ? payload : payload?.data;
  return Math.ceil((rows?.length ?? 0) / requestBuilder.getRequestLimit());
};

/**
 * The requests of a search view. The search bar, the list and the return to the screen all ask for
 * page 0; where they want the same at the same time, one request is sent. A screen in the
 * background sends none: it is asked anew when the user comes back, behind the rows and for as many
 * pages as there were, so that the list keeps its place. `isReadingAgain` tells of that.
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
  const wanted = useRef<Search>({ sliceFunction, getFilters, searchValue });
  const asked = useRef<Search | null>(null);
  const left = useRef<Search | null>(null);
  /** What the rows answer. */
  const shown = useRef<Search | null>(null);
  /** Of the rows that are there, and of those under way. */
  const pages = useRef(0);
  /** The last request brought no rows. */
  const isFailed = useRef(false);
  const [isReadingAgain, setIsReadingAgain] = useState(false);
  /** Of a further page. The rows before may be read along: they stay meanwhile. */
  const [more, setMore] = useState<'reading' | 'failed' | null>(null);
  const rereading = useRef<Promise<unknown> | null>(null);
  /** The store holds another screen's rows until those that were asked for again are there. */
  const areOthersHeld = useRef(false);
  const isPageWaiting = useRef(false);
  const isShown = useRef(isFocused);
  const isOpening = useRef(true);
  const readFor = useRef(occasion);
  const languageChanges = useLanguageChanges();
  const readIn = useRef(languageChanges);

  // Before the effects of the bar and the list below, which ask for pages.
  useLayoutEffect(() => {
    wanted.current = { sliceFunction, getFilters, searchValue };
    isShown.current = isFocused;
  }, [sliceFunction, getFilters, searchValue, isFocused]);

  const ask = useCallback(
    async (page: number, pagesAtOnce = 1) => {
      const search = wanted.current;
      const { sliceFunction, getFilters, searchValue } = search;
      const pagesBefore = pages.current;
      // At once: the list asks for the next page as soon as it sees the rows of this one.
      pages.current = page + pagesAtOnce;
      newestSearches.set(sliceFunction, search);
      const completed: any = await dispatch(
        sliceFunction({
          ...getFilters(searchValue),
          searchValue,
          page,
          ...(pagesAtOnce > 1 && { pages: pagesAtOnce }),
        }),
      );
      if (!isSameSearch(search, wanted.current)) return;
      isFailed.current = isFailure(completed);
      // Rows that are read again stay when that fails.
      if (isFailed.current)
        pages.current = isSameSearch(shown.current, search) ? pagesBefore : page;
      else shown.current = search;
      if (!isFailed.current && pagesAtOnce > 1) {
        pages.current = Math.max(countPages(completed?.payload), 1);
      }
    },
    [dispatch],
  );

  /** Reads the rows from their start. Tells whether nothing that was asked later fills the store. */
  const readAgain = useCallback(
    async (pagesAtOnce: number) => {
      const reading = ask(0, pagesAtOnce);
      rereading.current = reading;
      await reading;
      if (rereading.current !== reading) return false;
      areOthersHeld.current &&= isFailed.current;
      rereading.current = null;
      return true;
    },
    [ask],
  );

  const fetchPage = useCallback(
    async (page: number) => {
      // Also when its rows are gone: another screen's have taken their place.
      if (!isShown.current) return;
      if (page === 0) {
        const isAsked = isSameSearch(asked.current, wanted.current);
        if (isOpening.current && isAsked) return;
        // The list was pulled down.
        if (isAsked) noteRefresh();
        asked.current = wanted.current;
        areOthersHeld.current = false;
        rereading.current = null;
        setIsReadingAgain(false);
      } else if (rereading.current) {
        if (isPageWaiting.current) return;
        const search = wanted.current;
        isPageWaiting.current = true;
        while (rereading.current) await rereading.current;
        isPageWaiting.current = false;
        if (!isShown.current || !isSameSearch(search, wanted.current)) return;
      }
      setMore(page > 0 ? 'reading' : null);
      if (areOthersHeld.current) {
        // No page of this list follows another screen's rows. With those before, it keeps its place.
        if (!(await readAgain(pages.current + 1))) return;
      } else {
        // The list counts its pages from the last time that it saw page 0 load.
        await ask(page && (pages.current || page));
      }
      setMore(page > 0 && isFailed.current ? 'failed' : null);
    },
    [ask, readAgain],
  );

  const fetchAgain = useCallback(async () => {
    asked.current = wanted.current;
    areOthersHeld.current ||= !isNewest(wanted.current);
    setIsReadingAgain(true);
    setMore(null);
    if (await readAgain(Math.max(pages.current, 1))) setIsReadingAgain(false);
  }, [readAgain]);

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
    const isKept =
      keepsRows &&
      isReturn &&
      !isFailed.current &&
      readIn.current === languageChanges &&
      isNewest(search);
    if (isKept) asked.current = left.current;
    if (isReturn && !isKept && isSameSearch(shown.current, search)) void fetchAgain();
    else if (!isSameSearch(asked.current, search)) void fetchPage(0);
    else if (readFor.current !== occasion) void fetchAgain();
    readFor.current = occasion;
    readIn.current = languageChanges;
    isOpening.current = false;
  }, [
    isFocused,
    navigation,
    sliceFunction,
    getFilters,
    searchValue,
    occasion,
    keepsRows,
    languageChanges,
    fetchPage,
    fetchAgain,
  ]);

  /** Another object for each other question. */
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the question.
  const question = useMemo(() => ({}), [sliceFunction, getFilters, searchValue]);

  const isReplaced = areOthersHeld.current || !isNewest({ sliceFunction, getFilters, searchValue });

  return { fetchSearch, fetchPage, fetchAgain, question, isReadingAgain, more, isReplaced };
}
