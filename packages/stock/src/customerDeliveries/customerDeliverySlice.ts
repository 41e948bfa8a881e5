import { createServerAction, createServerSlice, type FollowUpContext } from '@yav/core';
import {
  addCustomerDeliveryLine,
  fetchCustomerDeliveryApi,
  realizeCustomerDeliveryApi,
  searchDeliveryFilter,
} from './customerDeliveryApi';

export const searchDeliveries = createServerAction('deliveries/searchDeliveries', {
  fetchFunction: searchDeliveryFilter,
  action: 'Stock_SliceAction_FilterCustomerDeliveries',
  responseOptions: { isArrayResponse: true },
});

export const fetchCustomerDelivery = createServerAction('deliveries/fetchCustomerDelivery', {
  fetchFunction: fetchCustomerDeliveryApi,
  action: 'Stock_SliceAction_FetchCustomerDeliveryById',
  responseOptions: { isArrayResponse: false },
});

const readAgain = ({ stockMoveId }: { stockMoveId: number }, { dispatch }: FollowUpContext) =>
  dispatch(fetchCustomerDelivery({ customerDeliveryId: stockMoveId }));

export const addNewCustomerDeliveryLine = createServerAction('deliveries/addNewLine', {
  fetchFunction: addCustomerDeliveryLine,
  action: 'Stock_SliceAction_CreateLineCustomerDelivery',
  responseOptions: { showToast: true },
  afterRefusal: readAgain,
});

export const realizeCustomerDelivery = createServerAction('deliveries/realizeCustomerDelivery', {
  fetchFunction: realizeCustomerDeliveryApi,
  action: 'Stock_SliceAction_RealizeCustomerDelivery',
  responseOptions: { showToast: true },
  afterRefusal: readAgain,
});

export const customerDeliveryReducer = createServerSlice('customerDelivery', {
  lists: { deliveryList: { action: searchDeliveries, loading: 'loadingList' } },
  records: {
    customerDelivery: {
      action: fetchCustomerDelivery,
      loading: 'loading',
      idName: 'customerDeliveryId',
      list: 'deliveryList',
    },
  },
});
