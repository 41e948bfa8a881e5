import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

/** One line of the control plan, controlled on one sample. The measures are its custom fields. */
export type ControlEntrySampleLineRecord = {
  id: number;
  version?: number;
  name?: string | null;
  resultSelect?: number | null;
  controlPlanLine?: ServerRecord | null;
  controlEntrySample?: ServerRecord | null;
};

const lines = {
  model: MODEL.ControlEntryPlanLine,
  fieldKey: 'quality_controlEntrySampleLine',
};

export const searchControlEntrySampleLineApi = createRecordSearch<
  ControlEntrySampleLineRecord,
  { controlEntrySampleId?: number }
>('controlEntrySampleLine/searchControlEntrySampleLine', {
  ...lines,
  owner: { controlEntrySampleId: 'controlEntrySample.id' },
  action: 'Quality_SliceAction_SearchControlEntrySampleLine',
}).request;

/** Those of all its samples, at once. */
export const searchControlEntrySampleLineOfControlEntry = createRecordSearch<
  ControlEntrySampleLineRecord,
  { controlEntryId?: number }
>('controlEntrySampleLine/searchControlEntrySampleLineOfControlEntry', {
  ...lines,
  owner: { controlEntryId: 'controlEntrySample.controlEntry.id' },
  isWhole: true,
  sortKey: lines.fieldKey,
  action: 'Quality_SliceAction_SearchControlEntrySampleLine',
});

export const fetchControlEntrySampleLine = createRecordFetch<ControlEntrySampleLineRecord, 'id'>(
  'controlEntrySampleLine/fetchControlEntrySampleLine',
  { ...lines, idName: 'id', action: 'Quality_SliceAction_FetchControlEntrySampleLine' },
);

export const searchControlEntrySampleLineOfControlEntryApi =
  searchControlEntrySampleLineOfControlEntry.request;
export const fetchControlEntrySampleLineApi = fetchControlEntrySampleLine.request;

export const controlEntrySampleLineReducer = createServerSlice('controlEntrySampleLine', {
  records: {
    sampleLineOfEntryList: {
      action: searchControlEntrySampleLineOfControlEntry,
      loading: 'loadingSampleLines',
      empty: [],
    },
    sampleLine: { action: fetchControlEntrySampleLine, loading: 'loadingSampleLine' },
  },
});
