/*
 * Shows the product of a correction, with the tracking number only if the product is tracked, so
 * that a number left over beside an untracked product stays hidden.
 */
import { LineProductCard } from '../products/LineProductCard';
import type { StockProductRecord } from '../products/StockProductRecord';
import { isTracked } from '../utils/isTrackingNumberMissing';

type StockCorrectionProductCardInfoProps = {
  stockProduct?: StockProductRecord;
  trackingNumber?: { trackingNumberSeq?: string } | null;
};

export function StockCorrectionProductCardInfo({
  stockProduct,
  trackingNumber,
}: StockCorrectionProductCardInfoProps) {
  return (
    <LineProductCard
      product={stockProduct}
      trackingNumber={isTracked(stockProduct) ? trackingNumber : null}
    />
  );
}
