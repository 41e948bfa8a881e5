/*
 * Makes the quantity card for deliveries, which receives its move as the customerDelivery prop.
 */
import { createMoveQuantityCard } from '../moveLines/createMoveQuantityCard';

export const CustomerDeliveryLineQuantityCard = createMoveQuantityCard(
  'customerDelivery',
  'Stock_PickedQty',
);
