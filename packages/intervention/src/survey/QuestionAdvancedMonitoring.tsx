import { createSelectionPicker } from '@yav/core';
import type { AnswerInputProps } from './AnswerInputProps';

const Picker = createSelectionPicker({
  type: 'InterventionQuestion',
  field: 'advancedMonitoringAnswer',
  hasEmptyValue: false,
});

/** Where the technician comes from, or goes to. */
export const QuestionAdvancedMonitoring = ({
  objectState,
  ...choice
}: AnswerInputProps<unknown>) => (
  <Picker {...choice} accessibilityLabel={objectState?.title ?? undefined} />
);
