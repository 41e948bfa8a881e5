import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { SaleOrderRecord } from './SaleOrderRecord';
import * as saleOrderApi from './saleOrderApi';

type SaleOrderSearch = { statusList?: readonly number[]; customerId?: number | null };

const saleOrders = { model: MODEL.SaleOrder, fieldKey: 'sale_saleOrder' };

export const fetchSaleOrder = createRecordSearch<SaleOrderRecord, SaleOrderSearch>(
  'sale_saleOrder/fetchSaleOrder',
  {
    ...saleOrders,
    getCriteria: ({ statusList, customerId }) => [
      ...getChoiceCriteria({ statusSelect: statusList?.map((status) => ({ key: status })) }),
      ...getEqualityCriteria({ 'clientPartner.id': customerId }),
    ],
    action: 'Sale_SliceAction_FetchSaleOrder',
  },
);

export const fetchSaleOrderById = createRecordFetch<SaleOrderRecord, 'saleOrderId'>(
  'sale_saleOrder/fetchSaleOrderById',
  { ...saleOrders, idName: 'saleOrderId', action: 'Sale_SliceAction_FetchSaleOrderById' },
);

export const updateSaleOrderStatus = createServerAction('sale_saleOrder/updateSaleOrderStatus', {
  fetchFunction: saleOrderApi.updateSaleOrderStatus,
  action: 'Sale_SliceAction_UpdateSaleOrderStatus',
  isWrite: true,
  readAfter: ({ saleOrderId }, { dispatch }) => dispatch(fetchSaleOrderById({ saleOrderId })),
});

export const createSaleOrder = createServerAction('sale_saleOrder/createSaleOrder', {
  fetchFunction: saleOrderApi.createSaleOrder,
  action: 'Sale_SliceAction_CreateSaleOrder',
  isWrite: true,
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const fetchSaleOrderApi = fetchSaleOrder.request;
export const fetchSaleOrderByIdApi = fetchSaleOrderById.request;

export const saleOrderReducer = createServerSlice('sale_saleOrder', {
  lists: {
    // Quotations, orders and those of one customer take turns in it.
    saleOrderList: { action: fetchSaleOrder, owner: ['statusList', 'customerId'] },
  },
  records: {
    saleOrder: {
      action: fetchSaleOrderById,
      loading: 'loadingSaleOrder',
      writes: [updateSaleOrderStatus],
      shownIn: 'saleOrderList',
    },
  },
});
