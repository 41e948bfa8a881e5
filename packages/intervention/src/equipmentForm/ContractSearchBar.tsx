/*
 * Picks a contract by name; useCustomerSearch turns the customerId prop into the partnerId that
 * the search needs.
 */
import { createRecordPicker, displayItemName } from '@yav/core';
import { contractReducer } from './contractSlice';
import { useCustomerSearch } from './OfCustomer';

export const ContractSearchBar = createRecordPicker({
  place: contractReducer.places.contractList,
  display: displayItemName,
  title: 'Intervention_Contract',
  useSearch: useCustomerSearch,
});
