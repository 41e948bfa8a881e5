/*
 * Reads the variants of a product from the server and keeps them as one list,
 * `productListVariables`, whose owner, the parent product, is noted under
 * `productVariantParentId`.
 */
import { createServerAction, createServerSlice } from '@yav/core';
import { fetchVariants } from './productApi';

export const fetchProductVariants = createServerAction('product/fetchProductVariant', {
  fetchFunction: fetchVariants,
  action: 'Stock_SliceAction_FetchProductVariants',
  responseOptions: { isArrayResponse: true },
});

export const productVariantReducer = createServerSlice('productVariant', {
  lists: {
    productListVariables: {
      action: fetchProductVariants,
      loading: 'loadingProductList',
      owner: 'productVariantParentId',
    },
  },
});
