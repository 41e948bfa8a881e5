import { type RecordCardProps, useDispatch, useNavigation, usePermitted } from '@yav/core';
import { memo } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { EquipmentRow } from '../equipment/EquipmentRow';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { unlinkEquipment } from '../interventions/interventionSlice';
import { MODEL } from '../models/MODEL';

/** A piece of equipment that is linked to the intervention, its `owner`. */
export const InterventionEquipmentRow = memo(
  ({
    record: equipment,
    owner: { id: interventionId, version: interventionVersion },
  }: RecordCardProps<EquipmentRecord, InterventionRecord>) => {
    const dispatch = useDispatch();
    const navigation = useNavigation();
    const { readonly } = usePermitted({ modelName: MODEL.Intervention });
    const unlink = () =>
      dispatch(unlinkEquipment({ interventionId, interventionVersion, equipmentId: equipment.id }));

    return (
      <EquipmentRow
        equipment={equipment}
        isUnlinkAction={!readonly}
        handleUnlink={unlink}
        handleArchive={readonly ? undefined : unlink}
        handleDuplicate={(idEquipment) =>
          navigation.navigate('EquipmentFormView', {
            idEquipment,
            isCreation: true,
            partner: equipment.partner,
            interventionId,
            interventionVersion,
          })
        }
      />
    );
  },
);
