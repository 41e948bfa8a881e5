import { createSelectionPicker } from '@yav/core';

export const KilometricTypeSelectPicker = createSelectionPicker({
  type: 'ExpenseLine',
  field: 'kilometricTypeSelect',
  title: 'Hr_KilometricTypeSelect',
  hasEmptyValue: false,
});
