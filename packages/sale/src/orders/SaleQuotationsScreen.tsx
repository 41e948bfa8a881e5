import type { ScreenProps } from '@yav/core';
import { Screen } from '@yav/ui';
import { SaleOrderListView } from './SaleOrderListView';

const QUOTATIONS = ['Draft', 'Finalized'] as const;

export const SaleQuotationsScreen = ({ route }: ScreenProps<'SaleQuotationsScreen'>) => {
  const customer = route.params?.customer;
  return (
    <Screen removeSpaceOnTop>
      <SaleOrderListView key={customer?.id} statusList={QUOTATIONS} customer={customer} />
    </Screen>
  );
};
