import {
  type LooseRecord,
  useEnteredValue,
  usePermitted,
  useStoredRecord,
  useTypes,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { useProductFromId } from '../products/useProductFromId';
import { isTrackingNumberMissing } from '../utils/isTrackingNumberMissing';
import { getShownQty } from './getShownQty';
import type { MoveKind } from './MoveKind';
import { StockMove } from './StockMove';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import { useNewestMove } from './useNewestMove';

/** What a line's details show, what the user fills in there, and whether they may. */
export function useMoveLine(kind: MoveKind, params: LooseRecord) {
  const { statusSelect } = useTypes().StockMove ?? {};
  const source = useStoredRecord<StockMoveLineRecord>(kind.line, params[`${kind.lineName}Id`]);
  const { record: line } = source;
  const move = useNewestMove(kind, params);
  const { record: product } = useProductFromId(line?.product?.id ?? params.productId);
  const { readonly } = usePermitted({ modelName: MODEL.StockMoveLine });
  const [realQty, setRealQty] = useEnteredValue(line?.id, line ? getShownQty(line, move) : 0);

  const [fromStockLocation, setFromStockLocation] = useEnteredValue(
    line?.id,
    line?.fromStockLocation ?? null,
  );
  const [toStockLocation, setToStockLocation] = useEnteredValue(
    line?.id,
    line?.toStockLocation ?? null,
  );
  const isTrackingNumberNeeded = kind.isTrackedAnytime
    ? isTrackingNumberMissing(line?.product, line?.trackingNumber)
    : StockMove.isTrackingNumberSelectVisible(
        move.statusSelect,
        line?.product,
        line?.trackingNumber,
      );

  return {
    source,
    move,
    line,
    product,
    readonly,
    areLocationsReadonly: readonly || move.statusSelect !== statusSelect?.Planned,
    fromStockLocation,
    setFromStockLocation,
    toStockLocation,
    setToStockLocation,
    isTrackingNumberNeeded: !readonly && isTrackingNumberNeeded,
    realQty,
    setRealQty,
  };
}
