/*
 * Shows one line of a supplier arrival and lets the user enter what was received. `useMoveLine`
 * supplies the arrival, the line, the real quantity and the destination location, while conformity
 * and origin are held here. Those values go down to the input cards, come back through their
 * setters, and reach `SupplierArrivalLineButtons` as they stand now, not as they were loaded. A
 * picked tracking number takes another path: it is dispatched at once, with the id and version of
 * the line.
 */
import { RecordScreen, type ScreenProps, useDispatch, useEnteredValue, useTypes } from '@yav/core';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useMoveLine } from '../moveLines/useMoveLine';
import { LineProductCard } from '../products/LineProductCard';
import { updateStockMoveLineTrackingNumber } from '../trackingNumbers/trackingNumberSlice';
import { ConformityPicker } from './ConformityPicker';
import { SupplierArrivalLineButtons } from './SupplierArrivalLineButtons';
import { SupplierArrivalLineQuantityCard } from './SupplierArrivalLineQuantityCard';
import { SupplierArrivalOriginInput } from './SupplierArrivalOriginInput';
import { SupplierArrivalTrackingNumberSelect } from './SupplierArrivalTrackingNumberSelect';
import { SupplierProductInfo } from './SupplierProductInfo';
import { supplierArrivalKind } from './supplierArrivalKind';
import { useSupplierCatalog } from './useSupplierCatalog';

export function SupplierArrivalLineDetailScreen({
  route: { params },
}: ScreenProps<'SupplierArrivalLineDetailScreen'>) {
  // Serves the tracking number pick below. A cleared choice arrives as null and is stopped by
  // `picked &&`, so clearing the search bar writes nothing to the line.
  const dispatch = useDispatch();
  // Without a `StockMove` entry both selections are undefined, which is why they are read with
  // optional chaining further down.
  const { statusSelect, conformitySelect } = useTypes().StockMove ?? {};
  // `heldLine` can be missing while this component already runs, so the hooks read it with `?.`.
  // The render callbacks use the `line` that `RecordScreen` hands them instead.
  const {
    source,
    move: arrival,
    line: heldLine,
    product,
    readonly,
    areLocationsReadonly,
    toStockLocation,
    setToStockLocation,
    isTrackingNumberNeeded,
    realQty,
    setRealQty,
  } = useMoveLine(supplierArrivalKind, params);
  // Keyed by the id of the line and starting from its stored conformity. Because of `??`, a stored
  // 0 would be kept; only null or undefined gives way to `None`.
  const [conformity, setConformity] = useEnteredValue(
    heldLine?.id,
    heldLine?.conformitySelect ?? conformitySelect?.None,
  );
  const trackingNumber = heldLine?.trackingNumber;
  // Keyed by the tracking number and not by the line, since the origin belongs to the number:
  // another number on the same line brings its own origin.
  const [origin, setOrigin] = useEnteredValue(trackingNumber?.id, trackingNumber?.origin);
  useSupplierCatalog(arrival, heldLine?.product?.id);
  // A realized arrival locks the origin and the conformity here. The quantity and the location
  // follow the flags that `useMoveLine` returns.
  const isRealized = arrival.statusSelect === statusSelect?.Realized;

  return (
    <RecordScreen
      source={source}
      header={(line) => <MoveHeader move={arrival} line={line} />}
      fixedItems={(line) => (
        <SupplierArrivalLineButtons
          supplierArrival={arrival}
          supplierArrivalLine={line}
          realQty={realQty}
          conformity={conformity}
          toStockLocation={toStockLocation}
          trackingNumber={trackingNumber}
          origin={origin}
        />
      )}
    >
      {(line) => (
        <>
          <LineProductCard
            product={product}
            name={line.product?.name}
            trackingNumber={trackingNumber}
          />
          {trackingNumber && (
            <SupplierArrivalOriginInput
              trackingNumber={trackingNumber}
              origin={origin}
              setOrigin={setOrigin}
              readonly={isRealized}
            />
          )}
          {isTrackingNumberNeeded && line.product && (
            <SupplierArrivalTrackingNumberSelect
              supplierArrival={arrival}
              supplierArrivalLine={line}
              product={line.product}
              handleTrackingNumberSelection={(picked) =>
                picked &&
                dispatch(
                  updateStockMoveLineTrackingNumber({
                    trackingNumber: picked,
                    stockMoveLineId: line.id,
                    stockMoveLineVersion: line.version,
                  }),
                )
              }
            />
          )}
          <SupplierProductInfo />
          <SupplierArrivalLineQuantityCard
            supplierArrival={arrival}
            supplierArrivalLine={line}
            realQty={realQty}
            setRealQty={setRealQty}
            readonly={readonly}
          />
          <LineLocationSearchBar
            placeholderKey="Stock_ToStockLocation"
            defaultValue={toStockLocation}
            onChange={setToStockLocation}
            scanKey="to-stock-location_supplier-arrival-line-update"
            isFocus={!isTrackingNumberNeeded}
            defaultStockLocation={arrival.toStockLocation}
            readOnly={areLocationsReadonly}
            isScrollViewContainer
          />
          <ConformityPicker
            defaultValue={conformity}
            onChange={setConformity}
            readonly={readonly || isRealized}
          />
        </>
      )}
    </RecordScreen>
  );
}
