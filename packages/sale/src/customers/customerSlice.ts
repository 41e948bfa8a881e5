import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { CustomerRecord } from './CustomerRecord';

type CustomerSearch = {
  /** Only the customers of the user. */
  isAsssignedToMe?: boolean;
  userId?: number | null;
  categoryId?: number | null;
  /** Only the customers that this company shares; one without any company isn't among them. */
  companyId?: number | null;
};

const customers = { model: MODEL.Partner, fieldKey: 'sale_customer' };

export const searchCustomer = createRecordSearch<CustomerRecord, CustomerSearch>(
  'sale_customer/searchCustomer',
  {
    ...customers,
    getCriteria: ({ isAsssignedToMe, userId, categoryId }) => [
      {
        operator: 'and',
        criteria: [
          ...getEqualityCriteria({ isContact: false }),
          {
            operator: 'or',
            criteria: [
              ...getEqualityCriteria({ isCustomer: true }),
              ...getEqualityCriteria({ isProspect: true }),
            ],
          },
        ],
      },
      ...getEqualityCriteria({
        'user.id': isAsssignedToMe ? userId : null,
        'partnerCategory.id': categoryId,
      }),
    ],
    getDomain: ({ companyId }) =>
      companyId == null
        ? {}
        : {
            domain: ':company MEMBER OF self.companySet',
            domainContext: { company: { id: companyId } },
          },
    action: 'Sale_SliceAction_SearchCustomer',
  },
);

export const searchCustomerCategory = createRecordSearch('sale_customer/searchCustomerCategory', {
  model: MODEL.PartnerCategory,
  fieldKey: 'sale_customerCategory',
  action: 'Sale_SliceAction_SearchCustomerCategory',
});

export const fetchCustomerById = createRecordFetch<CustomerRecord, 'customerId'>(
  'sale_customer/fetchCustomerById',
  { ...customers, idName: 'customerId', action: 'Sale_SliceAction_FetchCustomerById' },
);

export const searchCustomerApi = searchCustomer.request;
export const searchCustomerCategoryApi = searchCustomerCategory.request;
export const fetchCustomerByIdApi = fetchCustomerById.request;

export const customerReducer = createServerSlice('sale_customer', {
  lists: {
    customerList: { action: searchCustomer },
    customerCategoryList: {
      action: searchCustomerCategory,
      loading: 'loadingCategoryList',
      moreLoading: 'moreLoadingCategoryList',
      isListEnd: 'isCategoryListEnd',
    },
  },
  records: {
    customer: { action: fetchCustomerById, loading: 'loadingCustomer', shownIn: 'customerList' },
  },
});
