import { getTypes } from '@yav/core';

type Progress = { statusSelect?: number | null; isCompleted?: boolean | null } | null;

export const TimesheetType = {
  /** Whose timesheets a list shows: the user's own, or those that wait for him. */
  mode: { personnal: 'myTimesheetMode', validation: 'toValidateMode' },

  /**
   * The status that a timesheet is shown with. A company that validates none knows only drafts and
   * completed ones.
   */
  getStatus: (needValidation?: boolean | null, timesheet?: Progress): number | undefined => {
    if (needValidation) return timesheet?.statusSelect ?? undefined;
    const statuses = getTypes().Timesheet?.statusSelect;
    return timesheet?.isCompleted ? statuses?.Validate : statuses?.Draft;
  },
} as const;
