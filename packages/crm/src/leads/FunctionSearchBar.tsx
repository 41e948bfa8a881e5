import { createRecordPicker, displayItemName } from '@yav/core';
import { functionReducer } from './functionSlice';

export const FunctionSearchBar = createRecordPicker({
  place: functionReducer.places.functionList,
  display: displayItemName,
  title: 'Crm_JobTitle',
});
