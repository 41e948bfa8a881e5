/*
 * Searches the lines of one equipment and keeps them in the intervention_equipmentLine state, from
 * which the line list screen reads them.
 */
import { createRecordSearch, createServerSlice, type ServerRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

/**
 * The product and the tracking number are nested records that may be null, so readers have to go
 * through them with optional access.
 */
export type EquipmentLineRecord = {
  id: number;
  product?: (ServerRecord & { code?: string; unit?: ServerRecord | null }) | null;
  trackingNumber?: { trackingNumberSeq?: string } | null;
  comments?: string | null;
  /** A decimal number. */
  quantity?: string | null;
};

/**
 * The owner entry maps the argument equipmentId to the field equipment.id, which takes the place
 * of a criteria builder here.
 */
export const searchEquipmentLine = createRecordSearch<
  EquipmentLineRecord,
  { equipmentId?: number }
>('intervention_equipmentLine/searchEquipmentLine', {
  model: MODEL.EquipmentLine,
  fieldKey: 'intervention_equipmentLine',
  owner: { equipmentId: 'equipment.id' },
  action: 'Intervention_SliceAction_SearchEquipmentLine',
});

export const searchEquipmentLineApi = searchEquipmentLine.request;

export const equipmentLineReducer = createServerSlice('intervention_equipmentLine', {
  lists: { equipmentLineList: { action: searchEquipmentLine, loading: 'loadingList' } },
});
