import { useTypes } from '@yav/core';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';

/** Only then does an order take and make anything. */
export function useIsInProgress({ statusSelect }: ManufOrderRecord): boolean {
  const { ManufOrder } = useTypes();
  return statusSelect != null && statusSelect === ManufOrder?.statusSelect.InProgress;
}
