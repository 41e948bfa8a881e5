/*
 * Holds the server side of deliveries: the search, the read of one delivery, the writes that add a
 * line or realize the delivery, and the reducer for the results. Both writes are given
 * fetchCustomerDelivery, so the delivery can be read again after a change. Updates of an existing
 * line belong to the line slice instead.
 */
import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getPartnerMoveCriteria } from '../moveLines/getPartnerMoveCriteria';
import type { MoveSearch } from '../moveLines/MoveSearch';
import { createMoveWrite } from '../moveLines/moveWrites';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { addCustomerDeliveryLine, realizeCustomerDeliveryApi } from './customerDeliveryApi';

/**
 * The search and the single read share the model and field set, so a delivery has the same fields
 * from either.
 */
const deliveries = { model: MODEL.StockMove, fieldKey: 'stock_customerDelivery' };

type DeliverySearch = MoveSearch & { fromStockLocationId?: number; partnerId?: number };

export const searchDeliveries = createRecordSearch<StockMoveRecord, DeliverySearch>(
  'deliveries/searchDeliveries',
  {
    ...deliveries,
    action: 'Stock_SliceAction_FilterCustomerDeliveries',
    // Takes the two ids out and gives them under their server paths, with 'outgoing' to keep to
    // deliveries. With partnerId 9 and no location, 'partner.id' is 9 and 'fromStockLocation.id'
    // is undefined; the rest, such as the statuses, goes on as the search.
    getCriteria: ({ fromStockLocationId, partnerId, ...search }) =>
      getPartnerMoveCriteria(
        'outgoing',
        { 'fromStockLocation.id': fromStockLocationId, 'partner.id': partnerId },
        search,
      ),
  },
);

/**
 * Declared before the writes below, which take it as a value when the module loads.
 */
export const fetchCustomerDelivery = createRecordFetch<StockMoveRecord>(
  'deliveries/fetchCustomerDelivery',
  {
    ...deliveries,
    idName: 'customerDeliveryId',
    action: 'Stock_SliceAction_FetchCustomerDeliveryById',
  },
);

/**
 * The plain requests behind the two actions, without the action around them.
 */
export const searchDeliveryFilter = searchDeliveries.request;
export const fetchCustomerDeliveryApi = fetchCustomerDelivery.request;

/**
 * Adding a line is a write on the delivery, so it is the delivery that is given to be read again,
 * not a line.
 */
export const addNewCustomerDeliveryLine = createMoveWrite('deliveries/addNewLine', {
  fetchFunction: addCustomerDeliveryLine,
  action: 'Stock_SliceAction_CreateLineCustomerDelivery',
  fetchMove: fetchCustomerDelivery,
});

export const realizeCustomerDelivery = createMoveWrite('deliveries/realizeCustomerDelivery', {
  fetchFunction: realizeCustomerDeliveryApi,
  action: 'Stock_SliceAction_RealizeCustomerDelivery',
  fetchMove: fetchCustomerDelivery,
});

/**
 * deliveryList and customerDelivery become the places used by the list screen and by
 * customerDeliveryKind, and shownIn ties the open delivery to its row in the list.
 */
export const customerDeliveryReducer = createServerSlice('customerDelivery', {
  lists: { deliveryList: { action: searchDeliveries, loading: 'loadingList' } },
  records: {
    customerDelivery: {
      action: fetchCustomerDelivery,
      loading: 'loading',
      shownIn: 'deliveryList',
    },
  },
});
