import {
  FormScreen,
  formatDate,
  getTypes,
  type ScreenProps,
  useAwaitedRecord,
  useDispatch,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import {
  clearEquipment,
  deleteEquipment,
  equipmentReducer,
  saveEquipment,
} from '../equipment/equipmentSlice';

/** Creates equipment, changes it, or completes the copy that the server has already stored. */
export function EquipmentFormView({ route }: ScreenProps<'EquipmentFormView'>) {
  const {
    idEquipment,
    isCreation = false,
    partner,
    interventionId,
    interventionVersion,
  } = route.params ?? {};
  const dispatch = useDispatch();
  const { cautionColor } = useThemeColor();
  // A new one has no lines or pictures: the header would offer those of the equipment before.
  useAwaitedRecord(idEquipment == null);
  useEffect(() => {
    if (idEquipment == null) dispatch(clearEquipment());
  }, [dispatch, idEquipment]);

  const write = (equipment: EquipmentRecord) =>
    saveEquipment({
      equipment,
      partnerId: equipment.partner?.id,
      isCreation,
      interventionId,
      interventionVersion,
    });

  return (
    <FormScreen<EquipmentRecord>
      formKey="intervention_equipment"
      place={equipmentReducer.places.equipment}
      id={idEquipment}
      isCreation={isCreation}
      getCreationValue={(_, { time }) => ({
        partner,
        inService: true,
        typeSelect: getTypes().Equipment?.typeSelect?.Equipment,
        commissioningDate: formatDate(time, 'YYYY-MM-DD'),
      })}
      actions={[
        { key: 'create-equipment', type: 'create', write },
        { key: 'update-equipment', type: 'update', write },
        {
          key: 'reset-equipment',
          type: 'reset',
          color: cautionColor,
          hideIf: () => isCreation,
        },
        {
          key: 'delete-equipment',
          type: 'custom',
          titleKey: 'Base_Cancel',
          color: cautionColor,
          // "+" leaves the copy as it is, and shows a further record in its place.
          hideIf: ({ objectState }) => !isCreation || objectState.id == null,
          write: ({ id }) => deleteEquipment({ equipmentId: id }),
        },
      ]}
    />
  );
}
