/*
 * Shows the quantity that a stock check reports as missing for a line, in the error colour.
 */
import { useQuantityFormat } from '@yav/core';
import { Badge, useThemeColor } from '@yav/ui';
import type { StockLineQuantityCheck } from './checkQuantityApi';

/** Nothing while the stock can serve the line. */
export function MissingQuantityBadge({ check }: { check: StockLineQuantityCheck | null }) {
  const { errorColor } = useThemeColor();
  const formatQuantity = useQuantityFormat();
  // Number makes the text '0.00' count as zero too; an absent check also ends here.
  if (!Number(check?.missingQty ?? 0)) return null;
  return <Badge color={errorColor} title={formatQuantity(check?.missingQty)} />;
}
