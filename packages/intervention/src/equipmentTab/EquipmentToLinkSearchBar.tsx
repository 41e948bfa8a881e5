import { createRecordPicker, displayItemName } from '@yav/core';
import type { LinkableSearch } from '../equipment/equipmentCriteria';
import { equipmentReducer } from '../equipment/equipmentSlice';

export const EquipmentToLinkSearchBar = createRecordPicker({
  place: equipmentReducer.places.equipmentToLinkList,
  display: displayItemName,
  title: 'Intervention_Equipment',
  useSearch: ({ partnerId, equipmentSet }: LinkableSearch) => ({ partnerId, equipmentSet }),
});
