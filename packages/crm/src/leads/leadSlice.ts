import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  type SelectedChip,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { type AssignedSearch, getAssignedCriteria } from '../shared/getAssignedCriteria';
import type { LeadRecord } from './LeadRecord';
import * as leadApi from './leadApi';

type LeadSearch = AssignedSearch & { statusList?: SelectedChip[] };

const leads = { model: MODEL.Lead, fieldKey: 'crm_lead' };

export const fetchLeads = createRecordSearch<LeadRecord, LeadSearch>('lead/Lead', {
  ...leads,
  getCriteria: ({ statusList, ...search }) => [
    ...getEqualityCriteria({ 'leadStatus.isOpen': true }),
    ...getAssignedCriteria(search),
    ...getChoiceCriteria({ 'leadStatus.id': statusList }),
  ],
  action: 'Crm_SliceAction_FetchLead',
});

export const fetchLeadStatus = createRecordSearch('lead/leadStatus', {
  model: MODEL.LeadStatus,
  fieldKey: 'crm_leadStatus',
  isWhole: true,
  getCriteria: () => getEqualityCriteria({ isOpen: true }),
  action: 'Crm_SliceAction_FetchLeadStatus',
});

export const fetchLeadById = createRecordFetch<LeadRecord, 'leadId'>('lead/getLead', {
  ...leads,
  idName: 'leadId',
  action: 'Crm_SliceAction_FetchLeadById',
});

export const searchLeads = fetchLeads.request;
export const getLeadStatus = fetchLeadStatus.request;
export const getLead = fetchLeadById.request;

export const updateLeadScore = createServerAction('lead/updateLeadScore', {
  fetchFunction: leadApi.updateLeadScoring,
  action: 'Crm_SliceAction_UpdateLeadScore',
  isWrite: true,
  readAfter: ({ leadId }, { dispatch }) => dispatch(fetchLeadById({ leadId, isWritten: true })),
});

export const updateLead = createServerAction('lead/updateLead', {
  fetchFunction: leadApi.updateLead,
  action: 'Crm_SliceAction_UpdateLead',
  isWrite: true,
  readAfter: ({ lead: { id } }, { dispatch }) =>
    dispatch(fetchLeadById({ leadId: id, isWritten: true })),
});

export const createLead = createServerAction('lead/createLead', {
  fetchFunction: leadApi.createLead,
  action: 'Crm_SliceAction_CreateLead',
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const leadReducer = createServerSlice('lead', {
  lists: { leadList: { action: fetchLeads, loading: 'loadingLeadList' } },
  records: {
    lead: {
      action: fetchLeadById,
      loading: 'loadingLead',
      writes: [updateLeadScore, updateLead],
      shownIn: 'leadList',
    },
    leadStatusList: { action: fetchLeadStatus, loading: 'loadingLeadStatus', empty: [] },
  },
});
