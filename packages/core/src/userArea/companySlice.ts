/*
 * Reads the companies through searchCompany and keeps them in the store as companyList, with an
 * empty list configured for both an empty and a failed read.
 */
import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import { searchCompany } from './userAreaApi';

export const fetchCompanies = createServerAction('company/fetchCompany', {
  fetchFunction: searchCompany,
  action: 'Auth_SliceAction_FetchCompanies',
  responseOptions: { isArrayResponse: true },
});

export const companyReducer = createServerSlice('company', {
  records: { companyList: { action: fetchCompanies, loading: 'loading', empty: [], failed: [] } },
});
