import { createSelectionPicker } from '@yav/core';

/** Where the technician comes from, or goes to. */
export const QuestionAdvancedMonitoring = createSelectionPicker({
  type: 'InterventionQuestion',
  field: 'advancedMonitoringAnswer',
  hasEmptyValue: false,
});
