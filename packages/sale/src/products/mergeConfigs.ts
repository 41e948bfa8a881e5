import type { ProductCompanyRecord, SaleProductRecord } from './SaleProductRecord';

/** A product at the price, in the currency and from the source that a company has set for it. */
export function mergeConfigs<Product extends SaleProductRecord>(
  product: Product,
  configuration?: ProductCompanyRecord | null,
): Product {
  if (configuration?.product?.id !== product.id) return product;
  const { id, version } = product;
  return { ...product, ...configuration, id, version };
}
