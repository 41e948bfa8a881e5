import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import type { ServerRecord } from '../values/records';
import { searchCompany } from './userAreaApi';

export type CompanyState = { loading: boolean; companyList: ServerRecord[] };

export const fetchCompanies = createServerAction('company/fetchCompany', {
  fetchFunction: searchCompany,
  action: 'Auth_SliceAction_FetchCompanies',
  responseOptions: { isArrayResponse: true },
});

export const companyReducer = createServerSlice('company', {
  records: { companyList: { action: fetchCompanies, loading: 'loading', empty: [], failed: [] } },
});
