import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { PartnerRecord } from './PartnerRecord';

const partners = { model: MODEL.Partner, fieldKey: 'crm_partner' };

export const fetchPartner = createRecordFetch<PartnerRecord, 'partnerId'>('partner/fetchPartner', {
  ...partners,
  idName: 'partnerId',
  action: 'Crm_SliceAction_FetchPartner',
});

export const searchPartner = createRecordSearch<PartnerRecord>('partner/searchPartner', {
  ...partners,
  getCriteria: () => [
    ...getEqualityCriteria({ isEmployee: false }),
    {
      operator: 'or',
      criteria: getEqualityCriteria({ isCustomer: true, isSupplier: true, isProspect: true }),
    },
  ],
  action: 'Crm_SliceAction_SearchPartner',
});

export const fetchClientAndProspect = createRecordSearch<PartnerRecord>(
  'partner/fetchClientAndProspect',
  {
    ...partners,
    getCriteria: () => [
      {
        operator: 'or',
        criteria: ['isCustomer', 'isProspect'].map((kind) => ({
          operator: 'and',
          criteria: getEqualityCriteria({ isContact: false, [kind]: true }),
        })),
      },
    ],
    action: 'Crm_SliceAction_FetchClientProspect',
  },
);

export const searchLinkedPartnersOfContact = createRecordSearch<
  PartnerRecord,
  { contactId?: number }
>('client/searchLinkedPartnersOfContact', {
  ...partners,
  owner: { contactId: 'contactPartnerSet.id' },
  isWhole: true,
  action: 'Crm_SliceAction_FetchLinkedPartnersOfContact',
});

export const getPartner = fetchPartner.request;
export const searchPartnerApi = searchPartner.request;
export const searchClientAndProspect = fetchClientAndProspect.request;
export const searchLinkedPartnersOfContactApi = searchLinkedPartnersOfContact.request;

export const partnerReducer = createServerSlice('partner', {
  lists: {
    clientAndProspectList: { action: fetchClientAndProspect, loading: 'loadingList' },
    partnerList: { action: searchPartner, loading: 'loadingPartnerList' },
  },
  records: {
    partner: { action: fetchPartner, loading: 'loadingPartner' },
    linkedPartnersOfContact: { action: searchLinkedPartnersOfContact, empty: [] },
  },
  actions: {
    /** The client or prospect that a form is about: its contacts are offered. */
    updatePartner: (_, partner: PartnerRecord | null | undefined) => ({ partner }),
  },
});

export const { updatePartner } = partnerReducer.actions;
