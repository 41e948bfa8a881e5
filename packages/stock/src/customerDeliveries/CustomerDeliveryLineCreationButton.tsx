import { useDispatch, useSaveAndLeave, useTranslator } from '@yav/core';
import { Button } from '@yav/ui';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import { addNewCustomerDeliveryLine } from './customerDeliverySlice';

type CustomerDeliveryLineCreationButtonProps = {
  customerDelivery: StockMoveRecord;
  product?: StockProductRecord;
  realQty: number;
  trackingNumber?: { id: number } | null;
  fromStockLocation?: { id: number } | null;
  visible?: boolean;
};

export function CustomerDeliveryLineCreationButton({
  customerDelivery,
  product,
  realQty,
  trackingNumber,
  fromStockLocation,
  visible = true,
}: CustomerDeliveryLineCreationButtonProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { save, isSaving } = useSaveAndLeave(
    () =>
      dispatch(
        addNewCustomerDeliveryLine({
          stockMoveId: customerDelivery.id,
          version: customerDelivery.version,
          fromStockLocationId: fromStockLocation?.id,
          productId: product?.id,
          unitId: product?.unit?.id,
          trackingNumberId: trackingNumber?.id ?? null,
          expectedQty: 0,
          realQty,
        }),
      ),
    (navigation) =>
      navigation.navigate('CustomerDeliveryDetailScreen', {
        customerDeliveryId: customerDelivery.id,
      }),
  );

  if (!visible) return null;
  return <Button title={t('Base_Add')} disabled={isSaving} onPress={save} />;
}
