import { useEffect, useRef } from 'react';
import { useStableCallback } from '../utils/hooks';

/** Longer than the list view takes to report the end of its rows by itself. */
const SILENCE_MS = 200;

type ListPaging = {
  data: unknown;
  fetchData: (page: number) => unknown;
  loadingList: boolean;
  moreLoading: boolean;
  isListEnd: boolean;
  filter: boolean;
};

/** Decides which page a list asks its caller for, and when. */
export function useListPaging(list: ListPaging) {
  const { data, fetchData, loadingList, moreLoading, isListEnd, filter } = list;
  const isEmpty = Array.isArray(data) && data.length === 0;
  const hasMorePages = !isListEnd && !moreLoading && !filter;

  const lastPage = useRef(0);
  const wasLoading = useRef(false);
  const isAnswered = useRef(false);
  const isEndMissed = useRef(false);

  const askPage = useStableCallback((page: number) => {
    lastPage.current = page;
    isAnswered.current = false;
    isEndMissed.current = false;
    fetchData(page);
  });

  // The order of these effects counts: an answer is noted before the next request is sent.
  useEffect(() => {
    const isLoading = loadingList || moreLoading;
    if (wasLoading.current && !isLoading) {
      isAnswered.current = true;
    }
    wasLoading.current = isLoading;
    if (loadingList) {
      // Whoever asked for it, page 0 starts the list again.
      lastPage.current = 0;
    }
  }, [loadingList, moreLoading]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another fetch operation is another list.
  useEffect(() => {
    askPage(0);
  }, [askPage, fetchData]);

  // A page that brings no row to show can't be scrolled to its end, so the next one is asked for
  // here, but never before the last request was answered: page 1 would be overtaken by page 0, and
  // a caller that hands over a new empty list at each render would be asked without end.
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at again whenever the rows change.
  useEffect(() => {
    if (!loadingList && hasMorePages && isAnswered.current && (isEmpty || isEndMissed.current)) {
      askPage(lastPage.current + 1);
    }
  }, [askPage, data, fetchData, hasMorePages, isEmpty, loadingList]);

  const handleEndReached = useStableCallback(() => {
    // No rows have no end: the effect above looks after them, once page 0 is answered.
    if (!hasMorePages || isEmpty) {
      return;
    }
    if (loadingList) {
      // The list view reports the end once for a given height. When page 0 brings the same rows
      // again, it stays silent: what it said now is made good after the answer.
      isEndMissed.current = true;
      return;
    }
    askPage(lastPage.current + 1);
  });

  // The list view looks for its end while it is scrolled and when its height changes. Rows that it
  // has measured before may be drawn after both: their end is never reported.
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(silence.current), []);
  const handleLastRowSeen = useStableCallback(() => {
    const page = lastPage.current;
    clearTimeout(silence.current);
    silence.current = setTimeout(() => {
      if (page === lastPage.current) handleEndReached();
    }, SILENCE_MS);
  });

  const handleRefresh = useStableCallback(() => askPage(0));
  const handleRetry = useStableCallback(() => askPage(lastPage.current));

  return { handleEndReached, handleLastRowSeen, handleRefresh, handleRetry };
}
