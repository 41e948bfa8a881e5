import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useNoOpening,
  useSelector,
} from '@yav/core';
import { memo } from 'react';
import { ComplementaryProductCard } from './ComplementaryProductCard';
import {
  type ComplementaryProductRecord,
  complementaryProductReducer,
} from './complementaryProductSlice';
import { ProductHeader } from './ProductHeader';

const ComplementaryProductRow = memo(
  ({ record: { product, optional, qty } }: RecordCardProps<ComplementaryProductRecord>) => (
    <ComplementaryProductCard
      optional={optional}
      picture={product?.picture}
      name={product?.name}
      code={product?.code}
      qty={qty}
      price={product?.salePrice}
      currency={product?.saleCurrency?.symbol}
    />
  ),
);

const COMPLEMENTARY_PRODUCTS: RecordListTable<ComplementaryProductRecord> = {
  place: complementaryProductReducer.places.complementaryProductList,
  Card: ComplementaryProductRow,
  placeholder: 'Base_Search',
  displayRecord: ({ product }) => product?.name ?? '',
  keepsFound: true,
  useOpening: useNoOpening,
};

/** What is offered with the open product. */
export function ComplementaryProductsScreen() {
  const product = useSelector(({ sale_product }) => sale_product.product);
  return (
    <RecordListScreen
      table={COMPLEMENTARY_PRODUCTS}
      owner={product ?? undefined}
      header={<ProductHeader />}
    />
  );
}
