import { createRecordPicker, displayItemName } from '@yav/core';
import { productReducer } from './productSlice';
import { useProductSearch } from './useProductSearch';

export const ProductSearchBar = createRecordPicker({
  place: productReducer.places.productList,
  display: displayItemName,
  title: 'Sale_Product',
  isUntitled: true,
  useSearch: useProductSearch,
});
