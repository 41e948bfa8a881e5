import { createRecordPicker, displayItemFullname } from '@yav/core';
import type { CustomerRecord } from './CustomerRecord';
import { customerReducer } from './customerSlice';

/** Picks a customer or prospect, on demand one of a company only. */
export const CustomerSearchBar = createRecordPicker<CustomerRecord, { companyId?: number | null }>({
  place: customerReducer.places.customerList,
  display: displayItemFullname,
  title: 'Sale_Customer',
  isUntitled: true,
  useSearch: ({ companyId }) => ({ companyId }),
});
