import { type RecordPlace, recordsFilter, type ServerRecord } from '@yav/core';

/** Several statuses, or types, of those that the place keeps. */
export const statusFilter = (place: RecordPlace<ServerRecord[]>) =>
  recordsFilter('statusList', { place, title: 'Base_Status', spot: 'fixed' });
