import { useTypes } from '@yav/core';
import { useCallback } from 'react';

/** Tells by its status whether a sale order is one, or still a quotation. */
export function useIsOrder() {
  const finalized = useTypes().SaleOrder?.statusSelect?.Finalized;
  return useCallback(
    (status?: number | null): boolean =>
      status != null && finalized != null && status > Number(finalized),
    [finalized],
  );
}
