import { RecordScreen, useSelector, useStoredRecord } from '@yav/core';
import { type ReactNode, useState } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { equipmentReducer } from '../equipment/equipmentSlice';

/**
 * The frame of what the header of an equipment's form opens. It stays with the equipment that the
 * form had then, whatever another form reads meanwhile.
 */
export function OpenedEquipmentScreen({
  children,
}: {
  children: (equipment: EquipmentRecord) => ReactNode;
}) {
  const heldId = useSelector((state) => state.intervention_equipment.equipment?.id);
  const [idEquipment] = useState(heldId);
  const source = useStoredRecord<EquipmentRecord>(equipmentReducer.places.equipment, idEquipment);
  return (
    <RecordScreen source={source} hasOwnScroll>
      {children}
    </RecordScreen>
  );
}
