import { httpApiProvider } from '@yav/core';

/** What the stock can't serve of a line, and the server's words for it. */
export type StockLineQuantityCheck = {
  missingQty?: number | string | null;
  availability?: string | null;
};

export const checkQuantityApi = ({ stockMoveLineId }: { stockMoveLineId: number }) =>
  httpApiProvider.get({ url: `ws/yav/stock-move-line/check-quantity/${stockMoveLineId}` });
