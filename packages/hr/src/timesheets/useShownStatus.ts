import { useSelector } from '@yav/core';
import { useMemo } from 'react';
import { TimesheetType } from '../models/TimesheetType';
import type { TimesheetRecord } from './TimesheetRecord';

export const useNeedsValidation = () =>
  useSelector(({ appConfig }) => appConfig.timesheet?.needValidation === true);

/** Timesheets with the status that they are shown with. */
export function useShownTimesheets(timesheets: TimesheetRecord[]): TimesheetRecord[] {
  const needsValidation = useNeedsValidation();
  return useMemo(
    () =>
      needsValidation
        ? timesheets
        : timesheets.map((timesheet) => ({
            ...timesheet,
            statusSelect: TimesheetType.getStatus(false, timesheet),
          })),
    [needsValidation, timesheets],
  );
}
