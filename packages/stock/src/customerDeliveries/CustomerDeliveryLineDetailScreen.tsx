import {
  getNewestRecord,
  RecordScreen,
  useDispatch,
  usePermitted,
  useRouteRecord,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { NotesCard, useFollowingState } from '@yav/ui';
import { useCallback } from 'react';
import { MODEL } from '../models/MODEL';
import { getShownQty } from '../moveLines/getShownQty';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { StockMove } from '../moveLines/StockMove';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { ProductCardInfo } from '../products/ProductCardInfo';
import { useProductFromId } from '../products/useProductFromId';
import { useProductOpening } from '../products/useProductOpening';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { CustomerDeliveryLineButtons } from './CustomerDeliveryLineButtons';
import { CustomerDeliveryLineHeader } from './CustomerDeliveryLineHeader';
import { CustomerDeliveryLineQuantityCard } from './CustomerDeliveryLineQuantityCard';
import { CustomerDeliveryLineTrackingNumberSelect } from './CustomerDeliveryLineTrackingNumberSelect';
import { fetchCustomerDeliveryLine } from './customerDeliveryLineSlice';

type CustomerDeliveryLineDetailScreenProps = {
  route: {
    params: {
      customerDelivery: StockMoveRecord;
      customerDeliveryLineId: number;
      productId?: number;
      /** The one that the user has just checked. */
      trackingNumber?: TrackingNumberRecord;
    };
  };
};

export function CustomerDeliveryLineDetailScreen({
  route: { params },
}: CustomerDeliveryLineDetailScreenProps) {
  const { t } = useTranslator();
  const { openRecord: openProduct } = useProductOpening();
  const { StockMove: moveTypes } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.StockMoveLine });
  const { source, isReading } = useDeliveryLine(params.customerDeliveryLineId);
  const heldDelivery = useSelector((state) => state.customerDelivery.customerDelivery);
  const delivery = getNewestRecord(params.customerDelivery, heldDelivery);
  const { record: product } = useProductFromId(source.record?.product?.id ?? params.productId);

  // What the user changes; a line read anew starts it again.
  const { record: heldLine } = source;
  const [realQty, setRealQty] = useFollowingState([heldLine, delivery.statusSelect], () =>
    heldLine ? getShownQty(heldLine, delivery) : 0,
  );
  const [fromStockLocation, setFromStockLocation] = useFollowingState<StockLocationRecord | null>(
    [heldLine],
    () => heldLine?.fromStockLocation ?? null,
  );

  const getTrackingNumber = (line: StockMoveLineRecord) =>
    line.trackingNumber ?? params.trackingNumber;
  const isTrackingNumberNeeded = (line: StockMoveLineRecord) =>
    StockMove.isTrackingNumberSelectVisible(
      delivery.statusSelect,
      line.product,
      getTrackingNumber(line),
    );

  return (
    <RecordScreen
      source={source}
      isBlocked={isReading}
      header={(line) => (
        <CustomerDeliveryLineHeader customerDelivery={delivery} customerDeliveryLine={line} />
      )}
      fixedItems={(line) => (
        <CustomerDeliveryLineButtons
          customerDelivery={delivery}
          customerDeliveryLine={line}
          realQty={realQty}
          fromStockLocation={fromStockLocation}
          visible={!readonly && !isTrackingNumberNeeded(line)}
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
            trackingNumber={getTrackingNumber(line)?.trackingNumberSeq}
            locker={line.locker}
            onPress={() => openProduct(product)}
          />
          <CustomerDeliveryLineTrackingNumberSelect
            product={line.product}
            customerDeliveryLine={line}
            visible={!readonly && isTrackingNumberNeeded(line)}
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

function useDeliveryLine(id: number) {
  const dispatch = useDispatch();
  const { customerDeliveryLine, loadingCustomerDeliveryLine } = useSelector(
    (state) => state.customerDeliveryLine,
  );
  const fetchLine = useCallback(
    (customerDeliveryLineId: number) =>
      dispatch(fetchCustomerDeliveryLine({ customerDeliveryLineId })),
    [dispatch],
  );
  const source = useRouteRecord<StockMoveLineRecord>(id, customerDeliveryLine, fetchLine);
  return { source, isReading: loadingCustomerDeliveryLine as boolean };
}
