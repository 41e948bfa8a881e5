import { useDispatch, useSelector, useTranslator } from '@yav/core';
import { Alert, Icon, LabelText } from '@yav/ui';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { CustomerSearchBar } from '../customers/CustomerSearchBar';
import { CompanyPicker } from '../shared/CompanyPicker';
import { updateActiveCart } from './activeCartChanges';

type CartHeaderProps = {
  /** The customer was taken out of the field: the cart has him until there is another. */
  isCustomerOpen?: boolean;
  onCustomerOpen?: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** Whose cart it is: the company that sells and the customer who buys. */
export function CartHeader({ isCustomerOpen, onCustomerOpen, style }: CartHeaderProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const cart = useSelector(({ sale_cart }) => sale_cart.activeCart);
  const companies = useSelector(({ user }) => user.user.companySet);
  const [isCompanyAsked, setIsCompanyAsked] = useState(false);
  // Shown until the cart is read again, which tells whether the server has taken him.
  const [picked, setPicked] = useState<CustomerRecord | null>(null);

  const changeCustomer = async (customer: CustomerRecord | null) => {
    onCustomerOpen?.(customer === null);
    setPicked(customer);
    if (customer) await dispatch(updateActiveCart({ partnerId: customer.id }));
    setPicked((current) => (current === customer ? null : current));
  };

  return (
    <View style={style}>
      <View style={styles.company}>
        <LabelText iconName="building" size={16} title={cart?.company?.name} />
        {companies != null && companies.length > 1 && (
          <Icon
            name="pencil-fill"
            size={16}
            touchable
            accessibilityLabel={t('User_Company')}
            onPress={() => setIsCompanyAsked(true)}
          />
        )}
      </View>
      <CustomerSearchBar
        defaultValue={isCustomerOpen ? null : (picked ?? cart?.partner)}
        onChange={changeCustomer}
        companyId={cart?.company?.id}
      />
      <Alert
        visible={isCompanyAsked}
        title={t('User_Company')}
        translator={t}
        cancelButtonConfig={{ showInHeader: true, onPress: () => setIsCompanyAsked(false) }}
      >
        <CompanyPicker
          company={cart?.company}
          emptyValue={false}
          setCompany={(company) => {
            setIsCompanyAsked(false);
            dispatch(updateActiveCart({ companyId: company?.id }));
          }}
        />
      </Alert>
    </View>
  );
}

const styles = StyleSheet.create({
  company: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    // Its pencil and the field below are two things to a thumb.
    paddingVertical: 8,
  },
});
