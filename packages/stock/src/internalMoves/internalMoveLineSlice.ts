import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createLineTracking, createLineUpdate } from '../moveLines/moveWrites';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import { updateInternalMoveLineApi } from './internalMoveApi';

const lines = { model: MODEL.StockMoveLine, fieldKey: 'stock_internalMoveLine' };

export const fetchInternalMoveLines = createRecordSearch<
  StockMoveLineRecord,
  { internalMoveId?: number }
>('internalMoveLine/fetchInternalMoveLines', {
  ...lines,
  owner: { internalMoveId: 'stockMove.id' },
  hasTotal: true,
  action: 'Stock_SliceAction_FetchInternalMoveLines',
});

export const fetchInternalMoveLine = createRecordFetch<StockMoveLineRecord>(
  'internalMoveLine/fetchInternalMoveLine',
  { ...lines, idName: 'internalMoveLineId', action: 'Stock_SliceAction_FetchInternalMoveLine' },
);

export const searchInternalMoveLines = fetchInternalMoveLines.request;
export const fetchInternalMoveLineApi = fetchInternalMoveLine.request;

export const updateInternalMoveLine = createLineUpdate('internalMoveLine/updateInternalMoveLine', {
  fetchFunction: updateInternalMoveLineApi,
  action: 'Stock_SliceAction_UpdateInternalMoveLine',
  fetchLine: fetchInternalMoveLine,
});

export const addTrackingNumberToInternalMoveLine = createLineTracking(
  'internalMoveLine/addTrackingNumber',
  {
    action: 'Stock_SliceAction_AddTrackingNumberToInternalMoveLine',
    fetchLine: fetchInternalMoveLine,
  },
);

export const internalMoveLineReducer = createServerSlice('internalMoveLine', {
  lists: {
    internalMoveLineList: {
      action: fetchInternalMoveLines,
      loading: 'loadingIMLinesList',
      total: 'totalNumberLines',
    },
  },
  records: {
    internalMoveLine: {
      action: fetchInternalMoveLine,
      loading: 'loadingInternalMoveLine',
      empty: {},
      shownIn: 'internalMoveLineList',
    },
  },
});
