/*
 * Defines the server actions for tracking numbers and the slice that holds their results. Creating
 * a number for a supplier arrival line chains two actions: the creation comes first, and its
 * result is handed to the action that writes the line. The searched list and the last created
 * number are kept apart in the state, with loading flags of their own.
 */
import { createServerAction, createServerSlice } from '@yav/core';
import { createLineTracking } from '../moveLines/moveWrites';
import { fetchSupplierArrivalLine } from '../supplierArrivals/supplierArrivalLineSlice';
import {
  createTrackingNumberApi,
  type LineTrackingNumber,
  type NewTrackingNumber,
  searchTrackingNumberFilterApi,
  updateTrackingNumberApi,
} from './trackingNumberApi';

/**
 * Shared by both creating actions, so that they send the same request and report alike. `as const`
 * keeps `isArrayResponse` typed as `false` rather than `boolean`.
 */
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

export const updateStockMoveLineTrackingNumber = createLineTracking(
  'trackingNumber/updateStockMoveLineTrackingNumber',
  {
    action: 'Stock_SliceAction_UpdateSupplierArrivalLineWithTrackingNumber',
    fetchLine: fetchSupplierArrivalLine,
  },
);

/** Creates a tracking number and sets it on a line, which is then read with what it has got. */
export const updateSupplierTrackingNumber = createServerAction<
  NewTrackingNumber & Omit<LineTrackingNumber, 'trackingNumber'>
>('trackingNumber/updateSupplierTrackingNumber', {
  ...creation,
  // Without a created record nothing is dispatched and the line stays as it was. The dispatch is
  // returned, which lets the creating action end after the line's write and reading instead of
  // before them.
  afterSuccess: ({ stockMoveLineId, stockMoveLineVersion }, { dispatch, result }) =>
    result &&
    dispatch(
      updateStockMoveLineTrackingNumber({
        stockMoveLineId,
        stockMoveLineVersion,
        trackingNumber: result,
      }),
    ),
});

export const updateTrackingNumber = createServerAction('trackingNumber/updateTrackingNumber', {
  fetchFunction: updateTrackingNumberApi,
  action: 'Stock_SliceAction_UpdateTrackingNumber',
  responseOptions: { showToast: true, isArrayResponse: false },
});

/**
 * `createdTrackingNumber` is filled by either creating action, and the same two empty it, so that
 * a number from an earlier creation isn't taken for the new one. `productId` is the search
 * argument that the list belongs to.
 */
export const trackingNumberReducer = createServerSlice('trackingNumber', {
  lists: {
    trackingNumberList: {
      action: filterTrackingNumber,
      loading: 'loadingList',
      owner: 'productId',
    },
  },
  records: {
    createdTrackingNumber: {
      action: [createTrackingNumberSeq, updateSupplierTrackingNumber],
      loading: 'loading',
      emptiedBy: [createTrackingNumberSeq, updateSupplierTrackingNumber],
    },
  },
});
