import { createSelectionPicker } from '@yav/core';

/** Equipment, or a place that holds some. */
export const TypePicker = createSelectionPicker({
  type: 'Equipment',
  field: 'typeSelect',
  title: 'Intervention_Type',
  hasEmptyValue: false,
});
