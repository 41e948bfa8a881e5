import {
  isDone,
  ServerStopwatch,
  Stopwatch,
  type StoreAction,
  useFormRun,
  usePermitted,
  useSaveAlong,
  useSelector,
  useTranslator,
} from '@yav/core';
import { useCallback, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MODEL } from '../models/MODEL';
import { getCountedTime } from './getCountedTime';
import { getTimerBody } from './getTimerBody';
import type { TimerEntry } from './getTimerValues';
import { NO_CHANGES, saveTimerChanges } from './saveTimerChanges';
import { TimerListAlert } from './TimerListAlert';
import type { TimerRecord } from './TimerRecord';
import { type CreatedTimer, createTimer, fetchTimerById, updateTimerStatus } from './timerActions';

/** What the form of a timer hands its clock: a stored timer, or what follows a new one. */
export type TimerClock =
  | (Pick<TimerRecord, 'version' | 'duration' | 'timerStartDateT'> & {
      timerId: number;
      status?: number | null;
      /** The timer as the form shows it. */
      seen?: TimerRecord;
    })
  | { timerId?: undefined; seen?: undefined; onCreation: (timerId: number) => void };

type TimerStopwatchProps = {
  defaultValue?: TimerClock | null;
  /** The values of the form. */
  objectState?: TimerEntry;
  style?: StyleProp<ViewStyle>;
};

type ClockProps<Clock> = {
  clock: Clock;
  entered: TimerEntry;
  style?: StyleProp<ViewStyle>;
};
type StoredClock = Extract<TimerClock, { timerId: number }>;
type NewClock = Exclude<TimerClock, StoredClock>;

const TARGETS = { play: 'start', pause: 'pause', stop: 'stop', cancel: 'reset' } as const;

/** Its "play" creates the timer of which the form tells. */
function NewTimerClock({ clock, entered, style }: ClockProps<NewClock>) {
  const { t } = useTranslator();
  const { canCreate } = usePermitted({ modelName: MODEL.Timer });
  const { run, isRunning } = useFormRun({
    needRequiredFields: true,
    savesRecord: true,
    customAction: async ({ objectState, dispatch }) => {
      const completed = await dispatch(createTimer({ timer: getTimerBody(objectState) }));
      if (isDone(completed)) clock.onCreation((completed.payload as CreatedTimer).timerId);
      return completed;
    },
  });
  return (
    <Stopwatch
      useObjectStatus
      timerFormat={t('Hr_TimerFormat')}
      disable={!canCreate || !entered.product || isRunning}
      onPlay={run}
      style={style}
    />
  );
}

function StoredTimerClock({ clock, entered, style }: ClockProps<StoredClock>) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.Timer });
  const isReading = useSelector(({ hr_timer }) => hr_timer.loadingOneTimer);
  const hasOneTimer = useSelector(
    ({ appConfig }) => appConfig.timesheet?.isMultipleTimerEnabled !== true,
  );
  const [isDeclaring, setIsDeclaring] = useState(false);
  const saveAlong = useSaveAlong();
  const { timerId, version, status, duration, timerStartDateT } = clock;

  const getTime = useCallback(
    () => getCountedTime({ statusSelect: status, duration, timerStartDateT }),
    [status, duration, timerStartDateT],
  );

  const changeStatus =
    (toStatus: (typeof TARGETS)[keyof typeof TARGETS]): StoreAction =>
    async (dispatch) => {
      const completed = await dispatch(updateTimerStatus({ timerId, version, toStatus }));
      if (toStatus === 'stop' && isDone(completed)) {
        // What is saved along goes out with the version and the time that the stop has left.
        if (!completed.payload) await dispatch(fetchTimerById({ timerId }));
        // The declaration leads away from the form, and takes what is stored.
        const saved = await saveAlong((timer) => dispatch(saveTimerChanges(timer)));
        const isStored = saved === NO_CHANGES || isDone(saved);
        if (hasOneTimer && isStored) setIsDeclaring(true);
      }
      return completed;
    };

  return (
    <>
      <ServerStopwatch
        timerFormat={t('Hr_TimerFormat')}
        status={status}
        getTime={getTime}
        isReading={isReading}
        targets={TARGETS}
        write={changeStatus}
        disable={readonly}
        disablePlay={!entered.product}
        style={style}
      />
      <TimerListAlert
        defaultTimerId={timerId}
        isAlertVisible={isDeclaring}
        setIsAlertVisible={setIsDeclaring}
      />
    </>
  );
}

/** The clock in the form of a timer. */
export function TimerStopwatch({ defaultValue: clock, objectState, style }: TimerStopwatchProps) {
  if (!clock) return null;
  const look = { entered: objectState ?? {}, style };
  return clock.timerId === undefined ? (
    <NewTimerClock {...look} clock={clock} />
  ) : (
    <StoredTimerClock {...look} clock={clock} />
  );
}
