import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { useIsInProgress } from '../products/useIsInProgress';

/** Once its waste is declared, nothing can be changed about it. */
export function useIsOpenForWaste(order: ManufOrderRecord): boolean {
  const isInProgress = useIsInProgress(order);
  return isInProgress && !order.wasteStockMove;
}
