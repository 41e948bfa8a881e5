import { createSelectionPicker } from '@yav/core';

export const CivilityPicker = createSelectionPicker({
  type: 'Partner',
  field: 'titleSelect',
  title: 'Crm_Civility',
  hasEmptyValue: false,
});
