/*
 * Picks the place in which an equipment stands, among the places of the customer given as
 * customerId; without a customer the search has null criteria.
 */
import { createRecordPicker, displayItemName } from '@yav/core';
import { equipmentReducer } from '../equipment/equipmentSlice';
import { useCustomerSearch } from './OfCustomer';

export const PlaceEquipmentSearchBar = createRecordPicker({
  place: equipmentReducer.places.equipmentPlaceList,
  display: displayItemName,
  title: 'Intervention_ParentPlace',
  isUntitled: true,
  useSearch: useCustomerSearch,
});
