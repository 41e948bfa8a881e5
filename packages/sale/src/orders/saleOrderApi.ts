import { getActionApi } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { mapStatusToAPIValue } from './mapStatusToAPIValue';

type NewQuotation = {
  saleOrderLineList: { productId: number; quantity: number }[];
  customerId: number;
};

type SaleOrderStatusChange = {
  saleOrderId: number;
  saleOrderVersion?: number;
  status?: number | null;
};

export const createSaleOrder = ({ saleOrderLineList, customerId }: NewQuotation) =>
  getActionApi().send({
    url: '/ws/yav/sale-order',
    method: 'post',
    body: { saleOrderLineList, clientPartnerId: customerId },
    description: 'Create Sale Order',
    matchers: {
      modelName: MODEL.SaleOrder,
      id: Date.now(),
      fields: { saleOrderLineList: 'saleOrderLineList', clientPartnerId: 'clientPartnerId' },
    },
  });

export const updateSaleOrderStatus = ({
  saleOrderId,
  saleOrderVersion,
  status,
}: SaleOrderStatusChange) =>
  getActionApi().send({
    url: `/ws/yav/sale-order/status/${saleOrderId}`,
    method: 'put',
    body: { version: saleOrderVersion, toStatus: mapStatusToAPIValue(status) },
    description: 'Update Sale Order Status',
    matchers: {
      modelName: MODEL.SaleOrder,
      id: saleOrderId,
      fields: { version: 'version', toStatus: 'statusSelect' },
    },
  });
