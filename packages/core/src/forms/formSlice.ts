import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { createServerAction } from '../store/createServerAction';
import { isEmpty } from '../values/records';
import type { RecordData, RecordOfModel, WrittenRecord } from './formRecordApi';
import * as formRecordApi from './formRecordApi';

const ONE_RECORD = { isArrayResponse: false };
const ONE_RECORD_TOLD = { isArrayResponse: false, showToast: true };

export const createRecord = createServerAction<WrittenRecord>('form/createRecord', {
  fetchFunction: formRecordApi.createRecord,
  action: 'Base_SliceAction_CreateRecord',
  responseOptions: ONE_RECORD_TOLD,
});

export const updateRecord = createServerAction<WrittenRecord>('form/updateRecord', {
  fetchFunction: formRecordApi.updateRecord,
  action: 'Base_SliceAction_UpdateRecord',
  responseOptions: ONE_RECORD_TOLD,
});

export const refreshRecord = createServerAction<RecordOfModel>('form/refreshRecord', {
  fetchFunction: formRecordApi.refreshRecord,
  action: 'Base_SliceAction_RefreshRecord',
  responseOptions: ONE_RECORD,
});

export const deleteRecord = createServerAction<RecordOfModel>('form/deleteRecord', {
  fetchFunction: formRecordApi.deleteRecord,
  action: 'Base_SliceAction_DeleteRecord',
  isWrite: true,
  responseOptions: ONE_RECORD,
});

/** The record that the server last answered to a form, and its model. */
type FormState = { record: RecordData; modelName?: string };

const initialState: FormState = { record: {} };

const formSlice = createSlice({
  name: 'form',
  initialState,
  reducers: {
    clearRecord: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addMatcher(
      isAnyOf(updateRecord.fulfilled, refreshRecord.fulfilled),
      (state, { payload, meta }) =>
        meta.outcome === 'done' && !isEmpty(payload)
          ? { record: payload, modelName: meta.arg.modelName }
          : state,
    );
  },
});

export const { clearRecord } = formSlice.actions;
export const formReducer = formSlice.reducer;
