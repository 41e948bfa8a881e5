import { useDispatch, useFreshButton, useSaveOnce, useTranslator } from '@yav/core';
import { Alert } from '@yav/ui';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { linkEquipment } from '../interventions/interventionSlice';
import { EquipmentToLinkSearchBar } from './EquipmentToLinkSearchBar';
import { getLinkedIds } from './getLinkedIds';

type LinkEquipmentPopupProps = {
  intervention: InterventionRecord;
  visible: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Links one more piece of the customer's equipment. The choice stays until the server has it. */
export function LinkEquipmentPopup({
  intervention,
  visible,
  onClose,
  style,
}: LinkEquipmentPopupProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const [chosen, setChosen] = useState<EquipmentRecord | null>(null);
  const { save, isSaving } = useSaveOnce(
    ({ id: equipmentId }: EquipmentRecord) =>
      dispatch(
        linkEquipment({
          interventionId: intervention.id,
          interventionVersion: intervention.version,
          equipmentId,
        }),
      ),
    () => {
      setChosen(null);
      onClose();
    },
  );

  const isFresh = useFreshButton(chosen?.id);
  return (
    <Alert
      visible={visible}
      translator={t}
      style={style}
      cancelButtonConfig={{ onPress: onClose }}
      confirmButtonConfig={{
        title: t('Base_Add'),
        disabled: chosen === null || isSaving || isFresh,
        onPress: () => {
          if (chosen) void save(chosen);
        },
      }}
    >
      <EquipmentToLinkSearchBar
        defaultValue={chosen}
        onChange={setChosen}
        partnerId={intervention.deliveredPartner?.id}
        equipmentSet={getLinkedIds(intervention)}
      />
    </Alert>
  );
}
