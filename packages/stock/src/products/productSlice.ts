/*
 * Builds the server actions that search products, read one product and change its locker, together
 * with the reducer that keeps their answers. A search fills `productList`, while a read by id
 * fills `productFromId`, a single place that all screens share. A locker change is followed by
 * fresh reads, so that the store doesn't go on showing the old locker.
 */
import { createRecordSearch, createServerAction, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { fetchStockLocationLine } from '../stockLocations/stockLocationLineSlice';
import { searchProductWithId, updateLocker } from './productApi';
import type { StockProductRecord } from './StockProductRecord';

export const searchProducts = createRecordSearch<StockProductRecord>('product/searchProduct', {
  model: MODEL.Product,
  fieldKey: 'stock_product',
  action: 'Stock_SliceAction_FilterProducts',
  getCriteria: () => [
    { fieldName: 'isModel', operator: '=', value: false },
    { fieldName: 'productTypeSelect', operator: '=', value: 'storable' },
    { fieldName: 'stockManaged', operator: '=', value: true },
    { fieldName: 'dtype', operator: '=', value: 'Product' },
  ],
});

export const searchProductsFilter = searchProducts.request;

export const fetchProductWithId = createServerAction('product/fetchProductWithId', {
  fetchFunction: searchProductWithId,
  action: 'Stock_SliceAction_FetchProductFromId',
  responseOptions: { isArrayResponse: false },
});

export const updateProductLocker = createServerAction('product/updateLocker', {
  fetchFunction: updateLocker,
  action: 'Stock_SliceAction_UpdateProductLocker',
  responseOptions: { showToast: true },
  afterCall: async ({ productId, stockLocationId }, { dispatch, getState }) => {
    // Read again only if it is the product held now: with 7 in the store, a new locker for 8 must
    // not replace 7. This read isn't awaited, the one of the location line is.
    if (getState().product.productFromId?.id === productId) dispatch(fetchProductWithId(productId));
    await dispatch(fetchStockLocationLine({ stockId: stockLocationId, productId }));
  },
});

/**
 * `useProductFromId` reads through `places.productFromId` and `afterCall` above through
 * `state.product`, so these names have to change together.
 */
export const productReducer = createServerSlice('product', {
  lists: {
    productList: { action: searchProducts, flags: 'Product' },
  },
  records: {
    productFromId: {
      action: fetchProductWithId,
      loading: 'loadingProductFromId',
      empty: {},
    },
    updateResponde: {
      action: updateProductLocker,
      loading: 'loadingProductLocker',
      empty: {},
      emptiedBy: [updateProductLocker],
    },
  },
});
