import { SaveButton, useTranslator } from '@yav/core';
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
  if (!visible) return null;

  return (
    <SaveButton
      title={t('Base_Add')}
      write={() =>
        addNewCustomerDeliveryLine({
          stockMoveId: customerDelivery.id,
          version: customerDelivery.version,
          fromStockLocationId: fromStockLocation?.id,
          productId: product?.id,
          unitId: product?.unit?.id,
          trackingNumberId: trackingNumber?.id ?? null,
          expectedQty: 0,
          realQty,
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
