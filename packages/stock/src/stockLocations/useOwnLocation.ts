import { useSelector } from '@yav/core';
import type { StockLocationRecord } from './StockLocationRecord';
import { useIsLocationManaged } from './useIsLocationManaged';

/** The stock location at which the user works. */
export function useOwnLocation(): StockLocationRecord | null {
  const isLocationManaged = useIsLocationManaged();
  const location = useSelector(({ user }) => user.user.workshopStockLocation);
  return (isLocationManaged && location) || null;
}
