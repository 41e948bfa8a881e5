import type { FormsRegister } from '@yav/core';
import { clientForm, contactForm, prospectForm } from './partners/partnerForm';

/** The forms of prospects, clients and contacts. */
export const partnerForms: FormsRegister = {
  crm_client: () => clientForm,
  crm_contact: () => contactForm,
  crm_prospect: () => prospectForm,
};
