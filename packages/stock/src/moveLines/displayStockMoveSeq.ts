import type { ServerRecord } from '@yav/core';

export const displayStockMoveSeq = (move?: Partial<ServerRecord> | null): string =>
  move?.stockMoveSeq;
