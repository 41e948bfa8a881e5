import { useDispatch, useSelector, useTranslator } from '@yav/core';
import { NumberBubble, ToggleSwitch, useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { type EquipmentMode, EquipmentType } from '../equipment/EquipmentType';
import {
  fetchNumberClientEquipment,
  fetchNumberInterventionEquipment,
} from '../equipment/equipmentSlice';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { getLinkedIds } from './getLinkedIds';

const { intervention: OF_INTERVENTION, client: OF_CLIENT } = EquipmentType.mode;

type EquipmentModeSwitchProps = {
  intervention: InterventionRecord;
  mode: EquipmentMode;
  onChangeMode: (mode: EquipmentMode) => void;
};

/** The equipment of the intervention, or all of its customer, each with its number. */
export function EquipmentModeSwitch({
  intervention,
  mode,
  onChangeMode,
}: EquipmentModeSwitchProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { primaryColor } = useThemeColor();
  const { totalNumberInterventionEquipment, totalNumberClientEquipment, equipmentWrites } =
    useSelector((state) => state.intervention_equipment);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a write changes the numbers.
  useEffect(() => {
    const { id: interventionId, deliveredPartner } = intervention;
    dispatch(
      fetchNumberInterventionEquipment({
        interventionId,
        idsInterventionEquipement: getLinkedIds(intervention),
      }),
    );
    dispatch(fetchNumberClientEquipment({ partnerId: deliveredPartner?.id }));
  }, [dispatch, intervention, equipmentWrites]);

  return (
    <ToggleSwitch
      leftTitle={t('Intervention_Intervention')}
      leftElement={<NumberBubble number={totalNumberInterventionEquipment} color={primaryColor} />}
      rightTitle={t('Intervention_Customer')}
      rigthElement={<NumberBubble number={totalNumberClientEquipment} color={primaryColor} />}
      defaultActiveSide={mode === OF_CLIENT ? 'right' : 'left'}
      onSwitch={() => onChangeMode(mode === OF_CLIENT ? OF_INTERVENTION : OF_CLIENT)}
    />
  );
}
