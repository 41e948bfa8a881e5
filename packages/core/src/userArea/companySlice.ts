import { createSlice } from '@reduxjs/toolkit';
import type { ServerRecord } from '../server/ServerRecord';
import { createServerAction } from '../store/createServerAction';
import { searchCompany } from './userAreaApi';

export type CompanyState = { loading: boolean; companyList: ServerRecord[] };

export const fetchCompanies = createServerAction('company/fetchCompany', {
  fetchFunction: searchCompany,
  action: 'Auth_SliceAction_FetchCompanies',
  responseOptions: { isArrayResponse: true },
});

const companySlice = createSlice({
  name: 'company',
  initialState: { loading: false, companyList: [] } as CompanyState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchCompanies.pending, (state) => {
      state.loading = true;
    });
    builder.addCase(fetchCompanies.fulfilled, (state, { payload }) => {
      state.loading = false;
      state.companyList = payload ?? [];
    });
  },
});

export const companyReducer = companySlice.reducer;
