import { createServerAction, createServerSlice } from '@yav/core';
import { searchProductsFilter, searchProductWithId, updateLocker } from './productApi';

export const searchProducts = createServerAction('product/searchProduct', {
  fetchFunction: searchProductsFilter,
  action: 'Stock_SliceAction_FilterProducts',
  responseOptions: { isArrayResponse: true },
});

export const fetchProductWithId = createServerAction('product/fetchProductWithId', {
  fetchFunction: searchProductWithId,
  action: 'Stock_SliceAction_FetchProductFromId',
  responseOptions: { isArrayResponse: false },
});

export const updateProductLocker = createServerAction('product/updateLocker', {
  fetchFunction: updateLocker,
  action: 'Stock_SliceAction_UpdateProductLocker',
  responseOptions: { showToast: true },
});

export const productReducer = createServerSlice('product', {
  lists: {
    productList: {
      action: searchProducts,
      loading: 'loadingProduct',
      moreLoading: 'moreLoadingProduct',
      isListEnd: 'isListEndProduct',
    },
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
      isWriteResult: true,
    },
  },
});
