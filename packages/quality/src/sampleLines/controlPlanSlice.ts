import { createRecordFetch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** What is to be checked on every sample. */
export type ControlPlanRecord = {
  id: number;
  version?: number;
  name?: string | null;
  controlPlanLinesList?: { id: number }[] | null;
};

export const fetchControlPlanById = createRecordFetch<ControlPlanRecord, 'id'>(
  'controlPlan/fetchControlPlanById',
  {
    model: MODEL.ControlPlan,
    fieldKey: 'quality_controlPlan',
    idName: 'id',
    action: 'Quality_SliceAction_FetchControlPlan',
  },
);

export const fetchControlPlanByIdApi = fetchControlPlanById.request;

export const controlPlanReducer = createServerSlice('controlPlan', {
  records: { controlPlan: { action: fetchControlPlanById, loading: 'loadingControlPlan' } },
});
