import { createRecordPicker } from '@yav/core';
import { useOwnUser } from '../shared/ownUser';
import { timesheetReducer } from './timesheetSlice';

/** Picks one of the timesheets that wait for the user. */
export const TimesheetWaitingValidationSearchBar = createRecordPicker({
  place: timesheetReducer.places.timesheetToValidateList,
  display: ({ employee }) => employee?.name ?? '',
  title: 'Hr_Employee',
  isUntitled: true,
  useSearch: () => ({ user: useOwnUser() }),
});
