import { useStableCallback } from '@yav/ui';
import { useCallback, useEffect, useMemo } from 'react';
import { useReturnEffect } from '../screens/useReturnEffect';
import { addMonths, getLoadDate } from './agendaDates';

/**
 * Asks for the month of the selected day, and asks again when the user returns to it. Callers may
 * hold one month's records at a time: nothing is known of the days outside `shown`.
 */
export function useMonthInFront(selectedDay: Date, fetchMonth: ((date: Date) => void) | undefined) {
  const fetchLatest = useStableCallback(fetchMonth);

  const loadTime = getLoadDate(selectedDay).getTime();
  const shown = useMemo(
    () => ({ from: addMonths(loadTime, -1), to: addMonths(loadTime, 1) }),
    [loadTime],
  );
  const load = useCallback(() => {
    fetchLatest(new Date(loadTime));
  }, [fetchLatest, loadTime]);
  useEffect(load, [load]);
  useReturnEffect(load);

  return { shown, refresh: load };
}
