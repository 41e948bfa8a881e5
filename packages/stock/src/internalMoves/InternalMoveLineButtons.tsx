/*
 * Saves what was entered on a line of an internal move. The update is put together when write is
 * called, from the values of the latest render, and MoveSaveButton gets the kind and the move's id
 * along with it.
 */
import { MoveSaveButton } from '../moveLines/MoveSaveButton';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { internalMoveKind } from './internalMoveKind';
import { updateInternalMoveLine } from './internalMoveLineSlice';

type InternalMoveLineButtonsProps = {
  internalMove: StockMoveRecord;
  internalMoveLine: StockMoveLineRecord;
  unit?: { id: number | null } | null;
  movedQty: number;
  fromStockLocation?: { id: number } | null;
  toStockLocation?: { id: number } | null;
  visible?: boolean;
};

/**
 * A location that the line lacks is taken from the move: with none on the line and 5 as the move's
 * origin, 5 is sent. A unit with id null is sent as null, an absent one as undefined. The line's
 * version goes with the write.
 */
export const InternalMoveLineButtons = ({
  internalMove,
  internalMoveLine,
  unit,
  movedQty,
  fromStockLocation,
  toStockLocation,
  visible = true,
}: InternalMoveLineButtonsProps) =>
  visible ? (
    <MoveSaveButton
      kind={internalMoveKind}
      moveId={internalMove.id}
      title="Base_Save"
      write={() =>
        updateInternalMoveLine({
          stockMoveLineId: internalMoveLine.id,
          version: internalMoveLine.version,
          realQty: movedQty,
          unitId: unit?.id,
          fromStockLocationId: (fromStockLocation ?? internalMove.fromStockLocation)?.id,
          toStockLocationId: (toStockLocation ?? internalMove.toStockLocation)?.id,
        })
      }
    />
  ) : null;
