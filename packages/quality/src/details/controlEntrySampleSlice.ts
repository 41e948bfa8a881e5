import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export type ControlEntrySampleRecord = {
  id: number;
  version?: number;
  fullName?: string | null;
  resultSelect?: number | null;
  /** Its number within the entry. */
  entrySampleNbr?: number | null;
};

export const searchControlEntrySample = createRecordSearch<
  ControlEntrySampleRecord,
  { controlEntryId?: number }
>('controlEntrySample/searchControlEntrySample', {
  model: MODEL.ControlEntrySample,
  fieldKey: 'quality_controlEntrySample',
  owner: { controlEntryId: 'controlEntry.id' },
  action: 'Quality_SliceAction_SearchControlEntrySample',
});

export const searchControlEntrySampleApi = searchControlEntrySample.request;

export const controlEntrySampleReducer = createServerSlice('controlEntrySample', {
  lists: {
    controlEntrySampleList: {
      action: searchControlEntrySample,
      loading: 'loadingControlEntrySampleList',
    },
  },
});
