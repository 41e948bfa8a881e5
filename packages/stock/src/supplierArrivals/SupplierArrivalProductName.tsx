/*
 * Shows the name of a product, taken from its record.
 */
import { ProductNameCard } from '../products/ProductNameCard';
import type { StockProductRecord } from '../products/StockProductRecord';

export const SupplierArrivalProductName = ({ product }: { product: StockProductRecord }) => (
  <ProductNameCard name={product.name} />
);
