/*
 * Binds the common selection of a tracking number to lines of internal moves: it supplies the
 * write and the scan key.
 */
import { MoveLineTrackingNumberSelect } from '../moveLines/MoveLineTrackingNumberSelect';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import { addTrackingNumberToInternalMoveLine } from './internalMoveLineSlice';

type InternalMoveLineTrackingNumberSelectProps = {
  product?: StockProductRecord;
  internalMoveLine: StockMoveLineRecord;
  visible: boolean;
};

/**
 * product and visible pass through unchanged; internalMoveLine is taken out because the common
 * component calls it line.
 */
export const InternalMoveLineTrackingNumberSelect = ({
  internalMoveLine,
  ...select
}: InternalMoveLineTrackingNumberSelectProps) => (
  <MoveLineTrackingNumberSelect
    {...select}
    line={internalMoveLine}
    write={addTrackingNumberToInternalMoveLine}
    trackingScanKey="tracking_internal-move-line-select"
  />
);
