import { PartnerMoveHeader } from '../moveLines/PartnerMoveHeader';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

export const SupplierArrivalHeader = ({
  supplierArrival: arrival,
}: {
  supplierArrival: StockMoveRecord;
}) => (
  <PartnerMoveHeader
    move={arrival}
    text={{ iconName: 'user-tag', title: arrival.supplierShipmentRef }}
  />
);
