import { createRecordPicker } from '@yav/core';
import { useOwnUser } from '../shared/ownUser';
import { expenseReducer } from './expenseReducer';

/** Picks one of the reports that wait for the user. */
export const ExpenseWaitingValidationSearchBar = createRecordPicker({
  place: expenseReducer.places.expenseToValidateList,
  display: ({ expenseSeq }) => expenseSeq ?? '',
  title: 'Hr_Employee',
  isUntitled: true,
  useSearch: () => ({ user: useOwnUser() }),
});
