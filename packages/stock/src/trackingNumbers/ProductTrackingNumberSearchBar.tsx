import { type RecordSearchBarProps, StoreSearchBar, useSelector } from '@yav/core';
import {
  type ProductOrTrackingNumber,
  searchProductTrackingNumber,
} from './productTrackingNumberSlice';

const displayProductOrNumber = ({ trackingNumberSeq, name }: ProductOrTrackingNumber): string =>
  trackingNumberSeq ?? name ?? '';

/** Picks a product or a tracking number; the latter brings its `product`. */
export function ProductTrackingNumberSearchBar({
  placeholderKey = 'Stock_ProductTrackingNumber',
  ...props
}: RecordSearchBarProps<ProductOrTrackingNumber>) {
  const found = useSelector((state) => state.productTrackingNumber);

  return (
    <StoreSearchBar<ProductOrTrackingNumber>
      showTitle={false}
      {...props}
      placeholderKey={placeholderKey}
      objectList={found.productTrackingNumberList}
      loadingList={found.loading}
      moreLoading={found.moreLoading}
      isListEnd={found.isListEnd}
      displayValue={displayProductOrNumber}
      sliceFunction={searchProductTrackingNumber}
    />
  );
}
