import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
  getIdCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createPartnerUpdate } from '../partners/createPartnerUpdate';
import { createPartnerWrite } from '../partners/createPartnerWrite';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { type AssignedSearch, getAssignedCriteria } from '../shared/getAssignedCriteria';

type ContactSearch = AssignedSearch & {
  /** The client or prospect whose contacts are wanted. */
  mainPartnerId?: number | null;
};

const contacts = { model: MODEL.Partner, fieldKey: 'crm_contact' };

export const fetchContact = createRecordSearch<PartnerRecord, ContactSearch>(
  'contact/fetchContact',
  {
    ...contacts,
    getCriteria: ({ mainPartnerId, ...search }) => [
      {
        operator: 'and',
        criteria: [
          ...getEqualityCriteria({ isContact: true }),
          {
            operator: 'or',
            criteria: getEqualityCriteria({
              'mainPartner.isCustomer': true,
              'mainPartner.isProspect': true,
            }),
          },
        ],
      },
      ...getEqualityCriteria({ 'mainPartner.id': mainPartnerId }),
      ...getAssignedCriteria(search),
    ],
    action: 'Crm_SliceAction_FetchContact',
  },
);

export const getContact = createRecordFetch<PartnerRecord, 'contactId'>('contact/getContact', {
  ...contacts,
  idName: 'contactId',
  action: 'Crm_SliceAction_GetContactById',
});

export const searchContactById = createRecordSearch<PartnerRecord, number[]>(
  'contact/searchContactById',
  {
    ...contacts,
    isWhole: true,
    getCriteria: getIdCriteria,
    action: 'Crm_SliceAction_FilterContactById',
  },
);

export const updateContactApi = createPartnerWrite('contact', [
  'titleSelect',
  'firstName',
  'name',
  'fixedPhone',
  'mobilePhone',
  'webSite',
  'description',
  'mainPartner',
]);

export const updateContact = createPartnerUpdate('contact/updateContact', {
  fetchFunction: updateContactApi,
  getId: ({ id }) => id,
  action: 'Crm_SliceAction_UpdateContact',
  fetchRecord: getContact,
});

export const searchContactWithIds = searchContactById.request;
export const searchContact = fetchContact.request;
export const getContactApi = getContact.request;

export const contactReducer = createServerSlice('contact', {
  lists: { contactList: { action: fetchContact, loading: 'loadingContact' } },
  records: {
    contact: {
      action: getContact,
      loading: 'loading',
      writes: [updateContact],
      shownIn: 'contactList',
    },
    listContactById: { action: searchContactById, empty: [] },
  },
});
