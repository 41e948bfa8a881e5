import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** The delivery of a sale order that is to be looked at first: the one least advanced, and latest. */
export const fetchCustomerDelivery = createRecordSearch<{ id: number }, { saleOrderId: number }>(
  'sale_customerDelivery/fetchCustomerDelivery',
  {
    model: MODEL.StockMove,
    // Nothing is declared for it: the id is all that counts.
    fieldKey: 'sale_customerDelivery',
    getDomain: ({ saleOrderId }) => ({
      domain: ':saleOrder MEMBER OF self.saleOrderSet',
      domainContext: { saleOrder: { id: saleOrderId } },
    }),
    isFirstOnly: true,
    isOptional: true,
    action: 'Sale_SliceAction_FetchCustomerDelivery',
  },
);

export const fetchCustomerDeliveryApi = fetchCustomerDelivery.request;

export const customerDeliveryReducer = createServerSlice('sale_customerDelivery', {
  records: {
    customerDelivery: {
      action: fetchCustomerDelivery,
      loading: 'loadingCustomerDelivery',
      owner: 'saleOrderId',
      failed: null,
    },
  },
});
