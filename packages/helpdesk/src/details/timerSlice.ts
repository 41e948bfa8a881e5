/*
 * Reads a ticket's timer and the periods it ran, and keeps both in one slice. They are separate
 * requests, which useTicketTimer sends together and accepts only as a pair.
 */
import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TimerPeriod } from './TicketType';

/** `statusSelect`: 0 stands, 1 runs. */
export type TimerRecord = { id: number; statusSelect?: number };

export const fetchTimerById = createRecordFetch<TimerRecord, 'timerId'>(
  'helpdesk_timer/fetchTimerById',
  {
    model: MODEL.Timer,
    fieldKey: 'helpdesk_timer',
    idName: 'timerId',
    action: 'Helpdesk_SliceAction_FetchTimerById',
  },
);

/**
 * The time spent is a sum over the periods, so a part of the history would give too short a time.
 */
export const searchTimerHistoryById = createRecordSearch<TimerPeriod, { idTimer?: number }>(
  'helpdesk_timer/searchTimerHistoryById',
  {
    model: MODEL.TimerHistory,
    fieldKey: 'helpdesk_timerHistory',
    owner: { idTimer: 'timer.id' },
    isWhole: true,
    action: 'Helpdesk_SliceAction_FetchTimerHistory',
  },
);

export const getTimer = fetchTimerById.request;
export const searchTimerHistoryWithId = searchTimerHistoryById.request;

/**
 * A ticket without a timer calls clearTimer, so that the clock of the ticket shown before does not
 * stay in the store.
 */
export const timerReducer = createServerSlice('helpdesk_timer', {
  records: {
    timer: { action: fetchTimerById, loading: 'loadingTimer' },
    timerHistory: { action: searchTimerHistoryById, loading: 'loadingTimerHistory', empty: [] },
  },
  actions: { clearTimer: () => ({ timer: null, timerHistory: [] }) },
});
