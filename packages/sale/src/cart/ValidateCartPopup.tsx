import { useDispatch, useFreshButton, useSaveOnce, useSelector, useTranslator } from '@yav/core';
import { Alert } from '@yav/ui';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { CustomerSearchBar } from '../customers/CustomerSearchBar';
import { updateActiveCart } from './activeCartChanges';
import type { CartRecord } from './CartRecord';

type ValidateCartPopupProps = {
  visible: boolean;
  onClose: () => void;
  /** Gets the cart as it is with the customer. */
  handleValidate: (cart: CartRecord) => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Asks for the customer that a quotation needs. */
export function ValidateCartPopup({
  visible,
  onClose,
  handleValidate,
  style,
}: ValidateCartPopupProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const companyId = useSelector(({ sale_cart }) => sale_cart.activeCart?.company?.id);
  const [customer, setCustomer] = useState<CustomerRecord | null>(null);
  const { save: confirm, isSaving } = useSaveOnce(
    () => dispatch(updateActiveCart({ partnerId: customer?.id })),
    // Whoever has closed the pop-up meanwhile no longer wants what follows.
    ({ payload: cart }: { payload?: CartRecord }) => visible && cart && handleValidate(cart),
  );
  const isFresh = useFreshButton(customer?.id);
  return (
    <Alert
      visible={visible}
      title={t('Sale_LinkQuotationToCustomer')}
      translator={t}
      style={style}
      cancelButtonConfig={{
        title: null,
        accessibilityLabel: t('Base_Cancel'),
        width: 50,
        onPress: onClose,
      }}
      confirmButtonConfig={{
        title: null,
        width: 50,
        disabled: !customer || isSaving || isFresh,
        onPress: confirm,
      }}
    >
      <CustomerSearchBar
        defaultValue={customer}
        onChange={setCustomer}
        companyId={companyId}
        style={{ width: '100%' }}
      />
    </Alert>
  );
}
