import {
  type Criteria,
  createRecordSearch,
  createServerSlice,
  type SearchCriterion,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

// In the server's own order.
const partners = { model: MODEL.Partner, fieldKey: 'stock_partner', sortKey: undefined };

const isTrue = (fieldName: string): SearchCriterion => ({ fieldName, operator: '=', value: true });

const getCriteria = (...roles: SearchCriterion[]): Criteria => [
  { fieldName: 'isContact', operator: '=', value: false },
  { operator: 'or', criteria: roles },
];

export const filterClients = createRecordSearch('stock_partner/filterClients', {
  ...partners,
  action: 'Stock_SliceAction_FilterClients',
  getCriteria: () => getCriteria(isTrue('isCustomer'), isTrue('isProspect')),
});

export const filterSuppliers = createRecordSearch('stock_partner/filterSuppliers', {
  ...partners,
  action: 'Stock_SliceAction_FilterSuppliers',
  getCriteria: () => getCriteria(isTrue('isSupplier')),
});

export const searchClientsFilter = filterClients.request;
export const searchSuppliersFilter = filterSuppliers.request;

export const partnerReducer = createServerSlice('stock_partner', {
  lists: {
    clientList: { action: filterClients, loading: 'loadingPartners' },
    supplierList: { action: filterSuppliers, loading: 'loadingPartners' },
  },
});
