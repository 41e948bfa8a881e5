import { displayItemName, SearchListView, useSelector, useTranslator } from '@yav/core';
import { Screen } from '@yav/ui';
import { useCallback } from 'react';
import { ProductCard } from './ProductCard';
import { searchProducts } from './productSlice';
import type { StockProductRecord } from './StockProductRecord';
import { useProductOpening } from './useProductOpening';

export function ProductListScreen() {
  const { t } = useTranslator();
  const products = useSelector((state) => state.product);
  const { openRecord, openings } = useProductOpening();

  const renderProduct = useCallback(
    ({ item: product }: { item: StockProductRecord }) => (
      <ProductCard
        productId={product.id}
        productVersion={product.version}
        name={product.name}
        code={product.code}
        picture={product.picture}
        onPress={() => openRecord(product)}
      />
    ),
    [openRecord],
  );

  return (
    <Screen removeSpaceOnTop>
      <SearchListView<StockProductRecord>
        list={products.productList}
        loading={products.loadingProduct}
        moreLoading={products.moreLoadingProduct}
        isListEnd={products.isListEndProduct}
        sliceFunction={searchProducts}
        searchPlaceholder={t('Stock_Product')}
        scanKeySearch="product_product-list"
        displaySearchValue={displayItemName}
        onChangeSearchValue={openRecord}
        searchNavigate={openings}
        expandableFilter={false}
        renderListItem={renderProduct}
      />
    </Screen>
  );
}
