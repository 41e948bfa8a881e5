import { type RecordSearchBarProps, StoreSearchBar, useSelector } from '@yav/core';
import { useMemo } from 'react';
import { displayItemTrackingNumber } from './displayItemTrackingNumber';
import type { TrackingNumberRecord } from './TrackingNumberRecord';
import { filterTrackingNumber } from './trackingNumberSlice';

type TrackingNumberSearchBarProps = RecordSearchBarProps<TrackingNumberRecord> & {
  /** Whose tracking numbers are offered. */
  product: { id: number };
};

export function TrackingNumberSearchBar({
  placeholderKey = 'Stock_TrackingNumber',
  product,
  ...props
}: TrackingNumberSearchBarProps) {
  const trackingNumbers = useSelector((state) => state.trackingNumber);
  const offered = useMemo(() => ({ productId: product.id }), [product.id]);

  return (
    <StoreSearchBar<TrackingNumberRecord>
      showTitle={false}
      {...props}
      placeholderKey={placeholderKey}
      objectList={trackingNumbers.trackingNumberList}
      loadingList={trackingNumbers.loadingList}
      moreLoading={trackingNumbers.moreLoading}
      isListEnd={trackingNumbers.isListEnd}
      displayValue={displayItemTrackingNumber}
      sliceFunction={filterTrackingNumber}
      sliceFunctionData={offered}
    />
  );
}
