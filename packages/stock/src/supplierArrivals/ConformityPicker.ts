import { createSelectionPicker } from '@yav/core';

/** The verdict on what has arrived, or none. */
export const ConformityPicker = createSelectionPicker({
  type: 'StockMove',
  field: 'conformitySelect',
  keys: ['Compliant', 'Non_Compliant'],
  title: 'Stock_Conformity',
});
