import { createRecordChoice } from '../shared/createRecordChoice';
import { opportunityReducer } from './opportunitySlice';

export const OpportunityStatusPicker = createRecordChoice(
  opportunityReducer.places.opportunityStatusList,
);
