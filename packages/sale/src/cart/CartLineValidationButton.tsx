import { SaveButton, useSelector, useTranslator } from '@yav/core';
import { ButtonRow, useThemeColor } from '@yav/ui';
import { addToActiveCart } from './activeCartChanges';
import { changeQuantity, removeLine } from './cartLineChanges';

type CartLineValidationButtonProps = {
  isCreation: boolean;
  newQty: number;
  /** Of the product that is added. */
  productId?: number;
};

/** Adds a line to the cart, or changes or removes the open one, and goes back. */
export function CartLineValidationButton({
  isCreation,
  newQty,
  productId,
}: CartLineValidationButtonProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const cartLine = useSelector(({ sale_cartLine }) => sale_cartLine.cartLine);
  const validate = { title: t('Base_Validate'), iconName: 'check-lg', leave };

  if (isCreation) {
    return (
      <SaveButton
        {...validate}
        disabled={productId === undefined}
        write={() => addToActiveCart({ productId: productId!, qty: newQty })}
      />
    );
  }
  return (
    cartLine && (
      <ButtonRow>
        <SaveButton
          title={t('Sale_Delete')}
          iconName="trash3-fill"
          color={errorColor}
          width="45%"
          write={() => removeLine(cartLine)}
          leave={leave}
        />
        <SaveButton {...validate} width="45%" write={() => changeQuantity(cartLine, newQty)} />
      </ButtonRow>
    )
  );
}

const leave = (navigation: { pop: () => void }) => navigation.pop();
