/*
 * Shows one manufacturing order, found by the id in the route. `useOpenOrder` supplies the source,
 * and `RecordScreen` hands the order to the band on top, the status buttons and the content. The
 * content stacks the cards and decides where most of them lead: the blocks for linked orders and
 * products get callbacks, while the operations block navigates by itself.
 */
import { RecordScreen, type ScreenProps, useNavigation } from '@yav/core';
import { LineProductCard } from '@yav/stock';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import { useOpenOrder } from '../orders/useOpenOrder';
import { ManufacturingOrderButtons } from './ManufacturingOrderButtons';
import { ManufacturingOrderDatesCard } from './ManufacturingOrderDatesCard';
import { ManufacturingOrderHalfLabelCardList } from './ManufacturingOrderHalfLabelCardList';
import { ManufacturingOrderNotesCardList } from './ManufacturingOrderNotesCardList';
import { ManufacturingOrderProductionOrderSetView } from './ManufacturingOrderProductionOrderSetView';
import { ManufacturingOrderSaleOrderSetView } from './ManufacturingOrderSaleOrderSetView';
import { OrderOperations } from './OrderOperations';

function OrderContent({ order }: { order: ManufOrderRecord }) {
  const { navigate } = useNavigation();
  // The product can be null, in which case its card is left out.
  const { product } = order;
  // The list screens get the whole order, not just its id. The sale order list, for one, reads its
  // rows straight from it.
  const params = { manufOrder: order };
  return (
    <>
      <ManufacturingOrderDatesCard order={order} />
      {product && <LineProductCard product={product} />}
      <ManufacturingOrderSaleOrderSetView
        order={order}
        onPressSaleOrder={() => navigate('ManufacturingOrderListSaleOrderScreen', params)}
      />
      <ManufacturingOrderProductionOrderSetView
        order={order}
        onPressViewProduction={() =>
          navigate('ManufacturingOrderListProductionOrderScreen', params)
        }
      />
      <ManufacturingOrderHalfLabelCardList
        onPressConsumedProduct={() => navigate('ConsumedProductListScreen', params)}
        onPressProducedProduct={() => navigate('ProducedProductListScreen', params)}
      />
      <OrderOperations order={order} />
      <ManufacturingOrderNotesCardList manufOrder={order} />
    </>
  );
}

/**
 * `useOpenOrder` is a hook called while the props are built, so it has to stay outside any
 * condition or callback.
 */
export const ManufacturingOrderDetailsScreen = ({
  route: { params },
}: ScreenProps<'ManufacturingOrderDetailsScreen'>) => (
  <RecordScreen
    source={useOpenOrder(params.manufacturingOrderId)}
    header={(order) => <OrderBand order={order} />}
    fixedItems={(order) => <ManufacturingOrderButtons order={order} />}
  >
    {(order) => <OrderContent order={order} />}
  </RecordScreen>
);
