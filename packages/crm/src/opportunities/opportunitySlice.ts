import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  type FollowUpContext,
  getChoiceCriteria,
  type SelectedChip,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { type AssignedSearch, getAssignedCriteria } from '../shared/getAssignedCriteria';
import type { OpportunityRecord } from './OpportunityRecord';
import * as opportunityApi from './opportunityApi';

type OpportunitySearch = AssignedSearch & { statusList?: SelectedChip[] };

const opportunities = { model: MODEL.Opportunity, fieldKey: 'crm_opportunity' };

export const fetchOpportunities = createRecordSearch<OpportunityRecord, OpportunitySearch>(
  'opportunity/fetchOpportunities',
  {
    ...opportunities,
    getCriteria: ({ statusList, ...search }) => [
      ...getAssignedCriteria(search),
      ...getChoiceCriteria({ 'opportunityStatus.id': statusList }),
    ],
    action: 'Crm_SliceAction_FetchOpportunities',
  },
);

export const fetchOpportunityStatus = createRecordSearch('opportunity/fetchOpportunityStatus', {
  model: MODEL.OpportunityStatus,
  fieldKey: 'crm_opportunityStatus',
  isWhole: true,
  sortKey: 'crm_opportunityStatus',
  action: 'Crm_SliceAction_FetchOpportunitiesStatus',
});

export const getOpportunity = createRecordFetch<OpportunityRecord, 'opportunityId'>(
  'opportunity/getOpportunity',
  {
    ...opportunities,
    idName: 'opportunityId',
    relatedFields: {
      currency: ['symbol'],
      partner: ['isCustomer', 'isProspect', 'partnerSeq', 'picture', 'simpleFullName'],
      user: ['name'],
    },
    action: 'Crm_SliceAction_GetOpportunity',
  },
);

export const getPartnerOpportunities = createRecordSearch<
  OpportunityRecord,
  { partnerId?: number }
>('opportunity/getPartnerOpportunities', {
  ...opportunities,
  owner: { partnerId: 'partner.id' },
  isWhole: true,
  action: 'Crm_SliceAction_GetPartnerOpportunities',
});

export const searchOpportunities = fetchOpportunities.request;
export const getOpportunityStatus = fetchOpportunityStatus.request;
export const getOpportunityApi = getOpportunity.request;
export const getPartnerOpportunitiesApi = getPartnerOpportunities.request;

const readAgain = ({ opportunityId }: { opportunityId: number }, { dispatch }: FollowUpContext) =>
  dispatch(getOpportunity({ opportunityId, isWritten: true }));

export const updateOpportunityStatus = createServerAction('opportunity/updateOpportunityStatus', {
  fetchFunction: opportunityApi.updateOpportunityStatus,
  action: 'Crm_SliceAction_UpdateOpportunityStatus',
  isWrite: true,
  readAfter: readAgain,
});

export const updateOpportunityScore = createServerAction('opportunity/updateOpportunityScore', {
  fetchFunction: opportunityApi.updateOpportunityScoring,
  action: 'Crm_SliceAction_UpdateOpportunityScore',
  isWrite: true,
  readAfter: readAgain,
});

export const updateOpportunity = createServerAction('opportunity/updateOpportunity', {
  fetchFunction: opportunityApi.updateOpportunity,
  action: 'Crm_SliceAction_UpdateOpportunity',
  isWrite: true,
  readAfter: ({ opportunity: { id } }, context) => readAgain({ opportunityId: id }, context),
});

export const createOpportunity = createServerAction('opportunity/createOpportunity', {
  fetchFunction: opportunityApi.createOpportunity,
  action: 'Crm_SliceAction_CreateOpportunity',
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const opportunityReducer = createServerSlice('opportunity', {
  lists: { opportunityList: { action: fetchOpportunities, loading: 'loadingList' } },
  records: {
    opportunity: {
      action: getOpportunity,
      loading: 'loadingOpportunity',
      writes: [updateOpportunityStatus, updateOpportunityScore, updateOpportunity],
      shownIn: 'opportunityList',
    },
    opportunityStatusList: {
      action: fetchOpportunityStatus,
      loading: 'loadingOpportunityStatus',
      empty: [],
    },
    partnerOpportunityList: {
      action: getPartnerOpportunities,
      loading: 'loadingPartnerOpportunities',
      empty: [],
    },
  },
});
