/*
 * Sets up the searchable list of products as a table for `RecordListScreen`, which draws a
 * `ProductRow` for each record.
 */
import {
  displayItemName,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
} from '@yav/core';
import { memo } from 'react';
import { ProductCard } from './ProductCard';
import { productReducer } from './productSlice';
import type { StockProductRecord } from './StockProductRecord';
import { PRODUCT_OPENING } from './useProductOpening';

/**
 * Memoized, so a row is drawn again only if its props or the state that its card reads change.
 */
const ProductRow = memo(({ record: product, onOpen }: RecordCardProps<StockProductRecord>) => (
  <ProductCard
    productId={product.id}
    productVersion={product.version}
    name={product.name}
    code={product.code}
    picture={product.picture}
    onPress={() => onOpen(product)}
  />
));

/**
 * The shared opening entries are spread first, so an entry of the same name below would replace
 * them.
 */
const PRODUCTS: RecordListTable<StockProductRecord> = {
  ...PRODUCT_OPENING,
  place: productReducer.places.productList,
  Card: ProductRow,
  placeholder: 'Stock_Product',
  scanKey: 'product_product-list',
  displayRecord: displayItemName,
  emptiesSearch: true,
};

export const ProductListScreen = () => <RecordListScreen table={PRODUCTS} />;
