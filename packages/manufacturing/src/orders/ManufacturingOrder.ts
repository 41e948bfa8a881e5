/*
 * Binds the shared choice of dates to the statuses of manufacturing orders.
 */
import { createDatesOf } from './getDates';

export const ManufacturingOrder = { getDates: createDatesOf('ManufOrder') } as const;
