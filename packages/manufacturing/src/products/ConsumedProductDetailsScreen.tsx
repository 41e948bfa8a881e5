/*
 * Hands the route's consumed line to the shared product details as `line`, with the other
 * parameters passed on as they are.
 */
import type { ScreenProps } from '@yav/core';
import { ProdProductDetails } from './ProdProductDetails';
import { CONSUMED } from './ProductKind';

export const ConsumedProductDetailsScreen = ({
  route: {
    params: { consumedProdProduct, ...params },
  },
}: ScreenProps<'ConsumedProductDetailsScreen'>) => (
  <ProdProductDetails kind={CONSUMED} line={consumedProdProduct} {...params} />
);
