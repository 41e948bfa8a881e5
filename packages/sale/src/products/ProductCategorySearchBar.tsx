import { createRecordPicker, displayItemName } from '@yav/core';
import { productReducer } from './productSlice';

export const ProductCategorySearchBar = createRecordPicker({
  place: productReducer.places.productCategoryList,
  display: displayItemName,
  title: 'Sale_ProductCategory',
  isUntitled: true,
});
