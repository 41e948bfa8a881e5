/*
 * Holds the server side of delivery lines: the search for a delivery's lines, the read of one
 * line, the two writes and the reducer that keeps the results. Both writes are given
 * fetchCustomerDeliveryLine to read the line again, which brings its new version into the store
 * for the next write.
 */
import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createLineTracking, createLineUpdate } from '../moveLines/moveWrites';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import { updateCustomerDeliveryLineApi } from './customerDeliveryApi';

/**
 * Shared by the search and the single read, so both ask for the same model with the same set of
 * fields.
 */
const lines = { model: MODEL.StockMoveLine, fieldKey: 'stock_customerDeliveryLine' };

/**
 * The owner entry maps the argument to a server field: customerDeliveryId 1 looks for lines whose
 * stockMove.id is 1.
 */
export const fetchCustomerDeliveryLines = createRecordSearch<
  StockMoveLineRecord,
  { customerDeliveryId?: number }
>('customerDeliveryLine/fetchCustomerDeliveryLines', {
  ...lines,
  owner: { customerDeliveryId: 'stockMove.id' },
  hasTotal: true,
  action: 'Stock_SliceAction_FetchCustomerDeliveryLines',
});

/**
 * idName is the name under which callers pass the id of the line.
 */
export const fetchCustomerDeliveryLine = createRecordFetch<StockMoveLineRecord>(
  'customerDeliveryLine/fetchCustomerDeliveryLine',
  {
    ...lines,
    idName: 'customerDeliveryLineId',
    action: 'Stock_SliceAction_FetchCustomerDeliveryLine',
  },
);

/**
 * These two give the plain requests of the actions above, for use without the action.
 */
export const searchCustomerDeliveryLines = fetchCustomerDeliveryLines.request;
export const fetchCustomerDeliveryLineApi = fetchCustomerDeliveryLine.request;

/**
 * Has to come after fetchCustomerDeliveryLine, which is passed by value while the module loads.
 */
export const updateCustomerDeliveryLine = createLineUpdate(
  'customerDeliveryLine/updateCustomerDeliveryLine',
  {
    fetchFunction: updateCustomerDeliveryLineApi,
    action: 'Stock_SliceAction_UpdateCustomerDeliveryLine',
    fetchLine: fetchCustomerDeliveryLine,
  },
);

/**
 * Writes only the tracking number; the quantity and location go through the update above.
 */
export const addTrackingNumberToCustomerDeliveryLine = createLineTracking(
  'customerDeliveryLine/addTrackingNumber',
  {
    action: 'Stock_SliceAction_AddTrackingNumberToCustomerDeliveryLine',
    fetchLine: fetchCustomerDeliveryLine,
  },
);

/**
 * The keys under lists and records become the places that customerDeliveryKind takes apart, so
 * renaming one here means renaming it there. shownIn links the single line to the list that shows
 * it too.
 */
export const customerDeliveryLineReducer = createServerSlice('customerDeliveryLine', {
  lists: {
    customerDeliveryLineList: {
      action: fetchCustomerDeliveryLines,
      loading: 'loadingCDLinesList',
      total: 'totalNumberLines',
    },
  },
  records: {
    customerDeliveryLine: {
      action: fetchCustomerDeliveryLine,
      loading: 'loadingCustomerDeliveryLine',
      empty: {},
      shownIn: 'customerDeliveryLineList',
    },
  },
});
