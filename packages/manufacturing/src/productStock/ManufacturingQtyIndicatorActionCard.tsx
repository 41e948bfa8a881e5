/*
 * Puts two buttons around the display card of one stock move line: one leads to the work that the
 * line belongs to, the other to its stock move. The related records are all optional, so both
 * handlers look for their target first, and a press without one does nothing.
 */
import { useNavigation, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import { ManufacturingQtyIndicatorCard } from './ManufacturingQtyIndicatorCard';
import type { ManufacturingQtyRecord } from './productIndicatorSlice';

/** What makes up a figure of a product's stock, with the ways to the work and to the move. */
export function ManufacturingQtyIndicatorActionCard({
  producedManufOrder,
  consumedManufOrder,
  consumedOperationOrder,
  stockMove,
  realQty,
  unit,
  trackingNumber,
}: Omit<ManufacturingQtyRecord, 'id'>) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  // The producing order goes before the consuming one. Its reference is also the card's first
  // title, which stays empty for a line that has only an operation order.
  const order = producedManufOrder ?? consumedManufOrder;
  const operationOrderId = consumedOperationOrder?.id;
  const openWork = () => {
    // An operation order wins over a manufacturing order. The button's helper text tests the same
    // id, so change both together.
    if (operationOrderId != null) navigate('OperationOrderDetailsScreen', { operationOrderId });
    else if (order) navigate('ManufacturingOrderDetailsScreen', { manufacturingOrderId: order.id });
  };
  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'gear-fill',
          helper: t(
            operationOrderId == null ? 'Manufacturing_NavigateToMO' : 'Manufacturing_NavigateToOO',
          ),
          onPress: openWork,
        },
        {
          iconName: 'boxes',
          helper: t('Manufacturing_NavigateToIM'),
          onPress: () =>
            stockMove &&
            navigate('InternalMoveDetailsGeneralScreen', { internalMoveId: stockMove.id }),
        },
      ]}
    >
      <ManufacturingQtyIndicatorCard
        refMO={order?.manufOrderSeq}
        refIM={stockMove?.stockMoveSeq}
        date={stockMove?.realDate}
        realQty={realQty}
        unitName={unit?.name}
        trackingNumber={trackingNumber?.trackingNumberSeq}
        statusSelect={stockMove?.statusSelect}
      />
    </ActionCard>
  );
}
