import { useSelector } from '@yav/core';
import { useMemo } from 'react';
import { TimesheetType } from '../models/TimesheetType';
import type { TimesheetRecord } from './TimesheetRecord';

export const useNeedsValidation = () =>
  useSelector(({ appConfig }) => appConfig.timesheet?.needValidation === true);

const shownTimesheets = new WeakMap<TimesheetRecord, TimesheetRecord>();

/** The same for the same one: each card would ask for its total again with each further page. */
function showStatus(timesheet: TimesheetRecord): TimesheetRecord {
  const held = shownTimesheets.get(timesheet);
  if (held) return held;
  const shown = { ...timesheet, statusSelect: TimesheetType.getStatus(false, timesheet) };
  shownTimesheets.set(timesheet, shown);
  return shown;
}

/** Timesheets with the status that they are shown with. */
export function useShownTimesheets(timesheets: TimesheetRecord[]): TimesheetRecord[] {
  const needsValidation = useNeedsValidation();
  return useMemo(
    () => (needsValidation ? timesheets : timesheets.map(showStatus)),
    [needsValidation, timesheets],
  );
}
