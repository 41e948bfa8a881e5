import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import * as interventionNoteApi from './interventionNoteApi';
import type { NoteRecord } from './NoteRecord';

const notes = { model: MODEL.InterventionNote, fieldKey: 'intervention_interventionNote' };

/** The notes of a customer. */
type NoteSearch = { deliveredPartnerId?: number; noteTypeId?: number | null };

export const fetchInterventionNote = createRecordSearch<NoteRecord, NoteSearch>(
  'intervention_interventionNote/fetchInterventionNote',
  {
    ...notes,
    owner: { deliveredPartnerId: 'partner.id' },
    getCriteria: ({ noteTypeId }) => getEqualityCriteria({ 'type.id': noteTypeId }),
    action: 'Intervention_SliceAction_FetchInterventionNote',
  },
);

export const fetchInterventionNoteById = createRecordFetch<NoteRecord, 'interventionNoteId'>(
  'intervention_interventionNote/fetchInterventionNoteById',
  {
    ...notes,
    idName: 'interventionNoteId',
    action: 'Intervention_SliceAction_FetchInterventionNoteById',
  },
);

export const fetchInterventionNoteType = createRecordSearch(
  'intervention_interventionNote/fetchInterventionNoteType',
  {
    model: MODEL.InterventionNoteType,
    fieldKey: 'intervention_interventionNoteType',
    isWhole: true,
    action: 'Intervention_SliceAction_FetchInterventionNoteType',
  },
);

export const fetchInterventionNoteApi = fetchInterventionNote.request;
export const fetchInterventionNoteByIdApi = fetchInterventionNoteById.request;
export const fetchInterventionNoteTypeApi = fetchInterventionNoteType.request;

const written = { isArrayResponse: false, showToast: true } as const;

export const createInterventionNote = createServerAction(
  'intervention_interventionNote/createInterventionNote',
  {
    fetchFunction: interventionNoteApi.createInterventionNote,
    action: 'Intervention_SliceAction_CreateInterventionNote',
    responseOptions: written,
  },
);

export const updateInterventionNote = createServerAction(
  'intervention_interventionNote/updateInterventionNote',
  {
    fetchFunction: interventionNoteApi.updateInterventionNote,
    action: 'Intervention_SliceAction_UpdateInterventionNote',
    responseOptions: written,
    // Nobody waits for it: the form is free to close.
    afterCall: ({ interventionNote: { id } }, { dispatch }) => {
      dispatch(fetchInterventionNoteById({ interventionNoteId: id }));
    },
  },
);

export const deleteInterventionNote = createServerAction(
  'intervention_interventionNote/deleteInterventionNote',
  {
    fetchFunction: interventionNoteApi.deleteInterventionNote,
    action: 'Intervention_SliceAction_DeleteInterventionNote',
    responseOptions: written,
  },
);

export const interventionNoteReducer = createServerSlice('intervention_interventionNote', {
  lists: {
    interventionNoteList: { action: fetchInterventionNote, owner: ['deliveredPartnerId'] },
  },
  records: {
    interventionNote: {
      action: fetchInterventionNoteById,
      loading: 'loadingInterventionNote',
      shownIn: 'interventionNoteList',
    },
    interventionNoteTypeList: {
      action: fetchInterventionNoteType,
      loading: 'loadingInterventionNoteTypeList',
      empty: [],
    },
  },
  // The list reads itself again, with the type that its user has chosen.
  counts: { noteDeletions: [deleteInterventionNote] },
});
