import { type RecordSearchBarProps, StoreSearchBar, useSelector } from '@yav/core';
import { useMemo } from 'react';
import type { StockLocationLineRecord } from './StockLocationRecord';
import { searchAvailableProducts } from './stockLocationLineSlice';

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
  const lines = useSelector((state) => state.stockLocationLine);
  const location = useMemo(() => ({ stockLocationId }), [stockLocationId]);

  return (
    <StoreSearchBar<StockLocationLineRecord>
      showTitle={false}
      {...props}
      placeholderKey={placeholderKey}
      objectList={lines.availableProducts}
      loadingList={lines.loadingAvailableProducts}
      moreLoading={lines.moreLoadingAvailableProducts}
      isListEnd={lines.isListEndAvailableProducts}
      displayValue={displayAvailableProduct}
      sliceFunction={searchAvailableProducts}
      sliceFunctionData={location}
    />
  );
}
