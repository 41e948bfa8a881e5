import { displayItemName, type RecordSearchBarProps, StoreSearchBar, useSelector } from '@yav/core';
import { searchProducts } from './productSlice';
import type { StockProductRecord } from './StockProductRecord';

export function ProductSearchBar({
  placeholderKey = 'Stock_Product',
  defaultValue = '',
  ...props
}: RecordSearchBarProps<StockProductRecord>) {
  const products = useSelector((state) => state.product);

  return (
    <StoreSearchBar<StockProductRecord>
      showTitle={false}
      {...props}
      placeholderKey={placeholderKey}
      defaultValue={defaultValue}
      objectList={products.productList}
      loadingList={products.loadingProduct}
      moreLoading={products.moreLoadingProduct}
      isListEnd={products.isListEndProduct}
      displayValue={displayItemName}
      sliceFunction={searchProducts}
    />
  );
}
