import { createRecordPicker, displayItemName } from '@yav/core';
import { customerReducer } from './customerSlice';

export const CategorySearchBar = createRecordPicker({
  place: customerReducer.places.customerCategoryList,
  display: displayItemName,
  title: 'Sale_Category',
  isUntitled: true,
});
