import { createRecordFetch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const fetchCompanyById = createRecordFetch('company/fetchCompanyById', {
  model: MODEL.Company,
  // Nothing is declared for it: the server answers its own choice of fields.
  fieldKey: 'crm_company',
  idName: 'companyId',
  action: 'Crm_SliceAction_FetchCompanyById',
});

export const getCompany = fetchCompanyById.request;

export const companyReducer = createServerSlice('crm_company', {
  records: { company: { action: fetchCompanyById, loading: 'loadingCompany' } },
});
