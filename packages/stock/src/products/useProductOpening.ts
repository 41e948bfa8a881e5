import { useRecordOpening } from '@yav/core';
import type { StockProductRecord } from './StockProductRecord';

/** The one place that knows on which screen products open. */
export const PRODUCT_OPENING = {
  screen: 'ProductDetailsScreen',
  param: 'product',
  getParam: (product: StockProductRecord) => product,
};

export const useProductOpening = () =>
  useRecordOpening(PRODUCT_OPENING.screen, PRODUCT_OPENING.param, PRODUCT_OPENING.getParam);
