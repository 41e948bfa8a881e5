import { createRecordChoice } from '@yav/core';
import { opportunityReducer } from './opportunitySlice';

export const OpportunityStatusPicker = createRecordChoice(
  opportunityReducer.places.opportunityStatusList,
);
