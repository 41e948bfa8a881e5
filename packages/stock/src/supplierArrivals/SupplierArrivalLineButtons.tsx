import { usePermitted, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { MoveSaveButton } from '../moveLines/MoveSaveButton';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { saveReceivedLine } from './saveReceivedLine';
import { supplierArrivalKind } from './supplierArrivalKind';

type SupplierArrivalLineButtonsProps = {
  supplierArrival: StockMoveRecord;
  supplierArrivalLine: StockMoveLineRecord;
  realQty: number;
  conformity?: number;
  toStockLocation?: { id: number } | null;
  trackingNumber?: TrackingNumberRecord | null;
  /** Of the tracking number, as entered. */
  origin?: string | null;
};

export function SupplierArrivalLineButtons({
  supplierArrival,
  supplierArrivalLine,
  toStockLocation,
  ...entered
}: SupplierArrivalLineButtonsProps) {
  const { StockMove } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.StockMoveLine });
  if (readonly || supplierArrival.statusSelect === StockMove?.statusSelect.Realized) return null;

  return (
    <MoveSaveButton
      kind={supplierArrivalKind}
      moveId={supplierArrival.id}
      title="Base_Validate"
      write={() =>
        saveReceivedLine({
          ...entered,
          stockMoveLineId: supplierArrivalLine.id,
          version: supplierArrivalLine.version,
          toStockLocationId: toStockLocation?.id,
        })
      }
    />
  );
}
