/*
 * Binds the common realize button to realizeInternalMove, with isPlannedOnly set, so that callers
 * give just the move.
 */
import { MoveRealizeButton } from '../moveLines/MoveRealizeButton';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { realizeInternalMove } from './internalMoveSlice';

export const InternalMoveRealizeButton = ({ internalMove }: { internalMove: StockMoveRecord }) => (
  <MoveRealizeButton move={internalMove} realize={realizeInternalMove} isPlannedOnly />
);
