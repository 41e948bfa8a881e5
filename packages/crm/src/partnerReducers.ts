import type { StatesOf } from '@yav/core';
import { clientReducer } from './clients/clientSlice';
import { contactReducer } from './contacts/contactSlice';
import { companyReducer } from './partners/companySlice';
import { partnerReducer } from './partners/partnerSlice';
import { prospectReducer } from './prospects/prospectSlice';

/** Clients, contacts, prospects, and partners of any of these kinds. */
export const partnerReducers = {
  client: clientReducer,
  contact: contactReducer,
  crm_company: companyReducer,
  partner: partnerReducer,
  prospect: prospectReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof partnerReducers> {}
}
