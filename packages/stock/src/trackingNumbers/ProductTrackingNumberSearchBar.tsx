import { createRecordPicker } from '@yav/core';
import {
  type ProductOrTrackingNumber,
  productTrackingNumberReducer,
} from './productTrackingNumberSlice';

/** Picks a product or a tracking number; the latter brings its `product`. */
export const ProductTrackingNumberSearchBar = createRecordPicker<ProductOrTrackingNumber>({
  place: productTrackingNumberReducer.places.productTrackingNumberList,
  display: ({ trackingNumberSeq, name }) => trackingNumberSeq ?? name ?? '',
  title: 'Stock_ProductTrackingNumber',
  isUntitled: true,
});
