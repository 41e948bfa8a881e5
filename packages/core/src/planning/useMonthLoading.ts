import { useCallback, useEffect, useRef } from 'react';
import { getLoadDate, getMonthKey } from './agendaDates';

/**
 * Asks for the months that the agenda shows, each once and one after the other. Both functions that
 * it gives keep their identity.
 */
export function useMonthLoading(fetchMonth: ((date: Date) => void) | undefined, loading: boolean) {
  const caller = useRef({ fetchMonth, loading });
  const shownDays = useRef<Date[]>([]);
  const askedMonths = useRef(new Set<string>());

  const loadNext = useCallback(() => {
    const isMissing = (day: Date) => !askedMonths.current.has(getMonthKey(day));
    const day = shownDays.current.find(isMissing);
    // Before the first request, a caller may well call itself loading.
    if (!day || (caller.current.loading && askedMonths.current.size > 0)) return;
    askedMonths.current.add(getMonthKey(day));
    caller.current.fetchMonth?.(getLoadDate(day));
  }, []);

  useEffect(() => {
    caller.current = { fetchMonth, loading };
    if (!loading) loadNext();
  }, [fetchMonth, loading, loadNext]);

  const showDays = useCallback(
    (days: Date[]) => {
      shownDays.current = days;
      loadNext();
    },
    [loadNext],
  );
  const refresh = useCallback(() => {
    askedMonths.current.clear();
    loadNext();
  }, [loadNext]);

  return { showDays, refresh };
}
