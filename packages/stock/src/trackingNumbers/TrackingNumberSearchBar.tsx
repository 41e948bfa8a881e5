/*
 * Builds the picker that searches the tracking numbers of the product it is given.
 */
import { createRecordPicker } from '@yav/core';
import { displayItemTrackingNumber } from './displayItemTrackingNumber';
import type { TrackingNumberRecord } from './TrackingNumberRecord';
import { trackingNumberReducer } from './trackingNumberSlice';

/** Offers the tracking numbers of one product. */
export const TrackingNumberSearchBar = createRecordPicker<
  TrackingNumberRecord,
  { product: { id: number } }
>({
  place: trackingNumberReducer.places.trackingNumberList,
  display: displayItemTrackingNumber,
  title: 'Stock_TrackingNumber',
  isUntitled: true,
  // Turns the `product` prop into the search's `productId`, so product 7 gives `{ productId: 7 }`.
  useSearch: ({ product }) => ({ productId: product.id }),
});
