import { isDone, useAnswer, useDispatch, useRetryOnReturn } from '@yav/core';
import { useCallback } from 'react';
import type { TicketRecord } from '../tickets/TicketRecord';
import { TicketType, type TimerPeriod } from './TicketType';
import {
  fetchTimerById,
  searchTimerHistoryById,
  type TimerRecord,
  timerReducer,
} from './timerSlice';

type Clock = { timerStatus?: number; history: TimerPeriod[] };

const NO_CLOCK: Clock = { history: [] };

/**
 * The ticket's clock: whether it runs, and the time spent. It is read whenever the ticket is, and
 * as a whole: a timer that was read without its history, or the other way round, would tell a state
 * that never was.
 */
export function useTicketTimer({ timerList }: TicketRecord) {
  const dispatch = useDispatch();
  const read = useCallback(async (): Promise<Clock> => {
    const timerId = timerList?.[0]?.id;
    if (timerId === undefined) {
      dispatch(timerReducer.actions.clearTimer());
      return NO_CLOCK;
    }
    const [timer, history] = await Promise.all([
      dispatch(fetchTimerById({ timerId })),
      dispatch(searchTimerHistoryById({ idTimer: timerId })),
    ]);
    if (!isDone(timer) || !isDone(history)) throw new Error('The clock could not be read.');
    return {
      timerStatus: (timer.payload as TimerRecord | undefined)?.statusSelect,
      history: history.payload as TimerPeriod[],
    };
  }, [dispatch, timerList]);
  const { answer, isAsking, hasFailed, askAgain } = useAnswer(read, { keepsEarlier: true });
  useRetryOnReturn(hasFailed, askAgain);

  return {
    timerStatus: answer?.timerStatus,
    isReading: isAsking,
    /** The server has not told yet what the clock shows, and the last try failed. */
    isUnknown: hasFailed && !answer,
    readAgain: askAgain,
    getTime: useCallback(() => TicketType.getTotalDuration(answer?.history), [answer]),
  };
}
