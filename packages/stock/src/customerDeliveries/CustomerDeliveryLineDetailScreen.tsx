import { RecordScreen, type ScreenProps, useEnteredValue, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { StockMove } from '../moveLines/StockMove';
import { useMoveLine } from '../moveLines/useMoveLine';
import { ProductCardInfo } from '../products/ProductCardInfo';
import { useProductOpening } from '../products/useProductOpening';
import { CustomerDeliveryLineButtons } from './CustomerDeliveryLineButtons';
import { CustomerDeliveryLineQuantityCard } from './CustomerDeliveryLineQuantityCard';
import { CustomerDeliveryLineTrackingNumberSelect } from './CustomerDeliveryLineTrackingNumberSelect';
import { customerDeliveryKind } from './customerDeliveryKind';

export function CustomerDeliveryLineDetailScreen({
  route: { params },
}: ScreenProps<'CustomerDeliveryLineDetailScreen'>) {
  const { t } = useTranslator();
  const { openRecord: openProduct } = useProductOpening();
  const {
    source,
    move: delivery,
    line: heldLine,
    product,
    readonly,
    areLocationsReadonly,
    ...quantity
  } = useMoveLine(customerDeliveryKind, params);
  const [fromStockLocation, setFromStockLocation] = useEnteredValue(
    heldLine?.id,
    heldLine?.fromStockLocation ?? null,
  );
  const isTrackingNumberNeeded = StockMove.isTrackingNumberSelectVisible(
    delivery.statusSelect,
    heldLine?.product,
    heldLine?.trackingNumber,
  );

  return (
    <RecordScreen
      source={source}
      header={(line) => <MoveHeader move={delivery} line={line} isStockChecked />}
      fixedItems={(line) => (
        <CustomerDeliveryLineButtons
          customerDelivery={delivery}
          customerDeliveryLine={line}
          realQty={quantity.realQty}
          fromStockLocation={fromStockLocation}
          visible={!readonly && !isTrackingNumberNeeded}
        />
      )}
    >
      {(line) => (
        <>
          <LineLocationSearchBar
            placeholderKey="Stock_FromStockLocation"
            defaultValue={fromStockLocation}
            onChange={setFromStockLocation}
            scanKey="from-stock-location_customer-delivery-line-update"
            isFocus
            defaultStockLocation={delivery.fromStockLocation}
            readOnly={areLocationsReadonly}
          />
          <ProductCardInfo
            picture={product?.picture}
            code={product?.code}
            name={product?.name ?? line.product?.name}
            trackingNumber={line.trackingNumber?.trackingNumberSeq}
            locker={line.locker}
            onPress={() => openProduct(product)}
          />
          <CustomerDeliveryLineTrackingNumberSelect
            product={line.product}
            customerDeliveryLine={line}
            visible={!readonly && isTrackingNumberNeeded}
          />
          <CustomerDeliveryLineQuantityCard
            {...quantity}
            customerDelivery={delivery}
            customerDeliveryLine={line}
            readonly={readonly}
          />
          <NotesCard title={t('Stock_NotesClient')} data={delivery.pickingOrderComments} />
          <NotesCard title={t('Stock_LineComment')} data={line.saleOrderLine?.pickingOrderInfo} />
        </>
      )}
    </RecordScreen>
  );
}
