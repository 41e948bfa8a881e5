import {
  getNewestRecord,
  RecordScreen,
  type ScreenProps,
  useEnteredValue,
  useSelector,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import { useMoveLineEntry } from '../moveLines/useMoveLineEntry';
import { ProductCardInfo } from '../products/ProductCardInfo';
import { useProductFromId } from '../products/useProductFromId';
import { useProductOpening } from '../products/useProductOpening';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { CustomerDeliveryLineButtons } from './CustomerDeliveryLineButtons';
import { CustomerDeliveryLineQuantityCard } from './CustomerDeliveryLineQuantityCard';
import { CustomerDeliveryLineTrackingNumberSelect } from './CustomerDeliveryLineTrackingNumberSelect';
import { customerDeliveryLineReducer } from './customerDeliveryLineSlice';

export function CustomerDeliveryLineDetailScreen({
  route: { params },
}: ScreenProps<'CustomerDeliveryLineDetailScreen'>) {
  const { t } = useTranslator();
  const { openRecord: openProduct } = useProductOpening();
  const { StockMove: moveTypes } = useTypes();
  const source = useStoredRecord<StockMoveLineRecord>(
    customerDeliveryLineReducer.places.customerDeliveryLine,
    params.customerDeliveryLineId,
  );
  const { record: heldLine } = source;
  const heldDelivery = useSelector((state) => state.customerDelivery.customerDelivery);
  const delivery = getNewestRecord(params.customerDelivery, heldDelivery);
  const { record: product } = useProductFromId(heldLine?.product?.id ?? params.productId);
  const { readonly, realQty, setRealQty, trackingNumber, isTrackingNumberNeeded } =
    useMoveLineEntry(delivery, heldLine, params.trackingNumber);
  const [fromStockLocation, setFromStockLocation] = useEnteredValue<StockLocationRecord | null>(
    heldLine?.id,
    heldLine?.fromStockLocation ?? null,
  );

  return (
    <RecordScreen
      source={source}
      header={(line) => <MoveHeader move={delivery} line={line} isStockChecked />}
      fixedItems={(line) => (
        <CustomerDeliveryLineButtons
          customerDelivery={delivery}
          customerDeliveryLine={line}
          realQty={realQty}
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
            readOnly={readonly || delivery.statusSelect !== moveTypes?.statusSelect.Planned}
          />
          <ProductCardInfo
            picture={product?.picture}
            code={product?.code}
            name={product?.name ?? line.product?.name}
            trackingNumber={trackingNumber?.trackingNumberSeq}
            locker={line.locker}
            onPress={() => openProduct(product)}
          />
          <CustomerDeliveryLineTrackingNumberSelect
            product={line.product}
            customerDeliveryLine={line}
            visible={!readonly && isTrackingNumberNeeded}
          />
          <CustomerDeliveryLineQuantityCard
            customerDelivery={delivery}
            customerDeliveryLine={line}
            realQty={realQty}
            setRealQty={setRealQty}
            readonly={readonly}
          />
          <NotesCard title={t('Stock_NotesClient')} data={delivery.pickingOrderComments} />
          <NotesCard title={t('Stock_LineComment')} data={line.saleOrderLine?.pickingOrderInfo} />
        </>
      )}
    </RecordScreen>
  );
}
