import { useTranslator, useTypes } from '@yav/core';
import { StyleSheet, View } from 'react-native';
import type { SaleOrderRecord } from './SaleOrderRecord';
import { StateBadge, type StateBadgeType } from './StateBadge';
import { useIsOrder } from './useIsOrder';

type OrderStateBadgesProps = Pick<
  SaleOrderRecord,
  'statusSelect' | 'deliveryState' | 'invoicingState'
>;

function getType(state: unknown, done: unknown, partially: unknown): StateBadgeType {
  if (state == null) return 'not';
  if (state === done) return 'done';
  return state === partially ? 'partially' : 'not';
}

/** What has been delivered and invoiced of an order; a quotation has none of both. */
export function OrderStateBadges({
  statusSelect,
  deliveryState,
  invoicingState,
}: OrderStateBadgesProps) {
  const { t } = useTranslator();
  const { SaleOrder } = useTypes();
  const isOrder = useIsOrder();
  if (!isOrder(statusSelect)) return null;

  const delivery = SaleOrder?.deliveryState;
  const invoicing = SaleOrder?.invoicingState;
  return (
    <View style={styles.badges}>
      <StateBadge
        title={t('Sale_Delivered')}
        type={getType(deliveryState, delivery?.Delivered, delivery?.PartiallyDelivered)}
      />
      <StateBadge
        title={t('Sale_Invoiced')}
        type={getType(invoicingState, invoicing?.Invoiced, invoicing?.PartiallyInvoiced)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 },
});
