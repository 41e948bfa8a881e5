import { createRecordChoice } from '@yav/core';
import { interventionNoteReducer } from './interventionNoteSlice';

export const InterventionNoteTypePicker = createRecordChoice(
  interventionNoteReducer.places.interventionNoteTypeList,
  { title: 'Intervention_Type', hasEmptyValue: true },
);
