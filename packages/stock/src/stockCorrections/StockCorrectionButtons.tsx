/*
 * Shows the buttons that save or validate a stock correction and writes it with the status of the
 * button pressed. With a `stockCorrection` that record is updated; without one a new correction is
 * created from the product, location and tracking number. Both buttons go through the same save,
 * which is also told how to leave the screen.
 */
import {
  useDispatch,
  useFreshButton,
  usePermitted,
  useSaveAndLeave,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Button, ButtonRow, useThemeColor } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { StockProductRecord } from '../products/StockProductRecord';
import { isTracked } from '../utils/isTrackingNumberMissing';
import type { StockCorrectionReasonRecord, StockCorrectionRecord } from './StockCorrectionRecord';
import { createCorrection, updateCorrection } from './stockCorrectionSlice';

type StockCorrectionButtonsProps = {
  /** Nothing has been changed yet. */
  saveStatus?: boolean;
  /**
   * Without an `id` no reason has been chosen, and no button is shown.
   */
  reason: StockCorrectionReasonRecord;
  /** Absent while the correction is being created; then the next three say what it is about. */
  stockCorrection?: StockCorrectionRecord;
  product?: StockProductRecord | null;
  stockLocation?: { id: number } | null;
  trackingNumber?: { id: number } | null;
  /** Null while it isn't known: nothing can be written then. */
  realQty: number | null;
  comments?: string | null;
};

/** Saves a correction as a draft, or validates it. */
export function StockCorrectionButtons({
  saveStatus = false,
  reason,
  stockCorrection,
  product,
  stockLocation,
  trackingNumber,
  realQty,
  comments,
}: StockCorrectionButtonsProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { infoColor } = useThemeColor();
  const { Draft, Validated } = useTypes().StockCorrection?.statusSelect ?? {};
  const { readonly, canCreate } = usePermitted({ modelName: MODEL.StockCorrection });
  const isValidationEnabled = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isStockCorrectionValidationEnabled === true,
  );

  // An untouched correction is updated with null for quantity and reason, so only its status and
  // comments carry a value; a touched one sends them all. On creation the tracking number goes
  // along only for a tracked product, so one left over beside an untracked product becomes null.
  const write = (status: number, quantity: number) =>
    stockCorrection
      ? dispatch(
          updateCorrection({
            stockCorrectionId: stockCorrection.id,
            version: stockCorrection.version,
            realQty: saveStatus ? null : quantity,
            reasonId: saveStatus ? null : reason.id,
            status,
            comments,
          }),
        )
      : dispatch(
          createCorrection({
            productId: product?.id,
            stockLocationId: stockLocation?.id,
            reasonId: reason.id,
            trackingNumberId: (isTracked(product) && trackingNumber?.id) || null,
            status,
            realQty: quantity,
            comments,
          }),
        );
  // One for both buttons: while one writes, the other doesn't.
  const { save, isSaving } = useSaveAndLeave(write, (navigation) => navigation.pop());

  const isAllowed = stockCorrection ? !readonly : canCreate;
  // While the types are missing, a new correction compares undefined with undefined and counts as
  // validated. No button appears then, so it can't be created without a status.
  const isValidated = stockCorrection?.statusSelect === Validated;
  const isOffered = reason.id != null && isAllowed && !isValidated;
  // Has to stay above the early return, as hooks must run on every render. It gets the reason's
  // id, or false while nothing is offered.
  const isFresh = useFreshButton(isOffered && reason.id);
  if (!isOffered) return null;

  // Two buttons take 45% each. One alone takes 90%: Validate on an untouched correction, or Save
  // where validation is switched off.
  const width = isValidationEnabled && !saveStatus ? '45%' : '90%';
  const button = { width, disabled: isSaving || isFresh || realQty === null } as const;
  // Compared with null, since a counted 0 is a quantity to be saved too.
  const saveAs = (status: number) => realQty !== null && save(status, realQty);
  return (
    <ButtonRow>
      {!saveStatus && (
        <Button
          {...button}
          title={t('Base_Save')}
          iconName="floppy"
          color={infoColor}
          onPress={() => saveAs(Draft)}
        />
      )}
      {isValidationEnabled && (
        <Button
          {...button}
          title={t('Base_Validate')}
          iconName="check-lg"
          onPress={() => saveAs(Validated)}
        />
      )}
    </ButtonRow>
  );
}
