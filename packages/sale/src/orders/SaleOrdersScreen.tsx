import type { ScreenProps } from '@yav/core';
import { Screen } from '@yav/ui';
import { SaleOrderListView } from './SaleOrderListView';

const ORDERS = ['Confirmed', 'Completed'] as const;

export const SaleOrdersScreen = ({ route }: ScreenProps<'SaleOrdersScreen'>) => {
  const customer = route.params?.customer;
  return (
    <Screen removeSpaceOnTop>
      <SaleOrderListView key={customer?.id} statusList={ORDERS} customer={customer} />
    </Screen>
  );
};
