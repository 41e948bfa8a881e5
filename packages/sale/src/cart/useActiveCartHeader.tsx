import { useDispatch, useHeaderOptions, useRecordHeader, useTranslator } from '@yav/core';
import { DoubleIcon, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { emptyActiveCart } from './activeCartChanges';
import type { CartRecord } from './CartRecord';

const ACTION_ID = 'sale_active_cart';

/** Offers to empty the cart, beside the tools that every record has. */
export function useActiveCartHeader(cart: CartRecord) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const trashColor = useThemeColor().errorColor.background;
  useRecordHeader(ACTION_ID, { model: MODEL.Cart, modelId: cart.id });
  useHeaderOptions(
    ACTION_ID,
    () => ({
      actions: [
        {
          key: 'activeCart_emptyCart',
          order: 20,
          title: t('Sale_EmptyCart'),
          customComponent: (
            <DoubleIcon
              bottomIconConfig={{ name: 'basket2-fill' }}
              topIconConfig={{ name: 'trash3-fill', color: trashColor, size: 13 }}
              topIconPosition={{ bottom: -7, right: -7 }}
            />
          ),
          onPress: () => dispatch(emptyActiveCart()),
        },
      ],
    }),
    [t, dispatch, trashColor],
  );
}
