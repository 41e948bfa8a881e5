import { getOwnedList, useDispatch, useSelector } from '@yav/core';
import { useCallback, useEffect } from 'react';
import type { TicketRecord } from '../tickets/TicketRecord';
import { TicketType, type TimerPeriod } from './TicketType';
import { fetchTimerById, searchTimerHistoryById, timerReducer } from './timerSlice';

/** The ticket's clock: whether it runs, and the time spent. It is read whenever the ticket is. */
export function useTicketTimer({ timerList }: TicketRecord) {
  const dispatch = useDispatch();
  const timerId = timerList?.[0]?.id;
  useEffect(() => {
    if (timerList?.[0] === undefined) {
      dispatch(timerReducer.actions.clearTimer());
      return;
    }
    const [{ id }] = timerList;
    dispatch(fetchTimerById({ timerId: id }));
    dispatch(searchTimerHistoryById({ idTimer: id }));
  }, [dispatch, timerList]);

  const timer = useSelector((state) => state.helpdesk_timer.timer);
  const history = useSelector((state) =>
    getOwnedList<TimerPeriod>(state.helpdesk_timer, 'timerHistory', timerId),
  );
  return {
    // The store may still hold the clock of another ticket.
    status: timerId !== undefined && timer?.id === timerId ? timer.statusSelect : undefined,
    isReading: useSelector(
      ({ helpdesk_timer }) => helpdesk_timer.loadingTimer || helpdesk_timer.loadingTimerHistory,
    ),
    getTime: useCallback(() => TicketType.getTotalDuration(history), [history]),
  };
}
