/*
 * Defines the reads and writes of interventions and the part of the store that holds their
 * results. Searches turn their arguments into criteria through shared helpers, and the slice at
 * the end ties each action to the list or record it fills. Each write is followed by a fresh read
 * of the same intervention, so the screens show what the server has stored. The exports ending in
 * Api expose the bare requests of the reads.
 */
import {
  type Criteria,
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  type FollowUpContext,
  getChoiceCriteria,
  getDayCriteria,
  getEqualityCriteria,
  getTypes,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InterventionRecord } from './InterventionRecord';
import * as interventionApi from './interventionApi';

type InterventionSearch = {
  /** The assigned user. */
  userId?: number | null;
  deliveredPartnerId?: number | null;
  /** The day of the planned start. */
  date?: Date | string | null;
  /** Any of these statuses. */
  statusList?: number[] | null;
};

/**
 * Shared by all reads; fieldKey also selects the entries for sorting and text search, unless a
 * read gives its own sortKey.
 */
const interventions = { model: MODEL.Intervention, fieldKey: 'intervention_intervention' };

/**
 * Wraps each number as a choice: [30, 40] becomes [{ key: 30 }, { key: 40 }], and the record has
 * to match one of them. A missing list is passed on as undefined.
 */
const getStatusCriteria = (statusList?: number[] | null) =>
  getChoiceCriteria({ statusSelect: statusList?.map((key) => ({ key })) });

/**
 * The parts add up, so a record must meet all of them. The day is left out when no date is given.
 */
const createInterventionCriteria = (search: InterventionSearch): Criteria => [
  ...getEqualityCriteria({
    'assignedTo.employee.user.id': search.userId,
    'deliveredPartner.id': search.deliveredPartnerId,
  }),
  ...(search.date ? getDayCriteria('planifStartDateTime', search.date) : []),
  ...getStatusCriteria(search.statusList),
];

/**
 * A key that is present but empty differs from a key that is absent. { statusList: [50] } searches
 * the finished interventions of all customers, while { deliveredPartnerId: undefined, statusList:
 * [50] } gives null in place of criteria, as happens while a customer isn't known yet.
 */
export const fetchIntervention = createRecordSearch<InterventionRecord, InterventionSearch>(
  'intervention_intervention/fetchIntervention',
  {
    ...interventions,
    // The history of no customer isn't that of all.
    getCriteria: (search) =>
      'deliveredPartnerId' in search && search.deliveredPartnerId == null
        ? null
        : createInterventionCriteria(search),
    action: 'Intervention_SliceAction_FetchIntervention',
  },
);

/** The one that the user works on, or has interrupted last. */
export const fetchActiveIntervention = createRecordSearch<
  InterventionRecord,
  { userId?: number | null }
>('intervention_intervention/fetchActiveIntervention', {
  ...interventions,
  sortKey: 'intervention_activeIntervention',
  isFirstOnly: true,
  // The statuses are looked up when the search runs, not at import. The sort key puts the latest
  // update first, so with a Started and a Suspended intervention the one changed last is kept.
  getCriteria: ({ userId }) => {
    const { Started, Suspended } = getTypes().Intervention.statusSelect;
    return createInterventionCriteria({ userId, statusList: [Started, Suspended] });
  },
  action: 'Intervention_SliceAction_FetchActiveIntervention',
});

export const fetchInterventionById = createRecordFetch<InterventionRecord, 'interventionId'>(
  'intervention_intervention/fetchInterventionById',
  {
    ...interventions,
    idName: 'interventionId',
    action: 'Intervention_SliceAction_FetchInterventionById',
  },
);

/**
 * Finds the interventions whose equipment set contains one piece of equipment.
 */
export const searchHistoryInterventionByEquipment = createRecordSearch<
  InterventionRecord,
  { equipmentId?: number; statusList?: number[] }
>('intervention_intervention/searchHistoryInterventionByEquipment', {
  ...interventions,
  // Without an equipment the result is null, because the status criteria alone would match
  // interventions of any equipment.
  getCriteria: ({ equipmentId, statusList }) =>
    equipmentId == null ? null : getStatusCriteria(statusList),
  // Membership in a set is expressed as a domain with a bound parameter, next to the criteria on
  // statuses.
  getDomain: ({ equipmentId }) => ({
    domain: ':equipment MEMBER OF self.equipmentSet',
    domainContext: { equipment: { id: equipmentId } },
  }),
  action: 'Intervention_SliceAction_SearchHistoryInterventionByEquipment',
});

export const fetchInterventionApi = fetchIntervention.request;
export const fetchActiveInterventionApi = fetchActiveIntervention.request;
export const fetchInterventionByIdApi = fetchInterventionById.request;
export const searchHistoryInterventionByEquipmentApi = searchHistoryInterventionByEquipment.request;

/**
 * Common to the three writes below. The server's answer isn't used as the record; reading it again
 * brings the new version, which the next write has to send.
 */
const changeOfIntervention = {
  responseOptions: { isArrayResponse: false, showToast: true },
  // Needs interventionId among the arguments of the write, whatever else they contain.
  readAfter: (
    { interventionId }: { interventionId: number },
    { dispatch }: Pick<FollowUpContext, 'dispatch'>,
  ) => dispatch(fetchInterventionById({ interventionId })),
} as const;

export const updateInterventionStatus = createServerAction(
  'intervention_intervention/updateInterventionStatus',
  {
    ...changeOfIntervention,
    fetchFunction: interventionApi.updateInterventionStatus,
    action: 'Intervention_SliceAction_UpdateInterventionStatus',
  },
);

export const linkEquipment = createServerAction('intervention_intervention/linkEquipment', {
  ...changeOfIntervention,
  fetchFunction: interventionApi.linkEquipment,
  action: 'Intervention_SliceAction_LinkEquipment',
});

export const unlinkEquipment = createServerAction('intervention_intervention/unlinkEquipment', {
  ...changeOfIntervention,
  fetchFunction: interventionApi.unlinkEquipment,
  action: 'Intervention_SliceAction_UnlinkEquipment',
});

/**
 * Several screens share interventionList, so its owner names the arguments that set their searches
 * apart. The active intervention has its own place, apart from the record opened last: looking at
 * intervention 9 leaves an active intervention 7 where it is.
 */
export const interventionReducer = createServerSlice('intervention_intervention', {
  lists: {
    // The lists of the day, of what is planned and of what is done fill it, and those of customers.
    interventionList: { action: fetchIntervention, owner: ['statusList', 'deliveredPartnerId'] },
    interventionHistoryList: {
      action: searchHistoryInterventionByEquipment,
      loading: 'loadingHistoryList',
      flags: 'History',
      owner: 'equipmentId',
    },
  },
  records: {
    intervention: {
      action: fetchInterventionById,
      loading: 'loadingIntervention',
      writes: [updateInterventionStatus, linkEquipment, unlinkEquipment],
      shownIn: 'interventionList',
    },
    activeIntervention: { action: fetchActiveIntervention, loading: 'loadingActiveIntervention' },
  },
});
