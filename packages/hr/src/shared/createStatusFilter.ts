import { createSelectionPicker, type ListFilter, recordFilter } from '@yav/core';

/** Chooses among the loaded reports by their status. */
export const createStatusFilter = (type: 'Expense' | 'Timesheet'): ListFilter<number | null> => ({
  ...recordFilter('status', createSelectionPicker({ type, title: 'Hr_Status' })),
  getArguments: undefined,
  start: null,
  spot: 'fixed',
  isShown: ({ statusSelect }, status) => status === null || statusSelect === status,
});
