import type { Decimal } from '@yav/core';
import { useQuantityFormat } from '@yav/core';
import { TextUnit } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { PricedProductCard } from '../products/PricedProductCard';
import type { SaleProductRecord } from '../products/SaleProductRecord';

type CartLineCardProps = {
  product?: SaleProductRecord | null;
  qty?: Decimal;
  /** The name of the unit. */
  unit?: string | null;
  /** Leaves price and quantity out. */
  hideBadgeInformation?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A product that is or can be in the cart. */
export function CartLineCard({
  product,
  qty,
  unit,
  hideBadgeInformation = false,
  onPress,
  style,
}: CartLineCardProps) {
  const formatQuantity = useQuantityFormat();
  return (
    <PricedProductCard
      picture={product?.picture}
      name={product?.name}
      code={product?.code}
      price={hideBadgeInformation ? undefined : (product?.salePrice ?? null)}
      unit={product?.saleCurrency?.symbol}
      badge={qty != null && <TextUnit value={formatQuantity(qty)} unit={unit} fontSize={18} />}
      // Quick actions stand beside the card: it has no room for figures beside the name.
      pricePlace="lowerBadges"
      onPress={onPress}
      touchable={onPress !== undefined}
      showArrow={onPress !== undefined}
      style={style}
    />
  );
}
