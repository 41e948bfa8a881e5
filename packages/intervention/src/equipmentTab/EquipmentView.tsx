import { RecordList, type RecordListTable, useNoOpening, useSelector } from '@yav/core';
import { useCallback, useMemo, useState } from 'react';
import { InterventionHeader } from '../details/InterventionHeader';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { type EquipmentMode, EquipmentType } from '../equipment/EquipmentType';
import { equipmentReducer } from '../equipment/equipmentSlice';
import { serviceFilter } from '../equipment/serviceFilter';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { ClientEquipmentRow } from './ClientEquipmentRow';
import { EquipmentModeSwitch } from './EquipmentModeSwitch';
import { getLinkedIds } from './getLinkedIds';
import { InterventionEquipmentRow } from './InterventionEquipmentRow';
import { LinkEquipmentPopup } from './LinkEquipmentPopup';
import { useEquipmentTabActions } from './useEquipmentTabActions';

type EquipmentTable = RecordListTable<EquipmentRecord, InterventionRecord>;

// The modes share what is typed and chosen above the list.
const list = {
  placeholder: 'Base_Search',
  displayRecord: ({ sequence }: EquipmentRecord) => sequence ?? '',
  keepsFound: true,
  filters: [serviceFilter],
  useOpening: useNoOpening,
} as const;

const { interventionEquipmentList, equipmentList } = equipmentReducer.places;

const TABLES: Record<EquipmentMode, EquipmentTable> = {
  intervention: { ...list, place: interventionEquipmentList, Card: InterventionEquipmentRow },
  client: { ...list, place: equipmentList, Card: ClientEquipmentRow },
};

/** What is linked to the intervention, or all that its customer has. */
export function EquipmentView({ intervention }: { intervention: InterventionRecord }) {
  const [mode, setMode] = useState<EquipmentMode>(EquipmentType.mode.intervention);
  const [isLinking, setIsLinking] = useState(false);
  const writes = useSelector((state) => state.intervention_equipment.equipmentWrites);
  const isOfIntervention = mode === EquipmentType.mode.intervention;
  const openLinking = useCallback(() => setIsLinking(true), []);
  const actions = useEquipmentTabActions({ intervention, isOfIntervention, onLink: openLinking });
  // biome-ignore lint/correctness/useExhaustiveDependencies: both may have changed the rows.
  const occasion = useMemo(() => ({}), [intervention, writes]);

  return (
    <>
      <RecordList
        table={TABLES[mode]}
        owner={intervention}
        search={
          isOfIntervention
            ? { idsInterventionEquipement: getLinkedIds(intervention) }
            : { partnerId: intervention.deliveredPartner?.id }
        }
        occasion={occasion}
        actions={actions}
        foldedHeader={<InterventionHeader intervention={intervention} />}
      >
        <EquipmentModeSwitch intervention={intervention} mode={mode} onChangeMode={setMode} />
      </RecordList>
      <LinkEquipmentPopup
        intervention={intervention}
        visible={isLinking}
        onClose={() => setIsLinking(false)}
      />
    </>
  );
}
