import { getTypes, type ServerRecord } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';
import { getStatusDate } from '../utils/getStatusDate';
import { isTrackingNumberMissing } from '../utils/isTrackingNumberMissing';

const DATE_FIELDS = {
  Draft: 'createdOn',
  Planned: 'estimatedDate',
  Realized: 'realDate',
  Canceled: 'realDate',
};

export const StockMove = {
  getStockMoveDate: (status: number | undefined, move?: Partial<ServerRecord> | null) =>
    getStatusDate({ typeKey: 'StockMove', objectName: 'stock move' }, DATE_FIELDS, status, move),

  isTrackingNumberSelectVisible: (
    status: number | undefined,
    product?: Partial<StockProductRecord> | null,
    trackingNumber?: unknown,
  ): boolean =>
    isTrackingNumberMissing(product, trackingNumber) &&
    status === getTypes().StockMove?.statusSelect.Planned,
};
