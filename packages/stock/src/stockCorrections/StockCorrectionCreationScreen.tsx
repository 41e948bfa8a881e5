/*
 * Takes the entry of a new stock correction through its steps: the location, then the product or
 * tracking number, then quantity, reason and comments. `useNewCorrection` holds the values and
 * works out the current step; the fields show what it holds and report changes back to it. The
 * buttons come with the last step, so nothing can be written before it.
 */
import { EntryScreen, type ScreenProps, useTypes } from '@yav/core';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { ProductTrackingNumberSearchBar } from '../trackingNumbers/ProductTrackingNumberSearchBar';
import { isTrackingNumberMissing } from '../utils/isTrackingNumberMissing';
import { StockCorrectionButtons } from './StockCorrectionButtons';
import { StockCorrectionHtmlInput } from './StockCorrectionHtmlInput';
import { StockCorrectionProductCardInfo } from './StockCorrectionProductCardInfo';
import { StockCorrectionQuantityCard } from './StockCorrectionQuantityCard';
import { StockCorrectionReasonPicker } from './StockCorrectionReasonPicker';
import { StockCorrectionTrackingNumberSelect } from './StockCorrectionTrackingNumberSelect';
import { STEP, useNewCorrection } from './useNewCorrection';

/**
 * The screen can be opened with nothing given, hence the optional reads of `params` where the key
 * is made.
 */
type Given = ScreenProps<'StockCorrectionCreationScreen'>['route']['params'];

/**
 * Apart from the screen so that a key can reset it. The key joins the ids of location, product and
 * tracking number: location 3 and product 7 give '3/7/'. Another key mounts the form anew and
 * drops what was entered, the same ids keep it.
 */
function NewCorrection({ given }: { given: Given }) {
  // A new correction has no status of its own yet. The quantity card is editable only as a draft,
  // so it is given this one.
  const { Draft } = useTypes().StockCorrection?.statusSelect ?? {};
  const correction = useNewCorrection(given);
  // `realQty` can be null while the quantity isn't known; the buttons are shown then, but
  // disabled.
  const { stockLocation, trackingNumber, step, reason, realQty, comments } = correction;
  const product = correction.product ?? undefined;
  // Steps are compared by order: `>=` keeps the product field in place on later steps, while `===`
  // gives the focus to the field whose turn it is.
  const isComplete = step === STEP.validation;

  return (
    <EntryScreen
      buttons={
        isComplete && (
          <StockCorrectionButtons
            product={product}
            trackingNumber={trackingNumber}
            stockLocation={stockLocation}
            reason={reason}
            realQty={realQty}
            comments={comments}
          />
        )
      }
    >
      <StockLocationSearchBar
        defaultValue={stockLocation}
        onChange={correction.changeStockLocation}
        scanKey="original-stock-location_internal-move-select-from"
        isFocus={step === STEP.stockLocation}
        isScrollViewContainer={!stockLocation}
      />
      {step >= STEP.product_trackingNumber && (
        <ProductTrackingNumberSearchBar
          // Another location's is empty from its start: emptied by hand, it takes the reason along.
          key={stockLocation?.id}
          defaultValue={trackingNumber ?? product}
          onChange={correction.changeSubject}
          scanKey="product-tracking-number_internal-move-select-item"
          isFocus={step === STEP.product_trackingNumber}
          isScrollViewContainer={!product}
        />
      )}
      {isComplete && (
        <>
          <StockCorrectionProductCardInfo stockProduct={product} trackingNumber={trackingNumber} />
          <StockCorrectionTrackingNumberSelect
            product={product}
            visible={isTrackingNumberMissing(product, trackingNumber)}
            handleTrackingSelect={correction.addTrackingNumber}
          />
          <StockCorrectionQuantityCard
            stockProduct={product}
            status={Draft}
            databaseQty={correction.databaseQty}
            realQty={realQty}
            setRealQty={correction.setRealQty}
          />
          <StockCorrectionReasonPicker
            status={Draft}
            reason={reason}
            setReason={correction.setReason}
            isScrollViewContainer
          />
          <StockCorrectionHtmlInput comments={comments} setComments={correction.setComments} />
        </>
      )}
    </EntryScreen>
  );
}

/** Opened for another product or location, it starts anew. */
export const StockCorrectionCreationScreen = ({
  route: { params },
}: ScreenProps<'StockCorrectionCreationScreen'>) => (
  <NewCorrection
    key={[params?.stockLocation, params?.product, params?.trackingNumber]
      .map((record) => record?.id)
      .join('/')}
    given={params}
  />
);
