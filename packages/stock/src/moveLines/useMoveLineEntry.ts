import { useEnteredValue, usePermitted } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { getShownQty } from './getShownQty';
import { StockMove } from './StockMove';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

/** What the user fills in on the details of a line, and whether they may. */
export function useMoveLineEntry(
  move: StockMoveRecord,
  line: StockMoveLineRecord | undefined,
  /** The one that the user has just checked. */
  checkedTrackingNumber?: TrackingNumberRecord,
) {
  const { readonly } = usePermitted({ modelName: MODEL.StockMoveLine });
  const [realQty, setRealQty] = useEnteredValue(line?.id, line ? getShownQty(line, move) : 0);
  const trackingNumber = line?.trackingNumber ?? checkedTrackingNumber;
  const isTrackingNumberNeeded = StockMove.isTrackingNumberSelectVisible(
    move.statusSelect,
    line?.product,
    trackingNumber,
  );
  return { readonly, realQty, setRealQty, trackingNumber, isTrackingNumberNeeded };
}
