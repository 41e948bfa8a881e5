import {
  getLastItem,
  ShownRecordsView,
  type TextKey,
  useFirstRows,
  useNavigation,
  useTranslator,
  useTypes,
  type ValueName,
} from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { CustomerRecord } from '../customers/CustomerRecord';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { SaleOrderRow } from '../orders/SaleOrderRow';
import { saleOrderReducer } from '../orders/saleOrderSlice';

type LastSaleOrderProps = {
  title: TextKey;
  saleOrder: SaleOrderRecord;
  onViewAll: () => void;
};

function LastSaleOrder({ title, saleOrder, onViewAll }: LastSaleOrderProps) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { primaryColor } = useThemeColor();
  return (
    <View>
      <Text writingType="important">{t(title)}</Text>
      <SaleOrderRow
        saleOrder={saleOrder}
        onPress={() => navigate('SaleOrderDetailsScreen', { saleOrderId: saleOrder.id })}
        style={styles.card}
      />
      <TouchableOpacity accessibilityRole="button" onPress={onViewAll} style={styles.viewAll}>
        <Text>{t('Base_ViewAll')}</Text>
        <Icon name="chevron-right" color={primaryColor.background} />
      </TouchableOpacity>
    </View>
  );
}

/** A customer's last quotation and last order. */
export function DropDownSaleOrderView({ customer }: { customer: CustomerRecord }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const statuses = useTypes().SaleOrder?.statusSelect;
  const customerId = customer.id;
  const source = useFirstRows<SaleOrderRecord>(
    saleOrderReducer.places.saleOrderList,
    useMemo(() => ({ customerId }), [customerId]),
    customer,
  );
  if (statuses === undefined) return null;

  const getLast = (rows: SaleOrderRecord[], ...names: ValueName<'SaleOrder'>[]) =>
    getLastItem(
      rows.filter(({ statusSelect }) => names.some((name) => statuses[name] === statusSelect)),
      'creationDate',
    );

  return (
    <ShownRecordsView source={source}>
      {(rows) => {
        const quotation = getLast(rows, 'Draft', 'Finalized');
        const order = getLast(rows, 'Confirmed', 'Completed');
        if (!quotation && !order) return <Text>{t('Sale_NoSaleOrderOrQuotation')}</Text>;
        return (
          <>
            {quotation && (
              <LastSaleOrder
                title="Sale_LastQuotation"
                saleOrder={quotation}
                onViewAll={() => navigate('SaleQuotationsScreen', { customer })}
              />
            )}
            {order && (
              <LastSaleOrder
                title="Sale_LastOrder"
                saleOrder={order}
                onViewAll={() => navigate('SaleOrdersScreen', { customer })}
              />
            )}
          </>
        );
      }}
    </ShownRecordsView>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 0 },
  viewAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    minHeight: 44,
  },
});
