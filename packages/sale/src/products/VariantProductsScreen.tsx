import {
  displayItemName,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useSelector,
} from '@yav/core';
import { memo } from 'react';
import { ProductHeader } from './ProductHeader';
import { productReducer } from './productSlice';
import type { SaleProductRecord } from './SaleProductRecord';
import { VariantProductCard } from './VariantProductCard';

const VariantRow = memo(({ record: variant, onOpen }: RecordCardProps<SaleProductRecord>) => (
  <VariantProductCard
    id={variant.id}
    version={variant.version}
    picture={variant.picture}
    name={variant.name}
    code={variant.code}
    price={variant.salePrice}
    unit={variant.saleCurrency?.symbol}
    inAti={variant.inAti}
    onPress={() => onOpen(variant)}
  />
));

const VARIANTS: RecordListTable<SaleProductRecord> = {
  place: productReducer.places.variantProductList,
  Card: VariantRow,
  screen: 'ProductSaleDetailsScreen',
  param: 'productId',
  placeholder: 'Base_Search',
  displayRecord: displayItemName,
  keepsFound: true,
};

/** The open product and its siblings. */
export function VariantProductsScreen() {
  const parent = useSelector(({ sale_product }) => sale_product.product?.parentProduct);
  return (
    <RecordListScreen table={VARIANTS} owner={parent ?? undefined} header={<ProductHeader />} />
  );
}
