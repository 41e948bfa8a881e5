import { createRecordFetch, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

const saleOrderLines = { model: MODEL.SaleOrderLine, fieldKey: 'sale_saleOrderLine' };

export const fetchSaleOrderLine = createRecordSearch<
  SaleOrderLineRecord,
  { saleOrderId?: number | null }
>('sale_saleOrderLine/fetchSaleOrderLine', {
  ...saleOrderLines,
  owner: { saleOrderId: 'saleOrder.id' },
  hasTotal: true,
  action: 'Sale_SliceAction_FetchSaleOrderLine',
});

export const fetchSaleOrderLineById = createRecordFetch<SaleOrderLineRecord, 'saleOrderLineId'>(
  'sale_saleOrderLine/fetchSaleOrderLineById',
  {
    ...saleOrderLines,
    idName: 'saleOrderLineId',
    action: 'Sale_SliceAction_FetchSaleOrderLineById',
  },
);

export const fetchSaleOrderLineApi = fetchSaleOrderLine.request;
export const fetchSaleOrderLineByIdApi = fetchSaleOrderLineById.request;

export const saleOrderLineReducer = createServerSlice('sale_saleOrderLine', {
  lists: { saleOrderLineList: { action: fetchSaleOrderLine, total: 'totalSaleOrderLine' } },
  records: {
    saleOrderLine: {
      action: fetchSaleOrderLineById,
      loading: 'loadingSaleOrderLine',
      shownIn: 'saleOrderLineList',
    },
  },
});
