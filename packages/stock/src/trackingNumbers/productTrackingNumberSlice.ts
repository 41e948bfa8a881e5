/*
 * Looks one text up among products and among tracking numbers, and keeps both results as a single
 * list in the store. The thunk asks for the two kinds one after the other through
 * `handlerApiCall`, and the slice stores what the thunk returns. Entries carry no mark of their
 * kind, so readers of the list have to tell them apart by their fields.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import { createServerSlice, handlerApiCall } from '@yav/core';
import { searchProductsFilter } from '../products/productSlice';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from './TrackingNumberRecord';
import { searchTrackingNumberFilterApi } from './trackingNumberApi';

export type ProductOrTrackingNumber = StockProductRecord | TrackingNumberRecord;

type Search = { searchValue?: string | null; page?: number };

/**
 * Passes no `productId`, which leaves the product criterion out of the search, and replaces the
 * default `fieldKey`.
 */
const searchTrackingNumbers = (search: Search) =>
  searchTrackingNumberFilterApi({ ...search, fieldKey: 'stock_trackingNumberWithProduct' });

/** Products first, then tracking numbers of any product. A search that failed adds nothing. */
export const searchProductTrackingNumber = createAsyncThunk(
  'productTrackingNumber/searchProductTrackingNumber',
  async ({ searchValue, page }: Search, { getState }): Promise<ProductOrTrackingNumber[]> => {
    // Both calls ask for the same page, so one page of the list can hold a page of each kind.
    const call = {
      data: { searchValue, page },
      getState,
      responseOptions: { isArrayResponse: true },
    };
    const products = await handlerApiCall({
      ...call,
      fetchFunction: searchProductsFilter,
      action: 'Stock_SliceAction_FilterProducts',
    });
    const trackingNumbers = await handlerApiCall({
      ...call,
      fetchFunction: searchTrackingNumbers,
      action: 'Stock_SliceAction_FilterProductTrakingNumbers',
    });
    // A call without a result counts as an empty list, as spreading null or undefined into an
    // array would throw.
    return [...(products ?? []), ...(trackingNumbers ?? [])];
  },
);

export const productTrackingNumberReducer = createServerSlice('productTrackingNumber', {
  lists: { productTrackingNumberList: { action: searchProductTrackingNumber } },
});
