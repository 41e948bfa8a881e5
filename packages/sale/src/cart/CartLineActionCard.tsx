import { useDispatch, useSaveOnce, useSelector, useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CartLineCard } from '../shared/CartLineCard';
import { VariantPopup } from '../variants/VariantPopup';
import type { CartLineRecord } from './CartRecord';
import { deleteCartLine } from './cartLineSlice';
import {
  changeQuantity,
  changeVariant,
  dropQuantityStep,
  getSteppedQuantity,
  sendQuantityStep,
} from './quantitySteps';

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
  const step = useSelector(({ sale_cartLine }) => sale_cartLine.quantitySteps[id]);
  const qty = getSteppedQuantity(cartLine, step);
  const hasVariants = product?.productVariantConfig != null;

  // A card that scrolls away or whose screen closes takes no tap with it.
  useEffect(
    () => () => {
      dispatch(sendQuantityStep(id));
    },
    [dispatch, id],
  );

  const { save: remove, isSaving: isRemoving } = useSaveOnce(() => {
    dispatch(dropQuantityStep(id));
    return dispatch(deleteCartLine({ cartLineId: id }));
  });
  const open =
    onPress &&
    (async () => {
      await dispatch(sendQuantityStep(id));
      onPress();
    });

  return (
    <>
      <ActionCard
        translator={t}
        style={style}
        forceActionsDisplay={Boolean(step?.waiting)}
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
            disabled: isRemoving,
            onPress: remove,
          },
          {
            iconName: 'plus-lg',
            helper: t('Sale_AddOne'),
            hidden: hideIncrement,
            onPress: () => dispatch(changeQuantity(cartLine, 1)),
          },
          {
            iconName: 'dash-lg',
            helper: t('Sale_RemoveOne'),
            hidden: hideIncrement,
            disabled: qty <= 1,
            onPress: () => dispatch(changeQuantity(cartLine, -1)),
          },
        ]}
      >
        <CartLineCard
          product={product}
          qty={qty}
          unit={unit?.name}
          hideBadgeInformation={hideBadgeInformation}
          onPress={open}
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
