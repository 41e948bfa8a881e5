import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** Job titles. */
export const fetchFunction = createRecordSearch('Function/fetchFunction', {
  model: MODEL.Function,
  fieldKey: 'crm_function',
  action: 'Crm_SliceAction_FetchFunction',
});

export const getFunction = fetchFunction.request;

export const functionReducer = createServerSlice('function', {
  lists: { functionList: { action: fetchFunction } },
});
