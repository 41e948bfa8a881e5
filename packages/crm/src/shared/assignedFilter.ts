import { switchFilter } from '@yav/core';

/** All records, or those of the logged user. */
export const assignedFilter = switchFilter('assigned', {
  off: 'Crm_All',
  on: 'Crm_AssignedToMe',
  getArguments: (assigned, userId) => ({ assigned, userId }),
});
