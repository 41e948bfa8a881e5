import { useAnswer } from '@yav/core';
import { useMemo } from 'react';
import { fetchProductById } from '../products/productSlice';
import type { VariantSelection } from '../products/SaleProductRecord';
import { VARIANT_SLOTS } from '../products/variantSlots';

/** The values that make a product the variant it is; none until they are read. */
export function useVariantValues(productId?: number) {
  const ask = useMemo(
    () =>
      productId == null
        ? null
        : async () => (await fetchProductById.request({ productId }))?.data?.data?.[0] ?? null,
    [productId],
  );
  const { answer, ...reading } = useAnswer(ask);
  const values: VariantSelection = Object.fromEntries(
    VARIANT_SLOTS.map((slot) => {
      const name = `productVariantValue${slot}` as const;
      return [name, answer?.productVariant?.[name]];
    }),
  );
  return { values, ...reading };
}
