import { useStoredRecord } from '@yav/core';
import type { MoveKind } from './MoveKind';
import type { StockMoveRecord } from './StockMoveRecord';

/** The move of a details screen. */
export const useOpenMove = ({ move }: MoveKind, id: number) =>
  useStoredRecord<StockMoveRecord>(move, id);
