import { useSelector } from '@yav/core';
import { useMemo } from 'react';
import { mergeConfigs } from './mergeConfigs';
import type { SaleProductRecord } from './SaleProductRecord';

/** The open product, or the given one, as the chosen company sells it. */
export function useCompanyProduct(given?: SaleProductRecord): SaleProductRecord | null {
  const { product: held, productCompany } = useSelector(({ sale_product }) => sale_product);
  const product = given ?? held;
  return useMemo(() => product && mergeConfigs(product, productCompany), [product, productCompany]);
}
