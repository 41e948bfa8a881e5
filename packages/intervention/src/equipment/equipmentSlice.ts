/*
 * Turns the equipment requests into server actions and keeps their results in the
 * intervention_equipment state. Searches pair a criteria builder with the shared model and field
 * key, while counts and writes wrap the functions of equipmentApi. The reducer at the end ties
 * each search to a list, each count and the single fetch to a record, and the four writes to one
 * counter. Saving also sets off further actions: a changed record is read again, while a new one
 * has its client's total counted again and may be linked to an intervention.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  readVersion,
} from '@yav/core';
import { fetchInterventionById, linkEquipment } from '../interventions/interventionSlice';
import type { EquipmentRecord } from './EquipmentRecord';
import * as equipmentApi from './equipmentApi';
import {
  createEquipmentsCriteria,
  createInterventionEquipmentCriteria,
  createInterventionEquipmentToLinkCriteria,
  createPlaceCriteria,
  type LinkableSearch,
  type LinkedSearch,
  type ParkSearch,
} from './equipmentCriteria';

const { equipments } = equipmentApi;

export const searchEquipment = createRecordSearch<EquipmentRecord, ParkSearch>(
  'intervention_equipment/searchEquipment',
  {
    ...equipments,
    getCriteria: createEquipmentsCriteria,
    action: 'Intervention_SliceAction_SearchEquipment',
  },
);

/**
 * Searches by the ids that the intervention holds. The interventionId in the same argument is no
 * criterion: it names the owner under which the reducer files the list.
 */
export const searchInterventionEquipment = createRecordSearch<EquipmentRecord, LinkedSearch>(
  'intervention_equipment/searchInterventionEquipment',
  {
    ...equipments,
    getCriteria: createInterventionEquipmentCriteria,
    action: 'Intervention_SliceAction_SearchInterventionEquipment',
  },
);

export const searchPlaceEquipment = createRecordSearch<
  EquipmentRecord,
  Pick<ParkSearch, 'partnerId'>
>('intervention_equipment/searchPlaceEquipment', {
  ...equipments,
  getCriteria: createPlaceCriteria,
  action: 'Intervention_SliceAction_SearchPlaceEquipment',
});

/**
 * Offers one partner's equipment, without places and without the ids in equipmentSet, so that what
 * is already linked is not offered twice.
 */
export const searchEquipmentToLink = createRecordSearch<EquipmentRecord, LinkableSearch>(
  'intervention_equipment/searchEquipmentToLink',
  {
    ...equipments,
    getCriteria: createInterventionEquipmentToLinkCriteria,
    action: 'Intervention_SliceAction_SearchEquipmentToLink',
  },
);

export const getEquipmentById = createRecordFetch<EquipmentRecord, 'equipmentId'>(
  'intervention_equipment/getEquipmentById',
  {
    ...equipments,
    idName: 'equipmentId',
    action: 'Intervention_SliceAction_GetEquipmentById',
  },
);

/**
 * The bare requests behind the actions above, for callers that want a reply without going through
 * the store.
 */
export const searchEquipmentApi = searchEquipment.request;
export const searchInterventionEquipmentApi = searchInterventionEquipment.request;
export const searchPlaceEquipmentApi = searchPlaceEquipment.request;
export const searchEquipmentToLinkApi = searchEquipmentToLink.request;
export const getEquipmentByIdApi = getEquipmentById.request;

export const fetchNumberClientEquipment = createServerAction(
  'intervention_equipment/fetchNumberClientEquipment',
  {
    fetchFunction: equipmentApi.countClientEquipment,
    action: 'Intervention_SliceAction_FetchNumberClientEquipment',
    responseOptions: { returnTotal: true },
  },
);

/**
 * The count itself reads only idsInterventionEquipement; the reducer takes interventionId from the
 * same argument as the owner of the total.
 */
export const fetchNumberInterventionEquipment = createServerAction(
  'intervention_equipment/fetchNumberInterventionEquipment',
  {
    fetchFunction: equipmentApi.countInterventionEquipment,
    action: 'Intervention_SliceAction_FetchNumberInterventionEquipment',
    responseOptions: { returnTotal: true },
  },
);

/**
 * What a form hands over with its record. Only the equipment is sent by the save; the other
 * members decide what follows once it has succeeded.
 */
type EquipmentToSave = {
  equipment: Partial<EquipmentRecord>;
  /**
   * The client whose total is counted again after a creation.
   */
  partnerId?: number | null;
  /** Also for a copy, which has an id already. */
  isCreation?: boolean;
  /** To which a new record is linked. */
  interventionId?: number | false;
  /**
   * The version that the caller last knew, where 0 is a real value. False, like a missing value,
   * means that there is no intervention to link to.
   */
  interventionVersion?: number | false;
};

/**
 * Tests the type and not the truth of the value: an intervention never changed has version 0, and
 * a plain truth test would skip its link.
 */
const isGiven = (value: number | false | undefined): value is number => typeof value === 'number';

export const saveEquipment = createServerAction('intervention_equipment/saveEquipment', {
  fetchFunction: (saved: EquipmentToSave) => equipmentApi.saveEquipment(saved),
  action: 'Intervention_SliceAction_SaveEquipment',
  responseOptions: { isArrayResponse: false, showToast: true },
  // Nobody waits for what follows: the form is free to close.
  afterSuccess: (saved, { dispatch, result }) => {
    const { partnerId, isCreation, interventionId, interventionVersion } = saved;
    const equipmentId = result?.id;
    // Without an id in the reply there is no record to read again or to link.
    if (equipmentId == null) return;
    // The flag decides, not the presence of an id, since a copy being completed has an id from the
    // start and still needs the steps of a creation.
    if (!isCreation) {
      dispatch(getEquipmentById({ equipmentId }));
      return;
    }
    // Comes before the check on the intervention, because the client has one more piece of
    // equipment whether or not it gets linked.
    dispatch(fetchNumberClientEquipment({ partnerId }));
    if (!isGiven(interventionId) || !isGiven(interventionVersion)) return;
    const read = fetchInterventionById({ interventionId });
    // The link carries a version of the intervention, so it waits for readVersion and uses what
    // that yields instead of the number the form was opened with. For intervention 7 and new
    // equipment 38 it sends equipmentId 38 with that version.
    void readVersion(dispatch, read, interventionVersion).then((newest) =>
      dispatch(linkEquipment({ interventionId, interventionVersion: newest, equipmentId })),
    );
  },
  // With the version of before no further try would pass.
  afterRefusal: ({ equipment: { id } }, { dispatch }) => {
    if (id != null) dispatch(getEquipmentById({ equipmentId: id }));
  },
});

/**
 * Callers pass the id and the version of the record as they read it; both go into the write.
 */
export const archiveEquipment = createServerAction('intervention_equipment/archiveEquipment', {
  fetchFunction: equipmentApi.archiveEquipment,
  action: 'Intervention_SliceAction_ArchiveEquipment',
  responseOptions: { isArrayResponse: false, showToast: true },
});

/**
 * Succeeds with the reply of the save that ends the copying, not with that of the copy request
 * before it. When the server returns no copy, there is no saved record in the result.
 */
export const copyEquipment = createServerAction('intervention_equipment/copyEquipment', {
  fetchFunction: equipmentApi.copyEquipment,
  action: 'Intervention_SliceAction_CopyEquipment',
  responseOptions: { isArrayResponse: false },
  isWrite: true,
});

export const deleteEquipment = createServerAction('intervention_equipment/deleteEquipment', {
  fetchFunction: equipmentApi.deleteEquipment,
  action: 'Intervention_SliceAction_DeleteEquipment',
  responseOptions: { isArrayResponse: false },
  isWrite: true,
});

/**
 * Lists and totals name an owner where they belong to one client or one intervention, using a
 * member of the action's argument, so an argument without that member cannot say whose result it
 * is. The single record is also shown in two lists, which ties a fresh read of it to the rows
 * there. A new action that changes equipment belongs in equipmentWrites, or open lists will not
 * learn of it.
 */
export const equipmentReducer = createServerSlice('intervention_equipment', {
  lists: {
    equipmentList: { action: searchEquipment, owner: ['partnerId'], loading: 'loadingList' },
    interventionEquipmentList: {
      action: searchInterventionEquipment,
      owner: 'interventionId',
      loading: 'loadingInterventionEquipmentList',
      moreLoading: 'moreLoadingInterventionEquipment',
      isListEnd: 'isInterventionEquipmentListEnd',
    },
    equipmentPlaceList: {
      action: searchPlaceEquipment,
      loading: 'loadingListEquipPlace',
      flags: 'EquipPlace',
    },
    equipmentToLinkList: {
      action: searchEquipmentToLink,
      loading: 'loadingListEquipToLink',
      flags: 'EquipToLink',
    },
  },
  records: {
    totalNumberClientEquipment: {
      action: fetchNumberClientEquipment,
      owner: 'partnerId',
      empty: 0,
    },
    totalNumberInterventionEquipment: {
      action: fetchNumberInterventionEquipment,
      owner: 'interventionId',
      empty: 0,
    },
    equipment: {
      action: getEquipmentById,
      loading: 'loading',
      shownIn: ['equipmentList', 'interventionEquipmentList'],
    },
  },
  counts: {
    // Places that stand open and lists show what these change.
    equipmentWrites: [saveEquipment, archiveEquipment, copyEquipment, deleteEquipment],
  },
  actions: { clearEquipment: () => ({ equipment: null }) },
});

/**
 * Empties the single record and leaves lists and totals alone. The form dispatches it when it
 * opens without an id.
 */
export const { clearEquipment } = equipmentReducer.actions;
