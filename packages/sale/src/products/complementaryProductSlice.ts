import { createRecordSearch, createServerSlice, type Decimal } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { SaleProductRecord } from './SaleProductRecord';

/** A product that is offered with another one. */
export type ComplementaryProductRecord = {
  id: number;
  version?: number;
  product?: SaleProductRecord | null;
  optional?: boolean | null;
  qty?: Decimal;
};

export const fetchComplementaryProduct = createRecordSearch<
  ComplementaryProductRecord,
  { productId?: number }
>('sale_complementaryProduct/fetchComplementaryProduct', {
  model: MODEL.ComplementaryProduct,
  fieldKey: 'sale_complementaryProduct',
  owner: { productId: 'originalProduct.id' },
  action: 'Sale_SliceAction_FetchComplementaryProduct',
});

export const fetchComplementaryProductApi = fetchComplementaryProduct.request;

export const complementaryProductReducer = createServerSlice('sale_complementaryProduct', {
  lists: { complementaryProductList: { action: fetchComplementaryProduct } },
});
