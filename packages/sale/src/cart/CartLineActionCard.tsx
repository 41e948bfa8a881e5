import { useDispatch, useSaveOnce, useTaps, useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CartLineCard } from '../shared/CartLineCard';
import { VariantPopup } from '../variants/VariantPopup';
import type { CartLineRecord } from './CartRecord';
import {
  addPieces,
  changeVariant,
  getWholeQuantity,
  quantityTaps,
  removeLine,
} from './cartLineChanges';

type CartLineActionCardProps = {
  cartLine: CartLineRecord;
  hideIncrement?: boolean;
  hideDelete?: boolean;
  /** Leaves price and quantity out. */
  hideBadgeInformation?: boolean;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A line of the cart with its quick actions. */
export function CartLineActionCard({
  cartLine,
  hideIncrement = false,
  hideDelete = false,
  hideBadgeInformation,
  onPress,
  style,
}: CartLineActionCardProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const dispatch = useDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const { id, product, unit } = cartLine;
  const { count, tap, openAfterTaps } = useTaps(quantityTaps, id, {
    version: cartLine.version,
    write: (pieces) => dispatch(addPieces(cartLine, pieces)),
  });
  const qty = getWholeQuantity(cartLine) + count;
  const hasVariants = product?.productVariantConfig != null;

  const { save: remove, isSaving: isRemoving } = useSaveOnce(() => dispatch(removeLine(cartLine)));

  return (
    <>
      <ActionCard
        translator={t}
        style={style}
        forceActionsDisplay={count !== 0}
        actionList={[
          {
            iconName: 'palette2',
            helper: t('Sale_SeeVariants'),
            hidden: !hasVariants,
            onPress: () => setIsChoosing(true),
          },
          {
            iconName: 'trash3-fill',
            iconColor: errorColor.background,
            helper: t('Sale_RemoveFromCart'),
            hidden: hideDelete,
            large: !hasVariants,
            isWrite: true,
            disabled: isRemoving,
            onPress: remove,
          },
          {
            iconName: 'plus-lg',
            helper: t('Sale_AddOne'),
            hidden: hideIncrement,
            onPress: () => tap(1),
          },
          {
            iconName: 'dash-lg',
            helper: t('Sale_RemoveOne'),
            hidden: hideIncrement,
            disabled: qty <= 1,
            onPress: () => tap(-1),
          },
        ]}
      >
        <CartLineCard
          product={product}
          qty={qty}
          unit={unit?.name}
          hideBadgeInformation={hideBadgeInformation}
          onPress={onPress && (() => openAfterTaps(onPress))}
        />
      </ActionCard>
      {hasVariants && (
        <VariantPopup
          visible={isChoosing}
          parentProduct={product}
          variantProduct={cartLine.variantProduct}
          handleClose={() => setIsChoosing(false)}
          handleConfirm={(variantId) => dispatch(changeVariant(cartLine, variantId))}
        />
      )}
    </>
  );
}
