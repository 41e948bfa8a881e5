import {
  AnomalyList,
  RecordScreen,
  type ScreenProps,
  useStoredList,
  useStoredRecord,
} from '@yav/core';
import { TimesheetType } from '../models/TimesheetType';
import { timesheetLineReducer } from '../timesheetLines/timesheetLineSlice';
import { TimesheetDetailsButtons } from './TimesheetDetailsButtons';
import { TimesheetHeader } from './TimesheetHeader';
import { TimesheetLines } from './TimesheetLines';
import type { TimesheetRecord } from './TimesheetRecord';
import { timesheetReducer } from './timesheetSlice';
import { useNeedsValidation } from './useShownStatus';

/** Whether a timesheet has no line; undefined until its lines have been read. */
function useIsEmpty(timesheetId: number): boolean | undefined {
  const lines = useStoredList(timesheetLineReducer.places.timesheetLineList, timesheetId);
  if (lines.rows.length > 0) return false;
  return lines.isEmpty || undefined;
}

export function TimesheetDetailsScreen({ route }: ScreenProps<'TimesheetDetailsScreen'>) {
  const { timesheetId, isManualCreation } = route.params;
  const needsValidation = useNeedsValidation();
  const isEmpty = useIsEmpty(timesheetId);
  const source = useStoredRecord<TimesheetRecord>(timesheetReducer.places.timesheet, timesheetId);
  const getStatus = (timesheet: TimesheetRecord) =>
    TimesheetType.getStatus(needsValidation, timesheet);
  return (
    <RecordScreen
      source={source}
      hasOwnScroll
      header={(timesheet) => (
        <TimesheetHeader
          key={timesheetId}
          timesheet={timesheet}
          statusSelect={getStatus(timesheet)}
        />
      )}
      fixedItems={(timesheet) => (
        <TimesheetDetailsButtons
          timesheet={timesheet}
          statusSelect={getStatus(timesheet)}
          isEmpty={isEmpty}
          isManualCreation={isManualCreation}
        />
      )}
    >
      {(timesheet) => (
        <>
          <AnomalyList objectName="timesheet" objectId={timesheetId} occasion={timesheet} />
          <TimesheetLines timesheet={timesheet} />
        </>
      )}
    </RecordScreen>
  );
}
