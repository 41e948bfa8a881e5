import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  createStandardSearch,
  getEqualityCriteria,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createPartnerUpdate } from '../partners/createPartnerUpdate';
import { createPartnerWrite } from '../partners/createPartnerWrite';
import type { PartnerRecord } from '../partners/PartnerRecord';
import type { AssignedSearch } from '../shared/AssignedSearch';

type ContactSearch = AssignedSearch & {
  /** The client or prospect whose contacts are wanted. */
  mainPartnerId?: number | null;
};

const contacts = { model: MODEL.Partner, fieldKey: 'crm_contact' };

export const fetchContact = createRecordSearch<PartnerRecord, ContactSearch>(
  'contact/fetchContact',
  {
    ...contacts,
    getCriteria: ({ userId, assigned, mainPartnerId }) => [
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
      ...getEqualityCriteria({
        'mainPartner.id': mainPartnerId,
        'user.id': assigned ? userId : null,
      }),
    ],
    action: 'Crm_SliceAction_FetchContact',
  },
);

export const getContact = createRecordFetch<PartnerRecord, 'contactId'>('contact/getContact', {
  ...contacts,
  idName: 'contactId',
  action: 'Crm_SliceAction_GetContactById',
});

export const searchContactWithIds = (ids: number[]) =>
  ids.length === 0
    ? nothingToAsk()
    : createStandardSearch<PartnerRecord>({
        ...contacts,
        criteria: [{ fieldName: 'id', operator: 'in', value: ids }],
        numberElementsByPage: null,
        provider: 'model',
      });

export const searchContactById = createServerAction('contact/searchContactById', {
  fetchFunction: searchContactWithIds,
  action: 'Crm_SliceAction_FilterContactById',
  responseOptions: { isArrayResponse: true },
});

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
  action: 'Crm_SliceAction_UpdateContact',
  fetchRecord: getContact,
});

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
