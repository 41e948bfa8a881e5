import {
  PartnerMoveLineCard,
  type PartnerMoveLineCardProps,
} from '../moveLines/PartnerMoveLineCard';

type SupplierArrivalLineCardProps = Omit<
  PartnerMoveLineCardProps,
  'availability' | 'stockMoveLineId'
> & { deliveredQty?: number | string | null };

const DESTINATION = { label: 'Stock_ToStockLocation', iconName: 'house-up' } as const;

export const SupplierArrivalLineCard = ({
  deliveredQty,
  ...card
}: SupplierArrivalLineCardProps) => (
  <PartnerMoveLineCard
    {...card}
    doneQty={deliveredQty}
    doneLabel="Stock_DeliveredQty"
    ownLocation={DESTINATION}
  />
);
