import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getDayCriteria,
  getEqualityCriteria,
  type SelectedChip,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ControlEntryRecord } from './ControlEntryRecord';
import * as controlEntryApi from './controlEntryApi';

type ControlEntrySearch = {
  /** Only those that the user inspects. */
  isInspector?: boolean;
  userId?: number | null;
  /** One day, as a text or an instant. */
  date?: string | Date | null;
  selectedStatus?: SelectedChip[];
};

const entries = { model: MODEL.ControlEntry, fieldKey: 'quality_controlEntry' };

export const searchControlEntry = createRecordSearch<ControlEntryRecord, ControlEntrySearch>(
  'controlEntry/searchControlEntry',
  {
    ...entries,
    getCriteria: ({ isInspector = false, userId, date, selectedStatus }) => [
      ...getEqualityCriteria({ 'inspector.id': isInspector ? userId : null }),
      ...getChoiceCriteria({ statusSelect: selectedStatus }),
      ...(date ? getDayCriteria('entryDateTime', date) : []),
    ],
    action: 'Quality_SliceAction_SearchControlEntry',
  },
);

export const fetchControlEntryById = createRecordFetch<ControlEntryRecord, 'controlEntryId'>(
  'controlEntry/fetchControlEntryById',
  { ...entries, idName: 'controlEntryId', action: 'Quality_SliceAction_FetchControlEntryById' },
);

export const updateControlEntry = createServerAction('controlEntry/updateControlEntry', {
  fetchFunction: (update: { controlEntry: ControlEntryRecord; controlEntryId: number }) =>
    controlEntryApi.updateControlEntry(update),
  action: 'Quality_SliceAction_UpdateControlEntry',
  isWrite: true,
  readAfter: ({ controlEntryId }, { dispatch }) =>
    dispatch(fetchControlEntryById({ controlEntryId })),
});

export const searchControlEntryApi = searchControlEntry.request;
export const fetchControlEntryByIdApi = fetchControlEntryById.request;

export const controlEntryReducer = createServerSlice('controlEntry', {
  lists: {
    controlEntryList: { action: searchControlEntry, loading: 'loadingControlEntryList' },
  },
  records: {
    controlEntry: {
      action: fetchControlEntryById,
      loading: 'loadingControlEntry',
      writes: [updateControlEntry],
      shownIn: 'controlEntryList',
      comesFirst: true,
    },
  },
});
