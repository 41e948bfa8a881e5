/*
 * Picks an equipment family by name. The choice does not depend on the customer, so it needs no
 * useSearch.
 */
import { createRecordPicker, displayItemName } from '@yav/core';
import { equipmentFamilyReducer } from './equipmentFamilySlice';

export const EquipmentFamilySearchBar = createRecordPicker({
  place: equipmentFamilyReducer.places.equipmentFamilyList,
  display: displayItemName,
  title: 'Intervention_EquipmentFamily',
});
