import { useLayoutEffect, useRef, useState } from 'react';
import { useFreshButton } from '../screens/useFreshButton';
import { type StoreAction, useDispatch } from '../store/useDispatch';
import { useReadHold } from '../store/useReadHold';
import { useSaveOnce } from '../store/useSaveOnce';
import { useIsWriting } from '../store/writingScreens';
import { Stopwatch, type StopwatchProps } from './Stopwatch';
import { type StopwatchStatus, StopwatchType } from './StopwatchType';

const { InProgress, Paused, Finished, Canceled } = StopwatchType.status;

/** What each button leads to. */
const LEADS_TO = { play: InProgress, pause: Paused, stop: Finished, cancel: Canceled };

type Button = keyof typeof LEADS_TO;
type Press = { button?: Button; getTime: () => number; isTaken: boolean };

type ServerStopwatchProps<Target> = Omit<
  StopwatchProps,
  'startTime' | 'getTimerState' | 'refreshKey' | 'onPlay' | 'onPause' | 'onStop' | 'onCancel'
> & {
  /** What the records that the server holds make of it. */
  status?: StopwatchStatus | null;
  /** The milliseconds until now. A new function, from `useCallback`, says that they have changed. */
  getTime: () => number;
  /** What status and time are made of is being read. */
  isReading?: boolean;
  /** What each button asks for; without one for "cancel" that button is left out. */
  targets: { [Name in Button]?: Target };
  /** Gives the store action that asks for it and reads the records again. */
  write: (target: Target) => StoreAction;
};

/** Neither a status nor a time, in the room that the time will take. */
const getNothingKnown = (timerFormat: string) => ({
  status: 0,
  timerFormat: timerFormat.replace(/[a-z]/gi, '-'),
});

/**
 * A stopwatch that runs on the server. A press shows at once; when the server has answered and its
 * records are read, the stopwatch shows what they say, also after a refusal. With `useObjectStatus` it
 * shows nothing before. Until then no other press counts. Where the records can't be read after a
 * press that the server has taken, or not in time, it stays as pressed: what they said before is over.
 */
export function ServerStopwatch<Target>({
  status,
  getTime,
  isReading = false,
  targets,
  write,
  disable = false,
  ...look
}: ServerStopwatchProps<Target>) {
  const dispatch = useDispatch();
  const pressed = useRef<Press>({ getTime, isTaken: false });
  const { save, isSaving } = useSaveOnce(
    (target: Target, button: Button) => {
      pressed.current = { button, getTime, isTaken: false };
      return dispatch(write(target));
    },
    () => {
      pressed.current.isTaken = true;
    },
  );
  // What these two end can't go on. A start or a pause is undone by the next press.
  const isFresh = useFreshButton('end');
  // Each press gives the record another version: a form of it that is being saved would be refused.
  const isWriting = useIsWriting();
  const [held, setHeld] = useState<{ status?: StopwatchStatus | null; time: number }>();
  const isReadAwaited = useReadHold(isReading);
  // At first there is nothing to go on from, however long its reading takes.
  const isSettled = !isSaving && !(held ? isReadAwaited : isReading);
  // Before anything is seen: the buttons of a state that is over could be pressed.
  useLayoutEffect(() => {
    if (!isSettled) return;
    const { button, getTime: getTimeBefore, isTaken } = pressed.current;
    const isOutdated = button && isTaken && getTime === getTimeBefore;
    setHeld({
      status: isOutdated ? LEADS_TO[button] : status,
      time: isOutdated && button === 'cancel' ? 0 : getTime(),
    });
  }, [isSettled, status, getTime]);

  const press = (button: Button) => () => {
    const target = targets[button];
    if (target !== undefined) void save(target, button);
  };

  return (
    <Stopwatch
      hideCancel={targets.cancel === undefined}
      {...look}
      {...(held
        ? { status: held.status, startTime: held.time }
        : getNothingKnown(look.timerFormat))}
      refreshKey={held}
      getTimerState={() => ({ status, time: getTime() })}
      disable={disable || !isSettled || isWriting}
      disableStop={look.disableStop || isFresh}
      disableCancel={look.disableCancel || isFresh}
      onPlay={press('play')}
      onPause={press('pause')}
      onStop={press('stop')}
      onCancel={press('cancel')}
    />
  );
}
