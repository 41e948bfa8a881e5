import { getNewLine } from '../moveLines/getNewLine';
import { MoveSaveButton } from '../moveLines/MoveSaveButton';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import { supplierArrivalKind } from './supplierArrivalKind';
import { addNewSupplierArrivalLine } from './supplierArrivalSlice';

type SupplierArrivalLineCreationButtonProps = {
  supplierArrival: StockMoveRecord;
  product?: StockProductRecord | null;
  realQty: number;
  trackingNumber?: { id: number } | null;
  conformity?: number;
  toStockLocation?: { id: number } | null;
  visible?: boolean;
};

export const SupplierArrivalLineCreationButton = ({
  supplierArrival,
  conformity,
  toStockLocation,
  visible = true,
  ...line
}: SupplierArrivalLineCreationButtonProps) =>
  visible ? (
    <MoveSaveButton
      kind={supplierArrivalKind}
      moveId={supplierArrival.id}
      title="Base_Add"
      write={() =>
        addNewSupplierArrivalLine({
          ...getNewLine(supplierArrival, line),
          conformity,
          toStockLocationId: toStockLocation?.id,
        })
      }
    />
  ) : null;
