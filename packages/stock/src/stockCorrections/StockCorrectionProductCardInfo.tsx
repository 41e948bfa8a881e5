import { ProductCardInfo } from '../products/ProductCardInfo';
import type { StockProductRecord } from '../products/StockProductRecord';
import { useProductOpening } from '../products/useProductOpening';
import { isTracked } from '../utils/isTrackingNumberMissing';

type StockCorrectionProductCardInfoProps = {
  stockProduct?: StockProductRecord;
  trackingNumber?: { trackingNumberSeq?: string } | null;
};

export function StockCorrectionProductCardInfo({
  stockProduct,
  trackingNumber,
}: StockCorrectionProductCardInfoProps) {
  const { openRecord: openProduct } = useProductOpening();
  return (
    <ProductCardInfo
      name={stockProduct?.name}
      code={stockProduct?.code}
      picture={stockProduct?.picture}
      trackingNumber={isTracked(stockProduct) ? trackingNumber?.trackingNumberSeq : null}
      onPress={() => openProduct(stockProduct)}
    />
  );
}
