/*
 * Shows where an arrival comes from and the location it goes to, as an incoming movement.
 */
import { AddressMovementCard } from '../moveLines/AddressMovementCard';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

type SupplierArrivalMovementIndicationCardProps = {
  supplierArrival: StockMoveRecord;
  showPopupOnCLick?: boolean;
};

/**
 * `||` and not `??`: an empty `fullName` also falls back on `fromAddressStr`, the address kept on
 * the arrival itself.
 */
export const SupplierArrivalMovementIndicationCard = ({
  supplierArrival: { toStockLocation, fromAddress, fromAddressStr },
  showPopupOnCLick,
}: SupplierArrivalMovementIndicationCardProps) => (
  <AddressMovementCard
    isIncoming
    locationName={toStockLocation?.name}
    address={fromAddress?.fullName || fromAddressStr}
    addressTitle="Stock_OriginalAddress"
    showPopupOnCLick={showPopupOnCLick}
  />
);
