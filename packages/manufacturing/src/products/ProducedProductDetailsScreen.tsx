/*
 * Renames the route's line parameter to the prop that the shared details take, and hands on the
 * other parameters as they are.
 */
import type { ScreenProps } from '@yav/core';
import { ProdProductDetails } from './ProdProductDetails';
import { PRODUCED } from './ProductKind';

export const ProducedProductDetailsScreen = ({
  route: {
    params: { producedProdProduct, ...params },
  },
}: ScreenProps<'ProducedProductDetailsScreen'>) => (
  <ProdProductDetails kind={PRODUCED} line={producedProdProduct} {...params} />
);
