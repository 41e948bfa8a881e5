import { createServerAction, createServerSlice } from '@yav/core';
import { updateStockMoveLineTrackingNumberApi } from '../trackingNumbers/trackingNumberApi';
import {
  fetchCustomerDeliveryLineApi,
  searchCustomerDeliveryLines,
  updateCustomerDeliveryLineApi,
} from './customerDeliveryApi';

export const fetchCustomerDeliveryLines = createServerAction(
  'customerDeliveryLine/fetchCustomerDeliveryLines',
  {
    fetchFunction: searchCustomerDeliveryLines,
    action: 'Stock_SliceAction_FetchCustomerDeliveryLines',
    responseOptions: { isArrayResponse: true, resturnTotalWithData: true },
  },
);

export const fetchCustomerDeliveryLine = createServerAction(
  'customerDeliveryLine/fetchCustomerDeliveryLine',
  {
    fetchFunction: fetchCustomerDeliveryLineApi,
    action: 'Stock_SliceAction_FetchCustomerDeliveryLine',
    responseOptions: { isArrayResponse: false },
  },
);

export const updateCustomerDeliveryLine = createServerAction(
  'customerDeliveryLine/updateCustomerDeliveryLine',
  {
    fetchFunction: updateCustomerDeliveryLineApi,
    action: 'Stock_SliceAction_UpdateCustomerDeliveryLine',
    responseOptions: { showToast: true },
    afterSuccess: ({ stockMoveLineId }, { dispatch }) => {
      // Not waited for: the quantity is saved, and the user may go on.
      dispatch(
        fetchCustomerDeliveryLine({ customerDeliveryLineId: stockMoveLineId, isWritten: true }),
      );
    },
    afterRefusal: ({ stockMoveLineId }, { dispatch }) =>
      dispatch(fetchCustomerDeliveryLine({ customerDeliveryLineId: stockMoveLineId })),
  },
);

export const addTrackingNumberToCustomerDeliveryLine = createServerAction(
  'customerDeliveryLine/addTrackingNumber',
  {
    fetchFunction: updateStockMoveLineTrackingNumberApi,
    action: 'Stock_SliceAction_AddTrackingNumberToCustomerDeliveryLine',
    responseOptions: { showToast: true },
    afterCall: ({ stockMoveLineId }, { dispatch }) =>
      dispatch(fetchCustomerDeliveryLine({ customerDeliveryLineId: stockMoveLineId })),
  },
);

export const customerDeliveryLineReducer = createServerSlice('customerDeliveryLine', {
  lists: {
    customerDeliveryLineList: {
      action: fetchCustomerDeliveryLines,
      loading: 'loadingCDLinesList',
      total: 'totalNumberLines',
      owner: 'customerDeliveryId',
    },
  },
  records: {
    customerDeliveryLine: {
      action: fetchCustomerDeliveryLine,
      loading: 'loadingCustomerDeliveryLine',
      idName: 'customerDeliveryLineId',
      empty: {},
      shownIn: 'customerDeliveryLineList',
    },
  },
});
