/*
 * Searches the partners that an equipment can belong to and keeps them in the
 * intervention_clientAndProspect state for the customer picker.
 */
import { type Criteria, createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

/**
 * Both conditions must hold: a partner marked as customer is still left out if it is a contact,
 * and one that is neither customer nor prospect is left out too.
 */
const CLIENTS_AND_PROSPECTS: Criteria = [
  {
    operator: 'and',
    criteria: [
      { fieldName: 'isContact', operator: '=', value: false },
      {
        operator: 'or',
        criteria: [
          { fieldName: 'isCustomer', operator: '=', value: true },
          { fieldName: 'isProspect', operator: '=', value: true },
        ],
      },
    ],
  },
];

export const searchClientAndProspect = createRecordSearch(
  'intervention_clientAndProspect/searchClientAndProspect',
  {
    model: MODEL.Partner,
    fieldKey: 'intervention_partner',
    // The same constant serves each search, since nothing in the argument narrows it.
    getCriteria: () => CLIENTS_AND_PROSPECTS,
    action: 'Intervention_SliceAction_SearchClientAndProspect',
  },
);

export const searchClientAndProspectApi = searchClientAndProspect.request;

export const clientAndProspectReducer = createServerSlice('intervention_clientAndProspect', {
  lists: { clientAndProspectList: { action: searchClientAndProspect, loading: 'loadingList' } },
});
