import { type TextKey, useAnswer, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { getDayText } from '../timesheets/getPeriod';
import type { Period } from '../timesheets/PeriodFields';
import { fetchDraftTimesheetApi } from '../timesheets/timesheetActions';

/**
 * What speaks against a new timesheet for a period. Nobody may confirm while it is being found out:
 * the server would take a second timesheet for the same days.
 */
export function useDeclarationWarning({ startDate, endDate }: Period) {
  const userId = useSelector(({ auth }) => auth.userId);
  const fromDate = startDate && getDayText(startDate);
  const toDate = endDate && getDayText(endDate);
  const isWholePeriod = fromDate != null && toDate != null;
  const isReversed = isWholePeriod && fromDate > toDate;

  const searchDrafts = useCallback(async () => {
    const reply = await fetchDraftTimesheetApi({ userId, fromDate, toDate });
    return (reply?.data?.data?.length ?? 0) > 0;
  }, [userId, fromDate, toDate]);
  const { answer: isTaken, isAsking } = useAnswer(
    isWholePeriod && !isReversed ? searchDrafts : null,
  );

  const getWarning = (): TextKey | null => {
    if (isReversed) return 'Hr_DateIntervalError';
    return isTaken ? 'Hr_TimesheetAlreadyExists' : null;
  };
  return { warning: getWarning(), isAsking };
}
