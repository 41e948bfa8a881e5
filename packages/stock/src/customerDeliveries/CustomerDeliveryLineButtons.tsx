import { SaveButton, useTranslator, useTypes } from '@yav/core';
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
  const { StockMove } = useTypes();
  if (!visible || customerDelivery.statusSelect === StockMove?.statusSelect.Realized) return null;

  return (
    <SaveButton
      title={t('Base_Validate')}
      write={() =>
        updateCustomerDeliveryLine({
          stockMoveLineId: customerDeliveryLine.id,
          version: customerDeliveryLine.version,
          realQty,
          fromStockLocationId: fromStockLocation?.id,
        })
      }
      leave={(navigation) =>
        navigation.navigate('CustomerDeliveryDetailScreen', {
          customerDeliveryId: customerDelivery.id,
        })
      }
    />
  );
}
