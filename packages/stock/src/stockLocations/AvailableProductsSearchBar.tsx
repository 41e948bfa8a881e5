import { type RecordSearchBarProps, StoreSearchBar } from '@yav/core';
import { useMemo } from 'react';
import type { StockLocationLineRecord } from './StockLocationRecord';
import { stockLocationLineReducer } from './stockLocationLineSlice';

type AvailableProductsSearchBarProps = RecordSearchBarProps<StockLocationLineRecord> & {
  stockLocationId?: number;
};

const displayAvailableProduct = ({ product, trackingNumber }: StockLocationLineRecord) =>
  [product?.name, trackingNumber?.trackingNumberSeq].filter((text) => text != null).join(' - ');

/** Picks a product, or one tracking number of it, that is in stock at the location. */
export function AvailableProductsSearchBar({
  placeholderKey = 'Stock_Product',
  stockLocationId,
  ...props
}: AvailableProductsSearchBarProps) {
  const location = useMemo(() => ({ stockLocationId }), [stockLocationId]);

  return (
    <StoreSearchBar<StockLocationLineRecord>
      showTitle={false}
      {...props}
      placeholderKey={placeholderKey}
      displayValue={displayAvailableProduct}
      place={stockLocationLineReducer.places.availableProducts}
      sliceFunctionData={location}
    />
  );
}
