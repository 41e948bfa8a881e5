import {
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  type SelectedChip,
  writeRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { createPartnerUpdate } from '../partners/createPartnerUpdate';
import { createPartnerWrite } from '../partners/createPartnerWrite';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { type AssignedSearch, getAssignedCriteria } from '../shared/getAssignedCriteria';

type ProspectSearch = AssignedSearch & { statusList?: SelectedChip[] };
type ScoreChange = { partnerId: number; partnerVersion?: number; newScore: number };

const prospects = { model: MODEL.Partner, fieldKey: 'crm_prospect' };

export const fetchProspects = createRecordSearch<PartnerRecord, ProspectSearch>(
  'prospect/fetchProspects',
  {
    ...prospects,
    getCriteria: ({ statusList, ...search }) => [
      { operator: 'and', criteria: getEqualityCriteria({ isContact: false, isProspect: true }) },
      ...getAssignedCriteria(search),
      ...getChoiceCriteria({ 'partnerStatus.id': statusList }),
    ],
    action: 'Crm_SliceAction_FetchProspect',
  },
);

export const fetchProspectStatus = createRecordSearch('prospect/fetchProspectStatus', {
  model: MODEL.PartnerStatus,
  fieldKey: 'crm_prospectStatus',
  isWhole: true,
  action: 'Crm_SliceAction_FetchProspectStatus',
});

export const fetchProspectById = createRecordFetch<PartnerRecord, 'partnerId'>(
  'prospect/fetchProspectById',
  { ...prospects, idName: 'partnerId', action: 'Crm_SliceAction_FetchProspectById' },
);

export const updateProspectApi = createPartnerWrite('prospect', [
  'leadScoringSelect',
  'name',
  'fixedPhone',
  'webSite',
  'description',
]);

export const updateProspectScoring = ({ partnerId, partnerVersion, newScore }: ScoreChange) =>
  writeRecord({
    model: MODEL.Partner,
    data: { id: partnerId, version: partnerVersion, leadScoringSelect: newScore },
    description: 'update prospect scoring',
  });

export const updateProspect = createPartnerUpdate('prospect/updateProspect', {
  fetchFunction: updateProspectApi,
  getId: ({ id }) => id,
  action: 'Crm_SliceAction_UpdateProspect',
  fetchRecord: fetchProspectById,
});

export const updateProspectScore = createPartnerUpdate('lead/updateProspectScore', {
  fetchFunction: updateProspectScoring,
  getId: ({ partnerId }) => partnerId,
  action: 'Crm_SliceAction_UpdateProspectScore',
  fetchRecord: fetchProspectById,
});

export const searchProspect = fetchProspects.request;
export const getProspectStatus = fetchProspectStatus.request;
export const getProspect = fetchProspectById.request;

export const prospectReducer = createServerSlice('prospect', {
  lists: { prospectList: { action: fetchProspects, loading: 'loadingList' } },
  records: {
    prospect: {
      action: fetchProspectById,
      loading: 'loading',
      writes: [updateProspect, updateProspectScore],
      shownIn: 'prospectList',
    },
    prospectStatusList: {
      action: fetchProspectStatus,
      loading: 'loadingProspectStatus',
      empty: [],
    },
  },
});
