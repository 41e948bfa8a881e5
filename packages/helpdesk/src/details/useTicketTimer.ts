import { getOwnedList, useDispatch, useSelector } from '@yav/core';
import { useCallback, useEffect, useState } from 'react';
import type { TicketRecord } from '../tickets/TicketRecord';
import { TicketType, type TimerPeriod } from './TicketType';
import { fetchTimerById, searchTimerHistoryById, timerReducer } from './timerSlice';

/** The ticket's clock: whether it runs, and the time spent. It is read whenever the ticket is. */
export function useTicketTimer({ timerList }: TicketRecord) {
  const dispatch = useDispatch();
  const timerId = timerList?.[0]?.id;
  const [askedList, setAskedList] = useState<TicketRecord['timerList']>();
  useEffect(() => {
    setAskedList(timerList);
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
  const isLoading = useSelector(
    ({ helpdesk_timer }) => helpdesk_timer.loadingTimer || helpdesk_timer.loadingTimerHistory,
  );
  return {
    // The store may still hold the clock of another ticket.
    status: timerId !== undefined && timer?.id === timerId ? timer.statusSelect : undefined,
    isReading: isLoading || askedList !== timerList,
    getTime: useCallback(() => TicketType.getTotalDuration(history), [history]),
  };
}
