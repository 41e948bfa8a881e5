import { createRecordPicker, displayItemFullname } from '@yav/core';
import { projectReducer } from './projectSlice';

/** Offers the activities on which time is spent. */
export const ProductSearchBar = createRecordPicker({
  place: projectReducer.places.productList,
  display: displayItemFullname,
  title: 'Hr_Product',
});
