import { type Decimal, useAnswer } from '@yav/core';
import { useCallback } from 'react';
import type { TimesheetRecord } from './TimesheetRecord';
import { convertPeriodTimesheet } from './timesheetApi';

type ConvertedTotal = { periodTotalConvert?: Decimal; periodTotalConvertTitle?: string | null };

/** The total of a timesheet in its own unit, asked anew whenever the timesheet has been read. */
export function useConvertedTotal(timesheet: TimesheetRecord) {
  const ask = useCallback(async (): Promise<ConvertedTotal | undefined> => {
    const { data } = await convertPeriodTimesheet({ timesheetId: timesheet.id });
    return data?.object;
  }, [timesheet]);
  return useAnswer(ask, { keepsEarlier: true });
}
