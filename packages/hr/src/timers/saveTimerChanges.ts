import type { Dispatch, StoreState } from '@yav/core';
import { getTimerBody } from './getTimerBody';
import { getTimerValues } from './getTimerValues';
import type { TimerRecord } from './TimerRecord';
import { updateTimer } from './timerActions';
import type { TimerBody } from './timerApi';

const getStoredBody = (timer: TimerRecord) => getTimerBody(getTimerValues(timer));

/**
 * Saves what the user has changed in the form, and nothing else: `before` is the timer that he saw,
 * while the server may have counted on. Nobody is told of a success where nothing was changed.
 * A start goes out in the phone's own time, which the server takes for its own: sent back unchanged,
 * it would move with every save where their zones differ.
 */
export const saveTimerChanges =
  (entered: Partial<TimerRecord>, before?: TimerRecord | null) =>
  async (dispatch: Dispatch, getState: () => StoreState) => {
    const { timer } = getState().hr_timer;
    if (!timer) return;
    const seen = getStoredBody(before ?? timer);
    const changes = Object.entries(getTimerBody(entered)).filter(
      ([field, value]) => value !== seen[field as keyof TimerBody],
    );
    if (changes.length === 0) return;
    const { id, version } = timer;
    const { startDateTime: _start, ...stored } = getStoredBody(timer);
    return dispatch(
      updateTimer({ timer: { id, version, ...stored, ...Object.fromEntries(changes) } }),
    );
  };
