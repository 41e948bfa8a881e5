/*
 * Shows one stock correction and lets its quantity, reason and comments be changed as far as
 * status and permission allow. The record comes from the store by its id, and the product and the
 * recorded quantity are looked up from it. What the user enters is kept beside the record and
 * reaches the server only through the buttons. The first change marks the correction as touched,
 * which brings up the save button and makes quantity and reason part of the update.
 */
import {
  RecordScreen,
  type ScreenProps,
  useEnteredValue,
  usePermitted,
  useStoredRecord,
  useTypes,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { useProductFromId } from '../products/useProductFromId';
import { isTrackingNumberMissing } from '../utils/isTrackingNumberMissing';
import { StockCorrectionButtons } from './StockCorrectionButtons';
import { StockCorrectionHeader } from './StockCorrectionHeader';
import { StockCorrectionHtmlInput } from './StockCorrectionHtmlInput';
import { StockCorrectionProductCardInfo } from './StockCorrectionProductCardInfo';
import { StockCorrectionQuantityCard } from './StockCorrectionQuantityCard';
import { StockCorrectionReasonPicker } from './StockCorrectionReasonPicker';
import { NO_REASON, type StockCorrectionRecord } from './StockCorrectionRecord';
import { StockCorrectionTrackingNumberSelect } from './StockCorrectionTrackingNumberSelect';
import { stockCorrectionReducer } from './stockCorrectionSlice';
import { useRecordedQuantity } from './useRecordedQuantity';

export function StockCorrectionDetailsScreen({
  route,
}: ScreenProps<'StockCorrectionDetailsScreen'>) {
  const source = useStoredRecord<StockCorrectionRecord>(
    stockCorrectionReducer.places.stockCorrection,
    route.params.stockCorrectionId,
  );
  // Undefined until the record is there. The hooks below can't wait for it, since they must run on
  // every render, so each of them copes with a missing record.
  const { record: held } = source;
  const { Validated } = useTypes().StockCorrection?.statusSelect ?? {};
  const { readonly } = usePermitted({ modelName: MODEL.StockCorrection });
  const { record: product } = useProductFromId(held?.product?.id);
  const recordedQty = useRecordedQuantity(held ?? {});

  // The entered values are tied to the id of the held record, so that one correction's entries
  // aren't taken for another's. They start from the record itself: a `realQty` of '3.00' becomes
  // 3, a missing one 0.
  const [isUntouched, setIsUntouched] = useEnteredValue(held?.id, true);
  const [realQty, setRealQty] = useEnteredValue(held?.id, Number(held?.realQty ?? 0));
  const [reason, setReason] = useEnteredValue(held?.id, held?.stockCorrectionReason ?? NO_REASON);
  const [comments, setComments] = useEnteredValue(held?.id, held?.comments);
  // Wraps a setter so that its change also counts as a touch. A field given the bare setter would
  // leave `isUntouched` true, and the update would send null for quantity and reason. The comma in
  // `<Value,>` keeps TSX from reading it as a tag.
  const changeBy =
    <Value,>(change: (value: Value) => void) =>
    (value: Value) => {
      change(value);
      setIsUntouched(false);
    };

  return (
    <RecordScreen
      source={source}
      header={({ stockLocation, statusSelect }) => (
        <StockCorrectionHeader stockLocation={stockLocation} status={statusSelect} />
      )}
      fixedItems={(correction) => (
        <StockCorrectionButtons
          stockCorrection={correction}
          saveStatus={isUntouched}
          realQty={realQty}
          reason={reason}
          comments={comments}
        />
      )}
    >
      {(correction) => {
        const { statusSelect: status, trackingNumber } = correction;
        // Once validated, a correction shows the quantity kept in its own record, whatever the
        // stock is now. Before that it shows the one just read, which is undefined while the read
        // is under way.
        const databaseQty = status === Validated ? correction.baseQty : recordedQty;
        // Each field draws its own conclusion from these two: the quantity is open only in a
        // draft, reason and comments until validation.
        const field = { status, readonly };
        return (
          <>
            <StockCorrectionProductCardInfo
              stockProduct={product}
              trackingNumber={trackingNumber}
            />
            <StockCorrectionTrackingNumberSelect
              product={product}
              stockCorrection={correction}
              visible={!readonly && isTrackingNumberMissing(product, trackingNumber)}
            />
            <StockCorrectionQuantityCard
              {...field}
              stockProduct={product}
              databaseQty={databaseQty}
              realQty={realQty}
              setRealQty={changeBy(setRealQty)}
              // The buttons must not move under the finger that leaves the field.
              onTyping={() => setIsUntouched(false)}
            />
            <StockCorrectionReasonPicker
              {...field}
              reason={reason}
              setReason={changeBy(setReason)}
            />
            <StockCorrectionHtmlInput
              {...field}
              comments={comments}
              setComments={changeBy(setComments)}
            />
          </>
        );
      }}
    </RecordScreen>
  );
}
