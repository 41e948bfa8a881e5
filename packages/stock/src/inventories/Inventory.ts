import { getTypes, type ServerRecord } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';
import { getStatusDate } from '../utils/getStatusDate';
import { isTrackingNumberMissing } from '../utils/isTrackingNumberMissing';

const DATE_FIELDS = {
  Draft: 'createdOn',
  Planned: 'plannedStartDateT',
  InProgress: 'plannedStartDateT',
  Completed: 'updatedOn',
  Validated: 'validatedOn',
  Canceled: 'updatedOn',
};

export const Inventory = {
  getDate: (inventory?: Partial<ServerRecord> | null) =>
    getStatusDate(
      { typeKey: 'Inventory', objectName: 'inventory' },
      DATE_FIELDS,
      inventory?.statusSelect,
      inventory,
    ),

  isTrackingNumberSelectVisible: (
    status: number,
    product?: Partial<StockProductRecord> | null,
    trackingNumber?: unknown,
  ): boolean =>
    isTrackingNumberMissing(product, trackingNumber) &&
    status < getTypes().Inventory?.statusSelect.Completed,
};
