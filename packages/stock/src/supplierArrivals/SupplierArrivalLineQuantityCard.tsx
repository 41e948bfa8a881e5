/*
 * Builds the quantity card of an arrival line, titled with the received quantity.
 */
import { createMoveQuantityCard } from '../moveLines/createMoveQuantityCard';

export const SupplierArrivalLineQuantityCard = createMoveQuantityCard(
  'supplierArrival',
  'Stock_ReceivedQty',
);
