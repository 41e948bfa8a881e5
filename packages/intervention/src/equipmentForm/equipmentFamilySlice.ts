/*
 * Searches equipment families and keeps them in the intervention_equipmentFamily state for the
 * family picker. It sets neither criteria nor owner, so the list belongs to no customer.
 */
import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchEquipmentFamily = createRecordSearch(
  'intervention_equipmentFamily/searchEquipmentFamily',
  {
    model: MODEL.EquipmentFamily,
    fieldKey: 'intervention_equipmentFamily',
    action: 'Intervention_SliceAction_SearchEquipmentFamily',
  },
);

export const searchEquipmentFamilyApi = searchEquipmentFamily.request;

export const equipmentFamilyReducer = createServerSlice('intervention_equipmentFamily', {
  lists: { equipmentFamilyList: { action: searchEquipmentFamily, loading: 'loadingList' } },
});
