import { LabelledValues, useTranslator } from '@yav/core';

type DropdownGeneralViewProps = {
  assignedToName?: string | null;
  interventionTypeName?: string | null;
  description?: string | null;
  onCallManagement?: boolean;
};

export function DropdownGeneralView({
  assignedToName,
  interventionTypeName,
  description,
  onCallManagement = false,
}: DropdownGeneralViewProps) {
  const { t } = useTranslator();
  return (
    <LabelledValues
      rows={[
        ['Intervention_AssignedTo', assignedToName, 'person-fill'],
        ['Intervention_Type', interventionTypeName],
        ['Intervention_Description', description],
        ['Intervention_OnCallManagement', t(onCallManagement ? 'Base_Yes' : 'Base_No')],
      ]}
    />
  );
}
