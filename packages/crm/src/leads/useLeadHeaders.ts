import { type ContactData, useCreationHeader, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { usePersonHeader } from '../shared/usePersonHeader';
import type { LeadRecord } from './LeadRecord';

const getContact = (lead: LeadRecord): ContactData => ({
  firstName: lead.firstName,
  lastName: lead.name,
  company: lead.enterpriseName,
  mobilePhone: lead.mobilePhone,
  fixedPhone: lead.fixedPhone,
  email: lead.emailAddress?.address,
  address: { street: lead.primaryAddress },
  notes: lead.description,
});

export function useLeadHeaders() {
  useCreationHeader('crm_lead_list', {
    key: 'newLead',
    title: 'Crm_NewLead',
    model: MODEL.Lead,
    screen: 'LeadFormScreen',
  });
  usePersonHeader({
    kind: 'lead',
    model: MODEL.Lead,
    person: useSelector((state) => state.lead.lead),
    getContact,
  });
}
