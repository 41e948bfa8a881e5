/*
 * Shows a line of an internal move and lets the user change its locations, quantity and unit.
 * useMoveLine loads the line and holds most of what is entered, while the unit is held here. The
 * inputs write to that state, and the save button in the fixed items sends it. While a tracking
 * number is still needed, its selection is shown and the save button is hidden.
 */
import { RecordScreen, type ScreenProps, useEnteredValue, useSelector, useTypes } from '@yav/core';
import { LineLocationSearchBar } from '../moveLines/LineLocationSearchBar';
import { MoveHeader } from '../moveLines/MoveHeader';
import { useMoveLine } from '../moveLines/useMoveLine';
import { useProductIndicators } from '../productStock/useProductIndicators';
import { LineProductCard } from '../products/LineProductCard';
import { InternalMoveLineButtons } from './InternalMoveLineButtons';
import { InternalMoveLineNotes } from './InternalMoveLineNotes';
import { InternalMoveLinePicker } from './InternalMoveLinePicker';
import { InternalMoveLineQuantityCard } from './InternalMoveLineQuantityCard';
import { InternalMoveLineTrackingNumberSelect } from './InternalMoveLineTrackingNumberSelect';
import { internalMoveKind } from './internalMoveKind';

export function InternalMoveLineDetailsScreen({
  route: { params },
}: ScreenProps<'InternalMoveLineDetailsScreen'>) {
  const statusSelect = useTypes().StockMove?.statusSelect;
  // The whole route params go to the hook, which gives back the move as well as the line. readonly
  // covers quantity, unit and saving; the two locations have a flag of their own,
  // areLocationsReadonly.
  const {
    source,
    move,
    line: heldLine,
    product,
    readonly,
    areLocationsReadonly,
    fromStockLocation,
    setFromStockLocation,
    toStockLocation,
    setToStockLocation,
    isTrackingNumberNeeded,
    realQty,
    setRealQty,
  } = useMoveLine(internalMoveKind, params);
  // Hooks can't wait for the functions below that receive the loaded line, so the unit starts from
  // heldLine, which may still be absent. The line's id goes along with it, and a line without a
  // unit starts at null.
  const [unit, setUnit] = useEnteredValue<{ id: number | null; name?: string } | null>(
    heldLine?.id,
    heldLine?.unit ?? null,
  );
  // The stock is asked for the active company and the origin of the move. product may be absent at
  // first, and then its id and version are passed as undefined.
  const { indicators } = useProductIndicators({
    productId: product?.id,
    version: product?.version,
    companyId: useSelector(({ user }) => user.user.activeCompany?.id),
    stockLocationId: move.fromStockLocation?.id,
  });
  // The status is that of the move, not of the line. Quantity card, unit picker and notes each
  // decide by it what may still be changed, on top of the readonly they are given.
  const status = move.statusSelect;

  // What the quantity card shows as available depends on the status: for a realized move it is the
  // line's realQty, otherwise the stock from the indicators. With realQty 5 and 12 in stock, a
  // realized line shows 5 and a planned one 12. The notes are those of the move and are passed as
  // readonly, so they can't be written from here whatever the status.
  return (
    <RecordScreen
      source={source}
      header={(line) => <MoveHeader move={move} line={line} isStockChecked />}
      fixedItems={(line) => (
        <InternalMoveLineButtons
          internalMove={move}
          internalMoveLine={line}
          movedQty={realQty}
          unit={unit}
          fromStockLocation={fromStockLocation}
          toStockLocation={toStockLocation}
          visible={!readonly && !isTrackingNumberNeeded}
        />
      )}
    >
      {(line) => (
        <>
          <LineLocationSearchBar
            showTitle
            titleKey="Stock_OriginalStockLocation"
            placeholderKey="Stock_OriginalStockLocation"
            defaultValue={fromStockLocation}
            onChange={setFromStockLocation}
            scanKey="from-stock-location_internal-move-line-update"
            defaultStockLocation={move.fromStockLocation}
            readOnly={areLocationsReadonly}
          />
          <LineProductCard
            product={product}
            name={line.product?.name}
            trackingNumber={line.trackingNumber}
          />
          <InternalMoveLineTrackingNumberSelect
            product={line.product}
            internalMoveLine={line}
            visible={isTrackingNumberNeeded}
          />
          <InternalMoveLineQuantityCard
            status={status}
            movedQty={realQty}
            setMovedQty={setRealQty}
            plannedQty={
              status === statusSelect?.Realized ? line.realQty : indicators?.availableStock
            }
            stockProduct={product}
            originalStockLocation={move.fromStockLocation}
            trackingNumber={line.trackingNumber}
            readonly={readonly}
          />
          <InternalMoveLinePicker
            unit={unit}
            setUnit={setUnit}
            status={status}
            isScrollViewContainer
            readonly={readonly}
          />
          <LineLocationSearchBar
            showTitle
            titleKey="Stock_DestinationStockLocation"
            placeholderKey="Stock_DestinationStockLocation"
            defaultValue={toStockLocation}
            onChange={setToStockLocation}
            scanKey="to-stock-location_internal-move-line-update"
            secondFilter
            defaultStockLocation={move.toStockLocation}
            readOnly={areLocationsReadonly}
            isScrollViewContainer
          />
          <InternalMoveLineNotes status={status} notes={move.note} readonly />
        </>
      )}
    </RecordScreen>
  );
}
