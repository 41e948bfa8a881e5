import { type RecordOpening, useRecordOpening } from '@yav/core';
import type { StockProductRecord } from './StockProductRecord';

/** The one place that knows on which screen products open. */
export const PRODUCT_OPENING: RecordOpening<StockProductRecord> = {
  screen: 'ProductStockDetailsScreen',
  getParams: (product) => ({ product }),
};

export const useProductOpening = () => useRecordOpening(PRODUCT_OPENING);
