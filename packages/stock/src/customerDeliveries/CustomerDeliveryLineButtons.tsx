import { useDispatch, useSaveAndLeave, useTranslator, useTypes } from '@yav/core';
import { Button } from '@yav/ui';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { updateCustomerDeliveryLine } from './customerDeliveryLineSlice';

type CustomerDeliveryLineButtonsProps = {
  customerDelivery: StockMoveRecord;
  customerDeliveryLine: StockMoveLineRecord;
  realQty: number;
  fromStockLocation?: { id: number } | null;
  visible?: boolean;
};

export function CustomerDeliveryLineButtons({
  customerDelivery,
  customerDeliveryLine,
  realQty,
  fromStockLocation,
  visible = true,
}: CustomerDeliveryLineButtonsProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { StockMove } = useTypes();
  const { save, isSaving } = useSaveAndLeave(
    () =>
      dispatch(
        updateCustomerDeliveryLine({
          stockMoveLineId: customerDeliveryLine.id,
          version: customerDeliveryLine.version,
          realQty,
          fromStockLocationId: fromStockLocation?.id,
        }),
      ),
    (navigation) =>
      navigation.navigate('CustomerDeliveryDetailScreen', {
        customerDeliveryId: customerDelivery.id,
      }),
  );

  if (!visible || customerDelivery.statusSelect === StockMove?.statusSelect.Realized) return null;
  return <Button title={t('Base_Validate')} disabled={isSaving} onPress={save} />;
}
