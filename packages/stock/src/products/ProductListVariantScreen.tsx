/*
 * Lists the variants that share a parent with the product in the route's parameters. The parent's
 * id, the company and the stock location form the list's owner, which also reaches each row as the
 * data that limits its availability.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
} from '@yav/core';
import { memo, useMemo } from 'react';
import { ProductVariantCard } from './ProductVariantCard';
import { productVariantReducer } from './productVariantSlice';
import type { StockProductRecord } from './StockProductRecord';
import { PRODUCT_OPENING } from './useProductOpening';

/** The product that the variants have in common, and where their stock counts. */
type Parent = { id: number; stockLocationId?: number | null; companyId?: number | null };

const VariantRow = memo(
  ({ record: variant, owner, onOpen }: RecordCardProps<StockProductRecord, Parent>) => (
    <ProductVariantCard
      name={variant.name}
      code={variant.code}
      productId={variant.id}
      productVersion={variant.version}
      availabiltyData={owner}
      picture={variant.picture}
      onPress={() => onOpen(variant)}
    />
  ),
);

/**
 * This table has no search or scan entries of its own, unlike a list that is searched.
 */
const VARIANTS: RecordListTable<StockProductRecord, Parent> = {
  ...PRODUCT_OPENING,
  place: productVariantReducer.places.productListVariables,
  Card: VariantRow,
};

export function ProductListVariantScreen({
  route: { params },
}: ScreenProps<'ProductListVariantScreen'>) {
  const { product, companyID: companyId, stockLocationId } = params;
  const id = product.parentProduct?.id;
  // Without a parent product the owner is undefined, not an object with an empty id. The memo
  // keeps the owner's identity while its three values stay the same, so the memoized rows aren't
  // drawn again for nothing.
  const parent = useMemo(
    () => (id == null ? undefined : { id, companyId, stockLocationId }),
    [id, companyId, stockLocationId],
  );
  return <RecordListScreen table={VARIANTS} owner={parent} />;
}
