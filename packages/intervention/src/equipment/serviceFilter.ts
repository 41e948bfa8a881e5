import { type ListFilter, selectionFilter } from '@yav/core';

/** In service, out of service, or both. */
export const serviceFilter: ListFilter = {
  ...selectionFilter('inService', { type: 'Equipment', field: 'serviceSelect' }),
  getArguments: (chosen: { key: unknown }[]) => ({ inService: chosen[0]?.key }),
};
