import { createRecordPicker, displayItemName } from '@yav/core';
import { useOwnUser } from '../shared/ownUser';
import { expenseTypeReducer } from './expenseTypeSlice';

/** HR managers are offered the types that are closed to others, too. */
export const ExpenseTypeSearchBar = createRecordPicker({
  place: expenseTypeReducer.places.expenseTypeList,
  display: displayItemName,
  title: 'Hr_ExpenseType',
  useSearch: () => ({ user: useOwnUser() }),
});
