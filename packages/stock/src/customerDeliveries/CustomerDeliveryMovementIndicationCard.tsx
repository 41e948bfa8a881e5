/*
 * Shows the way of a delivery, from the name of its stock location to the destination address.
 */
import { AddressMovementCard } from '../moveLines/AddressMovementCard';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

type CustomerDeliveryMovementIndicationCardProps = {
  customerDelivery: StockMoveRecord;
  showPopupOnCLick?: boolean;
};

/**
 * The fallback uses ||, so an empty full name, and not just a missing one, gives way to
 * toAddressStr.
 */
export const CustomerDeliveryMovementIndicationCard = ({
  customerDelivery: { fromStockLocation, toAddress, toAddressStr },
  showPopupOnCLick,
}: CustomerDeliveryMovementIndicationCardProps) => (
  <AddressMovementCard
    locationName={fromStockLocation?.name}
    address={toAddress?.fullName || toAddressStr}
    addressTitle="Stock_DestinationAddress"
    showPopupOnCLick={showPopupOnCLick}
  />
);
