import { useDispatch, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { addToActiveCart } from '../cart/activeCartChanges';
import type { SaleProductRecord } from '../products/SaleProductRecord';
import { CartLineCard } from '../shared/CartLineCard';
import { VariantPopup } from '../variants/VariantPopup';

type CatalogActionCardProps = { product: SaleProductRecord; style?: StyleProp<ViewStyle> };

/** A press puts one of the product into the cart; of one with variants, the one that is chosen. */
export function CatalogActionCard({ product, style }: CatalogActionCardProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const hasVariants = product.productVariantConfig != null;
  const add = (productId: number) => dispatch(addToActiveCart({ productId, qty: 1 }));
  return (
    <>
      <ActionCard
        translator={t}
        style={style}
        actionList={[
          {
            iconName: 'plus-lg',
            helper: t('Sale_AddOne'),
            onPress: () => (hasVariants ? setIsChoosing(true) : add(product.id)),
          },
        ]}
      >
        <CartLineCard product={product} />
      </ActionCard>
      {hasVariants && (
        <VariantPopup
          visible={isChoosing}
          parentProduct={product}
          handleClose={() => setIsChoosing(false)}
          handleConfirm={add}
        />
      )}
    </>
  );
}
