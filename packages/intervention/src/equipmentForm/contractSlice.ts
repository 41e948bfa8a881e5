import { createRecordSearch, createServerSlice, type ServerRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** Of a contract's version. */
const ONGOING = 3;

export const searchContract = createRecordSearch<ServerRecord, { partnerId?: number | null }>(
  'intervention_contract/searchContract',
  {
    model: MODEL.Contract,
    fieldKey: 'intervention_contract',
    getCriteria: ({ partnerId }) => [
      { fieldName: 'currentContractVersion.statusSelect', operator: '=', value: ONGOING },
      { fieldName: 'partner.id', operator: '=', value: partnerId },
    ],
    action: 'Intervention_SliceAction_SearchContract',
  },
);

export const searchContractApi = searchContract.request;

export const contractReducer = createServerSlice('intervention_contract', {
  lists: { contractList: { action: searchContract, loading: 'loadingList' } },
});
