import { RecordSummary, useTypes } from '@yav/core';
import type { EquipmentRecord } from './EquipmentRecord';

/** Whose lines, pictures or interventions a screen shows. */
export function EquipmentDetailsHeader({ equipment }: { equipment?: EquipmentRecord | null }) {
  const { Equipment } = useTypes();
  return (
    <RecordSummary
      title={equipment?.sequence}
      texts={[
        equipment?.code,
        equipment?.name,
        { iconName: 'palette2', title: equipment?.equipmentFamily?.name },
      ]}
      badges={[
        {
          selection: Equipment?.serviceSelect,
          value: equipment ? equipment.inService === true : undefined,
        },
      ]}
    />
  );
}
