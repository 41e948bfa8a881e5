/*
 * Sums up an order in its header: number, customer reference and version, then badges for status,
 * one-off sale, subscription and tax mode, with the state badges as children. The one-off and
 * subscription badges stay in the list and get a null title when they don't apply.
 */
import { RecordSummary, useTranslator, useTypes } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { OrderStateBadges } from '../orders/OrderStateBadges';
import { SaleOrderCardTitle } from '../orders/SaleOrderCardTitle';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { useTaxModeBadge } from '../taxMode/useTaxModeBadge';

/** The band under the header of an order and its lines. */
export function SaleOrderHeader({ saleOrder }: { saleOrder: SaleOrderRecord }) {
  const { t } = useTranslator();
  const { SaleOrder } = useTypes();
  const { cautionColor, plannedColor } = useThemeColor();
  const taxMode = useTaxModeBadge(saleOrder.inAti, 'sale');
  const subscription = SaleOrder?.saleOrderTypeSelect?.Subscription;
  // The null check matters while the selection isn't there: without it, an order lacking a type
  // would compare undefined with undefined and count as a subscription. Once it is there, 2
  // matches and 1 doesn't.
  const isSubscription = subscription != null && saleOrder.saleOrderTypeSelect === subscription;

  return (
    <RecordSummary
      title={
        <SaleOrderCardTitle
          title={saleOrder.saleOrderSeq}
          isIconVisible={saleOrder.orderBeingEdited}
        />
      }
      texts={[
        { iconName: 'tag-fill', title: saleOrder.externalReference },
        { iconName: 'clock-history', title: t('Sale_Version'), value: saleOrder.version },
      ]}
      badges={[
        { selection: SaleOrder?.statusSelect, value: saleOrder.statusSelect },
        { title: saleOrder.oneoffSale ? t('Sale_OneOffSale') : null, color: cautionColor },
        { title: isSubscription ? t('Sale_Subscription') : null, color: plannedColor },
        taxMode,
      ]}
    >
      <OrderStateBadges {...saleOrder} />
    </RecordSummary>
  );
}
