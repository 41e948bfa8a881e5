import { type Dispatch, type StoreState, tellNotSaved } from '@yav/core';
import { getTimerBody } from './getTimerBody';
import { getTimerValues, type TimerEntry } from './getTimerValues';
import type { TimerRecord } from './TimerRecord';
import { fetchTimerById, updateTimer } from './timerActions';
import type { TimerBody } from './timerApi';

const getStoredBody = (timer: TimerRecord) => getTimerBody(getTimerValues(timer));

/** The store may hold a timer that was opened in another menu. */
const readTimer = (timerId: number) => async (dispatch: Dispatch, getState: () => StoreState) => {
  const { timer } = getState().hr_timer;
  if (timer?.id === timerId) return timer;
  const completed = await dispatch(fetchTimerById({ timerId }));
  return completed.payload as TimerRecord | null | undefined;
};

/** What the save then completes with. */
export const NO_CHANGES = null;

/**
 * Saves what the user has changed in the form, and nothing else: the server may have counted on since
 * he saw the timer. Nobody is told of a success where nothing was changed.
 * A start goes out in the phone's own time, which the server takes for its own: sent back unchanged,
 * it would move with every save where their zones differ.
 */
export const saveTimerChanges =
  ({ stopwatch, ...entered }: TimerEntry) =>
  async (dispatch: Dispatch) => {
    const seen = stopwatch?.seen;
    if (!seen) return;
    const seenBody = getStoredBody(seen);
    const changes = Object.entries(getTimerBody(entered)).filter(
      ([field, value]) => value !== seenBody[field as keyof TimerBody],
    );
    if (changes.length === 0) return NO_CHANGES;
    const timer = await dispatch(readTimer(seen.id));
    if (!timer) return tellNotSaved('Base_LoadFailed');
    const { id, version } = timer;
    const { startDateTime: _start, ...stored } = getStoredBody(timer);
    return dispatch(
      updateTimer({ timer: { id, version, ...stored, ...Object.fromEntries(changes) } }),
    );
  };
