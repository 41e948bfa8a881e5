/*
 * Fits the shared partner line card to deliveries: the done quantity is the picked one, and the
 * line's own location is where the stock leaves from.
 */
import {
  PartnerMoveLineCard,
  type PartnerMoveLineCardProps,
} from '../moveLines/PartnerMoveLineCard';

type CustomerDeliveryLineCardProps = PartnerMoveLineCardProps & {
  pickedQty?: number | string | null;
};

const ORIGIN = { label: 'Stock_FromStockLocation', iconName: 'house-down' } as const;

/**
 * The fixed props follow the spread, so they win over a caller's own.
 */
export const CustomerDeliveryLineCard = ({ pickedQty, ...card }: CustomerDeliveryLineCardProps) => (
  <PartnerMoveLineCard
    {...card}
    doneQty={pickedQty}
    doneLabel="Stock_PickedQty"
    ownLocation={ORIGIN}
  />
);
