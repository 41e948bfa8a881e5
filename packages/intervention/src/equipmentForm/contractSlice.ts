/*
 * Searches the contracts of one customer and keeps them in the intervention_contract state for the
 * contract picker. Only contracts whose current version has the ongoing status are found.
 */
import {
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

/** Of a contract's version. */
const ONGOING = 3;

export const searchContract = createRecordSearch<ServerRecord, { partnerId?: number | null }>(
  'intervention_contract/searchContract',
  {
    model: MODEL.Contract,
    fieldKey: 'intervention_contract',
    // Null criteria stand for no question at all. Leaving out just the partner condition would
    // instead offer the ongoing contracts of all customers.
    getCriteria: ({ partnerId }) =>
      partnerId == null
        ? null
        : getEqualityCriteria({
            'currentContractVersion.statusSelect': ONGOING,
            'partner.id': partnerId,
          }),
    action: 'Intervention_SliceAction_SearchContract',
  },
);

export const searchContractApi = searchContract.request;

export const contractReducer = createServerSlice('intervention_contract', {
  lists: { contractList: { action: searchContract, loading: 'loadingList' } },
});
