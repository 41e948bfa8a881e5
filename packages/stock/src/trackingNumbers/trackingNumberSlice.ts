import { createServerAction, createServerSlice, handlerApiCall } from '@yav/core';
import {
  createTrackingNumberApi,
  type LineTrackingNumber,
  type NewTrackingNumber,
  searchTrackingNumberFilterApi,
  updateStockMoveLineTrackingNumberApi,
  updateTrackingNumberApi,
} from './trackingNumberApi';

const creation = {
  fetchFunction: createTrackingNumberApi,
  action: 'Stock_SliceAction_CreateTrakingNumber',
  responseOptions: { showToast: true, isArrayResponse: false },
} as const;

export const filterTrackingNumber = createServerAction('trackingNumber/filterTrackingNumber', {
  fetchFunction: searchTrackingNumberFilterApi,
  action: 'Stock_SliceAction_FilterProductTrakingNumbers',
  responseOptions: { isArrayResponse: true },
});

export const createTrackingNumberSeq = createServerAction(
  'trackingNumber/createTrackingNumberSeq',
  creation,
);

/** Creates a tracking number and sets it on a line; whoever reads the line next sees it there. */
export const updateSupplierTrackingNumber = createServerAction<
  NewTrackingNumber & Omit<LineTrackingNumber, 'trackingNumber'>
>('trackingNumber/updateSupplierTrackingNumber', {
  ...creation,
  afterSuccess: ({ stockMoveLineId, stockMoveLineVersion }, { getState, result }) =>
    result &&
    handlerApiCall({
      fetchFunction: updateStockMoveLineTrackingNumberApi,
      data: { stockMoveLineId, stockMoveLineVersion, trackingNumber: result },
      action: 'Stock_SliceAction_UpdateSupplierArrivalLineWithTrackingNumber',
      getState,
      responseOptions: { showToast: true },
    }),
});

export const updateTrackingNumber = createServerAction('trackingNumber/updateTrackingNumber', {
  fetchFunction: updateTrackingNumberApi,
  action: 'Stock_SliceAction_UpdateTrackingNumber',
  responseOptions: { showToast: true, isArrayResponse: false },
});

export const trackingNumberReducer = createServerSlice('trackingNumber', {
  lists: { trackingNumberList: { action: filterTrackingNumber, loading: 'loadingList' } },
  records: {
    createdTrackingNumber: {
      action: [createTrackingNumberSeq, updateSupplierTrackingNumber],
      loading: 'loading',
      isWriteResult: true,
    },
  },
});
