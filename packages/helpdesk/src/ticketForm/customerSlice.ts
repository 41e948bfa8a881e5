import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchCustomer = createRecordSearch('helpdesk_customer/searchCustomer', {
  model: MODEL.Partner,
  fieldKey: 'helpdesk_customer',
  getCriteria: () => getEqualityCriteria({ isCustomer: true }),
  action: 'Helpdesk_SliceAction_FetchCustomer',
});

export const searchCustomerContact = createRecordSearch('helpdesk_customer/searchCustomerContact', {
  model: MODEL.Partner,
  fieldKey: 'helpdesk_customerContact',
  action: 'Helpdesk_SliceAction_FetchCustomerContact',
});

export const getCustomerbyId = createRecordFetch('helpdesk_customer/getCustomerbyId', {
  model: MODEL.Partner,
  fieldKey: 'helpdesk_customer',
  idName: 'customerId',
  action: 'Helpdesk_SliceAction_FetchCustomerById',
});

export const searchCustomerApi = searchCustomer.request;
export const searchCustomerContactApi = searchCustomerContact.request;
export const getCustomer = getCustomerbyId.request;

export const customerReducer = createServerSlice('helpdesk_customer', {
  lists: {
    customerList: { action: searchCustomer },
    customerContactList: { action: searchCustomerContact, flags: 'CustomerContact' },
  },
  records: {
    // Never the one before: its contacts would be offered for another customer.
    formCustomer: {
      action: getCustomerbyId,
      loading: 'loadingFormCustomer',
      owner: 'customerId',
      failed: null,
    },
  },
});
