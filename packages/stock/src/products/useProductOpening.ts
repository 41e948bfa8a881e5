import { useRecordOpening } from '@yav/core';
import type { StockProductRecord } from './StockProductRecord';

const getProduct = (product: StockProductRecord) => product;

/** Opens products: the one place that knows on which screen. */
export const useProductOpening = () =>
  useRecordOpening('ProductDetailsScreen', 'product', getProduct);
