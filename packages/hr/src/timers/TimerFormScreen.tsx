import {
  areObjectsEquals,
  FailedReadScreen,
  FormScreen,
  type ScreenProps,
  type StoreAction,
  type StoreState,
  useBlockedApp,
  useRecordHeader,
  useSelector,
} from '@yav/core';
import { Screen, toDate } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { getOwnUser } from '../shared/ownUser';
import { getTimerBody } from './getTimerBody';
import type { TimerRecord } from './TimerRecord';
import type { TimerClock } from './TimerStopwatch';
import { updateTimer } from './timerActions';
import { timerReducer } from './timerSlice';
import { useTimerToShow } from './useTimerToShow';

/** The form checks moments in UTC. */
const toUtcText = (dateTime?: string | null) => dateTime && toDate(dateTime).toISOString();

type TimerValues = TimerRecord & { stopwatch: TimerClock };

const getValues = (timer: TimerRecord): TimerValues => ({
  id: timer.id,
  version: timer.version,
  startDateTime: toUtcText(timer.startDateTime),
  project: timer.project,
  projectTask: timer.projectTask,
  product: timer.product,
  updatedDuration: timer.updatedDuration,
  comments: timer.comments,
  stopwatch: {
    timerId: timer.id,
    version: timer.version,
    duration: timer.duration,
    timerStartDateT: timer.timerStartDateT,
    status: timer.statusSelect,
  },
});

const doNothing: StoreAction = () => undefined;

/** Nobody is told of a success where nothing was changed. */
function saveChanges(entered: TimerRecord, { hr_timer: { timer } }: StoreState): StoreAction {
  const body = getTimerBody(entered);
  const isUnchanged = timer && areObjectsEquals(body, getTimerBody(getValues(timer)));
  if (isUnchanged) return doNothing;
  return updateTimer({ timer: { id: entered.id, version: entered.version, ...body } });
}

export function TimerFormScreen({ route }: ScreenProps<'TimerFormScreen'>) {
  const { timerId, hasFailed, retry, showCreated } = useTimerToShow(route.params);
  useBlockedApp(useSelector(({ hr_timer }) => hr_timer.loadingCreation));
  const header = { model: MODEL.Timer, modelId: timerId };
  useRecordHeader('hr_active_timer', header);
  useRecordHeader('hr_timer_details', header);

  if (timerId === undefined) {
    return hasFailed ? <FailedReadScreen onRetry={retry} /> : <Screen loading />;
  }
  return (
    <FormScreen<TimerRecord>
      key={timerId}
      formKey="hr_Timer"
      place={timerReducer.places.timer}
      id={timerId}
      // The clock alone saves a new timer.
      floatingTools={timerId !== null}
      getValue={getValues}
      getCreationValue={(state, { time }) => ({
        startDateTime: time.toISOString(),
        product: getOwnUser(state).employee?.product,
        stopwatch: { onCreation: showCreated },
      })}
      actions={[{ key: 'update-timer', type: 'update', write: saveChanges, after: 'stay' }]}
    />
  );
}
