import { createRecordSearch, createServerSlice, getIdCriteria, type ServerRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchKilometricAllowParam = createRecordSearch<ServerRecord, { idList?: number[] }>(
  'kilometricAllowParam/kilometricAllowParam',
  {
    model: MODEL.KilometricAllowParam,
    fieldKey: 'hr_kilomectricAllowParam',
    getCriteria: ({ idList }) => getIdCriteria(idList),
    action: 'Hr_SliceAction_SearchKilometricAllowParam',
  },
);

export const searchKilometricAllowParamApi = searchKilometricAllowParam.request;

export const kilometricAllowParamReducer = createServerSlice('kilometricAllowParam', {
  lists: {
    kilometricAllowParamList: { action: searchKilometricAllowParam, flags: 'KilometricAllowParam' },
  },
  /** Of the line in the form: it tells which of the user's vehicles count. */
  values: { expenseDate: null as string | null },
  actions: { updateExpenseDate: (_, expenseDate: string | null) => ({ expenseDate }) },
});

export const { updateExpenseDate } = kilometricAllowParamReducer.actions;
