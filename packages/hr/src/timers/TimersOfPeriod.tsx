import { useDispatch, useSelector, useStoredList, useTranslator } from '@yav/core';
import { CheckboxScrollList } from '@yav/ui';
import { useCallback } from 'react';
import { TimeType } from '../models/TimeType';
import { TimeDetailCard } from '../time/TimeDetailCard';
import { getDayText } from '../timesheets/getPeriod';
import type { Period } from '../timesheets/PeriodFields';
import { getCountedHours } from './getCountedTime';
import type { TimerRecord } from './TimerRecord';
import { timerReducer } from './timerSlice';

type TimersOfPeriodProps = {
  period: Period;
  chosen: { id: number }[];
  onChoose: (timers: { id: number }[]) => void;
};

const { timerDateIntervalList } = timerReducer.places;
const NO_TIMERS: TimerRecord[] = [];

const renderTimer = ({ item: timer }: { item: TimerRecord }) => (
  <TimeDetailCard
    mode={TimeType.mode.Timer}
    statusSelect={timer.statusSelect}
    project={timer.project?.name}
    date={timer.startDateTime}
    duration={getCountedHours(timer)}
    durationUnit="hours"
    isSmallCard
    isActions={false}
  />
);

/** The timers that began in a period, to be ticked; all of them while it lacks a day. */
export function TimersOfPeriod({ period, chosen, onChoose }: TimersOfPeriodProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const { rows, isLoading, isLoadingMore, isListEnd, failedPart } = useStoredList(
    timerDateIntervalList,
    userId,
  );
  const fromDate = period.startDate && getDayText(period.startDate);
  const toDate = period.endDate && getDayText(period.endDate);
  const fetchData = useCallback(
    (page: number) => dispatch(timerDateIntervalList.search({ userId, fromDate, toDate, page })),
    [dispatch, userId, fromDate, toDate],
  );
  return (
    <CheckboxScrollList<TimerRecord>
      // Those of another period may still be there: "Select all" would declare them, too.
      data={isLoading ? NO_TIMERS : rows}
      loadingList={isLoading}
      moreLoading={isLoadingMore}
      isListEnd={isListEnd}
      hasFailed={failedPart !== undefined}
      fetchData={fetchData}
      renderItem={renderTimer}
      defaultCheckedItems={chosen}
      onCheckedChange={onChoose}
      translator={t}
    />
  );
}
