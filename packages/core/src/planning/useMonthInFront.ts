import { useCallback, useEffect, useRef, useState } from 'react';
import { useReturnEffect } from '../screens/useReturnEffect';
import { getLoadDate } from './agendaDates';

/**
 * Asks for the month in front, and asks again when the user returns to it: callers may hold one
 * month's records at a time. `showDay` keeps its identity.
 */
export function useMonthInFront(fetchMonth?: (date: Date) => void) {
  const [loadDate, setLoadDate] = useState(() => getLoadDate(new Date()));
  const fetcher = useRef(fetchMonth);
  useEffect(() => {
    fetcher.current = fetchMonth;
  });

  const load = useCallback(() => {
    fetcher.current?.(loadDate);
  }, [loadDate]);
  useEffect(load, [load]);
  useReturnEffect(load);

  const showDay = useCallback((day: Date) => {
    const newDate = getLoadDate(day);
    setLoadDate((date) => (date.getTime() === newDate.getTime() ? date : newDate));
  }, []);

  return { loadDate, showDay, refresh: load };
}
