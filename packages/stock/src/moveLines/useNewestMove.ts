import { getNewestRecord, getSlice, type LooseRecord, useSelector } from '@yav/core';
import type { MoveKind } from './MoveKind';
import type { StockMoveRecord } from './StockMoveRecord';

/** The move that a line screen was opened with, in its newest known state. */
export function useNewestMove({ itemName, move }: MoveKind, params: LooseRecord): StockMoveRecord {
  const held = useSelector((state) => getSlice(state, move.storeKey)[move.record]);
  return getNewestRecord(params[itemName] as StockMoveRecord, held);
}
