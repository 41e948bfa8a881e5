/*
 * Binds the shared realize button to deliveries, so that it runs realizeCustomerDelivery on the
 * one it is given.
 */
import { MoveRealizeButton } from '../moveLines/MoveRealizeButton';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { realizeCustomerDelivery } from './customerDeliverySlice';

type CustomerDeliveryRealizeButtonProps = { customerDelivery: StockMoveRecord };

export const CustomerDeliveryRealizeButton = ({
  customerDelivery,
}: CustomerDeliveryRealizeButtonProps) => (
  <MoveRealizeButton move={customerDelivery} realize={realizeCustomerDelivery} />
);
