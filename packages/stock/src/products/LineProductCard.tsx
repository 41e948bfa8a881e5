import { ProductCardInfo } from './ProductCardInfo';
import type { StockProductRecord } from './StockProductRecord';
import { useProductOpening } from './useProductOpening';

type LineProductCardProps = {
  product?: StockProductRecord | null;
  /** What the line calls the product, until that is read. */
  name?: string;
  trackingNumber?: { trackingNumberSeq?: string } | null;
  locker?: string | null;
};

/** The product that a line is about. A press opens it. */
export function LineProductCard({ product, name, trackingNumber, locker }: LineProductCardProps) {
  const { openRecord: openProduct } = useProductOpening();
  return (
    <ProductCardInfo
      name={product?.name ?? name}
      code={product?.code}
      picture={product?.picture}
      trackingNumber={trackingNumber?.trackingNumberSeq}
      locker={locker}
      onPress={() => openProduct(product)}
    />
  );
}
