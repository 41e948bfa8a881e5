import { useReturnEffect, useStoredRecord } from '@yav/core';
import type { MoveKind } from './MoveKind';
import type { StockMoveRecord } from './StockMoveRecord';

/** The move of a details screen. */
export function useOpenMove({ move }: MoveKind, id: number) {
  const source = useStoredRecord<StockMoveRecord>(move, id);
  // Its line screens add lines, search among them and may raise its version.
  useReturnEffect(source.refresh);
  return source;
}
