import { MoveRealizeButton } from '../moveLines/MoveRealizeButton';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { realizeSupplierArrival } from './supplierArrivalSlice';

export const SupplierArrivalButtons = ({
  supplierArrival,
}: {
  supplierArrival: StockMoveRecord;
}) => <MoveRealizeButton move={supplierArrival} realize={realizeSupplierArrival} />;
