import {
  FailedReadScreen,
  FormScreen,
  type ScreenProps,
  useArrivalTime,
  useBlockedApp,
  useRecordHeader,
  useSelector,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { getOwnUser } from '../shared/ownUser';
import { getTimerValues } from './getTimerValues';
import { saveTimerChanges } from './saveTimerChanges';
import type { TimerRecord } from './TimerRecord';
import { timerReducer } from './timerSlice';
import { useTimerToShow } from './useTimerToShow';

export function TimerFormScreen({ route }: ScreenProps<'TimerFormScreen'>) {
  const { timerId, hasFailed, retry, showCreated } = useTimerToShow(route.params);
  // A timer starts now, also one whose activity was chosen the evening before.
  const { time } = useArrivalTime();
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
      getValue={getTimerValues}
      getCreationValue={(state) => ({
        startDateTime: time.toISOString(),
        product: getOwnUser(state).employee?.product,
        stopwatch: { onCreation: showCreated },
      })}
      actions={[
        {
          key: 'update-timer',
          type: 'update',
          write: (entered) => saveTimerChanges(entered),
          after: 'stay',
        },
      ]}
    />
  );
}
