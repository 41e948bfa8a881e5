import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createPartnerUpdate } from '../partners/createPartnerUpdate';
import { createPartnerWrite } from '../partners/createPartnerWrite';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { type AssignedSearch, getAssignedCriteria } from '../shared/getAssignedCriteria';

const clients = { model: MODEL.Partner, fieldKey: 'crm_client' };

export const fetchClients = createRecordSearch<PartnerRecord, AssignedSearch>(
  'client/fetchClients',
  {
    ...clients,
    getCriteria: (search) => [
      { operator: 'and', criteria: getEqualityCriteria({ isContact: false, isCustomer: true }) },
      ...getAssignedCriteria(search),
    ],
    action: 'Crm_SliceAction_FetchClient',
  },
);

export const getClientbyId = createRecordFetch<PartnerRecord, 'clientId'>('client/getClientbyId', {
  ...clients,
  idName: 'clientId',
  action: 'Crm_SliceAction_FetchClientById',
});

export const updateClientApi = createPartnerWrite('client', [
  'name',
  'fixedPhone',
  'webSite',
  'description',
]);

export const updateClient = createPartnerUpdate('client/updateClient', {
  fetchFunction: updateClientApi,
  getId: ({ id }) => id,
  action: 'Crm_SliceAction_UpdateClient',
  fetchRecord: getClientbyId,
});

export const searchClient = fetchClients.request;
export const getClient = getClientbyId.request;

export const clientReducer = createServerSlice('client', {
  lists: { clientList: { action: fetchClients, loading: 'loadingClientList' } },
  records: {
    client: {
      action: getClientbyId,
      loading: 'loadingClient',
      writes: [updateClient],
      shownIn: 'clientList',
    },
  },
});
