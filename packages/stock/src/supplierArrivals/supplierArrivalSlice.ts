/*
 * Holds the supplier arrivals in the store, both the searched list and the opened one, with the
 * actions that read and change them. Adding a line and realizing are both writes on the arrival,
 * so each names `fetchSupplierArrival` as the way to read it back. The line slice dispatches that
 * same fetch after a split.
 */
import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getPartnerMoveCriteria } from '../moveLines/getPartnerMoveCriteria';
import type { MoveSearch } from '../moveLines/MoveSearch';
import { createMoveWrite } from '../moveLines/moveWrites';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { addSupplierArrivalLine, realizeSupplierArrivalApi } from './supplierArrivalApi';

/**
 * One field key for the search and the fetch, so both ask for the same fields of an arrival.
 */
const arrivals = { model: MODEL.StockMove, fieldKey: 'stock_supplierArrival' };

type ArrivalSearch = MoveSearch & { toStockLocationId?: number; partnerId?: number };

export const searchSupplierArrivals = createRecordSearch<StockMoveRecord, ArrivalSearch>(
  'supplierArrivals/searchSupplierArrivals',
  {
    ...arrivals,
    action: 'Stock_SliceAction_FilterSupplierArrival',
    // Takes the location and the partner out of the search and maps them to the server's field
    // names; what remains, such as the text and the statuses, is passed on as it is. With location
    // 5 and partner 8 the criteria get `toStockLocation.id` 5 and `partner.id` 8, next to the
    // `incoming` type.
    getCriteria: ({ toStockLocationId, partnerId, ...search }) =>
      getPartnerMoveCriteria(
        'incoming',
        { 'toStockLocation.id': toStockLocationId, 'partner.id': partnerId },
        search,
      ),
  },
);

export const fetchSupplierArrival = createRecordFetch<StockMoveRecord>(
  'supplierArrivals/fetchSupplierArrival',
  {
    ...arrivals,
    idName: 'supplierArrivalId',
    action: 'Stock_SliceAction_FetchSupplierArrival',
  },
);

/**
 * The bare requests behind the two actions, for callers that want the answer without going through
 * the store.
 */
export const searchSupplierArrivalFilter = searchSupplierArrivals.request;
export const fetchSupplierArrivalApi = fetchSupplierArrival.request;

export const addNewSupplierArrivalLine = createMoveWrite('supplierArrivals/addNewLine', {
  fetchFunction: addSupplierArrivalLine,
  action: 'Stock_SliceAction_CreateLineSupplierArrival',
  fetchMove: fetchSupplierArrival,
});

export const realizeSupplierArrival = createMoveWrite('supplierArrivals/realizeSupplierArrival', {
  fetchFunction: realizeSupplierArrivalApi,
  action: 'Stock_SliceAction_RealizeSupplierArrival',
  fetchMove: fetchSupplierArrival,
});

/**
 * The places declared here are what `supplierArrivalKind` and the list screen refer to, so their
 * names are used outside this slice.
 */
export const supplierArrivalReducer = createServerSlice('supplierArrival', {
  lists: { supplierArrivalsList: { action: searchSupplierArrivals, loading: 'loadingList' } },
  records: {
    supplierArrival: {
      action: fetchSupplierArrival,
      loading: 'loading',
      shownIn: 'supplierArrivalsList',
    },
  },
});
