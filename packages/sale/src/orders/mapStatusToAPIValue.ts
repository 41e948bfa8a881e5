import { getTypes } from '@yav/core';

/** What the service that changes the status calls it; only these two can be asked for. */
export function mapStatusToAPIValue(status?: number | null): 'finalize' | 'confirm' | undefined {
  const statuses = getTypes().SaleOrder?.statusSelect;
  if (statuses === undefined || status == null) return undefined;
  if (status === statuses.Finalized) return 'finalize';
  return status === statuses.Confirmed ? 'confirm' : undefined;
}
