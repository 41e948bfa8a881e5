import { createServerAction, createServerSlice } from '@yav/core';
import { searchClientsFilter, searchSuppliersFilter } from './partnerApi';

export const filterClients = createServerAction('stock_partner/filterClients', {
  fetchFunction: searchClientsFilter,
  action: 'Stock_SliceAction_FilterClients',
  responseOptions: { isArrayResponse: true },
});

export const filterSuppliers = createServerAction('stock_partner/filterSuppliers', {
  fetchFunction: searchSuppliersFilter,
  action: 'Stock_SliceAction_FilterSuppliers',
  responseOptions: { isArrayResponse: true },
});

export const partnerReducer = createServerSlice('stock_partner', {
  lists: {
    clientList: { action: filterClients, loading: 'loadingPartners' },
    supplierList: { action: filterSuppliers, loading: 'loadingPartners' },
  },
});
