/*
 * Lists the interventions of the equipment whose form was open. OpenedEquipmentScreen supplies the
 * record, which serves both as owner of the list and as content of the header.
 */
import { RecordList, type RecordListTable, useTypes } from '@yav/core';
import { EquipmentDetailsHeader } from '../equipment/EquipmentDetailsHeader';
import { copiedInterventions } from '../interventions/copiedInterventions';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { interventionReducer } from '../interventions/interventionSlice';
import { OpenedEquipmentScreen } from './OpenedEquipmentScreen';

/**
 * Takes over the table of copied interventions and replaces its place, so this history fills a
 * list of its own.
 */
const INTERVENTIONS: RecordListTable<InterventionRecord> = {
  ...copiedInterventions,
  place: interventionReducer.places.interventionHistoryList,
};

/** When the equipment was worked on, or will be. */
export function EquipmentInterventionListScreen() {
  // The search names every status in the list, so finished and planned interventions both appear.
  // It stays undefined while the types hold no Intervention entry.
  const statuses = useTypes().Intervention?.statusSelect.list;
  return (
    <OpenedEquipmentScreen>
      {(equipment) => (
        <RecordList
          table={INTERVENTIONS}
          owner={equipment}
          search={{ statusList: statuses?.map(({ value }) => value) }}
          header={<EquipmentDetailsHeader equipment={equipment} />}
        />
      )}
    </OpenedEquipmentScreen>
  );
}
