/*
 * Offers the one action that fits an order's status. A Finalized order, status 2, gets a button
 * that writes Confirmed, 3; a Confirmed one gets a button to its customer delivery once that is in
 * the store. Draft and Completed orders get nothing.
 */
import {
  getOwnedValue,
  SaveButton,
  useDispatch,
  useModules,
  useNavigation,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { fetchCustomerDelivery } from '../orders/customerDeliverySlice';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { updateSaleOrderStatus } from '../orders/saleOrderSlice';

/** The next step of an order: a finalized quotation is confirmed, then there is its delivery. */
export function SaleOrderBottomButton({ saleOrder }: { saleOrder: SaleOrderRecord }) {
  const { t } = useTranslator();
  const { infoColor } = useThemeColor();
  const { navigate } = useNavigation();
  const { checkModule } = useModules();
  const dispatch = useDispatch();
  const statuses = useTypes().SaleOrder?.statusSelect;
  const { id: saleOrderId, statusSelect } = saleOrder;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new state may have its delivery.
  useEffect(() => {
    // Depends on the whole order, not just its id: a confirmation leaves the id as it was, and
    // with the id alone the delivery would not be asked for again.
    dispatch(fetchCustomerDelivery({ saleOrderId }));
  }, [dispatch, saleOrder]);
  const delivery = useSelector(({ sale_customerDelivery }) =>
    getOwnedValue<{ id: number }>(sale_customerDelivery, 'customerDelivery', saleOrderId),
  );

  // This return has to stay below the hooks, since React needs the same ones to run on each
  // render.
  if (statuses === undefined) return null;
  if (statusSelect === statuses.Finalized) {
    return (
      <SaveButton
        title={t('Base_Confirm')}
        write={() =>
          updateSaleOrderStatus({
            saleOrderId,
            saleOrderVersion: saleOrder.version,
            status: statuses.Confirmed,
          })
        }
      />
    );
  }
  // The link needs three things at once: status Confirmed, a delivery found for this order's id,
  // and the app-stock module.
  if (statusSelect !== statuses.Confirmed || !delivery || !checkModule('app-stock')) return null;
  return (
    <Button
      title={t('Sale_CheckCustomerDelivery')}
      color={infoColor}
      onPress={() => navigate('CustomerDeliveryDetailScreen', { customerDeliveryId: delivery.id })}
    />
  );
}
