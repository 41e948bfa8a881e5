/*
 * Lets the user compose an internal move on one screen: origin, lines, quantity of the current
 * pick, destination. The state lives in useMoveComposition, and its step decides which sections
 * are on view. Search bars, list and quantity card report back through the functions of that same
 * object, which then draws the screen anew. The buttons get the whole object and start over once
 * the move is realized.
 */
import { EntryScreen, useQuantityFormat, useTranslator } from '@yav/core';
import { ViewAllEditList } from '@yav/ui';
import { AvailableProductsSearchBar } from '../stockLocations/AvailableProductsSearchBar';
import type { StockLocationLineRecord } from '../stockLocations/StockLocationRecord';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { InternalMoveCreation } from './InternalMoveCreation';
import { InternalMoveCreationButtons } from './InternalMoveCreationButtons';
import type { InternalMoveCreationLine } from './InternalMoveCreationLine';
import { InternalMoveCreationQuantityCard } from './InternalMoveCreationQuantityCard';
import { useMoveComposition } from './useMoveComposition';

/**
 * Sections are shown by comparing steps with >= as well as ===, so the order of these numbers
 * counts: a step below addLine hides the list of lines, and one below toStockLocation hides the
 * destination.
 */
const { step: STEP } = InternalMoveCreation;

/** From where, what, and to where: nothing is sent before the last press. */
export function InternalMoveCreationScreen() {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  // The one state that the sections share. It is also spread into the buttons, so whatever the
  // hook returns reaches them as a prop, and renaming a key there changes their props too.
  const move = useMoveComposition();
  const { step, fromStockLocation, toStockLocation, lines, pick } = move;

  // Flattens a line to the texts that the list shows. The product and tracking number records are
  // lost in this, which is why the list's answers are read by id alone: setLines hands on the ids
  // that were kept, and an edit looks up the full line in lines again.
  const toListLine = ({
    id,
    product,
    trackingNumber,
    unit,
    realQty,
  }: InternalMoveCreationLine) => ({
    id,
    name: product?.name ?? '',
    nameDetails: trackingNumber?.trackingNumberSeq,
    qty: formatQuantity(realQty),
    unitName: unit?.name,
  });

  // An edited line is picked together with its realQty, by which isEdited tells it from stock that
  // was just found. Cancelling picks null, and without a pick the quantity card isn't drawn even
  // at validateLine. A quantity above 0 counts as filled before any line has been added.
  return (
    <EntryScreen
      isFilled={lines.length > 0 || move.movedQty > 0}
      buttons={<InternalMoveCreationButtons {...move} onRealized={move.startAgain} />}
    >
      <StockLocationSearchBar
        showTitle
        titleKey="Stock_OriginalStockLocation"
        placeholderKey="Stock_OriginalStockLocation"
        defaultValue={fromStockLocation}
        onChange={move.setFromStockLocation}
        scanKey="from-stock-location_internal-move-creation"
        isFocus={step === STEP.fromStockLocation}
        isScrollViewContainer
      />
      {step >= STEP.addLine && (
        <ViewAllEditList
          title={t('Stock_Products')}
          lines={lines.map(toListLine)}
          currentLineId={move.isEditionMode ? pick?.id : null}
          setLines={(kept) => move.keepLines(kept.map(({ id }) => id))}
          handleEditLine={({ id }) => move.pickStock(lines.find((line) => line.id === id) ?? null)}
          translator={t}
        />
      )}
      {step === STEP.addLine && (
        <AvailableProductsSearchBar
          // Another location's takes the scanner back from the field of the location.
          key={fromStockLocation?.id}
          defaultValue={pick as StockLocationLineRecord | null}
          onChange={move.pickStock}
          stockLocationId={fromStockLocation?.id}
          scanKey="product-tracking-number_internal-move-creation"
          isFocus
          isScrollViewContainer
        />
      )}
      {step === STEP.validateLine && pick && (
        <InternalMoveCreationQuantityCard
          movedQty={move.movedQty}
          setMovedQty={move.setMovedQty}
          cancelMove={() => move.pickStock(null)}
          productName={pick.product?.name}
          trackingNumber={pick.trackingNumber?.trackingNumberSeq}
          availableQty={pick.currentQty}
          productUnit={pick.product?.unit?.name}
        />
      )}
      {step >= STEP.toStockLocation && (
        <StockLocationSearchBar
          showTitle
          titleKey="Stock_DestinationStockLocation"
          placeholderKey="Stock_DestinationStockLocation"
          defaultValue={toStockLocation}
          onChange={move.setToStockLocation}
          scanKey="to-stock-location_internal-move-creation"
          isFocus={step === STEP.toStockLocation}
          secondFilter
          isScrollViewContainer
        />
      )}
    </EntryScreen>
  );
}
