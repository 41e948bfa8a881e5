import {
  createRecordSearch,
  createServerSlice,
  type Decimal,
  getEqualityCriteria,
  type SearchCriterion,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

export type PriceListLineRecord = {
  id: number;
  version?: number;
  priceList?: {
    id: number;
    isActive?: boolean | null;
    title?: string | null;
    applicationBeginDate?: string | null;
    applicationEndDate?: string | null;
    typeSelect?: number | null;
    nonNegotiable?: boolean | null;
  } | null;
  minQty?: Decimal;
  typeSelect?: number | null;
  amountTypeSelect?: number | null;
  amount?: Decimal;
};

type PriceListSearch = {
  productId?: number;
  /** Days, as "2026-03-14". */
  fromDate?: string | null;
  toDate?: string | null;
  isActive?: boolean | null;
};

const limitDate = (
  fieldName: string,
  operator: SearchCriterion['operator'],
  day?: string | null,
) => (day == null ? [] : [{ fieldName, operator, value: day }]);

export const fetchPriceListLine = createRecordSearch<PriceListLineRecord, PriceListSearch>(
  'sale_priceListLine/fetchPriceListLine',
  {
    model: MODEL.PriceListLine,
    fieldKey: 'sale_priceListLine',
    owner: { productId: 'product.id' },
    getCriteria: ({ fromDate, toDate, isActive }) => [
      ...limitDate('priceList.applicationBeginDate', '>=', fromDate),
      ...limitDate('priceList.applicationEndDate', '<=', toDate),
      ...getEqualityCriteria({ 'priceList.isActive': isActive }),
    ],
    action: 'Sale_SliceAction_FetchPriceListLine',
  },
);

export const fetchPriceListLineApi = fetchPriceListLine.request;

export const priceListLineReducer = createServerSlice('sale_priceListLine', {
  lists: { priceListLineList: { action: fetchPriceListLine } },
});
