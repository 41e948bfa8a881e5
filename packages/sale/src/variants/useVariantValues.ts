import { useAnswer } from '@yav/core';
import { useMemo } from 'react';
import { fetchProductById } from '../products/productSlice';
import type { VariantSelection } from '../products/SaleProductRecord';
import { VARIANT_SLOTS } from '../products/variantSlots';

/** The values that make a product the variant it is; none until they are read. */
export function useVariantValues(productId?: number): VariantSelection {
  const ask = useMemo(
    () =>
      productId == null
        ? null
        : async () => (await fetchProductById.request({ productId }))?.data?.data?.[0] ?? null,
    [productId],
  );
  const variant = useAnswer(ask).answer?.productVariant;
  return Object.fromEntries(
    VARIANT_SLOTS.map((slot) => {
      const name = `productVariantValue${slot}` as const;
      return [name, variant?.[name]];
    }),
  );
}
