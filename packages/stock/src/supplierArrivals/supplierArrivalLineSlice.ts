/*
 * Holds the lines of supplier arrivals in the store, with the actions that search, fetch, update
 * and split them. The searches and fetches fill the places declared in the reducer, and the writes
 * are followed by a fetch so that the store gets the server's new state. It imports the arrival
 * slice for that; an import the other way would close a cycle.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createLineUpdate } from '../moveLines/moveWrites';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import { splitSupplierArrivalLineApi, updateSupplierArrivalLineApi } from './supplierArrivalApi';
import { fetchSupplierArrival } from './supplierArrivalSlice';

/**
 * Shared by the search and the fetch, so a line has the same fields whichever of them brought it.
 */
const lines = { model: MODEL.StockMoveLine, fieldKey: 'stock_supplierArrivalLine' };

/**
 * `owner` maps the id of the arrival to the field `stockMove.id`, which limits the search to the
 * lines of that arrival.
 */
export const fetchSupplierArrivalLines = createRecordSearch<
  StockMoveLineRecord,
  { supplierArrivalId?: number }
>('supplierLine/fetchSupplierArrivalLines', {
  ...lines,
  owner: { supplierArrivalId: 'stockMove.id' },
  hasTotal: true,
  action: 'Stock_SliceAction_FetchSupplierArrivalLines',
});

export const fetchSupplierArrivalLine = createRecordFetch<StockMoveLineRecord>(
  'supplierLine/fetchSupplierArrivalLine',
  {
    ...lines,
    idName: 'supplierArrivalLineId',
    action: 'Stock_SliceAction_FetchSupplierArrivalLine',
  },
);

export const searchSupplierArrivalLines = fetchSupplierArrivalLines.request;
export const fetchSupplierArrivalLineApi = fetchSupplierArrivalLine.request;

/**
 * `fetchLine` names the action that reads the line back after the write, since the next update has
 * to send the current version.
 */
export const updateSupplierArrivalLine = createLineUpdate(
  'supplierLine/updateSupplierArrivalLine',
  {
    fetchFunction: updateSupplierArrivalLineApi,
    action: 'Stock_SliceAction_UpdateSupplierArrivalLine',
    fetchLine: fetchSupplierArrivalLine,
  },
);

/**
 * `supplierArrivalId` isn't part of the request: `splitSupplierArrivalLineApi` takes only `id` and
 * `version`, and `afterCall` uses the arrival's id to fetch the arrival again.
 */
export const splitSupplierArrivalLine = createServerAction<{
  id: number;
  version?: number;
  supplierArrivalId: number;
}>('stock_supplierArrivalLine/splitSupplierArrivalLine', {
  fetchFunction: splitSupplierArrivalLineApi,
  action: 'Stock_SliceAction_SplitSupplierArrivalLine',
  responseOptions: { showToast: true },
  // The lists that show its lines follow it, each with its own search.
  afterCall: ({ supplierArrivalId }, { dispatch }) =>
    dispatch(fetchSupplierArrival({ supplierArrivalId })),
});

/**
 * `shownIn` links the single line to the list that shows it too.
 */
export const supplierArrivalLineReducer = createServerSlice('supplierArrivalLine', {
  lists: {
    supplierArrivalLineList: {
      action: fetchSupplierArrivalLines,
      loading: 'loadingSALinesList',
      total: 'totalNumberLines',
    },
  },
  records: {
    supplierArrivalLine: {
      action: fetchSupplierArrivalLine,
      loading: 'loadingSupplierArrivalLine',
      empty: {},
      shownIn: 'supplierArrivalLineList',
    },
  },
});
