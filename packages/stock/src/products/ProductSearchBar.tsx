/*
 * Builds an untitled picker of products on the same store place as the product list.
 */
import { createRecordPicker, displayItemName } from '@yav/core';
import { productReducer } from './productSlice';

export const ProductSearchBar = createRecordPicker({
  place: productReducer.places.productList,
  display: displayItemName,
  title: 'Stock_Product',
  isUntitled: true,
});
