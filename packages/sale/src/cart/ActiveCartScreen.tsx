import {
  FailedReadScreen,
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  useDispatch,
  useFreshButton,
  useNavigation,
  useSaveOnce,
  useTranslator,
} from '@yav/core';
import { Button, Label, Screen } from '@yav/ui';
import { memo, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { awaitActiveCart, orderActiveCart } from './activeCartChanges';
import { CartHeader } from './CartHeader';
import { CartLineActionCard } from './CartLineActionCard';
import type { CartLineRecord, CartRecord } from './CartRecord';
import { settleCart } from './cartLineChanges';
import { cartLineReducer } from './cartLineSlice';
import { useActiveCart } from './useActiveCart';
import { useActiveCartHeader } from './useActiveCartHeader';
import { ValidateCartPopup } from './ValidateCartPopup';

const CartLineRow = memo(({ record: line, onOpen }: RecordCardProps<CartLineRecord>) => (
  <CartLineActionCard cartLine={line} onPress={() => onOpen(line)} />
));

const CART_LINES: RecordListTable<CartLineRecord> = {
  place: cartLineReducer.places.carLineList,
  Card: CartLineRow,
  screen: 'CartLineDetailsScreen',
  param: 'cartLineId',
  placeholder: 'Base_Search',
  displayRecord: ({ product }) => product?.name ?? '',
  keepsFound: true,
};

function ActiveCart({ cart }: { cart: CartRecord }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  const [isCustomerOpen, setIsCustomerOpen] = useState(false);
  useActiveCartHeader(cart);

  /** A quotation needs a customer: without one the user is asked for him first. */
  const { save: validate, isSaving } = useSaveOnce(async (updated?: CartRecord) => {
    // What was changed before the press may be refused by the time that the cart is known.
    const settled = settleCart();
    // One who was just chosen may still be on his way to the server.
    const { partner } = updated ?? (await dispatch(awaitActiveCart())) ?? cart;
    const isAsked = !partner || (isCustomerOpen && !updated);
    setIsPopupVisible(isAsked);
    return isAsked || !(await settled) ? undefined : dispatch(orderActiveCart());
  });
  const isFresh = useFreshButton('order');
  const actions = useMemo(
    () => [
      {
        iconName: 'plus-lg',
        title: t('Sale_AddProduct'),
        onPress: () => navigate('CartLineDetailsScreen', { cartLineId: undefined }),
      },
    ],
    [t, navigate],
  );

  return (
    <Screen
      removeSpaceOnTop
      fixedItems={
        <Button
          title={t('Sale_CreateSaleOrder')}
          iconName="check-lg"
          disabled={isSaving || isFresh}
          onPress={() => validate()}
        />
      }
    >
      <RecordList
        table={CART_LINES}
        owner={cart}
        occasion={cart}
        header={<CartHeader isCustomerOpen={isCustomerOpen} onCustomerOpen={setIsCustomerOpen} />}
        actions={actions}
      />
      <ValidateCartPopup
        visible={isPopupVisible}
        onClose={() => setIsPopupVisible(false)}
        handleValidate={(updated) => {
          setIsCustomerOpen(false);
          return validate(updated);
        }}
      />
    </Screen>
  );
}

export function ActiveCartScreen() {
  const { t } = useTranslator();
  const { cart, isUnknown, hasFailed, refresh } = useActiveCart();
  if (cart) return <ActiveCart cart={cart} />;
  if (hasFailed) return <FailedReadScreen onRetry={refresh} />;
  return (
    <Screen loading={isUnknown}>
      <Label type="info" message={t('Sale_NoCartAvailable')} style={styles.label} />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
