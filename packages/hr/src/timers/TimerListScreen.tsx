import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  useAppReturn,
  useDispatch,
  usePermitted,
  useRereadEffect,
  useSelector,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { memo, useReducer, useState } from 'react';
import { MODEL } from '../models/MODEL';
import { TimeType } from '../models/TimeType';
import { DateSeparator } from '../shared/DateSeparator';
import { useUserAsOwner } from '../shared/useUserAsOwner';
import { TimeDetailCard } from '../time/TimeDetailCard';
import { getDayText } from '../timesheets/getPeriod';
import { getCountedHours } from './getCountedTime';
import { TimerDeclareButton } from './TimerDeclareButton';
import { TimerListAlert } from './TimerListAlert';
import type { TimerRecord } from './TimerRecord';
import { deleteTimer } from './timerActions';
import { getNumberTimerByDate } from './timerApi';
import { timerReducer } from './timerSlice';

const useWrites = () => useSelector(({ hr_timer }) => hr_timer.timerWrites);

const DayOfTimers = ({ title }: { title: string }) => (
  <DateSeparator title={title} fetchNumberOfItems={getNumberTimerByDate} occasion={useWrites()} />
);

const TimerRow = memo(({ record: timer, onOpen }: RecordCardProps<TimerRecord>) => {
  const dispatch = useDispatch();
  const { canDelete, readonly } = usePermitted({ modelName: MODEL.Timer });
  // The server keeps a running timer as it was started, while its hours grow.
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useRereadEffect(drawAgain);
  useAppReturn(drawAgain);
  return (
    <TimeDetailCard
      mode={TimeType.mode.Timer}
      statusSelect={timer.statusSelect}
      project={timer.project?.name}
      task={timer.projectTask?.name}
      comments={timer.comments}
      date={timer.startDateTime}
      duration={getCountedHours(timer)}
      durationUnit="hours"
      canEdit={!readonly}
      showTrash={canDelete}
      onEdit={() => onOpen(timer)}
      onDelete={() => dispatch(deleteTimer({ timerId: timer.id }))}
    />
  );
});

const TIMERS: RecordListTable<TimerRecord> = {
  place: timerReducer.places.timerList,
  Card: TimerRow,
  screen: 'TimerFormScreen',
  getParams: ({ id }) => ({ idTimerToUpdate: id }),
  groups: {
    getTitle: ({ startDateTime }) => getDayText(startDateTime),
    Header: DayOfTimers,
  },
};

/** The user's timers that are in no timesheet yet. */
export function TimerListScreen() {
  const [isDeclaring, setIsDeclaring] = useState(false);
  return (
    <Screen removeSpaceOnTop fixedItems={<TimerDeclareButton setIsAlertVisible={setIsDeclaring} />}>
      <RecordList table={TIMERS} owner={useUserAsOwner()} occasion={useWrites()} />
      <TimerListAlert isAlertVisible={isDeclaring} setIsAlertVisible={setIsDeclaring} />
    </Screen>
  );
}
