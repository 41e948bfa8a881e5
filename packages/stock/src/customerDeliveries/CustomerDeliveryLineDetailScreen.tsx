/*
 * Shows one delivery line and lets the user correct its source location, give it a tracking number
 * and enter the picked quantity. useMoveLine reads the line and holds the edited values;
 * RecordScreen hands the line it has read to the header, the fixed button and the body. The
 * location bar and the quantity card write into the hook's state, and the button sends that state
 * to the server. While a tracking number is still needed, the select for it is shown and the
 * button is hidden.
 */
import { RecordScreen, type ScreenProps, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useMoveLine } from '../moveLines/useMoveLine';
import { LineProductCard } from '../products/LineProductCard';
import { CustomerDeliveryLineButtons } from './CustomerDeliveryLineButtons';
import { CustomerDeliveryLineQuantityCard } from './CustomerDeliveryLineQuantityCard';
import { CustomerDeliveryLineTrackingNumberSelect } from './CustomerDeliveryLineTrackingNumberSelect';
import { customerDeliveryKind } from './customerDeliveryKind';

export function CustomerDeliveryLineDetailScreen({
  route: { params },
}: ScreenProps<'CustomerDeliveryLineDetailScreen'>) {
  const { t } = useTranslator();
  // The edited location and quantity live in this one hook because the button and the fields are
  // drawn by separate render functions and must see the same values. The route params go in whole,
  // so a product id or tracking number passed by the check screens reaches the hook too.
  const {
    source,
    move: delivery,
    product,
    readonly,
    areLocationsReadonly,
    fromStockLocation,
    setFromStockLocation,
    isTrackingNumberNeeded,
    realQty,
    setRealQty,
  } = useMoveLine(customerDeliveryKind, params);

  // The location has its own read-only flag, apart from the one that locks the quantity and hides
  // the button. The tracking number select takes the product of the line itself, while the product
  // card takes the hook's product and uses the line only for the name.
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
            readOnly={areLocationsReadonly}
          />
          <LineProductCard
            product={product}
            name={line.product?.name}
            trackingNumber={line.trackingNumber}
            locker={line.locker}
          />
          <CustomerDeliveryLineTrackingNumberSelect
            product={line.product}
            customerDeliveryLine={line}
            visible={isTrackingNumberNeeded}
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
